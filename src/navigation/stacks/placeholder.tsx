import { StyleSheet, View } from "react-native";
import { BaseComponent } from "../../app/base/BaseComponent";
import { Languages } from "../../types";
import { BodyCopy } from "../../ui/typography/BodyCopy";
import { H1 } from "../../ui/typography/H1";
import type { Screen } from "../tree/Navigator";

const texts = {
  [Languages.EN]: "This page comes later.",
  [Languages.ES]: "Esta página llegará más adelante.",
};

class Placeholder extends BaseComponent<{ title: string }> {
  render() {
    return (
      <View style={styles.page}>
        <H1>{this.props.title}</H1>
        <BodyCopy>{texts[this.appState.selectedLanguage]}</BodyCopy>
      </View>
    );
  }
}

/** Stands for a screen that comes later, so that the way there can be walked already. */
export const placeholder = (screenName: string): Screen => {
  const title = screenName.replace(/([a-z])([A-Z])/g, "$1 $2");
  return () => () => <Placeholder title={title} />;
};

const styles = StyleSheet.create({ page: { flex: 1, padding: 20 } });
