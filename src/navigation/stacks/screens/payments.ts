import { placeholder } from "../placeholder";

/** The screens of paying the pharmacy. Each is loaded on its first visit. */
export const payments = {
  AddPaymentMethod: placeholder(),
  AddSpecialtyPaymentMethod: placeholder(),
  AutomaticPaymentsDisabled: placeholder(),
  AutomaticPaymentsEnabledSpecialty: placeholder(),
  ChangeSpecialtyPaymentMethods: placeholder(),
  CreditCardForm: placeholder(({ pharmacy }) => pharmacy.editPaymentMethod.editCreditCard),
  EditPaymentMethod: placeholder(),
  EditSpecialtyPaymentMethod: placeholder(),
  MakePayment: placeholder(),
  MedicaidPaymentInformation: placeholder(),
  MedicaidPaymentMethod: placeholder(),
  PayNow: placeholder(),
  PaymentConfirmation: placeholder(),
  PaymentHistory: placeholder(),
  PaymentSpecialtyConfirmation: placeholder(),
  SetUpAutomaticPayments: placeholder(),
  SpecialtyPayNow: placeholder(),
  SpecialtyPayNowMultipleMembers: placeholder(),
  SpecialtyPaymentMethod: placeholder(),
};
