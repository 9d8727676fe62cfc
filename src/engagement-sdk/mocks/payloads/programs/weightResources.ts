/**
 * Lists weight topics under three headers, with `item` deriving each address from the title: runs
 * of non-word characters become one hyphen, so "Food labels" ends in `food-labels`. Renaming a
 * title therefore changes its address.
 */
const item = (title: string, description = "") => ({
  title,
  description,
  url: `https://library.example.org/weight/${title.toLowerCase().replace(/\W+/g, "-")}`,
  ssoType: "static-link",
});

/**
 * The arrow around `item` is needed: `map` also passes the index, which would otherwise become the
 * description.
 */
export const weightResources = [
  {
    header: "Getting started",
    infoItems: [
      { ...item("Starter guide", "Twelve pages to print"), fileIcon: "pdf" },
      item("What is a healthy weight"),
      item("Body mass index", "Work out yours"),
      item("Setting goals"),
      item("Talking with your doctor"),
    ],
  },
  {
    header: "Eating well",
    infoItems: ["Portion sizes", "Food labels", "Meal planning", "Sugary drinks", "Eating out", "Healthy snacks"].map(
      (title) => item(title),
    ),
  },
  {
    header: "Moving more",
    infoItems: ["Walking", "Strength at home", "Stretching", "Exercise with sore joints", "Staying on track"].map(
      (title) => item(title),
    ),
  },
];
