/**
 * Holds the English wording for the program list, a program's contact details and the featured
 * programs. The heading of the top container exists in the singular and, as topContainerTitleV2,
 * in the plural. "NA" is on the test's list of texts shared by both languages, so rewording it
 * means changing that list too.
 */
export const programsContent = {
  ajaxPendingText: "Loading programs...",
  programsDashboard: {
    bottomContainerTitle: "Additional Programs",
    noPrograms: "You have no other programs right now.",
    topContainerTitle: "Featured Program",
    topContainerTitleV2: "Featured Programs",
  },
  programDetail: {
    hoursOperationLabel: "Hours of Operation",
    call: "Call",
    chatHours: "Chat Hours",
    chat: "Chat With Us",
    na: "Not Available",
  },
  featuredPrograms: {
    title: "Featured Programs",
    viewAllAccessibilityLabel: "View All Featured Programs",
    viewAllButton: "View All",
  },
  programBottomDrawer: {
    notAvailable: "NA",
  },
};
