import { isRecord, merge } from "../../app/shared/merge";
import { putLast } from "../../app/shared/putLast";
import { type AppData, Languages } from "../../types";
import { defaultEndpointPaths, type EndpointPaths } from "../endpoints";
import { type ErrorTable, fileErrors, getErrorCatalogue } from "../errors";

/** Addresses by plan type, state code or part of an id. */
export interface LinkMap {
  readonly [key: string]: string | LinkMap | undefined;
}

/** The web addresses that the start-up content names; any of them may be missing. */
export interface Deeplinks {
  readonly appStore?: string;
  readonly playStore?: string;
  readonly [name: string]: string | LinkMap | undefined;
}

/** Leaves out what is neither an address nor a map of addresses. */
const pickLinks = (links: Record<string, unknown>): LinkMap =>
  Object.fromEntries(
    Object.entries(links).flatMap(([name, link]): [string, string | LinkMap][] => {
      if (isRecord(link)) return [[name, pickLinks(link)]];
      return typeof link === "string" ? [[name, link]] : [];
    }),
  );

type PerLanguage<T> = Record<Languages, T>;

/**
 * Web addresses, request paths, error records and supported versions: the built-in ones with every answer of start-up
 * content over them. It lives as long as the process. Links and path tables are replaced, never changed in place.
 */
export class AppContent {
  private readonly _deeplinks: PerLanguage<Deeplinks> = { EN: {}, ES: {} };
  private readonly _endpoints: PerLanguage<EndpointPaths> = { EN: defaultEndpointPaths, ES: defaultEndpointPaths };
  private readonly _exceptions: Partial<PerLanguage<ErrorTable>> = {};
  /** Lists that wait for the first failure: only then is the built-in catalogue loaded. */
  private readonly newExceptions: PerLanguage<unknown[][]> = { EN: [], ES: [] };
  private _supportedVersions?: readonly string[];

  constructor(private readonly appContext: { readonly state: { selectedLanguage: Languages } }) {}

  /** Lays an answer of start-up content over what is there. Any field may be missing or malformed. */
  takeIn(record: AppData | null | undefined, language: Languages) {
    if (!record) return;
    this.updateDeeplinks(record.deeplinks, language);
    this.updateEndpoints(record.endpoints, language);
    this.updateExceptions(record.errors, language);
    this.updateSupportedVersions(record.supportedVersions);
  }

  get deeplinks(): Deeplinks {
    return this._deeplinks[this.appContext.state.selectedLanguage];
  }

  /** Their start-up content has not arrived. */
  get languagesWithoutLinks(): Languages[] {
    return Object.values(Languages).filter((language) => Object.keys(this._deeplinks[language]).length === 0);
  }

  get endpoints(): EndpointPaths {
    return this._endpoints[this.appContext.state.selectedLanguage];
  }

  /** The error catalogue of each language. */
  get exceptions(): Readonly<PerLanguage<ErrorTable>> {
    const table = (language: Languages) => this.getExceptions(language);
    return {
      get EN() {
        return table(Languages.EN);
      },
      get ES() {
        return table(Languages.ES);
      },
    };
  }

  /** None before an answer named them. */
  get supportedVersions() {
    return this._supportedVersions;
  }

  updateDeeplinks(deeplinks: unknown, language: Languages) {
    if (isRecord(deeplinks)) this._deeplinks[language] = merge(this._deeplinks[language], pickLinks(deeplinks));
  }

  updateEndpoints(endpoints: unknown, language: Languages) {
    if (!isRecord(endpoints)) return;
    const paths = Object.entries(endpoints).filter((entry): entry is [string, string] => typeof entry[1] === "string");
    this._endpoints[language] = { ...this._endpoints[language], ...Object.fromEntries(paths) };
  }

  updateExceptions(errors: unknown, language: Languages) {
    if (Array.isArray(errors)) this.newExceptions[language] = putLast(this.newExceptions[language], errors);
  }

  updateSupportedVersions(versions: unknown) {
    if (Array.isArray(versions)) this._supportedVersions = versions.filter((one) => typeof one === "string");
  }

  private getExceptions(language: Languages): ErrorTable {
    const table = (this._exceptions[language] ??= fileErrors(new Map(), getErrorCatalogue(language)));
    return fileErrors(table, this.newExceptions[language].splice(0).flat());
  }
}
