export type * from "./ActionParams";
export * from "./hipaaPages";
export * from "./home";
export * from "./NavigationActionName";
export * from "./pharmacy";
export * from "./signIn";
