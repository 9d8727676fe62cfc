import * as hipaaPages from "./hipaaPages";
import * as home from "./home";
import * as pharmacy from "./pharmacy";
import * as signIn from "./signIn";

type Enumerations = typeof hipaaPages & typeof home & typeof pharmacy & typeof signIn;

/** A member of any of the enumerations of actions. */
export type NavigationActionName = {
  [Name in keyof Enumerations]: Enumerations[Name][keyof Enumerations[Name]];
}[keyof Enumerations];

/** For actions that come as text from outside, such as the links of content documents. */
export const isNavigationAction = (text: unknown): text is NavigationActionName =>
  Object.values<object>({ ...hipaaPages, ...home, ...pharmacy, ...signIn }).some((actions) =>
    Object.values(actions).includes(text),
  );
