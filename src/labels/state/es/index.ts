/*
 * Builds the Spanish rewards texts for seven states from shared pieces and offers them by name and
 * by state code. GA and MD share a table without a benefits hub, IA, NJ and TX share one with a
 * full hub, and TN and WA have their own.
 */
import type { StateTable } from "../StateTable";

const earnRewardsDollars = {
  title: "Recompensas de Zelbrona",
  description:
    "Recompensas de Zelbrona es un programa opcional y sin costo para los miembros elegibles. Cuantas más actividades complete, más recompensas gana. Visite el Centro de recompensas de Zelbrona para ver lo que ganó.",
  manageRewardsLink: "Ir al Centro de recompensas de Zelbrona",
};

const yourRewards = (content: string): StateTable["engagement"]["dashboard"] => ({
  yourHealth: { earnRewards: { labels: { title: "SUS RECOMPENSAS", content } } },
});

const rewardsAndBenefits = yourRewards(
  "Gane recompensas por completar actividades saludables y vea los beneficios adicionales para los que es elegible.",
);

const cardContent =
  "Puede recibir beneficios adicionales, llamados servicios de valor agregado, sin costo para usted. Puede pedir algunos en línea y se los enviaremos por correo.";
const mainTitle = "Centro de recompensas de Zelbrona";

const common: StateTable = { engagement: { dashboard: rewardsAndBenefits, rewards: { earnRewardsDollars } } };

/**
 * Spells out the four hub texts; states that use common have no benefitsHub at all, so readers
 * must check for it first.
 */
const withBenefitsHub: StateTable = {
  engagement: {
    dashboard: rewardsAndBenefits,
    rewards: {
      earnRewardsDollars,
      benefitsHub: {
        cardContent,
        mainTitle,
        manageRewardsButton: "Ir al Centro de recompensas de Zelbrona",
        redeemTitle: "Beneficios adicionales",
      },
    },
  },
};

export const gaLabelsES = common;
export const mdLabelsES = common;
export const iaLabelsES = withBenefitsHub;
export const njLabelsES = withBenefitsHub;
export const txLabelsES = withBenefitsHub;

/**
 * Uses a shorter sentence, without the extra benefits, under the same title.
 */
export const tnLabelsES: StateTable = {
  engagement: {
    dashboard: yourRewards("Gane recompensas por completar actividades saludables."),
    rewards: { earnRewardsDollars },
  },
};

/**
 * Gives the hub a card text and a title but no manageRewardsButton or redeemTitle, so those two
 * read as undefined.
 */
export const waLabelsES: StateTable = {
  engagement: {
    dashboard: rewardsAndBenefits,
    rewards: { earnRewardsDollars, benefitsHub: { cardContent, mainTitle } },
  },
};

/**
 * The keys are the same capitalized codes as in the English table; "ga" would find nothing.
 */
export const stateLabelsES: Record<string, StateTable | undefined> = {
  GA: gaLabelsES,
  IA: iaLabelsES,
  MD: mdLabelsES,
  NJ: njLabelsES,
  TN: tnLabelsES,
  TX: txLabelsES,
  WA: waLabelsES,
};
