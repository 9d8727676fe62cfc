/**
 * Maps each kind of data that can fail to load to its English error message, with one shared retry
 * label. The checkout text also tells the member that the cart still holds their prescriptions.
 */
export const loadFailure = {
  addresses: "We couldn't load your delivery addresses.",
  checkout: "We couldn't load all the details of your order. Your prescriptions are still in your cart.",
  claim: "We couldn't load this claim.",
  claims: "We couldn't load your claims.",
  orders: "We couldn't load your orders.",
  payments: "We couldn't load your payment information.",
  prescriptions: "We couldn't load your prescriptions.",
  profile: "We couldn't load your information.",
  shippingAndPayment: "We couldn't load your address or payment method.",
  tryAgain: "Try again",
};
