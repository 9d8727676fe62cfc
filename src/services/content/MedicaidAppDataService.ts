import { APP_INIT, POST_INIT, type ServiceEndpoint } from "../../network/endpoints";
import type { MiddlewareService } from "../../network/MiddlewareService";
import { type AppData, Languages } from "../../types";
import { AbstractService } from "../AbstractService";
import { asRecord } from "../readers";

type TakeContent = (content: AppData, language: Languages) => void;

/** Fetches the start-up content of a language and hands it to the application before the caller gets it. */
export class MedicaidAppDataService extends AbstractService {
  constructor(
    middlewareService: MiddlewareService,
    private readonly onAppInit: TakeContent,
    private readonly onPostInit: TakeContent,
  ) {
    super(middlewareService);
  }

  async appInit(appId: string, language = Languages.EN, version = "v1"): Promise<AppData> {
    const content = await this.askContent(APP_INIT.applyParams(Object.entries({ appId, language, version })));
    this.onAppInit(content, language);
    return content;
  }

  async postInit(appId: string, language = Languages.EN, stateLob?: string | null, version = "v1"): Promise<AppData> {
    if (!stateLob) throw new TypeError("The member has no state");
    const stateId = stateLob.slice(0, 2);
    const content = await this.askContent(POST_INIT.applyParams(Object.entries({ appId, language, stateId, version })));
    this.onPostInit(content, language);
    return content;
  }

  /** The content store, the feature flags and the labels each check their own part as they take it in. */
  private async askContent(endpoint: ServiceEndpoint): Promise<AppData> {
    return asRecord(await this.askValue(endpoint));
  }
}
