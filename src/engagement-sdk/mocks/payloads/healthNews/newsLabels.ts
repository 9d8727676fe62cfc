/*
 * Builds the texts of the health news screens in both languages. Each export hands localized a
 * writer that runs once per language, so codes and structure agree and only the wrapped wordings
 * differ. The category screen, the saved list and the news for the member share one category list,
 * and each nests its texts under a key of its own, such as MHN_CATEGORY.
 */
import { localized, type Translate } from "../localized";

/**
 * Takes t rather than being localized itself, so that it can be called inside another writer and
 * yield names in the language being built. Every call makes a new array.
 */
const categoryCodes = (t: Translate) => [
  { code: "HNWHN", name: t("What's New", "Novedades") },
  { code: "HNHEE", name: t("Healthy Eating", "Alimentación sana") },
  { code: "HNEXE", name: t("Exercise", "Ejercicio") },
  { code: "HNFAH", name: t("Family Health", "Salud familiar") },
  { code: "HNMIB", name: t("Mind & Body", "Mente y cuerpo") },
  { code: "HNSLE", name: t("Sleep", "Sueño") },
  { code: "HNOTH", name: t("Other Category", "Otra categoría") },
];

export const categoryLabels = localized((t) => ({
  MHN_CATEGORY: {
    labels: { more: t("More ", "Más de "), loadMore: t("Load More", "Cargar más") },
    healthNewsCategory: categoryCodes(t),
  },
}));

export const savedListLabels = localized((t) => ({
  MHN_SAVEDLIST: {
    labels: {
      savedlist: t("Saved List", "Lista de guardados"),
      savedDescription: t(
        "The articles, recipes and videos that you kept for later.",
        "Los artículos, recetas y videos que guardó para después.",
      ),
      nodatamsg: t(
        "You haven't saved anything yet. Tap the bookmark on an item to keep it here.",
        "Aún no ha guardado nada. Toque el marcador de un contenido para guardarlo aquí.",
      ),
      viewarticles: t("View Articles", "Ver artículos"),
    },
    healthNewsCategory: categoryCodes(t),
  },
}));

/**
 * Seven shared categories plus COVID make eight here. The extra name reads the same in both
 * languages and so skips t; the spread leaves the shared builder without it.
 */
export const whatsNewLabels = localized((t) => ({
  MHN_FORYOU: {
    labels: {
      recommendedForYou: t("Recommended for You", "Recomendado para usted"),
      discription: t(
        "Articles, recipes and videos that match your interests.",
        "Artículos, recetas y videos según sus intereses.",
      ),
      whatNew: t("What's New", "Novedades"),
      updateyourinterests: t("Update your interests", "Actualice sus intereses"),
    },
    healthNewsCategory: [...categoryCodes(t), { code: "COVID", name: "COVID-19" }],
  },
}));

export const dashboardTexts = localized((t) => ({
  covid: {
    title: "COVID-19",
    description: t("How to protect yourself and your family.", "Cómo protegerse y proteger a su familia."),
    more: t("More About COVID-19", "Más sobre el COVID-19"),
  },
  myHealthNews: {
    title: t("My Health News", "Mis noticias de salud"),
    description: t("New ideas for feeling your best.", "Nuevas ideas para sentirse mejor."),
    more: t("More News", "Más noticias"),
  },
}));
