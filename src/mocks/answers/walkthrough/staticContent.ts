import { Languages } from "../../../types";
import { documentsEn } from "../fixtures/documents.en";
import { documentsEs } from "../fixtures/documents.es";
import { MOCK_MEDICAID_GET_STATIC_CONTENT } from "../fixtures/staticContent";
import type { AnswerFunction } from "../MockData";

/** The document with the content id and in the language that the request asks for; any other gets the nurses' page. */
export const getDocument: AnswerFunction = (_body, _provider, params) => {
  const documents = params?.get("language") === Languages.ES ? documentsEs : documentsEn;
  return documents[String(params?.get("contentId"))] ?? MOCK_MEDICAID_GET_STATIC_CONTENT;
};
