export { type Content, createContent } from "./createContent";
export { defaultContent } from "./defaultContent";
export { Language } from "./Language";
export { sprintf } from "./sprintf";
export { combineTranslatables, makeTranslatable, type Translatable } from "./translatable";
