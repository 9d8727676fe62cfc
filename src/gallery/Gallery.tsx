import { type ReactNode, useMemo } from "react";
import { ScrollView, Text, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { AppContext } from "../app/base/AppContext";
import { Languages } from "../types";
import { galleryContext } from "./galleryContext";
import { pages } from "./pages";

export interface GalleryChoice {
  language: Languages;
  /** The one example to show, alone and without a frame. */
  only?: string;
  page: string;
  /** Times the normal text size. */
  text: number;
}

const Link = ({ children, choice }: { children: ReactNode; choice: GalleryChoice }) => (
  <Text
    accessibilityRole="link"
    {...{ href: `?${new URLSearchParams(choice as unknown as Record<string, string>)}` }}
    style={{ color: "#ffffff", fontSize: 13, padding: 8, textDecorationLine: "underline" }}
  >
    {children}
  </Text>
);

export function Gallery({ choice }: { choice: GalleryChoice }) {
  const { language, only, page, text } = choice;
  const appContext = useMemo(() => galleryContext(language), [language]);
  const exhibits = pages[page] ?? {};
  const Only = only ? exhibits[only] : undefined;

  return (
    <SafeAreaProvider>
      <AppContext.Provider value={{ appContext, updateAppState: () => {} }}>
        {Only ? (
          <Only />
        ) : (
          <ScrollView>
            <View style={{ backgroundColor: "#133340", flexDirection: "row", flexWrap: "wrap" }}>
              {Object.keys(pages).map((name) => (
                <Link choice={{ ...choice, page: name }} key={name}>
                  {name}
                </Link>
              ))}
              <Link choice={{ ...choice, language: language === Languages.EN ? Languages.ES : Languages.EN }}>
                {language === Languages.EN ? "Español" : "English"}
              </Link>
              <Link choice={{ ...choice, text: text === 1 ? 2 : 1 }}>{text === 1 ? "Large text" : "Normal text"}</Link>
            </View>
            {Object.entries(exhibits).map(([title, Example]) => (
              <View key={title} style={{ padding: 20 }}>
                <Text style={{ borderColor: "#dcdcdc", borderTopWidth: 1, color: "#666666", fontSize: 11 }}>
                  {title}
                </Text>
                <View style={{ paddingTop: 12 }}>
                  <Example />
                </View>
              </View>
            ))}
          </ScrollView>
        )}
      </AppContext.Provider>
    </SafeAreaProvider>
  );
}
