export const programsContent = {
  ajaxPendingText: "Loading programs...",
  programsDashboard: {
    bottomContainerTitle: "Additional Programs",
    topContainerTitle: "Featured Program",
    topContainerTitleV2: "Featured Programs",
  },
  programDetail: {
    hoursOperationLabel: "Hours of Operation",
    chatHours: "Chat Hours",
    chat: "Chat With Us",
    na: "Not Available",
  },
  featuredPrograms: {
    title: "Featured Programs",
    viewAllButton: "View All",
  },
  programBottomDrawer: {
    notAvailable: "NA",
  },
};
