/*
 * Supplies the Spanish wording for the chat screens: bot prompts, the wait for a representative,
 * ending or abandoning a session, and the privacy text. Both constants take their types from the
 * English module, so the compiler rejects a label that is missing or has an unknown key, and the
 * type import leaves no trace at run time. Nothing here fills the %1 and %2 markers; they stay
 * literal characters until calling code replaces them. Wording that varies by state sits beside a
 * general text, keyed by state code.
 */
import type * as en from "../en/chat";

/**
 * Labels ending in a comma and space, such as "Usted, ", are lead-ins: joined to "hola" they give
 * "Usted, hola", so keep the trailing space. In chatUnavailable, %1 follows "la" and needs a
 * feminine noun phrase; supportSection fits, giving "Visite la sección de ayuda". The DC wording
 * for stopping a search is a sibling key, stopSearchingDC, not a stateSpecificContent entry, so
 * edit both together. The assertion on helpType makes its check looser than for its neighbours: a
 * key left out there may go unreported, so compare it with the English shape by hand.
 */
export const chatBot: typeof en.chatBot = {
  accessibilityLabels: {
    agentMessage: "Mensaje del agente, ",
    agentRating: "Calificar, ",
    agentTyping: "El agente está escribiendo",
    disclaimer:
      "Este chat se puede compartir con otros representantes. A continuación están los enlaces a la política de privacidad y a los términos de uso.",
    menuItem: "Enviar respuesta, ",
    send: "Enviar su mensaje",
    userMessage: "Usted, ",
    userSelection: "usted seleccionó, ",
  },
  agentsAreBusy: {
    content:
      "Gracias por elegir nuestro chat. Un representante de su plan de salud le atenderá pronto. Si es una emergencia, llame al 911",
    stateSpecificContent: {
      DC: "Gracias por elegir nuestro chat. Un representante de Zelbrona DC le atenderá pronto. Si es una emergencia, llame al 911",
    },
  },
  chatUnavailable:
    "Lo sentimos. Tenemos un problema técnico y no podemos comunicarle con un representante de Zelbrona. Visite la %1 para ver otras maneras de recibir ayuda.",
  connecting: "Conectando...",
  departmentText: "Ahora está chateando con %1",
  endLiveChat: {
    body: "¿Quiere terminar su sesión con %1?",
    title: "Terminar el chat en vivo",
  },
  endSurvey: {
    body: "No ha terminado la encuesta. ¿Quiere salir de la encuesta?",
    title: "Encuesta",
  },
  greeting: "Hola, mi nombre es",
  helpType: {
    content: "¿Qué tipo de ayuda necesita hoy?",
    stateSpecificContent: {
      DC: "¿Qué tipo de ayuda necesita hoy de Zelbrona DC?",
    },
  } as typeof en.chatBot.helpType,
  outsideTopicHours: "%1 está disponible %2",
  primaryButtonTitle: "Sí",
  privacyExplanation: {
    content:
      "Si es necesario, este chat y su contenido se pueden transferir a otros representantes de Zelbrona. Esto puede incluir información confidencial de este chat. %1 y %2",
    stateSpecificContent: {
      DC: "Si es necesario, este chat y su contenido se pueden transferir a otros representantes de Zelbrona DC. Esto puede incluir información confidencial de este chat. %1 y %2.",
    },
  },
  privacyPolicy: "Política de privacidad",
  secondaryButtonTitle: "No",
  sessionEnded: "Su sesión de chat en vivo ha finalizado a las %1. Gracias por hablar con %2",
  stoppedSearch: "Se dejó de buscar a las",
  stopSearching: {
    body: "¿Quiere que dejemos de buscar a un representante de Zelbrona?",
    title: "Dejar de buscar",
  },
  stopSearchingDC: {
    body: "¿Quiere que dejemos de buscar a un representante de Zelbrona DC?",
    title: "Dejar de buscar",
  },
  supportSection: "sección de ayuda",
  termsOfUse: "Términos de uso",
  understandNeeds: {
    content:
      "Antes de comunicarle con un representante de Zelbrona Community Care, necesitamos entender mejor lo que necesita.",
    stateSpecificContent: {
      DC: "Antes de comunicarle con un representante de Zelbrona DC, necesitamos entender mejor lo que necesita.",
      IA: "Antes de comunicarle con un representante de Zelbrona Iowa, necesitamos entender mejor lo que necesita.",
      TX: "Antes de comunicarle con un representante de Zelbrona Texas, necesitamos entender mejor lo que necesita.",
      WA: "Antes de comunicarle con un representante de Zelbrona Washington, necesitamos entender mejor lo que necesita.",
    },
  },
  userMessagePlaceholder: "Escriba para chatear con un agente",
  welcomeMemberTitle: "Hola, %1 !",
};

/**
 * Holds the same sentence as chatBot.departmentText under a separate key, so a change of wording
 * has to be made in both places.
 */
export const liveChat: typeof en.liveChat = {
  agentInformation: "Ahora está chateando con %1",
};
