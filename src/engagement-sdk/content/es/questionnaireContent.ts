/*
 * Provides the Spanish texts for health questionnaires, from the dashboard card and welcome page
 * through the consent notice, the questions and the exit drawer. Texts that differ by
 * questionnaire are keyed by names such as Questionnaire_8, and the same three keys recur in
 * navHeaderTitle, welcomeContent and dashboardContent, so one key can select the wording at each
 * stage. clinicalContent is arranged the other way round: the field comes first, then PDQ or HRA.
 * Adding a questionnaire means extending those parallel groups together, along with the English
 * object that defines the keys.
 */
import type { questionnaireContent as en } from "../en/questionnaireContent";

/**
 * fifthPara quotes the labels of acceptButton and declineButton, so rewording a button means
 * changing that paragraph too. In drawer, submit and tryAgain key both title and desc, so use the
 * same key for the pair. The alert payload is a route, not text to translate. maxChar follows a
 * number, as in "200 caracteres como máximo", and validation ends in a colon and space, ready for
 * a field name. Welcome entries differ in shape: Questionnaire_18 has four bullets and no drawer
 * texts, while Questionnaire_8 has two bullets plus a drawer, so shared code must allow for
 * missing fields.
 */
export const questionnaireContent: typeof en = {
  adaGinaScreenContent: {
    title: "Aviso y autorización del programa de bienestar",
    bullet: "•   ",
    firstPara:
      "Su empleador patrocina programas de bienestar, y participar en ellos es voluntario. Si decide participar, es posible que le pidan responder preguntas o hacerse exámenes. Estos pueden incluir información de salud como su estatura y peso, su presión arterial y colesterol, sus hábitos diarios y afecciones como la diabetes o las enfermedades del corazón. Este aviso le explica cómo se usa y cómo se protege esa información.",
    secondPara:
      "También puede dar información genética, en forma de afecciones médicas pasadas o presentes. Solo podemos reunir esa información si usted lo autoriza de forma voluntaria e informada.",
    thirdPara: "Su información se usa para el programa de bienestar y se comparte solo con las siguientes partes:",
    bulletText1: "Usted, para entender sus riesgos de salud",
    bulletText2: "Quienes dirigen los programas de bienestar",
    bulletText3: "Su plan de salud, para informarle sobre programas que podrían beneficiarle",
    bulletText4:
      "Su plan de salud o su empleador, solo como datos generales que no identifican a nadie, para crear programas contra los riesgos de salud",
    fourthPara:
      "Nadie más verá su información. Seguimos procedimientos de privacidad y seguridad para que sea confidencial, y cumplimos las leyes de privacidad que le corresponden. Su información se guarda de forma segura y se cifra cuando se conserva en formato electrónico. También tomamos precauciones para protegerla de filtraciones de datos.",
    fifthPara:
      'Al elegir "Acepto", usted nos autoriza a reunir la información genética que se describe en este aviso. Si elige "Rechazar y salir", volverá a la página anterior y no pasará a las preguntas.',
    acceptButton: "Acepto",
    declineButton: "Rechazar y salir",
  },
  digitalQuestionnaireContent: {
    alert: {
      text: "Notamos que escribió una dirección de correo electrónico distinta de la que teníamos. ¿Necesita actualizarla?",
      message: "para actualizar su información",
      clickButton: "Toque aquí",
      payload: "/menu/profile",
    },
    drawer: {
      desc: {
        submit:
          "Va a salir de este cuestionario. ¿Quiere enviar las respuestas que ya dio, o descartarlas y empezar de nuevo?",
        tryAgain: "Hubo un problema al procesar su solicitud. Vuelva a intentarlo.",
      },
      discard: "Descartar",
      submit: "Enviar",
      title: {
        submit: "Cuestionario incompleto",
        tryAgain: "Algo salió mal",
      },
      tryAgain: "Volver a intentarlo",
    },
    inputUI: {
      calendarButton: "Hecho",
      calendarTitle: "Elija la fecha",
      dischargeDate: "Fecha del alta",
      maxChar: " caracteres como máximo",
      validation: "Escriba una respuesta válida para: ",
    },
    navHeaderTitle: {
      Questionnaire_8: "Cuestionario tras el alta",
      Questionnaire_18: "Evaluación de riesgos de salud",
      Questionnaire_22: "Revisión completa de medicamentos",
    },
    navigationButton: {
      cancel: "Cancelar",
      doThisLater: "Lo haré después",
      next: "Siguiente",
      prev: "Anterior",
      submit: "Enviar",
    },
    questionnaireErrorState: {
      apiErrors: {
        fetchError: "Algo salió mal. Vuelva a intentarlo más tarde.",
        questionnaireEligibility: "Este cuestionario no está disponible para responder.",
      },
      buttonReload: "Volver a cargar",
    },
  },
  welcomeContent: {
    Questionnaire_8: {
      bulletContent: {
        first: "Primero, responda unas preguntas sobre su última visita al hospital. Solo toma un par de minutos.",
        second: "Luego crearemos un plan para reducir el riesgo de que vuelva al hospital.",
      },
      buttonNegative: "Cancelar",
      buttonPositive: "Sí, no volver a mostrar esto",
      buttonReload: "Volver a cargar",
      content: "",
      continue: "Empezar ahora",
      continueAccessibilityText: "Empezar ahora el cuestionario tras el alta.",
      drawerDescription: "No podrá volver a abrir este cuestionario.",
      drawerTitle: "¿Quiere continuar?",
      errors: {
        apiErrors: {
          qusGet: "Algo salió mal. Vuelva a intentarlo más tarde.",
          questionnaireEligibility: "Este cuestionario no está disponible para responder.",
        },
      },
      loading: "Cargando el cuestionario...",
      needHelpLink: "¿Necesita ayuda? Hable con personal de enfermería",
      return: "No volver a mostrar esto",
      returnAccessibilityText: "No volver a mostrar esto: tarjeta de seguimiento tras el alta.",
      title: "Evitemos que vuelva al hospital. ",
    },
    Questionnaire_18: {
      bulletContent: {
        first: "Obtenga un panorama completo de su salud y sus hábitos.",
        second: "Conozca su puntaje personal de salud.",
        third: "Vea recomendaciones que le ayudarán a dar pasos positivos ",
        fourth: "Su información está segura con nosotros",
      },
      buttonReload: "Volver a cargar",
      content: "Responda el cuestionario para conocerse mejor.",
      continue: "Empezar ahora",
      continueAccessibilityText: "Empezar ahora la evaluación de riesgos de salud",
      errors: {
        apiErrors: {
          qusGet: "Algo salió mal. Vuelva a intentarlo más tarde.",
          questionnaireEligibility: "Este cuestionario no está disponible para responder.",
        },
      },
      loading: "Cargando la evaluación de riesgos de salud...",
      return: "No volver a mostrar esto",
      returnAccessibilityText: "No volver a mostrar esto: tarjeta de evaluación de riesgos de salud.",
      title: "Evaluación de salud",
    },
    Questionnaire_22: {
      bulletContent: {
        first: "",
        second: "",
      },
      buttonNegative: "",
      buttonPositive: "",
      buttonReload: "",
      content: "",
      continue: "",
      continueAccessibilityText: "",
      drawerDescription: "",
      drawerTitle: "",
      errors: {
        apiErrors: {
          qusGet: "",
          questionnaireEligibility: "",
        },
      },
      loading: "",
      needHelpLink: "",
      return: "",
      returnAccessibilityText: "",
      title: "",
    },
  },
  dashboardContent: {
    Questionnaire_8: {
      defaultGet: "Lo sentimos, no pudimos cargar la tarjeta de su cuestionario. Vuelva a intentarlo más tarde",
      description:
        "Hace unos días le dieron de alta del hospital. Hagamos un plan para ayudarle a mantenerse saludable. ",
      getStarted: "Empezar",
      getStartedAccessibilityText: "Empezar el seguimiento tras el alta.",
      header: "Cuidar mi salud",
      loading: "Cargando la información del cuestionario...",
      title: "Seguimiento tras el alta",
      tryAgain: "Volver a intentarlo",
    },
    Questionnaire_18: {
      defaultGet:
        "Lo sentimos, parece que algo no funciona. Denos un poco de tiempo para arreglarlo. Luego vuelva a intentarlo.",
      loading: "Cargando la información de la evaluación de salud...",
      description: "¿Quiere tener más energía? ¿Más alegría? ¿Más equilibrio? Su evaluación le ayuda a crear un plan.",
      getStarted: "Empezar",
      header: "Cuidar mi salud",
      getStartedAccessibilityText: "Empezar la evaluación de riesgos de salud",
      title: "Evaluación de riesgos de salud",
      tryAgain: "Volver a intentarlo",
    },
    Questionnaire_22: {
      defaultGet:
        "Lo sentimos, parece que algo no funciona. Denos un poco de tiempo para arreglarlo. Luego vuelva a intentarlo.",
      description: "",
      getStarted: "Programar una llamada",
      getStartedAccessibilityText: "Programar una llamada con un farmacéutico para revisar su receta",
      header: "Cuidar mi salud",
      loading: "Cargando la información de la revisión de medicamentos...",
      title: "Es hora de revisar sus recetas",
      tryAgain: "Volver a intentarlo",
    },
  },
  clinicalContent: {
    buttonReload: "Volver a cargar",
    header: "Cuidar mi salud",
    loading: {
      PDQ: "Cargando la información del cuestionario...",
      HRA: "Cargando la información de la evaluación de salud...",
    },
    defaultGet: {
      PDQ: "Lo sentimos, no pudimos cargar la tarjeta de su cuestionario. Vuelva a intentarlo más tarde",
      HRA: "Lo sentimos, parece que algo no funciona. Denos un poco de tiempo para arreglarlo. Luego vuelva a intentarlo.",
    },
  },
  talkToNurseViewContent: {
    title: "Hable con personal de enfermería",
  },
  nurseHelpLineLinkContent: {
    needHelpLink: "¿Necesita ayuda? Hable con personal de enfermería",
  },
};
