/*
 * Provides the Spanish texts for the health dashboard: activity cards, the choice of interests,
 * and the tiles about badges, points, challenges and rewards. Besides wording, the yourHealth
 * tiles carry image keys and, for some, a path, so this object also feeds how a tile looks and
 * where it leads. Each tile keeps its translatable text under labels, apart from those
 * identifiers.
 */
import type { dashboardContent as en } from "../en/dashboardContent";

/**
 * Translate the labels but leave imageKey and path values as they are, because they are
 * identifiers that other code would match exactly. Two tiles share the image key
 * collectRewardsPoints. The badges and myRewards tiles hold a second text and image key for an
 * alternative mode: the default badge text names the "nivel Élite", the alternative the "nivel
 * Diamante". badges, collectRewards and earnRewards have no path, so code that opens a tile must
 * handle its absence.
 */
export const dashboardContent: typeof en = {
  activity: {
    activity: "actividad",
    errors: {
      apiErrors: {
        errUnknownGet:
          "Lo sentimos, no podemos cargar su actividad. Vuelva a intentarlo más tarde o comuníquese con Servicios para Miembros.",
        errUnknownUpdate:
          "Lo sentimos, hubo un problema al actualizar su actividad. Vuelva a intentarlo más tarde o comuníquese con Servicios para Miembros.",
        emptyUnknownGet: "No se encontró ninguna actividad. Vuelva a intentarlo más tarde.",
      },
    },
    content: {
      rate: {
        yes: "Sí",
        no: "No",
        rewardDrawer: {
          badge: "Desbloqueada",
          button: "Continuar",
          points: "Puntos de recompensa ganados",
          title: "¡Felicitaciones!",
        },
      },
    },
    tryAgain: "Volver a intentarlo",
    loading: "Cargando...",
  },
  interestsSelection: {
    cancel: "Cancelar",
    next: "Siguiente",
    appName: "Intereses",
    title: "¿En qué áreas quiere enfocarse?",
    eatHealthy: "Comer sano",
    getActive: "Hacer ejercicio",
    increaseEnergy: "Tener más energía",
    lessStress: "Reducir el estrés",
    manageChronicPain: "Controlar el dolor crónico",
    manageHealthcareCosts: "Controlar los gastos de salud",
    quitSmoking: "Dejar de fumar",
    sleepBetter: "Dormir mejor",
  },
  labels: {
    header: "Mi panel de salud",
  },
  yourHealth: {
    badges: {
      imageKey: "achieve",
      imageKeyForSRBadges: "badges",
      labels: {
        content: 'Trate de llegar al "nivel Élite" en cada categoría con los planes de acción y otras actividades.',
        title: "INSIGNIAS",
        contentForSRBadges:
          'Trate de llegar al "nivel Diamante" en cada categoría con los planes de acción y otras actividades.',
      },
    },
    collectRewards: {
      imageKey: "collectRewardsPoints",
      labels: {
        content: "Gane puntos para alcanzar metas especiales. Cada meta trae una recompensa.",
        title: "ACUMULAR PUNTOS DE RECOMPENSA",
      },
    },
    earnRewards: {
      imageKey: "group39",
      labels: {
        content: "Gane dinero al completar actividades saludables con Pelora.",
        title: "GANAR DÓLARES DE RECOMPENSA",
      },
    },
    myRewards: {
      imageKey: "collectRewardsPoints",
      imageKeyForSRRewards: "myRewards",
      labels: {
        content: "Cuantas más actividades complete, mayor será su recompensa.",
        title: "MIS RECOMPENSAS",
        contentForSRRewards: "Cuantas más metas cumpla, mayor será su recompensa.",
      },
      path: "MY_REWARDS",
    },
    challenges: {
      imageKey: "challenges",
      labels: {
        content:
          "Participe en desafíos en equipo o entre compañeros para que el trabajo sea divertido, social y gratificante.",
        title: "DESAFÍOS",
      },
      path: "CHALLENGES",
    },
    redeemRewards: {
      imageKey: "redeemRewards",
      labels: {
        content: "¡Su esfuerzo valió la pena! Visite la tienda para elegir sus regalos.",
        title: "CANJEAR RECOMPENSAS",
      },
      path: "REEDEM_REWARDS",
    },
    subTitle: "Mejorar su salud ya es un logro, pero además le ofrecemos premios.",
    title: "Lleve su salud a otro nivel.",
    titleForSmartRewards: "Incentivos",
  },
};
