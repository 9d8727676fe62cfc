import { AddressAdapter } from "./addresses/AddressAdapter";
import { CancelOrderAdapter } from "./orders/CancelOrderAdapter";
import { MedicaidPrescriptionOrderAdapter } from "./orders/MedicaidPrescriptionOrderAdapter";
import { OrdersAdapter } from "./orders/OrdersAdapter";
import { OrdersService } from "./orders/OrdersService";
import { PlacePrescriptionOrderService } from "./orders/PlacePrescriptionOrderService";
import { AccountBalanceAdapter } from "./payments/AccountBalanceAdapter";
import { MedicaidAccountService } from "./payments/MedicaidAccountService";
import { PaymentAdapter } from "./payments/PaymentAdapter";
import { PaymentHistoryAdapter } from "./payments/PaymentHistoryAdapter";
import { PaymentMethodAdapter } from "./payments/PaymentMethodAdapter";
import { PaymentMethodsService } from "./payments/PaymentMethodsService";
import { SpecialtyAccountsAdapter } from "./payments/SpecialtyAccountsAdapter";
import { PharmacyAdapter } from "./pharmacies/PharmacyAdapter";
import { PharmacyService } from "./pharmacies/PharmacyService";
import { FindPhysicianAdapter } from "./prescriptions/FindPhysicianAdapter";
import { HomeDeliveryService } from "./prescriptions/HomeDeliveryService";
import { ManageAutoAdapter } from "./prescriptions/ManageAutoAdapter";
import { MedicalProfilesAdapter } from "./prescriptions/MedicalProfilesAdapter";
import { MedicalProfilesService } from "./prescriptions/MedicalProfilesService";
import { PrescriptionAdapter } from "./prescriptions/PrescriptionAdapter";
import { PrescriptionService } from "./prescriptions/PrescriptionService";
import { PriceAMedService } from "./pricing/PriceAMedService";
import type { Factories } from "./ServiceFactories";
import { ShippingOptionsAdapter } from "./shipping/ShippingOptionsAdapter";
import { ShippingOptionsService } from "./shipping/ShippingOptionsService";
import { SpecialtyShippingOptionsAdapter } from "./shipping/SpecialtyShippingOptionsAdapter";
import { SpecialtyShippingOptionsService } from "./shipping/SpecialtyShippingOptionsService";
import { LookUpService } from "./specialty/LookUpService";
import { SpecialtyMemberEnrollmentAdapter } from "./specialty/SpecialtyMemberEnrollmentAdapter";
import { SpecialtyMemberEnrollmentService } from "./specialty/SpecialtyMemberEnrollmentService";
import { SpecialtyQuestionsService } from "./specialty/SpecialtyQuestionsService";
import { ValidateSpecialtyOrderAdapter } from "./specialty/ValidateSpecialtyOrderAdapter";
import { ValidateSpecialtyOrderService } from "./specialty/ValidateSpecialtyOrderService";

const createShippingOptionsAdapter = () => new ShippingOptionsAdapter(new AddressAdapter());

/** The services of the home-delivery, specialty and retail pharmacies. */
export const pharmacyFactories = {
  accountService: ({ middleware }) =>
    new MedicaidAccountService(
      middleware,
      new AccountBalanceAdapter(),
      new PaymentAdapter(new AddressAdapter()),
      new PaymentHistoryAdapter(),
      new SpecialtyAccountsAdapter(),
    ),
  homeDeliveryService: ({ middleware }) =>
    new HomeDeliveryService(middleware, new FindPhysicianAdapter(new AddressAdapter())),
  lookUpService: ({ middleware }) => new LookUpService(middleware),
  medicalProfilesService: ({ middleware }) => new MedicalProfilesService(middleware, new MedicalProfilesAdapter()),
  ordersService: ({ eventBus, middleware }) =>
    new OrdersService(
      middleware,
      eventBus,
      new CancelOrderAdapter(),
      new OrdersAdapter(new AddressAdapter(), new PrescriptionAdapter(), createShippingOptionsAdapter()),
    ),
  paymentMethodsService: ({ middleware }) => new PaymentMethodsService(middleware, new PaymentMethodAdapter()),
  pharmacyService: ({ middleware }) => new PharmacyService(middleware, new PharmacyAdapter(new AddressAdapter())),
  placePrescriptionOrderService: ({ eventBus, middleware }) =>
    new PlacePrescriptionOrderService(
      middleware,
      eventBus,
      new MedicaidPrescriptionOrderAdapter(createShippingOptionsAdapter()),
    ),
  prescriptionService: ({ eventBus, middleware }) =>
    new PrescriptionService(middleware, eventBus, new ManageAutoAdapter(), new PrescriptionAdapter()),
  priceAMedService: ({ eventBus, middleware }) => new PriceAMedService(middleware, eventBus),
  shippingOptionsService: ({ middleware }) => new ShippingOptionsService(middleware, createShippingOptionsAdapter()),
  specialtyMemberEnrollmentService: ({ middleware }) =>
    new SpecialtyMemberEnrollmentService(middleware, new SpecialtyMemberEnrollmentAdapter()),
  specialtyQuestionsService: ({ middleware }) => new SpecialtyQuestionsService(middleware),
  specialtyShippingOptionsService: ({ middleware }) =>
    new SpecialtyShippingOptionsService(middleware, new SpecialtyShippingOptionsAdapter()),
  validateSpecialtyOrderService: ({ middleware }) =>
    new ValidateSpecialtyOrderService(middleware, new ValidateSpecialtyOrderAdapter()),
} satisfies Factories;
