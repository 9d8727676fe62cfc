/*
 * Starts the gallery from the URL's query: it sets language and text size, loads the fonts, then
 * registers either a whole flow or the Gallery page. The screens are required inside the callback,
 * so their modules first run after those settings are in place.
 */
import { registerRootComponent } from "expo";
import { enlargeText } from "../app/enlargeText";
import { loadAppFonts } from "../brand/theme/loadAppFonts";
import { PeloraComponents } from "../components";
import { declareLanguage } from "../platform/locale";
import { Languages } from "../types";
import type { GalleryChoice } from "./Gallery";

/**
 * Without a location the query is empty and the defaults below apply. For example,
 * "?page=cards&text=1.5" gives page "cards", text 1.5 and English.
 */
const query = Object.fromEntries(new URLSearchParams(globalThis.location?.search));
const choice: GalleryChoice = {
  flow: query.flow,
  language: query.language === Languages.ES ? Languages.ES : Languages.EN,
  only: query.only,
  page: query.page ?? "typography",
  text: Number(query.text ?? 1),
};

declareLanguage(choice.language.toLowerCase());
if (choice.text > 1) enlargeText(choice.text);
PeloraComponents.setLanguage(choice.language);

loadAppFonts().then(async () => {
  if (choice.flow) {
    const { flows } = require("./flows") as typeof import("./flows");
    const { startFlow } = require("./flows/startFlow") as typeof import("./flows/startFlow");
    return registerRootComponent(await startFlow(flows[choice.flow](), choice.language));
  }
  await PeloraComponents.current.fontsLoaded;
  const { Gallery } = require("./Gallery");
  registerRootComponent(() => <Gallery choice={choice} />);
});
