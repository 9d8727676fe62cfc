/*
 * Builds a fixed challenge of three days from short calls to day, which fills in the members that
 * the days have in common. Paragraphs are given once and come out both as plain lines and as p
 * elements. Pictures, for a day and for the whole challenge, come from images, which needs only an
 * id.
 */
import { signedImage } from "./signedImage";

/**
 * Two entries with the same id, one per ratio, both 1200 wide; only aspectRatio and uri tell them
 * apart.
 */
const images = (id: string) =>
  ["FourToThree", "SixteenToNine"].map((aspectRatio) => ({ id, uri: signedImage(aspectRatio, 1200, id), aspectRatio }));

interface Link {
  id: string;
  title: string;
}

/**
 * Paragraphs go into the markup unescaped, so they must not contain "<" or "&". Without a recipe
 * the list is empty, not absent.
 */
const day = (id: string, title: string, paragraphs: string[], imageId: string, article: Link, recipe: Link[] = []) => ({
  id,
  title,
  text: paragraphs.join("\n"),
  textWithHtml: paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join(" \n"),
  images: images(imageId),
  videos: [],
  articles: [article],
  recipe,
  mealplans: [],
});

/** Trailing blanks and the zero-width space are as the publisher sends them. */
export const challenge = {
  id: "CL0032294",
  title: "Eat More Vegetables Now! ",
  subtitle: "3 days of easy ways to put more color on your plate, from breakfast till dinner.",
  days: [
    day(
      "CL0032262",
      "Day 1: Add One Vegetable to Your Morning Meals",
      ["Stir spinach into your eggs or put a slice of tomato on your toast.", "\u200b"],
      "814968664",
      { id: "CL0031257", title: "Why Vegetables Belong at Breakfast" },
    ),
    day(
      "CL0032263",
      "Day 2: Snack Smart! ",
      ["Cut up carrots or peppers and keep them at the front of the fridge."],
      "1153698765",
      { id: "CL0031258", title: "Crunchy Snacks That Fill You Up" },
    ),
    day(
      "CL0032264",
      "Day 3: Fill Your Plate ",
      ["Make half of tonight’s dinner vegetables—fresh, frozen and canned all count."],
      "960527002",
      { id: "CL0031259", title: "Frozen Vegetables Are Just as Good" },
      [{ id: "REC0023160", title: "Sheet-Pan Chicken and Vegetables" }],
    ),
  ],
  images: images("697534975"),
  contentType: "challenge",
};
