import { LayoutAnimation } from "react-native";

const move = (delay: number, duration: number) => ({ delay, duration, type: "linear" }) as const;
const fade = (delay: number, duration: number) => ({ ...move(delay, duration), property: "opacity" }) as const;

// Each animates the next change of the layout. A browser changes at once.

export const openMenu = () =>
  LayoutAnimation.configureNext({ create: fade(150, 300), duration: 450, update: move(0, 300) });

export const closeMenu = () =>
  LayoutAnimation.configureNext({ delete: fade(0, 300), duration: 450, update: move(150, 300) });

/** The old body fades out, the sections move, the new body fades in. */
export const accordianSectionChange = () =>
  LayoutAnimation.configureNext({
    create: fade(400, 200),
    delete: fade(0, 200),
    duration: 600,
    update: move(200, 200),
  });
