/*
 * Wires up the services of one request pipeline. Each factory receives the same inputs object,
 * picks out what its service needs and calls the constructor, so the services share one
 * `middleware` for requests and one `eventBus` for messages. `createServices` hands the table and
 * the inputs to `buildOnRead`, while `RouterServices` takes each service's type from the return
 * type of its factory. An entry added to the table therefore reaches the router's type by itself.
 */
import type { Logger } from "../app/shared/Logger";
import type { MiddlewareService } from "../network/MiddlewareService";
import type { AppData, Languages, Provider } from "../types";
import { MedicaidAddressService } from "./addresses/MedicaidAddressService";
import { ValidateAddressService } from "./addresses/ValidateAddressService";
import { ChatBotService } from "./chatBot/ChatBotService";
import { ClaimsService } from "./claims/ClaimsService";
import { PeloraBabelSheetService } from "./content/PeloraBabelSheetService";
import { StaticContentService } from "./content/StaticContentService";
import { PeloraLiveChatService } from "./liveChat/PeloraLiveChatService";
import { CareCoordinatorService } from "./member/CareCoordinatorService";
import { MedicaidIdCardService } from "./member/MedicaidIdCardService";
import { MemberInfoService } from "./member/MemberInfoService";
import { MemberProfileService } from "./member/MemberProfileService";
import { PrivacyService } from "./member/PrivacyService";
import { PushNotificationService } from "./member/PushNotificationService";
import { TermsOfUseService } from "./member/TermsOfUseService";
import { MessageCenterService } from "./messages/MessageCenterService";
import { OrdersService } from "./orders/OrdersService";
import { PlacePrescriptionOrderService } from "./orders/PlacePrescriptionOrderService";
import { BillPayService } from "./payments/billPay/BillPayService";
import { MedicaidAccountService } from "./payments/MedicaidAccountService";
import { PaymentMethodsService } from "./payments/PaymentMethodsService";
import { PowerAccountService } from "./payments/PowerAccountService";
import { PharmacyService } from "./pharmacies/PharmacyService";
import { GooglePlacesService } from "./places/GooglePlacesService";
import { PlacesService } from "./places/PlacesService";
import { CommPrefsService } from "./preferences/CommPrefsService";
import { MemberPreferencesService } from "./preferences/MemberPreferencesService";
import { UpdateCaregiverReattestationService } from "./preferences/UpdateCaregiverReattestationService";
import { UpdateZuvSmsNumberService } from "./preferences/UpdateZuvSmsNumberService";
import { UpdateZuvSmsPrefService } from "./preferences/UpdateZuvSmsPrefService";
import { WrittenLanguagePreferenceService } from "./preferences/WrittenLanguagePreferenceService";
import { HomeDeliveryService } from "./prescriptions/HomeDeliveryService";
import { MedicalProfilesService } from "./prescriptions/MedicalProfilesService";
import { PrescriptionService } from "./prescriptions/PrescriptionService";
import { PriceAMedService } from "./pricing/PriceAMedService";
import { PeloraFUPService } from "./recovery/PeloraFUPService";
import { PeloraRegistrationService } from "./registration/PeloraRegistrationService";
import { RegistrationService } from "./registration/RegistrationService";
import { SecurityQuestionsService } from "./registration/SecurityQuestionsService";
import { UsernameValidationService } from "./registration/UsernameValidationService";
import type { EventBus } from "./ServiceActions";
import { ShippingOptionsService } from "./shipping/ShippingOptionsService";
import { SpecialtyShippingOptionsService } from "./shipping/SpecialtyShippingOptionsService";
import { KeepAliveService } from "./signIn/KeepAliveService";
import { LogoutService } from "./signIn/LogoutService";
import { MedicaidLoginService } from "./signIn/MedicaidLoginService";
import { LookUpService } from "./specialty/LookUpService";
import { SpecialtyMemberEnrollmentService } from "./specialty/SpecialtyMemberEnrollmentService";
import { SpecialtyQuestionsService } from "./specialty/SpecialtyQuestionsService";
import { ValidateSpecialtyOrderService } from "./specialty/ValidateSpecialtyOrderService";
import { buildOnRead, type Factories, startFactories } from "./startFactories";
import { SsoOvnaService } from "./support/SsoOvnaService";
import { TechnicalSupportService } from "./support/TechnicalSupportService";

/** What the services of one request pipeline are built from. */
export interface ServiceInputs {
  middleware: MiddlewareService;
  /**
   * All services of a pipeline need the same bus, since a message reaches only those who
   * subscribed to the very bus it was sent on. With a second bus, a write in one service would go
   * unheard in the others.
   */
  eventBus: EventBus;
  /** The state of the switch `TWO_FACTOR_AUTHENTICATION` when the pipeline is built. */
  isTwoFactorEnabled: boolean;
  /**
   * Of the factories written out below, only `googlePlacesService` takes it.
   */
  logger: Logger;
  mockModeProvider: Provider<boolean>;
  /** Takes the token of every sign-in answer, also when there is none. */
  handleYvuToken(token: string | undefined): void;
  onAppInit(content: AppData, language: Languages): void;
  onPostInit(content: AppData, language: Languages): void;
}

/**
 * `satisfies` checks the table against `Factories` but keeps the exact return type of each entry.
 * A plain type annotation would widen them, and `RouterServices` could no longer tell one service
 * from another. The spread comes first, so an entry below would replace a start factory of the
 * same name.
 */
const factories = {
  ...startFactories,
  // A service built from the middleware alone, as here, gets no bus: it can neither tell the
  // others of a write nor hear of theirs. If it comes to need that, its factory has to pass
  // `eventBus` too.
  accountService: ({ middleware }) => new MedicaidAccountService(middleware),
  // The names in the braces are in alphabetical order, but the constructor wants the middleware
  // first and then the bus. This service announces a saved address with `UPDATE_MEDICAID_ADDRESS`.
  addressService: ({ eventBus, middleware }) => new MedicaidAddressService(middleware, eventBus),
  babelSheetService: ({ middleware }) => new PeloraBabelSheetService(middleware),
  billPayService: ({ middleware }) => new BillPayService(middleware),
  careCoordinatorService: ({ middleware }) => new CareCoordinatorService(middleware),
  // Needs no inputs, because it matches the message on the device and sends no request.
  chatBotService: () => new ChatBotService(),
  // Keeps its answers in caches of its own and gets no bus, so no message makes them stale. Only a
  // new instance asks again for a claim it has already read.
  claimsService: ({ middleware }) => new ClaimsService(middleware),
  commPrefsService: ({ middleware }) => new CommPrefsService(middleware),
  fupService: ({ middleware }) => new PeloraFUPService(middleware),
  // The logger comes first here, whereas every other factory below that passes several arguments
  // starts with the middleware.
  googlePlacesService: ({ logger, middleware }) => new GooglePlacesService(logger, middleware),
  // Having the bus doesn't tell whether a service sends, listens or does both; its constructor and
  // methods do. A listener must have subscribed before the message goes out, as the bus repeats
  // nothing for latecomers.
  homeDeliveryService: ({ eventBus, middleware }) => new HomeDeliveryService(middleware, eventBus),
  idCardsService: ({ middleware }) => new MedicaidIdCardService(middleware),
  keepAliveService: ({ middleware }) => new KeepAliveService(middleware),
  liveChatService: ({ eventBus, middleware }) => new PeloraLiveChatService(middleware, eventBus),
  // The switch is passed as a plain value, so a later change of it does not reach a service that
  // is already built. `handleYvuToken` is taken off the inputs object here, so an implementation
  // that relies on `this` has to be bound beforehand.
  loginService: ({ eventBus, handleYvuToken, isTwoFactorEnabled, middleware }) =>
    new MedicaidLoginService(middleware, eventBus, isTwoFactorEnabled, handleYvuToken),
  // Gets no bus, and `ServiceActions` has no action for a sign-out, so the other services don't
  // hear of one that way. Answers such as those of `ClaimsService` go when their instance does.
  logoutService: ({ middleware }) => new LogoutService(middleware),
  lookUpService: ({ middleware }) => new LookUpService(middleware),
  medicalProfilesService: ({ middleware }) => new MedicalProfilesService(middleware),
  memberInfoService: ({ middleware }) => new MemberInfoService(middleware),
  memberPreferencesService: ({ eventBus, middleware }) => new MemberPreferencesService(middleware, eventBus),
  memberProfileService: ({ eventBus, middleware }) => new MemberProfileService(middleware, eventBus),
  messageCenterService: ({ middleware }) => new MessageCenterService(middleware),
  ordersService: ({ eventBus, middleware }) => new OrdersService(middleware, eventBus),
  paymentMethodsService: ({ middleware }) => new PaymentMethodsService(middleware),
  pharmacyService: ({ middleware }) => new PharmacyService(middleware),
  // Gets the same bus object as `ordersService`, so a message from either can reach the other
  // without the two holding a reference to each other.
  placePrescriptionOrderService: ({ eventBus, middleware }) => new PlacePrescriptionOrderService(middleware, eventBus),
  placesService: ({ middleware }) => new PlacesService(middleware),
  powerAccountService: ({ middleware }) => new PowerAccountService(middleware),
  prescriptionService: ({ eventBus, middleware }) => new PrescriptionService(middleware, eventBus),
  priceAMedService: ({ eventBus, middleware }) => new PriceAMedService(middleware, eventBus),
  privacyService: ({ middleware }) => new PrivacyService(middleware),
  pushNotificationService: ({ middleware }) => new PushNotificationService(middleware),
  // One name stands for two classes: with two-factor sign-in on it is `PeloraRegistrationService`,
  // otherwise `RegistrationService`. Its type is the union of both, so a caller can use only what
  // the two have in common unless it narrows the type first.
  registrationServiceFacade: ({ isTwoFactorEnabled, middleware }) =>
    isTwoFactorEnabled ? new PeloraRegistrationService(middleware) : new RegistrationService(middleware),
  securityQuestionsService: ({ middleware }) => new SecurityQuestionsService(middleware),
  shippingOptionsService: ({ middleware }) => new ShippingOptionsService(middleware),
  specialtyMemberEnrollmentService: ({ middleware }) => new SpecialtyMemberEnrollmentService(middleware),
  specialtyQuestionsService: ({ middleware }) => new SpecialtyQuestionsService(middleware),
  specialtyShippingOptionsService: ({ middleware }) => new SpecialtyShippingOptionsService(middleware),
  ssoOvnaService: ({ middleware }) => new SsoOvnaService(middleware),
  staticContentService: ({ middleware }) => new StaticContentService(middleware),
  technicalSupportService: ({ middleware }) => new TechnicalSupportService(middleware),
  termsOfUseService: ({ middleware }) => new TermsOfUseService(middleware),
  updateCaregiverReattestationService: ({ middleware }) => new UpdateCaregiverReattestationService(middleware),
  // Takes the bus, unlike `updateZuvSmsPrefService` right below, so the two are not built alike in
  // spite of their similar names.
  updateZuvSmsNumberService: ({ eventBus, middleware }) => new UpdateZuvSmsNumberService(middleware, eventBus),
  updateZuvSmsPrefService: ({ middleware }) => new UpdateZuvSmsPrefService(middleware),
  usernameValidationService: ({ middleware }) => new UsernameValidationService(middleware),
  // Holds one kept answer for each address for as long as the instance lives, so a new pipeline
  // validates the same address anew.
  validateAddressService: ({ middleware }) => new ValidateAddressService(middleware),
  validateSpecialtyOrderService: ({ middleware }) => new ValidateSpecialtyOrderService(middleware),
  // The key is part of `RouterServices`, so renaming it, even to end in `Service` like its
  // neighbours, changes the name the router has to use.
  writtenLanguagePreferences: ({ middleware }) => new WrittenLanguagePreferenceService(middleware),
} satisfies Factories;

/** The services by the name under which the router knows them. */
export type RouterServices = { readonly [Name in keyof typeof factories]: ReturnType<(typeof factories)[Name]> };

/** The services of one request pipeline. */
export const createServices = (inputs: ServiceInputs) => buildOnRead(factories, inputs);
