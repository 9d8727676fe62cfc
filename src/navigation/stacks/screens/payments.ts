import { placeholder } from "../placeholder";

/** The screens of paying the pharmacy. Each is loaded on its first visit. */
export const payments = {
  AddPaymentMethod: () =>
    (
      require("../../../features/payments/methods/pages/AddPaymentMethod") as typeof import("../../../features/payments/methods/pages/AddPaymentMethod")
    ).AddPaymentMethod,
  AddSpecialtyPaymentMethod: placeholder(),
  AutomaticPaymentsDisabled: placeholder(),
  AutomaticPaymentsEnabledSpecialty: placeholder(),
  ChangeSpecialtyPaymentMethods: placeholder(),
  EditPaymentMethod: () =>
    (
      require("../../../features/payments/methods/pages/EditPaymentMethod") as typeof import("../../../features/payments/methods/pages/EditPaymentMethod")
    ).EditPaymentMethod,
  EditSpecialtyPaymentMethod: placeholder(),
  MakePayment: placeholder(),
  MedicaidPaymentInformation: () =>
    (
      require("../../../features/payments/methods/information/MedicaidPaymentInformation") as typeof import("../../../features/payments/methods/information/MedicaidPaymentInformation")
    ).MedicaidPaymentInformation,
  MedicaidPaymentMethod: () =>
    (
      require("../../../features/payments/methods/manager/MedicaidPaymentMethod") as typeof import("../../../features/payments/methods/manager/MedicaidPaymentMethod")
    ).MedicaidPaymentMethod,
  PayNow: placeholder(),
  PaymentConfirmation: placeholder(),
  PaymentHistory: placeholder(),
  PaymentSpecialtyConfirmation: placeholder(),
  SetUpAutomaticPayments: placeholder(),
  SpecialtyPayNow: placeholder(),
  SpecialtyPayNowMultipleMembers: placeholder(),
  SpecialtyPaymentMethod: () =>
    (
      require("../../../features/payments/specialtyMethods/SpecialtyPaymentMethod") as typeof import("../../../features/payments/specialtyMethods/SpecialtyPaymentMethod")
    ).SpecialtyPaymentMethod,
};
