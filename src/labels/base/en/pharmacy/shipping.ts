/**
 * Holds the English text for choosing a shipping address, showing shipment details and picking a
 * delivery speed. Each export is a plain object read by key, so renaming a key breaks its readers
 * while rewording a value does not. Numbered markers such as %1 stay literal here; whoever
 * displays the string has to fill them in.
 */
export const addresses = {
  headerText: "Select a shipping address for this order, or add a new one.",
};

/**
 * The edit and default texts come in pairs, so the caller picks one according to whether the
 * address is the default. In contentAccessibilityLabel the punctuation sits between the markers:
 * values A, B, C and D read as "A, B, C D", with no comma before the last one. An empty value
 * would leave its comma behind.
 */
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

/**
 * "Shipped on: " and "Tracking: " end in a space so that a value can be appended directly;
 * trimming them would run the label into the value, as in "Tracking:123".
 */
export const shippingAddressCard = {
  shippedOn: "Shipped on: ",
  shippingDetails: "SHIPPING DETAILS",
  tracking: "Tracking: ",
  trackingShipment: "Track Shipment",
};

/**
 * Each spoken label stops at "Estimated delivery" and carries no marker, so the date has to be
 * supplied after it for the sentence to be complete.
 */
export const shippingOptions = {
  accessibilityLabels: {
    oneDayShipping: "One Day Shipping. Estimated delivery",
    standardShipping: "Free Standard Shipping. Estimated delivery ",
    twoDayShipping: "Two Day Shipping. Estimated delivery",
  },
  header: {
    info: "Choose when you want to receive your order.",
  },
};

/**
 * The spoken label names shipping explicitly because the visible "More Options" is ambiguous when
 * heard without the surrounding card.
 */
export const shippingOptionsCard = {
  footer: {
    accessibilityHint: "Select alternative shipping options",
    accessibilityLabel: "More Shipping Options",
    text: "More Options",
  },
};
