import { BehaviorSubject } from "../streams";
import { useBehaviorSubject } from "../streams/useBehaviorSubject";

/** The language of the words that the dashboard's two component libraries show or speak by themselves. */
export const widgetLanguage = new BehaviorSubject<"en" | "es">("en");

export const useWidgetLanguage = () => useBehaviorSubject(widgetLanguage)[0];
