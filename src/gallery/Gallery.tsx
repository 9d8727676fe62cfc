/*
 * Shows the examples of one page under a menu of links, or a single example without the menu. The
 * whole choice lives in the address: each link copies the current choice, changes one entry and
 * writes it as a query, so the component needs no state for it. The examples share one app
 * context, made for the chosen language.
 */
import { type ReactNode, useMemo } from "react";
import { ScrollView, Text, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { AppContext } from "../app/base/AppContext";
import { Languages } from "../types";
import { flows } from "./flows";
import { galleryContext } from "./galleryContext";
import { pages, shownAlone } from "./pages";

export interface GalleryChoice {
  /** The flow to walk, in place of a page. */
  flow?: string;
  language: Languages;
  /** The one example to show, without the gallery around it. */
  only?: string;
  page: string;
  /** Times the normal text size. */
  text: number;
}

/**
 * URLSearchParams would write a missing value as the word "undefined", so such entries are
 * dropped: page "Forms", text 2 and no example give page=Forms&text=2 for these three.
 */
const toQuery = (choice: GalleryChoice) =>
  new URLSearchParams(Object.entries(choice).filter(([, value]) => value !== undefined));

/**
 * React Native's Text has no href in its types, hence the spread; in a browser it makes the text a
 * real link. Font scaling is off so that the menu keeps its size.
 */
const Link = ({ children, choice, dark }: { children: ReactNode; choice: GalleryChoice; dark?: boolean }) => (
  <Text
    accessibilityRole="link"
    allowFontScaling={false}
    {...{ href: `?${toQuery(choice)}` }}
    style={[styles.link, dark && styles.darkLink]}
  >
    {children}
  </Text>
);

export function Gallery({ choice }: { choice: GalleryChoice }) {
  const { language, only, page, text } = choice;
  // Kept until the language changes, so other renders don't replace the context that the examples
  // use.
  const appContext = useMemo(() => galleryContext(language), [language]);
  // An unknown page has no examples and leaves just the menu.
  const exhibits = pages[page] ?? {};
  // A title that the page lacks gives undefined, and the full page appears. Pages in shownAlone
  // list their titles without drawing the examples, which open through this choice.
  const Only = only ? exhibits[only] : undefined;

  return (
    <SafeAreaProvider>
      <AppContext value={appContext}>
        {Only ? (
          <Only />
        ) : (
          <ScrollView>
            <View style={styles.menu}>
              {Object.keys(pages).map((name) => (
                <Link choice={{ ...choice, page: name }} key={name}>
                  {name}
                </Link>
              ))}
              {Object.keys(flows).map((flow) => (
                <Link choice={{ ...choice, flow }} key={flow}>
                  {`Walk: ${flow}`}
                </Link>
              ))}
              <Link choice={{ ...choice, language: language === Languages.EN ? Languages.ES : Languages.EN }}>
                {language === Languages.EN ? "Español" : "English"}
              </Link>
              <Link choice={{ ...choice, text: text === 1 ? 2 : 1 }}>{text === 1 ? "Large text" : "Normal text"}</Link>
            </View>
            {Object.entries(exhibits).map(([title, Example]) => (
              <View key={title} style={styles.exhibit}>
                <Link choice={{ ...choice, only: title }} dark>
                  {title}
                </Link>
                {!shownAlone.has(page) && <Example />}
              </View>
            ))}
          </ScrollView>
        )}
      </AppContext>
    </SafeAreaProvider>
  );
}

/**
 * Passed on as plain objects, without the StyleSheet.create that enlargeText replaces.
 */
const styles = {
  darkLink: { color: "#666666", fontSize: 11, paddingLeft: 0 },
  exhibit: { borderColor: "#dcdcdc", borderTopWidth: 1, marginHorizontal: 20, paddingBottom: 28 },
  link: { color: "#ffffff", fontSize: 13, padding: 8, textDecorationLine: "underline" },
  menu: { backgroundColor: "#133340", flexDirection: "row", flexWrap: "wrap" },
} as const;
