export const addresses = {
  headerText: "Select a shipping address for this order, or add a new one.",
};

export const addressRadioSelector = {
  actionAccessibilityLabels: {
    defaultActionAccessibilityLabel: "Edit Default address",
    nonDefaultActionAccessibilityLabel: "Edit address",
  },
  contentAccessibilityLabel: "%1, %2, %3 %4",
  default: {
    defaultText: "Default",
    isDefaultAccessibility: "Default used for auto refill",
    notDefaultAccessibility: "Set as default",
  },
  edit: "Edit",
};

export const shippingAddressCard = {
  footer: {
    accessibilityHint: "Selected alternative delivery address",
    accessibilityLabel: "Change Shipping Address",
    text: "Change",
  },
  shippedOn: "Shipped on: ",
  shippingDetails: "SHIPPING DETAILS",
  title: "Shipping Address",
  tracking: "Tracking: ",
  trackingShipment: "Track Shipment",
};

export const shippingOptions = {
  accessibilityLabels: {
    oneDayShipping: "One Day Shipping. Estimated delivery",
    standardShipping: "Free Standard Shipping. Estimated delivery ",
    twoDayShipping: "Two Day Shipping. Estimated delivery",
  },
  estimatedDelivery: "Estimated Delivery",
  header: {
    info: "Choose when you want to receive your order.",
    title: "Shipping Options",
  },
  oneDayShipping: "One-Day Shipping",
  standardShipping: "Free Standard Shipping",
  twoDayShipping: "Two-Day Shipping",
};

export const shippingOptionsCard = {
  footer: {
    accessibilityHint: "Select alternative shipping options",
    accessibilityLabel: "More Shipping Options",
    text: "More Options",
  },
  oneDayShipping: "One-Day Shipping",
  standardShipping: "Standard Shipping",
  title: "Shipping Options",
  twoDayShipping: "Two-Day Shipping",
};
