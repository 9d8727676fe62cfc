import type { Logger } from "../app/shared/Logger";
import type { MiddlewareService } from "../network/MiddlewareService";
import type { RouterServices } from "../network/RouterServices";
import type { AppData, Languages, Provider } from "../types";
import type { EventBus } from "./ServiceActions";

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

const factories: Partial<Factories> = {};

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
