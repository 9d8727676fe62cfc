export const loadFailure = {
  checkout: "We couldn't load all the details of your order. Your prescriptions are still in your cart.",
  claim: "We couldn't load this claim.",
  claims: "We couldn't load your claims.",
  orders: "We couldn't load your orders.",
  prescriptions: "We couldn't load your prescriptions.",
  tryAgain: "Try again",
};
