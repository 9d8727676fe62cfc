/*
 * Gives the Spanish wording of the rewards and incentives screens as one plain record, grouped by
 * screen or card, with no logic of its own. The English record is imported as a type alone, so it
 * sets the shape at compile time and adds nothing at run time. Texts with blanks come in two
 * notations, and whoever shows them must fill the blanks first. Load failures sit under
 * `errors.apiErrors` in each group that has them, next to the loading text whose key starts with
 * `ajax`, so a screen finds both in the same group.
 */
import type { rewardsContent as en } from "../en/rewardsContent";

/**
 * A key that the English record lacks, or one left out here, fails to compile, so both languages
 * change together; the wording and its blanks go unchecked. Names in braces, such as `{points}`,
 * must stay untranslated, and `sprintf` ignores them: it fills only percent markers, so "%1$s %2$s
 * Insignia" with "A" and "B" gives "A B Insignia". One point has its own text, since "{points}
 * puntos" would read "1 puntos". The gatekeeper's two milestone texts start in lower case because
 * they continue a sentence, and "necesaria" agrees with a feminine noun such as "actividad". Each
 * `\n` is a line break to keep.
 */
export const rewardsContent: typeof en = {
  aboutIncentives: {
    completed: "Completado",
    description:
      "Mientras mejora su salud, irá ganando dinero. Abajo verá el valor en dólares de cada actividad disponible y cómo va en cada una.",
    sortHighLow: "Ordenar por mayor valor en dólares",
    sortLowHigh: "Ordenar por menor valor en dólares",
    title: "Cómo ganar incentivos",
  },
  benefitsHub: {
    viewActivityButton: "Ver la actividad",
    cardContent:
      "Como miembro, puede recibir beneficios adicionales, llamados servicios de valor agregado, sin costo. Puede pedir algunos en línea y se los enviaremos por correo.\nToque el enlace de abajo para administrar sus beneficios y recompensas, y su sesión del Centro de recompensas de Zelbrona se iniciará automáticamente. ¡Vea lo que podría recibir!",
    manageRewardsButton: "Ir al Centro de recompensas de Zelbrona",
    redeemTitle: "Beneficios adicionales",
    mainTitle: "Centro de recompensas de Zelbrona",
  },
  cashIncentives: {
    complete: "Completado",
  },
  collectRewardsPoints: {
    title: "Acumule puntos de recompensa",
    howToEarnPoints: "Cómo ganar puntos",
    howToEarnPointsDescription: "El detalle de los puntos por actividad",
    allCompletionMessage:
      "¡Buen trabajo! Completó todas las metas de este año. Sus metas se renovarán el {renewalDate}.",
    viewActivity: "Ver la actividad",
    locked: "Bloqueado:",
    manageRewardsLink: "Ir al Centro de recompensas de Zelbrona",
    activityPoints: "{points} puntos",
    ajaxRewardPoints: "Cargando metas...",
    errors: {
      apiErrors: {
        uknGet:
          "Lo sentimos, hubo un error al cargar sus puntos de recompensa. Vuelva a intentarlo o comuníquese con nosotros para recibir ayuda.",
      },
    },
  },
  earnRewards: {
    badgeTitle: "%1$s %2$s Insignia",
    badgeSubtitle: "Desbloqueada",
    preview: {
      frequency: "por año",
      lifestyles: {
        buttonText: "Más información",
        description:
          "Encuentre herramientas en línea, recetas de cocina y artículos, un programa para dejar de fumar, foros, asesoría y descuentos.",
        goal: "Alcance {points} puntos en Vida saludable",
        title: "Vida saludable",
      },
      metric: "Dólares acumulados",
      tobaccoFree: {
        description:
          "Su empleador le recompensa por confirmar que no consume tabaco. La recompensa es para el año actual del programa. Confírmelo de nuevo cada año.",
        title: "Confirme que no consume tabaco",
      },
    },
    benefitsRewardsHub: {
      card: {
        buttonText: "Ver la actividad",
        content1:
          "¡Como miembro, puede recibir beneficios adicionales, llamados servicios de valor agregado, sin costo! Puede pedir algunos en línea y se los enviaremos por correo.",
        content2:
          "Cuando toque el enlace de abajo para administrar sus beneficios y recompensas, su sesión del Centro de recompensas de Zelbrona se iniciará automáticamente. ¡Vea lo que podría recibir!",
        linkText: "Ir al Centro de recompensas de Zelbrona",
        title: "Beneficios adicionales",
      },
      title: "Centro de recompensas de Zelbrona",
    },
    earnRewardsDollars: {
      content:
        "¡Su esfuerzo por mejorar su salud vale la pena de muchas maneras! Cuantas más actividades complete, más recompensas ganará.",
      footNote: "Si llega a su límite anual de dólares, podrá empezar de nuevo a partir del 1 de enero",
      title: "Gane dólares de recompensa",
    },
  },
  earnRewardsDollars: {
    title: "Gane dólares de recompensa",
    description:
      "¡Su esfuerzo por mejorar su salud vale la pena de muchas maneras! Cuantas más actividades complete, más recompensas ganará.",
    creditResetMessage: "Si llega a su límite anual de dólares, podrá empezar de nuevo a partir del {resetDate}.",
    manageRewardsLink: "Administrar mis recompensas",
    viewActivity: "Ver la actividad",
    dollarCollected: "Acumulado",
    waysToEarn: "Formas de ganar",
    ajaxRewardDollars: "Cargando recompensas...",
    errors: {
      apiErrors: {
        uknGet:
          "Lo sentimos, hubo un error al cargar sus dólares de recompensa. Vuelva a intentarlo o comuníquese con nosotros para recibir ayuda.",
      },
    },
    sortOptions: {
      descending: "Ordenar por mayor valor en puntos",
      ascending: "Ordenar por menor valor en puntos",
    },
  },
  myRewards: {
    title: "Mis recompensas",
    description:
      "Con los incentivos, recibe pagos reales por su esfuerzo para mejorar su salud. Cuantas más actividades complete, más créditos gana para sus incentivos.",
    myRewardsTitle: "Muy pronto: su nuevo programa de recompensas de 2021",
    myRewardsBody:
      "Su nuevo programa de recompensas de 2021 llegará pronto.\n \nAdelántese y complete actividades como la evaluación de riesgos de salud (en Mi panel de salud, Programas). Es necesaria para ganar recompensas por otras actividades.\n \nLas actividades elegibles que complete en 2021 contarán cuando empiece el nuevo programa.\n \nMientras tanto, los miembros con plan médico pueden ver sus recompensas de 2020 en Recompensas de bienestar de Zelbrona (en Mi panel de salud, Programas).",
    comingSoonButton: "Ver las recompensas de 2020",
    creditResetMessage: "",
    manageRewardsLink: "Ir al Centro de recompensas de Zelbrona",
    viewActivity: "Ver la actividad",
    dollarCollected: "Acumulado",
    pointsCollected: "Puntos acumulados",
    waysToEarn: "Formas de ganar",
    ajaxRewardDollars: "Cargando recompensas...",
    errors: {
      apiErrors: {
        uknGet:
          "Lo sentimos, hubo un error al cargar sus dólares o puntos de recompensa. Vuelva a intentarlo o comuníquese con nosotros para recibir ayuda.",
      },
    },
    sortOptions: {
      descending: "Ordenar por mayor valor en puntos",
      ascending: "Ordenar por menor valor en puntos",
    },
  },
  gatekeeperCard: {
    title: "Su actividad clave",
    description: "Puede completar sus actividades en cualquier orden, pero esta le abre la puerta a sus recompensas.",
    milestoneDescription: "es necesaria para canjear sus dólares.",
    myRewardsMileStoneDescription: "es necesaria para esta recompensa",
    activityStartButtonText: "Empezar ahora",
  },
  noRewards: "Por ahora no hay recompensas para usted.",
  howToEarnRewardsPoints: {
    upTo: "Hasta {points}",
    title: "Cómo ganar recompensas",
    description:
      "Aproveche Pelora al máximo: sume puntos con actividades como sincronizar su dispositivo de ejercicio o participar en programas de bienestar. Este es el detalle:",
    viewActivity: "Ver la actividad",
    ajaxRewardPoints: "Cargando metas...",
    errors: {
      apiErrors: {
        uknGet:
          "Lo sentimos, hubo un error al cargar sus puntos de recompensa. Vuelva a intentarlo o comuníquese con nosotros para recibir ayuda.",
      },
    },
  },
  rewardPointsActivities: {
    onePoint: "1 punto",
    activityPoints: "{points} puntos",
    ajaxRewardPointsActivities: "Cargando actividades...",
    errors: {
      apiErrors: {
        uknGet:
          "Lo sentimos, hubo un error al cargar las actividades. Vuelva a intentarlo o comuníquese con nosotros para recibir ayuda.",
        err404: "No hay actividades disponibles",
      },
    },
  },
  rewardsDollarsActivities: {
    ajaxRewardPointsActivities: "Cargando actividades...",
    disclaimer: "IMPORTANTE: Las actividades pueden tardar hasta 60 días en aparecer abajo.",
    errors: {
      apiErrors: {
        uknGet:
          "Lo sentimos, hubo un error al cargar las actividades. Vuelva a intentarlo o comuníquese con nosotros para recibir ayuda.",
        err404: "No hay actividades disponibles",
      },
    },
  },
};
