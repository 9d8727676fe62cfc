/*
 * Gives ten trackers a one-line tagline each, in English and Spanish.
 */
import { localized } from "../localized";

/**
 * The keys match the `type` values in deviceTypes.ts, where `tagline` is left empty, so a tracker
 * added there needs an entry here under the same key to have a text. The key `nokia` belongs to
 * the tracker displayed as Withings.
 */
export const deviceTexts = localized((t) => ({
  deviceTagLines: {
    fitbit: t("Wristbands and watches that track steps and sleep.", "Pulseras y relojes que miden pasos y sueño."),
    garmin: t("Watches for walking, running and biking.", "Relojes para caminar, correr y andar en bicicleta."),
    ihealth: t("Scales and monitors for use at home.", "Básculas y monitores para usar en casa."),
    nokia: t("Scales, watches and sleep sensors.", "Básculas, relojes y sensores de sueño."),
    strava: t("An app that records your runs and rides.", "Una app que registra sus carreras y paseos en bicicleta."),
    misfit: t("Small trackers for activity and sleep.", "Monitores pequeños de actividad y sueño."),
    polar: t("Heart rate monitors and sports watches.", "Monitores de pulso y relojes deportivos."),
    omron: t("Blood pressure monitors and step counters.", "Monitores de presión arterial y contadores de pasos."),
    suunto: t("Watches for outdoor sports.", "Relojes para deportes al aire libre."),
    underarmour: t("An app that logs workouts, meals and sleep.", "Una app que registra ejercicio, comidas y sueño."),
  },
}));
