import type { Logger } from "../app/shared/Logger";
import type { MiddlewareService } from "../network/MiddlewareService";
import type { RouterServices } from "../network/RouterServices";
import type { AppData, Languages, Provider } from "../types";
import { AddressAdapter } from "./addresses/AddressAdapter";
import { MedicaidAddressService } from "./addresses/MedicaidAddressService";
import { ValidateAddressService } from "./addresses/ValidateAddressService";
import { MedicaidAppDataService } from "./content/MedicaidAppDataService";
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

type Factories = { [Name in keyof RouterServices]: (inputs: ServiceInputs) => RouterServices[Name] };

const factories: Partial<Factories> = {
  addressService: ({ eventBus, middleware }) => new MedicaidAddressService(middleware, new AddressAdapter(), eventBus),
  appDataService: ({ middleware, onAppInit, onPostInit }) =>
    new MedicaidAppDataService(middleware, onAppInit, onPostInit),
  appStatusIoService: ({ logger, mockModeProvider }) =>
    new AppStatusIoService(statusIoServiceConfig, new StatusPageIoAdapter(), mockModeProvider, logger),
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
  keepAliveService: ({ middleware }) => new KeepAliveService(middleware),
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
  usernameValidationService: ({ middleware }) =>
    new UsernameValidationService(middleware, new PeloraUsernameValidationAdapter()),
  validateAddressService: ({ middleware }) => new ValidateAddressService(middleware),
};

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
