/**
 * Words the form where a member picks how to hear about orders, payments and refills. The four
 * notice groups share the same three keys, title, header and subheader, so one component can
 * render them all; a new group should keep that shape. Email and phone also share label and
 * subLabel, but their error keys differ.
 */
export const communicationPreferences = {
  email: {
    emailInputError: "Please provide a valid email address",
    label: "Email",
    subLabel: "Email address",
  },
  formButtons: {
    primary: "Save",
    secondary: "Cancel",
  },
  orderStatus: {
    header: "How do you want to hear about your orders?",
    subheader: "We'll tell you when your order status changes.",
    title: "Order Status",
  },
  paymentNotifications: {
    header: "How do you want to hear about payments?",
    subheader: "We'll tell you about payments for your prescriptions.",
    title: "Payment Notices",
  },
  phone: {
    phoneInputError: "Please provide a valid phone number.",
    label: "Phone",
    subLabel: "Phone number",
  },
  refillsAvailable: {
    header: "How do you want to hear about refills?",
    subheader: "We'll tell you when a prescription is ready to refill.",
    title: "Refills Available",
  },
  refillsAvailableReminder: {
    header: "How do you want to get refill reminders?",
    subheader: "We'll remind you if you haven't ordered a refill yet.",
    title: "Refill Reminders",
  },
  successBanner: {
    body: "Your changes are saved.",
    title: "Success!",
  },
};
