/*
 * Answers the request for security questions with the Spanish list for `Languages.ES` and with the
 * fixture for any other language, a missing one included. The fixture is returned as it stands,
 * while the list is wrapped in `questions` here.
 */
import { Languages } from "../../../types";
import { MOCK_GET_SECURITY_QUESTIONS_PROFILE } from "../fixtures/securityQuestions";
import type { AnswerFunction } from "../MockData";

const spanish = [
  "¿Cómo se llamaba su escuela primaria?",
  "¿Cómo se llamaba su abuela materna?",
  "¿Cómo se llamaba su abuelo paterno?",
  "¿En qué ciudad tuvo su primer trabajo?",
  "¿Cómo se llamaba su mejor amigo de la infancia?",
  "¿Cómo se llamaba su primera mascota?",
  "¿En qué hospital nació?",
  "¿En qué ciudad nació su madre?",
  "¿En qué calle creció?",
];

export const getSecurityQuestions: AnswerFunction = (_body, _provider, _params, language) =>
  language === Languages.ES ? { questions: spanish } : MOCK_GET_SECURITY_QUESTIONS_PROFILE;
