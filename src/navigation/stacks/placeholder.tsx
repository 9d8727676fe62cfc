import { StyleSheet, View } from "react-native";
import { BaseComponent } from "../../app/base/BaseComponent";
import { BodyCopy, H1 } from "../../ui/typography";
import type { Scene } from "../tree/createNavigators";
import type { Screen } from "../tree/Navigator";

const laterByLanguage: Record<string, string> = {
  EN: "This page comes later.",
  ES: "Esta página llegará más adelante.",
};

/** Stands for a screen that comes later, so that the way there can be walked already. */
export const placeholder =
  (title: string): Screen =>
  () =>
    class Placeholder extends BaseComponent<Scene> {
      render() {
        return (
          <View style={styles.page}>
            <H1>{title}</H1>
            <BodyCopy>{laterByLanguage[this.appState.selectedLanguage]}</BodyCopy>
          </View>
        );
      }
    };

const styles = StyleSheet.create({ page: { flex: 1, padding: 24, gap: 12 } });
