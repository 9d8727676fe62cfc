/*
 * Lists ten health topics to explore, with titles and descriptions in English and Spanish. `entry`
 * builds each topic, and they sit two levels down, in the `Explore` list of the one group in
 * `MHN_EXPLORE`.
 */
import { localized } from "../localized";

/**
 * All four parameters are strings, so the compiler does not catch two in the wrong order. `image`
 * is a bare file name: "corona" becomes "engage/corona.png".
 */
const entry = (exploreId: string, image: string, title: string, description: string) => ({
  title,
  description,
  exploreId,
  imagePath: `engage/${image}.png`,
});

/**
 * Ids and image names stay outside `t` and are the same in both languages. The ids mix upper and
 * lower case, as in "Trending" and "SLEEP", so compare them exactly as written.
 */
export const explore = localized((t) => ({
  MHN_EXPLORE: [
    {
      title: t("Explore more", "Explore más"),
      Explore: [
        entry("COVID-19", "corona", "COVID-19", t("Vaccines and staying well", "Vacunas y prevención")),
        entry("NEW", "explore_whatsnew", t("What's New", "Novedades"), t("Just added", "Lo más reciente")),
        entry(
          "Trending",
          "explore_trending",
          t("Trending", "Tendencias"),
          t("What members are reading", "Lo que leen los miembros"),
        ),
        entry(
          "EXERCISE",
          "explore_exercise",
          t("Exercise", "Ejercicio"),
          t("Ways to move more", "Formas de moverse más"),
        ),
        entry(
          "FAMILY_HEALTH",
          "explore_family_health",
          t("Family Health", "Salud familiar"),
          t("Care for every age", "Cuidados para cada edad"),
        ),
        entry(
          "HEALTHY_EATING",
          "explore_healthy_eating",
          t("Healthy Eating", "Alimentación sana"),
          t("Recipes and food tips", "Recetas y consejos"),
        ),
        entry(
          "MIND_BODY",
          "explore_mind_body",
          t("Mind & Body", "Mente y cuerpo"),
          t("Less stress, more calm", "Menos estrés, más calma"),
        ),
        entry("SLEEP", "explore_sleep", t("Sleep", "Sueño"), t("Rest that restores you", "Un descanso que repone")),
        entry(
          "OTHER",
          "explore_other_topics",
          t("Other Topics", "Otros temas"),
          t("Medicines, checkups and more", "Medicamentos, chequeos y más"),
        ),
        entry(
          "Qurvane",
          "explore_around_web",
          t("Around the Web", "En la web"),
          t("From other sites", "De otros sitios"),
        ),
      ],
    },
  ],
}));
