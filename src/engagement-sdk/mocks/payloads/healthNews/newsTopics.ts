/**
 * Serves one page of three exercise topics, built by a helper that fills in the fields they share.
 * The pagination total is written by hand, so it must change with the list.
 */
const topic = (topicId: string, contentType: string, displayOrder: number, title: string) => ({
  topicId,
  title,
  author: "Qurvane",
  contentType,
  isSaved: false,
  displayOrder,
  category: { id: "HNEXE", name: "Exercise" },
});

export const newsTopics = {
  topics: [
    topic("CL0033638", "video", 1, "A Wake-Up Stretch"),
    topic("CL0032443", "article", 3, "How Many Steps Do You Need?"),
    topic("CL0033205", "article", 5, "Get Stronger Without a Gym"),
  ],
  pagination: { total: 3, currentPage: 1 },
};
