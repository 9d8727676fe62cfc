export * from "./hipaaPages";
export * from "./home";
export * from "./pharmacy";
export * from "./signIn";
