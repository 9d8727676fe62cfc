/*
 * Provides the videos of the library in one language, each as an item with its own title, subtitle
 * and picture. The subtitle also serves as the item's text, while the text inside the details
 * stays empty.
 */
import type { Translate } from "../../payloads/localized";
import type { DrawingName } from "../pictures/drawings";
import { sampleClip } from "../pictures/sampleClip";
import type { CategoryId, LibraryItem } from "./LibraryItem";

/** Every video plays the one bundled clip. */
const video = (
  serial: number,
  categoryId: CategoryId,
  picture: DrawingName,
  title: string,
  subtitle: string,
): LibraryItem => ({
  id: `CL00${40200 + serial}`,
  contentType: "video",
  categoryId,
  picture,
  title,
  details: { subtitle, text: "", textWithHtml: "", sources: { mp4: sampleClip } },
  text: subtitle,
});

/**
 * Serials become ids, so 1 gives CL0040201, below the range that starts with CL0041 and belongs to
 * the challenges. Keep them unique and unchanged when entries move. The keys are what themes list
 * as the second item of their reading, so renaming one means changing it there too.
 */
export const videos = (t: Translate) => ({
  labels: video(
    1,
    "HEALTHY_EATING",
    "groceries",
    t("Read a Food Label", "Cómo leer una etiqueta"),
    t("Spot sugar and salt at a glance.", "Encuentre el azúcar y la sal de un vistazo."),
  ),
  roasting: video(
    2,
    "HEALTHY_EATING",
    "cooking",
    t("Roast Any Vegetable", "Ase cualquier verdura"),
    t("One pan, a little oil and a hot oven.", "Una bandeja, un poco de aceite y el horno caliente."),
  ),
  stretching: video(
    3,
    "EXERCISE",
    "stretch",
    t("A Wake-Up Stretch", "Estírese al despertar"),
    t("Gentle exercise to start the day.", "Un ejercicio suave para empezar el día."),
  ),
  breathing: video(
    4,
    "MIND_BODY",
    "stretch",
    t("Breathe Along With Us", "Respire con nosotros"),
    t("Slow breaths that ease stress.", "Respiraciones lentas que alivian el estrés."),
  ),
  relaxing: video(
    5,
    "SLEEP",
    "calm",
    t("Relax Before Bed", "Relájese antes de acostarse"),
    t("Let go of the day and get ready for sleep.", "Suelte el día y prepárese para dormir."),
  ),
});
