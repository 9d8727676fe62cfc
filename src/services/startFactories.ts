import { MedicaidAppDataService } from "./content/MedicaidAppDataService";
import type { RouterServices, ServiceInputs } from "./ServiceFactories";
import { AppStatusIoService } from "./statusPage/AppStatusIoService";

export type Factories = Record<string, (inputs: ServiceInputs) => object>;

/** The services that a browser has before the first screen. They keep nothing, so a pipeline may hold them twice. */
export const startFactories = {
  appDataService: ({ middleware, onAppInit, onPostInit }) =>
    new MedicaidAppDataService(middleware, onAppInit, onPostInit),
  appStatusIoService: ({ logger, mockModeProvider }) => new AppStatusIoService(mockModeProvider, logger),
} satisfies Factories;

/** Each service is built when it is first read: until then it has kept nothing that an event could make stale. */
export function buildOnRead(factories: Factories, inputs: ServiceInputs): RouterServices {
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
