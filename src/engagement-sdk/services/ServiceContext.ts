import { createClient, type Operations } from "../api/createClient";
import type { EngagementFetch } from "../api/EngagementFetch";
import { GenericGraphqlApi } from "../api/GenericGraphqlApi";
import type { Language } from "../content/Language";
import type { EngagementFeatures } from "../model/EngagementFeatures";
import type { HoursEntry } from "../model/programs/Program";
import type { ServiceParams } from "../model/ServiceParams";
import type { EngagementLogger } from "../utils/EngagementLogger";

/** Each turns a picture's file name into its address. */
export interface Pictures {
  getImage(name: string): string;
  getDamImage(name: string): string;
  getSemImage(name: string): string;
}

/** All that services know of the SDK. It comes from one configuration; the next one brings new services. */
export interface ServiceContext {
  params: ServiceParams;
  fetch: EngagementFetch;
  language: Language;
  pictures: Pictures;
  logger: EngagementLogger;
  isFeatureOn(feature: EngagementFeatures): boolean;
  getChatHours(channelCode: string): Promise<HoursEntry[] | null | undefined>;
  /** The host's own id of the member, which in-app messages prefer. */
  getLinkedMbrUid?(): string | undefined;
}

export const restClient = <Table extends Operations>(table: Table, { params, fetch }: ServiceContext) =>
  createClient(table, { basePath: params.basePath, fetch });

export const contentClient = <Table extends Operations>(table: Table, { params, fetch }: ServiceContext) =>
  createClient(table, { basePath: params.contentPath, fetch });

export const graphqlClient = ({ params, fetch, logger }: ServiceContext) =>
  new GenericGraphqlApi({ basePath: params.basePath, fetch }, logger);
