/*
 * Provides the Spanish texts for health news: article details, personal recommendations, search
 * and saved items, and recipes. Many strings expect a value, either through a %s placeholder or by
 * being joined to a number or a link. The rest are fixed labels and confirmation questions.
 */
import type { healthNewsContent as en } from "../en/healthNewsContent";

/**
 * resultsSingular and resultsPlural start with a space so that they can follow a count: 1 gives "1
 * resultado" and 12 gives "12 resultados". The percent sign in nutritionInformationSubtitleValue
 * is literal; a printf-style formatter could take "% d" for a conversion, so show that string
 * unformatted. forYou.description ends in a comma because the sentence continues with a further
 * piece of text. noResultsBullets packs three tips into one string with tabs and line breaks.
 */
export const healthNewsContent: typeof en = {
  details: {
    accCloseLabel: "Cerrar",
    byLine: "Por %s",
    challengeModal: {
      body: "Esto es solo un adelanto de lo que le espera. Cuando empiece un desafío, podrá ver todo su contenido.",
      primaryButton: "Probar este desafío",
      secondaryButton: "Lo haré después",
      title: "¡Empiece este desafío para ver este contenido!",
    },
    nextStep: "Siguiente paso",
    more: "Más sobre %s",
    videoUnavailable: "No podemos reproducir este video ahora. Revise su conexión o inténtelo más tarde.",
  },
  forYou: {
    categoryMore: "Más sobre %s",
    description:
      "Descubra consejos médicos y noticias de salud según sus intereses y los artículos que lee. Para cambiar el contenido y los programas que ve,",
    loadMoreButton: "Cargar más",
    recommendedForYou: "Recomendado para usted",
    updateyourinterests: "Actualice sus intereses",
    whatNew: "Novedades",
  },
  healthNews: {
    aroundWebTitle: "En internet",
    bookmark: "insignia",
    dislike: "no me gusta",
    exploreSearch: "Artículos, recetas de cocina, videos",
    exploreTitle: "Explore por categoría",
    forYou: "Para usted",
    like: "me gusta",
    moreAroundWeb: "Más",
    moreNewsButton: "Más noticias",
    noResultsBullets:
      "• \tRevise si hay errores de escritura\n• \tPruebe con otras palabras\n• \tPruebe con palabras más generales",
    noResultsTitle: "Sugerencias:",
    resultsPlural: " resultados",
    resultsSingular: " resultado",
    save: "guardar",
    saved: "Guardados",
    title: "Mis noticias de salud",
    unsaveModalContent: "¿Quiere quitar esto de su lista de guardados? Siempre puede buscarlo y volver a agregarlo.",
    unsaveModalNo: "No",
    unsaveModalTitle: "¿Seguro que quiere quitar este artículo?",
    unsaveModalTitleGeneric: "¿Seguro que quiere quitar este contenido (%s)?",
    unsaveModalYes: "Sí",
  },
  recipe: {
    calories: "Calorías: %s",
    directionsHeader: "Preparación",
    duration: "Tiempo total: %s minutos",
    ingredientsHeader: "Ingredientes",
    nutritionInformationSubtitle: "Cantidad por porción",
    nutritionInformationSubtitleValue: "% del valor diario",
    nutritionInformationTitle: "Información nutricional",
    servings: "Rinde %s porciones",
  },
  topicLandingPage: {
    loadMoreButton: "Cargar más",
  },
};
