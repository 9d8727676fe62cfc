/*
 * Turns each theme into four challenges in the chosen language: its three-day ones, then a
 * five-day mix of the same habits. Ids depend on theme number and position alone, so both
 * languages share them and other modules can rebuild them without the texts.
 */
import { localized } from "../../payloads/localized";
import { drawings } from "../pictures/drawings";
import { type ItemName, library } from "./library";
import { type Habit, type Theme, themes } from "./themes";

/** A theme's 3-day challenges are its numbers 0 to 2. */
export const FIVE_DAY_CHALLENGE = 3;

/**
 * Theme 1, challenge 2 gives CL0041120. The last 0 is replaced by 1, 2, 3 for the days, and both
 * numbers must stay single digits or ids could collide.
 */
export const challengeIdOf = (theme: Theme, challenge: number) => `CL0041${theme.number}${challenge}0`;

export const challenges = localized((t) => {
  const items = t(library.EN, library.ES);
  // An empty list covers a missing name, as on days 4 and 5, and an item of another kind.
  const links = (name: ItemName | undefined, contentType: string) =>
    name && items[name].contentType === contentType ? [{ id: items[name].id, title: items[name].title }] : [];

  function challenge(theme: Theme, number: number, title: string, habits: Habit[]) {
    const id = challengeIdOf(theme, number);
    const picture = theme.pictures[number % theme.pictures.length];
    return {
      id,
      title: t(`${title} Challenge`, title), // the dashboard says "You are now on the …"
      subtitle: t(
        `${habits.length} days, one small step each day.`,
        `${habits.length} días, un pequeño paso cada día.`,
      ),
      contentType: "challenge",
      images: [{ id: picture, uri: drawings[picture], aspectRatio: "ThreeToTwo" }],
      days: habits.map(([heading, text], day) => ({
        id: id.replace(/0$/, String(day + 1)),
        title: `${t("Day", "Día")} ${day + 1}: ${heading}`,
        text,
        textWithHtml: `<p>${text}</p>`,
        // Days take turns with the theme's other pictures.
        images: [{ id: theme.pictures[(number + day + 1) % theme.pictures.length] }],
        articles: links(theme.reading[day], "article"),
        videos: links(theme.reading[day], "video"),
        recipe: links(theme.recipes?.[day], "recipe"),
        mealplans: [],
      })),
    };
  }

  // Two habits from each of three challenges make six; the cut to five drops the third challenge's
  // second.
  return Object.values<Theme>(themes(t)).flatMap((theme) => [
    ...theme.challenges.map(({ title, habits }, number) => challenge(theme, number, title, habits)),
    challenge(
      theme,
      FIVE_DAY_CHALLENGE,
      theme.fiveDayTitle,
      theme.challenges.flatMap(({ habits }) => habits.slice(0, 2)).slice(0, 5),
    ),
  ]);
});
