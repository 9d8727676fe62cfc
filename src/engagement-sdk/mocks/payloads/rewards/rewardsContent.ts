/*
 * Assembles the rewards texts and sign-on links for each language. The two larger sections come
 * from imported builders that receive the same t, so one document never mixes languages.
 */
import { localized } from "../localized";
import { signOnAt } from "../ssoLinks";
import { collectRewardsPoints } from "./collectRewardsPoints";
import { howToEarnRewardsPoints } from "./howToEarnRewardsPoints";

export const rewardsContent = localized((t) => {
  // Shared by SSO_WEBMD and SSO_HR. The variable carries the field's name for the shorthand below,
  // and signOnAt sets no lnkText that could replace it.
  const lnkText = t("Start Now", "Empezar ahora");
  return {
    collectRewardsPoints: collectRewardsPoints(t, false),
    rewardsSso: signOnAt("ZIZIDAVURIZ", "hr"),
    howToEarnRewardsPoints: howToEarnRewardsPoints(t, false),
    collectRewardsDollars: {
      completed: t("Completed {date}", "Completado {date}"),
      sso: [
        {
          code: "SSO_ZIZIDAVURIZ",
          lnkText: t("Confirm Now", "Confirmar ahora"),
          ...signOnAt("rewardssso", "sso-disclaimer-modal"),
        },
        { code: "SSO_WEBMD", lnkText, ...signOnAt("WebMDAssessmentSSO", "sso-webmdhra-modal") },
        { code: "SSO_HR", lnkText, ...signOnAt("ZIZIDAVURIZ", "hr") },
        {
          code: "SSO_PROMOTIONS",
          lnkText: t("View Activity", "Ver actividad"),
          ...signOnAt("ZIZIDAVURIZ", "promotions"),
        },
      ],
    },
  };
});
