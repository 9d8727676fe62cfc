/**
 * Holds the English titles, viewer controls and screen reader labels for the two sides of the ID
 * card.
 */
export const idCard = {
  accessibilityLabel: "ID Card",
  back: {
    accessibilityLabel: "Back of your ID card",
    header: "Back of Card",
  },
  front: {
    accessibilityLabel: "Front of your ID card",
    header: "Front of Card",
  },
  modal: {
    closeIcon: {
      accessibilityLabel: "Close",
    },
  },
  title: "ID Card",
  viewFullScreen: "View Full Screen",
};
