import { placeholder } from "../placeholder";

/** The screens of paying the pharmacy. Each is loaded on its first visit. */
export const payments = {
  AddPaymentMethod: placeholder("AddPaymentMethod"),
  AddSpecialtyPaymentMethod: placeholder("AddSpecialtyPaymentMethod"),
  AutomaticPaymentsDisabled: placeholder("AutomaticPaymentsDisabled"),
  AutomaticPaymentsEnabledSpecialty: placeholder("AutomaticPaymentsEnabledSpecialty"),
  ChangeSpecialtyPaymentMethods: placeholder("ChangeSpecialtyPaymentMethods"),
  CreditCardForm: placeholder("CreditCardForm"),
  EditPaymentMethod: placeholder("EditPaymentMethod"),
  EditSpecialtyPaymentMethod: placeholder("EditSpecialtyPaymentMethod"),
  MakePayment: placeholder("MakePayment"),
  MedicaidPaymentInformation: placeholder("MedicaidPaymentInformation"),
  MedicaidPaymentMethod: placeholder("MedicaidPaymentMethod"),
  PayNow: placeholder("PayNow"),
  PaymentConfirmation: placeholder("PaymentConfirmation"),
  PaymentHistory: placeholder("PaymentHistory"),
  PaymentSpecialtyConfirmation: placeholder("PaymentSpecialtyConfirmation"),
  SetUpAutomaticPayments: placeholder("SetUpAutomaticPayments"),
  SpecialtyPayNow: placeholder("SpecialtyPayNow"),
  SpecialtyPayNowMultipleMembers: placeholder("SpecialtyPayNowMultipleMembers"),
  SpecialtyPaymentMethod: placeholder("SpecialtyPaymentMethod"),
};
