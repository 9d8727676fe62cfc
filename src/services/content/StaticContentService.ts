import { GET_STATIC_CONTENT } from "../../network/endpoints";
import type { Languages, StaticContentElement } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { readDocument } from "./readDocument";

interface StaticContentRequest {
  appId: string;
  contentId: string;
  language: Languages;
  /** Without a state, everybody's text. */
  stateLob?: string;
  version?: string;
}

/** Long texts such as the terms of use, which the gateway keeps per language and state. */
export class StaticContentService extends AbstractService {
  private readonly documents = new ReadCache<StaticContentElement[]>();

  getStaticContent({ appId, contentId, language, stateLob, version = "v1" }: StaticContentRequest) {
    const stateId = stateLob || appId;
    const params = Object.entries({ appId, contentId, language, stateId, version });
    return this.documents.read(
      async () => readDocument(await this.askValue(GET_STATIC_CONTENT.applyParams(params))),
      [language, stateId, contentId].join("/"),
    );
  }
}
