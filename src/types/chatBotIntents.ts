/*
 * Lists the words that point from a member's chat message to an action of the app. It is plain
 * data: one entry for each action, in order of precedence, with the keywords of both languages in
 * a single list. Moving an entry can therefore change which action a message leads to.
 */
import { ChatBotAction } from "./chat";

interface ChatBotIntent {
  /**
   * `UNKNOWN` has no entry below, as there are no words that ask for it.
   */
  name: ChatBotAction;
  /** In lower case, English and Spanish alike; words are separated by single blanks. */
  keywords: readonly string[];
}

/** Where two intents match a message equally well, the earlier one wins. */
export const chatBotIntents: readonly ChatBotIntent[] = [
  {
    name: ChatBotAction.CHANGE_PCP,
    keywords: [
      "pcp",
      "doctor",
      "physician",
      "pmp",
      "primary care",
      "provider",
      "atención primaria",
      "proveedor",
      "médico",
      "pap",
    ],
  },
  {
    name: ChatBotAction.VIEW_ID_CARD,
    keywords: [
      "card",
      "id",
      "proof",
      "insurance",
      "group number",
      "idcard",
      "identidad",
      "carné",
      "prueba",
      "seguro",
      "número de grupo",
    ],
  },
  {
    name: ChatBotAction.MY_HEALTH_DASHBOARD,
    keywords: [
      "rewards",
      "incentive",
      "badges",
      "points",
      "gift cards",
      "health dashboard",
      "health dash",
      "tablero de salud",
      "tarjetas regalo",
      "puntos",
      "insignias",
      "incentivo",
      "recompensas",
    ],
  },
  {
    name: ChatBotAction.START_LIVE_CHAT,
    keywords: [
      "agent",
      "chat",
      "representative",
      "human",
      "live",
      "person",
      "rep",
      "cust",
      "customer",
      "talk",
      "hablar",
      "cliente",
      "vivo",
      "persona",
      "humano",
      "agente",
      "charla",
      "representante",
    ],
  },
];
