/*
 * Reads the member's written language and the choices on offer, and keeps the answer until an
 * update is made. Both parts of the answer go through the same reader, so a language without a
 * code appears in neither. The exported defaults are not mixed into the answer; using them is up
 * to the caller.
 */
import { GET_WRITTEN_LANGUAGE, UPDATE_WRITTEN_LANGUAGE } from "../../network/endpoints";
import type { ServerRecord } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { ifList, pickTexts } from "../readers";

interface WrittenLanguage {
  /** Such as "ENG". */
  code: string;
  description: string;
}

export const DEFAULT_WRITTEN_LANGUAGE: WrittenLanguage = { code: "ENG", description: "English" };

/**
 * Shares its first entry with the default language, so the two can't drift apart.
 */
export const DEFAULT_AVAILABLE_LANGUAGES: readonly WrittenLanguage[] = [
  DEFAULT_WRITTEN_LANGUAGE,
  { code: "SPA", description: "Spanish" },
  { code: "BRX", description: "Braille English" },
  { code: "BRS", description: "Spanish Braille" },
];

export interface WrittenLanguageResponse {
  availablePreferences?: WrittenLanguage[];
  currentPreference?: WrittenLanguage;
}

/**
 * The code is what identifies a language, so an entry without one is dropped; a missing
 * description only becomes an empty text.
 */
function readLanguage(dto: unknown): WrittenLanguage | undefined {
  const { code, description = "" } = pickTexts(dto, "code", "description");
  return code ? { code, description } : undefined;
}

/** The language of the member's printed material. */
export class WrittenLanguagePreferenceService extends AbstractService {
  private readonly preferences = new ReadCache<WrittenLanguageResponse>();

  getWrittenLanguagePreferences(): Promise<WrittenLanguageResponse> {
    // Read without a key, as there is just one answer to keep.
    return this.preferences.read(async () => {
      const { availablePreferences, currentPreference } = await this.ask(GET_WRITTEN_LANGUAGE);
      return {
        availablePreferences: ifList(availablePreferences, readLanguage),
        currentPreference: readLanguage(currentPreference),
      };
    });
  }

  async updateWrittenLanguagePreferences(record: ServerRecord) {
    // Marking the cache stale makes the next read ask the gateway again; otherwise it would go on
    // giving the old language.
    await this.write(this.send(UPDATE_WRITTEN_LANGUAGE, record), () => this.preferences.markStale());
  }
}
