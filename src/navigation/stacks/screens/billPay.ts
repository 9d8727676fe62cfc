/**
 * The screens of paying inside the app. This brand pays on a web page, so none of its stacks may import this file: a
 * browser would fetch every screen that is named here.
 */
export const billPay = {
  // The `require` sits inside the function, so the module's code runs when a caller asks for the
  // screen and not when this object is built. An import at the top would run it as soon as this
  // object is loaded. The `typeof import` beside it is a type alone, which is erased on
  // compilation and loads nothing.
  AddSpecialtyPaymentMethod: () =>
    (
      require("../../../features/payments/specialtyMethods/AddSpecialtyPaymentMethod") as typeof import("../../../features/payments/specialtyMethods/AddSpecialtyPaymentMethod")
    ).AddSpecialtyPaymentMethod,
  // Both paths of an entry must name the same module. The cast takes its type from the second path
  // without comparing it with the first, so a moved module needs both edited.
  AutomaticPaymentsDisabled: () =>
    (
      require("../../../features/payments/automatic/outcome/AutomaticPaymentsDisabled") as typeof import("../../../features/payments/automatic/outcome/AutomaticPaymentsDisabled")
    ).AutomaticPaymentsDisabled,
  AutomaticPaymentsEnabledSpecialty: () =>
    (
      require("../../../features/payments/automatic/outcome/AutomaticPaymentsEnabledSpecialty") as typeof import("../../../features/payments/automatic/outcome/AutomaticPaymentsEnabledSpecialty")
    ).AutomaticPaymentsEnabledSpecialty,
  // The path is written out as a literal because the bundler collects modules from the text of
  // each `require`. A helper that took the path as an argument would leave it nothing to find.
  ChangeSpecialtyPaymentMethods: () =>
    (
      require("../../../features/payments/specialtyMethods/ChangeSpecialtyPaymentMethods") as typeof import("../../../features/payments/specialtyMethods/ChangeSpecialtyPaymentMethods")
    ).ChangeSpecialtyPaymentMethods,
  EditSpecialtyPaymentMethod: () =>
    (
      require("../../../features/payments/specialtyMethods/EditSpecialtyPaymentMethod") as typeof import("../../../features/payments/specialtyMethods/EditSpecialtyPaymentMethod")
    ).EditSpecialtyPaymentMethod,
  ManageAutoSpecialty: () =>
    (
      require("../../../features/payments/automatic/manage/ManageAutoSpecialty") as typeof import("../../../features/payments/automatic/manage/ManageAutoSpecialty")
    ).ManageAutoSpecialty,
  MedicaidMakePayment: () =>
    (
      require("../../../features/payments/billPay/landing/MedicaidMakePayment") as typeof import("../../../features/payments/billPay/landing/MedicaidMakePayment")
    ).MedicaidMakePayment,
  MedicaidPayNow: () =>
    (
      require("../../../features/payments/billPay/payNow/MedicaidPayNow") as typeof import("../../../features/payments/billPay/payNow/MedicaidPayNow")
    ).MedicaidPayNow,
  MedicaidPaymentConfirmation: () =>
    (
      require("../../../features/payments/billPay/confirmation/MedicaidPaymentConfirmation") as typeof import("../../../features/payments/billPay/confirmation/MedicaidPaymentConfirmation")
    ).MedicaidPaymentConfirmation,
  // This page comes from the orders feature and not from payments. Do not take it for
  // `orders.MedicaidOrderDetails`, which loads another module from the folder above this one.
  OrderDetails: () =>
    (
      require("../../../features/orders/details/general/OrderDetails") as typeof import("../../../features/orders/details/general/OrderDetails")
    ).OrderDetails,
  PaymentHistory: () =>
    (
      require("../../../features/payments/billPay/history/PaymentHistory") as typeof import("../../../features/payments/billPay/history/PaymentHistory")
    ).PaymentHistory,
  PaymentSpecialtyConfirmation: () =>
    (
      require("../../../features/payments/billPay/confirmation/PaymentSpecialtyConfirmation") as typeof import("../../../features/payments/billPay/confirmation/PaymentSpecialtyConfirmation")
    ).PaymentSpecialtyConfirmation,
  SetUpAutomaticPayments: () =>
    (
      require("../../../features/payments/automatic/settings/SetUpAutomaticPayments") as typeof import("../../../features/payments/automatic/settings/SetUpAutomaticPayments")
    ).SetUpAutomaticPayments,
  SpecialtyPayNow: () =>
    (
      require("../../../features/payments/billPay/specialty/SpecialtyPayNow") as typeof import("../../../features/payments/billPay/specialty/SpecialtyPayNow")
    ).SpecialtyPayNow,
  // Nothing here looks at the number of members: a route has to name either this key or
  // `SpecialtyPayNow`, and each loads its own module.
  SpecialtyPayNowMultipleMembers: () =>
    (
      require("../../../features/payments/billPay/specialty/SpecialtyPayNowMultipleMembers") as typeof import("../../../features/payments/billPay/specialty/SpecialtyPayNowMultipleMembers")
    ).SpecialtyPayNowMultipleMembers,
};
