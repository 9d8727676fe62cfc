/*
 * Provides the Spanish wording for the action plan screens, from choosing and setting up a plan
 * through its daily steps, meals, challenges and badges. The object is plain data grouped by
 * screen area, and callers read a string by its path. Several strings are templates or sentence
 * fragments, so the caller has to fill in or join them before display. The English object is
 * imported as a type and serves as the template for the keys, so this module adds no runtime
 * dependency on the English text.
 */
import type { actionPlansContent as en } from "../en/actionPlansContent";

/**
 * Placeholders use printf notation, and the type check doesn't compare them with the English ones.
 * Numbered forms fix which argument goes where: goToSlide with 2 and 5 gives "Mostrar el plan 2 de
 * 5", and stepsProgress with 2 and 6 gives "2/6 pasos". In challengeStatusDrawer the outer spaces
 * matter: body1, an activity name and body2 with 3 join as "Usted empezó Yoga hace 3 días. ¿Ya
 * terminó?", while zeroDays stands in for body2 on the first day and takes no number. todayPattern
 * is a date format, not display text. Error texts sit two levels deep, under apiErrors.apiErrors.
 */
export const actionPlansContent: typeof en = {
  apiErrors: {
    apiErrors: {
      errUnknownGet:
        "Lo sentimos, no podemos cargar los detalles de su plan. Vuelva a intentarlo más tarde o comuníquese con Servicios para Miembros.",
      errUnknownUpdate:
        "Lo sentimos, hubo un problema al actualizar su plan. Vuelva a intentarlo más tarde o comuníquese con Servicios para Miembros.",
      emptyUnknownGet: "No se encontraron planes de acción. Vuelva a intentarlo más tarde.",
    },
  },
  challenge: {
    bottomButtons: {
      nextStep: "Siguiente paso",
      trySomethingElse: "Probar otra cosa",
      tryThis: "Probar esto",
    },
    copyright: "© La editorial de este contenido. Todos los derechos reservados.",
    moreChallengesButton: "Más desafíos",
    moveOnHeading: "¿Quiere seguir adelante?",
    nextStep: "Siguiente paso",
    tryAnotherButton: "Probar otra cosa",
    tryThisButton: "Probar esto",
    tryThisAlertBody: "Ahora sigue la rutina %s.",
    tryThisAlertTitle: "¡Listo!",
  },
  challengeRewardDrawer: {
    badges: {
      body: "Las insignias son una muestra de sus logros.",
      title: "¿Cómo funcionan las insignias?",
    },
    badgesAndRewards: {
      body: "Las insignias son una muestra de sus logros. Los puntos de recompensa se van sumando para que gane premios de verdad.",
      title: "¿Cómo funcionan las insignias y las recompensas?",
    },
    basicBadge: "Insignia básica",
    rewardsBadge: "Recompensas",
    peloraTitle: "Hola, aquí Pelora.",
  },
  challengeStatusDrawer: {
    body1: "Usted empezó ",
    body2: " hace %s días. ¿Ya terminó?",
    differentButton: "Quiero probar otra actividad",
    moreTimeButton: "Necesito más tiempo",
    title: "¿Cómo le va?",
    yesButton: "Sí",
    zeroDays: " hoy. ¿Ya terminó?",
  },
  change: {
    available: {
      continue: "CONTINUAR",
      description: "Esto es lo que podrá elegir cuando termine su plan actual.",
      title: "¿Quiere algo nuevo?",
    },
    completed: "Empezar de nuevo",
    encouragement: {
      description: "Cuando termine este plan, podrá desbloquear otros.",
      title: "¡Siga así!",
    },
    step: "Paso",
    steps: "Pasos",
  },
  common: {
    loadingSingle: "Cargando su plan de acción...",
  },
  dashboard: {
    completedActionPlanTitle: "¡Buen trabajo!",
    goToSlide: "Mostrar el plan %1$d de %2$d",
    header: "Planes de acción",
    loading: "Cargando planes de acción…",
    headerCard: {
      title: "Logre un peso saludable",
      content: "Empiece hoy su camino hacia un peso más saludable",
      buttonText: "VER PLAN DE ACCIÓN",
      notLovingYourPlan: "¿No le gusta su plan?",
      tryANewOne: "Probar otro",
      comment: "¿Quiere mejorar su salud? ¡Vamos!\nComplete el siguiente paso para seguir avanzando.",
    },
    subHeader: "Comidas nutritivas y buenos hábitos.",
    todayHeader: "Hoy, %s",
    todayPattern: "D MMM",
    tryAgain: "Volver a intentarlo",
    viewAll: "Ver todo",
  },
  mealPlan: {
    calories: "CALORÍAS: ",
    carbs: "CARBOHIDRATOS: ",
    copyright: "© La editorial de este contenido. Todos los derechos reservados.",
    day: "Día %s",
    moveOnButton: "Siguiente paso",
    moveOnSubtitle: "Creo que le irá muy bien. Siempre puede cancelar si lo necesita.",
    moveOnTitle: "¿Quiere seguir adelante?",
    tryThisButton: "Probar esto",
    tryThisModalTitle: "¡Listo!",
  },
  multiDay: {
    bottomButtons: {
      nextStep: "Siguiente paso",
      trySomethingElse: "Probar otra cosa",
      tryThis: "Probar esto",
    },
    changeModalContent:
      "Puede cambiar de actividad en cualquier momento. Pero si empieza una nueva antes de terminar la actual, la actividad incompleta no contará.",
    changeModalNo: "Mejor no",
    changeModalTitle: "¿Quiere empezar una actividad nueva?",
    changeModalYes: "Cambiar ahora",
    startThisChallengeModalBody:
      "Esto es solo un adelanto de lo que le espera. Cuando empiece un desafío, podrá ver todo su contenido.",
    startThisChallengeModalPrimaryButton: "Probar este desafío",
    startThisChallengeModalSecondaryButton: "Lo haré después",
    startThisChallengeModalTitle: "¡Empiece este desafío para ver este contenido!",
    successModalBody: "Su actividad ahora es %s.",
    successModalTitle: "¡Listo!",
    trySomethingElseButton: "Probar otra cosa",
    tryThisButton: "Probar esto",
  },
  progress: {
    challengesTitle: "¡Usted elige! Complete un desafío para lograr este paso.",
    completed: "Completado",
    description1: "Al terminar un paso, desbloquea el siguiente. ¡Suba de nivel a medida que avanza!",
    description2:
      "Recuerde consultar a su médico antes de hacer cambios importantes en su ejercicio o su alimentación, y nunca se exija más de lo que puede.",
    devicesTitle: "Sus dispositivos y aplicaciones",
    getStarted: "Empezar",
    inProgress: "En curso",
    manageDevices: "Administrar sus dispositivos y aplicaciones",
    somethingWrong: "Lo sentimos, algo salió mal.",
    stepLabel: "Paso %d",
    stepsProgress: "%1$d/%2$d pasos",
    title: "Complete su plan",
    totalSteps: "%s pasos",
    loading: "Cargando",
    startAgain: "Empezar de nuevo",
  },
  select: {
    completed: "Empezar de nuevo",
    description:
      "¡Siga su camino hacia una mejor salud con uno de nuestros planes de acción y gane insignias y recompensas!",
    step: "Paso",
    steps: "Pasos",
    title: "Elija su plan",
  },
  setup: {
    continue: "Continuar",
    decline: "Ahora no",
    freshStartDescription: "Solo puede seguir un plan de acción a la vez.",
    freshStartPrompt: "¿Quiere empezar este plan de acción?",
    networkError: "Tuvimos un error de red. Vuelva a intentarlo.",
    noSuchPlan: "Ese plan de acción no existe",
    startNow: "Empezar ahora",
    stopStartPrompt: "¿Quiere dejar su plan actual para empezar uno nuevo?",
    stopStartDescription:
      "Solo puede seguir un plan a la vez. Puede hacer su plan actual más adelante, pero tendrá que empezar de nuevo.",
  },
  accData: {
    completedStatus: "Estado: completado",
    inProgressStatus: "Estado: en curso",
    notPerformedStatus: "Estado: sin realizar",
    stars: "%d de 5 estrellas",
  },
};
