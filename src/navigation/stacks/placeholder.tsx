import { StyleSheet, View } from "react-native";
import { BaseComponent } from "../../app/base/BaseComponent";
import type { LabelTree } from "../../labels/types";
import { Languages } from "../../types";
import { BodyCopy } from "../../ui/typography/BodyCopy";
import { H1 } from "../../ui/typography/H1";
import type { Screen } from "../tree/Navigator";

const texts = {
  [Languages.EN]: "This page comes later.",
  [Languages.ES]: "Esta página llegará más adelante.",
};

interface Props {
  getTitle?: (labels: LabelTree) => string;
}

class Placeholder extends BaseComponent<Props> {
  render() {
    const title = this.props.getTitle?.(this.labels);
    return (
      <View style={styles.page}>
        {title && <H1>{title}</H1>}
        <BodyCopy>{texts[this.appState.selectedLanguage]}</BodyCopy>
      </View>
    );
  }
}

/**
 * Stands for a screen that comes later, so that the way there can be walked already. Where the header shows no title,
 * the page needs one.
 */
export const placeholder =
  (getTitle?: Props["getTitle"]): Screen =>
  () =>
  () => <Placeholder getTitle={getTitle} />;

const styles = StyleSheet.create({ page: { flex: 1, padding: 20 } });
