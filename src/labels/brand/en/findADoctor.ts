import { planNames, stateNames } from "../planNames";

/**
 * Spreading planNames first keeps "I Don't Know My Plan" as the final word on unknown.
 */
export const findADoctor = {
  planSelect: {
    title: "What plan do you have?",
  },
  providers: {
    ...planNames,
    unknown: "I Don't Know My Plan",
  },
  stateSelect: {
    menuItems: stateNames,
  },
};
