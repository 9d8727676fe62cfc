import type { Logger } from "../app/shared/Logger";
import type { MiddlewareService } from "../network/MiddlewareService";
import type { AppData, Languages, Provider } from "../types";
import { AddressAdapter } from "./addresses/AddressAdapter";
import { MedicaidAddressService } from "./addresses/MedicaidAddressService";
import { ValidateAddressService } from "./addresses/ValidateAddressService";
import { ChatBotService } from "./chatBot/ChatBotService";
import { ClaimDetailsAdapter } from "./claims/ClaimDetailsAdapter";
import { ClaimsService } from "./claims/ClaimsService";
import { ClaimsSummaryAdapter } from "./claims/ClaimsSummaryAdapter";
import { MedicaidAppDataService } from "./content/MedicaidAppDataService";
import { PeloraBabelSheetService } from "./content/PeloraBabelSheetService";
import { StaticContentService } from "./content/StaticContentService";
import {
  CloseChatConversationAdapter,
  HoursResponsePeloraAdapter,
  RefreshConversationPeloraAdapter,
  SendConversationPeloraAdapter,
  StartConversationPeloraAdapter,
} from "./liveChat/chatAdapters";
import { PeloraLiveChatService } from "./liveChat/PeloraLiveChatService";
import { CareCoordinatorAdapter, CareCoordinatorService } from "./member/CareCoordinatorService";
import { IdCardAdapter, MedicaidIdCardService } from "./member/MedicaidIdCardService";
import { MemberInfoService } from "./member/MemberInfoService";
import { MemberProfileAdapter } from "./member/MemberProfileAdapter";
import {
  AccountRecoveryNumberAdapter,
  MemberProfileService,
  UpdatePasswordAdapter,
} from "./member/MemberProfileService";
import { PrivacyService } from "./member/PrivacyService";
import { PushNotificationRegistrationAdapter, PushNotificationService } from "./member/PushNotificationService";
import { TermsOfUseAcceptanceAdapter, TermsOfUseService } from "./member/TermsOfUseService";
import { MessageCenterAdapter } from "./messages/MessageCenterAdapter";
import { MessageCenterService } from "./messages/MessageCenterService";
import { BillPayService } from "./payments/billPay/BillPayService";
import { PowerAccountService } from "./payments/PowerAccountService";
import { pharmacyFactories } from "./pharmacyFactories";
import { GooglePlacesService } from "./places/GooglePlacesService";
import { googlePlacesServiceConfig } from "./places/googlePlacesServiceConfig";
import { PlacesService } from "./places/PlacesService";
import { GooglePlacesAutocompleteAdapter, GooglePlacesDetailsAdapter } from "./places/placesAdapters";
import { CommPrefsService } from "./preferences/CommPrefsService";
import { MemberPreferencesAdapter } from "./preferences/MemberPreferencesAdapter";
import { MemberPreferencesService } from "./preferences/MemberPreferencesService";
import { UpdateCaregiverReattestationService } from "./preferences/UpdateCaregiverReattestationService";
import { UpdateZuvSmsNumberAdapter, UpdateZuvSmsNumberService } from "./preferences/UpdateZuvSmsNumberService";
import { UpdateZuvSmsNumberAdapterV2, UpdateZuvSmsPrefService } from "./preferences/UpdateZuvSmsPrefService";
import { WrittenLanguagePreferenceService } from "./preferences/WrittenLanguagePreferenceService";
import { PeloraFUPService } from "./recovery/PeloraFUPService";
import {
  FUPResetTempPasswordAdapter,
  PeloraFUPIdentifyMemberAdapter,
  PeloraFUPResetPasswordAdapter,
  PeloraFUPValidateAnswersAdapter,
} from "./recovery/recoveryAdapters";
import { PeloraRegistrationService } from "./registration/PeloraRegistrationService";
import { RegistrationService } from "./registration/RegistrationService";
import {
  PeloraRegistrationAdapter,
  PeloraRegistrationEligibilityAdapter,
  RegistrationAdapter,
  RegistrationEligibilityAdapter,
} from "./registration/registrationAdapters";
import { SecurityQuestionsAdapter, SecurityQuestionsService } from "./registration/SecurityQuestionsService";
import { PeloraUsernameValidationAdapter, UsernameValidationService } from "./registration/UsernameValidationService";
import type { EventBus } from "./ServiceActions";
import { KeepAliveService } from "./signIn/KeepAliveService";
import { LoginAdapter } from "./signIn/LoginAdapter";
import { LoginServiceFacade } from "./signIn/LoginServiceFacade";
import { LogoutService } from "./signIn/LogoutService";
import { MedicaidLoginService } from "./signIn/MedicaidLoginService";
import { MultifactorLoginAdapter } from "./signIn/MultifactorLoginAdapter";
import { OtpAdapter } from "./signIn/OtpAdapter";
import { PeloraValidateOtpAdapter } from "./signIn/PeloraValidateOtpAdapter";
import { AppStatusIoService } from "./statusPage/AppStatusIoService";
import { StatusPageIoAdapter } from "./statusPage/StatusPageIoAdapter";
import { statusIoServiceConfig } from "./statusPage/statusIoServiceConfig";
import { SsoOvnaAdapter, SsoOvnaService } from "./support/SsoOvnaService";
import { TechnicalSupportService } from "./support/TechnicalSupportService";

/** What the services of one request pipeline are built from. */
export interface ServiceInputs {
  middleware: MiddlewareService;
  eventBus: EventBus;
  /** The state of the switch `TWO_FACTOR_AUTHENTICATION` when the pipeline is built. */
  isTwoFactorEnabled: boolean;
  logger: Logger;
  mockModeProvider: Provider<boolean>;
  /** Takes the token of every sign-in answer, also when there is none. */
  handleYvuToken(token: string | undefined): void;
  onAppInit(content: AppData, language: Languages): void;
  onPostInit(content: AppData, language: Languages): void;
}

export type Factories = Record<string, (inputs: ServiceInputs) => object>;

const factories = {
  ...pharmacyFactories,
  addressService: ({ eventBus, middleware }) => new MedicaidAddressService(middleware, new AddressAdapter(), eventBus),
  appDataService: ({ middleware, onAppInit, onPostInit }) =>
    new MedicaidAppDataService(middleware, onAppInit, onPostInit),
  appStatusIoService: ({ logger, mockModeProvider }) =>
    new AppStatusIoService(statusIoServiceConfig, new StatusPageIoAdapter(), mockModeProvider, logger),
  babelSheetService: ({ middleware }) => new PeloraBabelSheetService(middleware),
  billPayService: ({ middleware }) => new BillPayService(middleware),
  careCoordinatorService: ({ middleware }) => new CareCoordinatorService(middleware, new CareCoordinatorAdapter()),
  chatBotService: () => new ChatBotService(),
  claimsService: ({ middleware }) =>
    new ClaimsService(middleware, new ClaimDetailsAdapter(), new ClaimsSummaryAdapter()),
  commPrefsService: ({ middleware }) => new CommPrefsService(middleware),
  fupService: ({ middleware }) =>
    new PeloraFUPService(
      new PeloraFUPIdentifyMemberAdapter(),
      new PeloraFUPResetPasswordAdapter(),
      new FUPResetTempPasswordAdapter(),
      new PeloraFUPValidateAnswersAdapter(),
      new OtpAdapter(),
      new PeloraValidateOtpAdapter(),
      middleware,
    ),
  googlePlacesService: ({ logger, middleware }) =>
    new GooglePlacesService(
      googlePlacesServiceConfig,
      new GooglePlacesAutocompleteAdapter(),
      new GooglePlacesDetailsAdapter(),
      logger,
      middleware,
    ),
  idCardsService: ({ middleware }) => new MedicaidIdCardService(middleware, new IdCardAdapter()),
  keepAliveService: ({ middleware }) => new KeepAliveService(middleware),
  liveChatService: ({ eventBus, middleware }) =>
    new PeloraLiveChatService(
      middleware,
      new HoursResponsePeloraAdapter(),
      new RefreshConversationPeloraAdapter(),
      new SendConversationPeloraAdapter(),
      new StartConversationPeloraAdapter(),
      new CloseChatConversationAdapter(),
      eventBus,
    ),
  loginService: ({ eventBus, handleYvuToken, isTwoFactorEnabled, middleware }) =>
    new LoginServiceFacade(
      isTwoFactorEnabled,
      new MedicaidLoginService(
        new LoginAdapter(),
        middleware,
        eventBus,
        new MultifactorLoginAdapter(),
        new OtpAdapter(),
        new PeloraValidateOtpAdapter(),
        handleYvuToken,
      ),
    ),
  logoutService: ({ middleware }) => new LogoutService(middleware),
  memberInfoService: ({ middleware }) => new MemberInfoService(middleware),
  memberPreferencesService: ({ eventBus, middleware }) =>
    new MemberPreferencesService(middleware, eventBus, new MemberPreferencesAdapter()),
  memberProfileService: ({ eventBus, middleware }) =>
    new MemberProfileService(
      middleware,
      eventBus,
      new AccountRecoveryNumberAdapter(),
      new MemberProfileAdapter(),
      new UpdatePasswordAdapter(),
    ),
  messageCenterService: ({ middleware }) => new MessageCenterService(middleware, new MessageCenterAdapter()),
  placesService: ({ middleware }) => new PlacesService(middleware),
  powerAccountService: ({ middleware }) => new PowerAccountService(middleware),
  privacyService: ({ middleware }) => new PrivacyService(middleware),
  pushNotificationService: ({ middleware }) =>
    new PushNotificationService(middleware, new PushNotificationRegistrationAdapter()),
  registrationServiceFacade: ({ isTwoFactorEnabled, middleware }) =>
    isTwoFactorEnabled
      ? new PeloraRegistrationService(
          middleware,
          new OtpAdapter(),
          new PeloraRegistrationAdapter(),
          new PeloraRegistrationEligibilityAdapter(),
          new PeloraValidateOtpAdapter(),
        )
      : new RegistrationService(middleware, new RegistrationAdapter(), new RegistrationEligibilityAdapter()),
  securityQuestionsService: ({ middleware }) =>
    new SecurityQuestionsService(middleware, new SecurityQuestionsAdapter()),
  ssoOvnaService: ({ middleware }) => new SsoOvnaService(middleware, new SsoOvnaAdapter()),
  staticContentService: ({ middleware }) => new StaticContentService(middleware),
  technicalSupportService: ({ middleware }) => new TechnicalSupportService(middleware),
  termsOfUseService: ({ middleware }) => new TermsOfUseService(middleware, new TermsOfUseAcceptanceAdapter()),
  updateCaregiverReattestationService: ({ middleware }) => new UpdateCaregiverReattestationService(middleware),
  updateZuvSmsNumberService: ({ eventBus, middleware }) =>
    new UpdateZuvSmsNumberService(middleware, new UpdateZuvSmsNumberAdapter(), eventBus),
  updateZuvSmsPrefService: ({ middleware }) =>
    new UpdateZuvSmsPrefService(middleware, new UpdateZuvSmsNumberAdapterV2()),
  usernameValidationService: ({ middleware }) =>
    new UsernameValidationService(middleware, new PeloraUsernameValidationAdapter()),
  validateAddressService: ({ middleware }) => new ValidateAddressService(middleware),
  writtenLanguagePreferences: ({ middleware }) => new WrittenLanguagePreferenceService(middleware),
} satisfies Factories;

/** The services by the name under which the router knows them. */
export type RouterServices = { readonly [Name in keyof typeof factories]: ReturnType<(typeof factories)[Name]> };

/**
 * The services of one request pipeline. Each is built when it is first read: until then it has kept nothing that an
 * event could make stale.
 */
export function createServices(inputs: ServiceInputs): RouterServices {
  const services = {} as RouterServices;
  for (const [name, create] of Object.entries(factories)) {
    Object.defineProperty(services, name, {
      configurable: true,
      get() {
        const service = create(inputs);
        Object.defineProperty(services, name, { value: service });
        return service;
      },
    });
  }
  return services;
}
