/**
 * Lists health news in four categories of three topics each, in English only. `category` expands
 * short rows into full topics and takes author and display order from the position of the row.
 */
const EATING = "HEALTHY EATING";
const EXERCISE = "EXERCISE";

/** Ten topics share one id, and a topic's category name need not be that of its list: readers must cope with both. */
type Row = [contentType: string, title: string, categoryName: string, topicId?: string];

/**
 * One author per row: a fourth row in a category would get `undefined`.
 */
const authors = ["Dana", "Luis", "Mei"];

/**
 * A row without an id gets the shared one, and only "CL0034485" counts as not saved. The
 * pagination is fixed and does not follow the number of rows.
 */
const category = (categoryId: string, rows: Row[]) => ({
  categoryId,
  displayOrder: 1,
  topics: rows.map(([contentType, title, name, topicId = "CL0034491"], index) => ({
    topicId,
    title,
    author: authors[index],
    contentType,
    isSaved: topicId !== "CL0034485",
    displayOrder: index + 1,
    category: { id: "12", name },
    categoryId,
  })),
  pagination: { total: 8, currentPage: 1, nextPage: 2 },
});

export const newsCategories = {
  categories: [
    category("HNHEE", [
      ["article", "Eat Well on a Small Budget", EATING],
      ["recipe", "Black Bean Tacos", EATING],
      ["video", "Build a Healthy Plate", EATING],
    ]),
    category("HNEXE", [
      ["article", "Ten Minutes Is a Workout", EXERCISE, "CL0034481"],
      ["recipe", "A Smoothie for After Your Walk", EATING],
      ["video", "Warm Up in Five Minutes", EXERCISE],
    ]),
    category("HNFAH", [
      ["article", "Help a Picky Eater Try New Foods", EATING, "CL0034485"],
      ["article", "Games That Get Kids Moving", EXERCISE],
      ["article", "Why Family Meals Matter", EATING],
    ]),
    category("HNMIB", [
      ["article", "How Food Affects Your Mood", EATING],
      ["recipe", "Warm Oats With Cinnamon", EATING],
      ["video", "Yoga for Beginners", EXERCISE],
    ]),
  ],
};
