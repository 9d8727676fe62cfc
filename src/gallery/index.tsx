import { registerRootComponent } from "expo";
import { StyleSheet } from "react-native";
import { loadAppFonts } from "../brand/theme/loadAppFonts";
import { Languages } from "../types";
import type { GalleryChoice } from "./Gallery";

const query = Object.fromEntries(new URLSearchParams(globalThis.location?.search));
const choice: GalleryChoice = {
  language: query.language === Languages.ES ? Languages.ES : Languages.EN,
  only: query.only,
  page: query.page ?? "typography",
  text: Number(query.text ?? 1),
};

// A browser has no setting for large text, so the styles of the controls take its place.
const { create } = StyleSheet;
StyleSheet.create = ((styles: Record<string, Record<string, unknown>>) =>
  create(
    Object.fromEntries(
      Object.entries(styles).map(([slot, style]) => {
        const larger = { ...style };
        for (const key of ["fontSize", "lineHeight"]) {
          const size = larger[key];
          if (typeof size === "number" && larger.color !== "transparent") larger[key] = size * choice.text;
        }
        return [slot, larger];
      }),
    ),
  )) as typeof create;

loadAppFonts().then(() => {
  // loaded after the change above
  const { Gallery } = require("./Gallery");
  registerRootComponent(() => <Gallery choice={choice} />);
});
