/*
 * Texts, pictures and a small state holder shared by the exhibits of this folder. Texts are chosen
 * when they are read, not when the module loads, so they must be read during rendering to follow
 * the language. Pictures are SVG markup turned into data URIs once, at load.
 */
import { type ReactNode, useState } from "react";
import { Icon, IconNames } from "../../../../components";
import { widgetLanguage } from "../../../../platform/locale/widgetLanguage";

/** A sample text in the gallery's language. */
export const say = (en: string, es: string) => (widgetLanguage.value === "es" ? es : en);

/**
 * A handler for props that want a function when the exhibit has no use for the event.
 */
export const nothing = () => {};

/** Holds the value of a control, as a screen would. */
export function Holder<T>({
  children,
  initial,
}: {
  children: (value: T, set: (next: T) => void) => ReactNode;
  /**
   * Read at the first render only, as useState does; a later change of this prop has no effect. T
   * should not be a function type, since React would call such a value instead of storing it.
   */
  initial: T;
}) {
  const [value, setValue] = useState(initial);
  return children(value, setValue);
}

/**
 * The size is the width and height of the viewBox, so "300 200" gives "0 0 300 200". btoa throws
 * on characters beyond Latin-1, so the shapes must stay within that range.
 */
const drawing = (size: string, shapes: string) => ({
  uri: `data:image/svg+xml;base64,${btoa(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size}">${shapes}</svg>`)}`,
});

export const landscape = drawing(
  "300 200",
  `<rect width="300" height="200" fill="#1b4a72"/><circle cx="245" cy="42" r="20" fill="#5d86a8"/>
  <path d="M0 140 70 80l60 55 50-35 120 70v30H0z" fill="#1d5f63"/><path d="M0 175q90-35 170-5t130-10v40H0z" fill="#12423f"/>`,
);

export const medal = drawing(
  "48 48",
  `<path d="M12 2h10l6 18H20zM36 2H26l-6 18h8z" fill="#cb2a73"/><circle cx="24" cy="31" r="15" fill="#f2bc35"/>
  <path d="m24 22 3 6 6 1-4.5 4 1.2 6.5L24 36l-5.7 3.5 1.2-6.5L15 29l6-1z" fill="#fff"/>`,
);

export const calendarSign = drawing(
  "20 20",
  `<path d="M2 4h16v14H2zM2 8h16M6 1v4M14 1v4" fill="none" stroke="#286ce2" stroke-width="1.6"/>`,
);

export const Sneaker = ({ style }: { style?: object }) => (
  <Icon color="#108808" name={IconNames.SNEAKER} size={40} style={style} />
);

/**
 * Getters, so that each access asks say again. Plain properties would freeze the language at load.
 */
export const walk = {
  get body() {
    return say(
      "Ten minutes after each meal add up to a healthier heart.",
      "Diez minutos después de cada comida fortalecen el corazón.",
    );
  },
  get category() {
    return say("Fitness", "Actividad física");
  },
  get start() {
    return say("Start now", "Comenzar ahora");
  },
  get title() {
    return say("Walk every day", "Camine todos los días");
  },
};
