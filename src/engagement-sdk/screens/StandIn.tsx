import { StyleSheet, View } from "react-native";
import { BodyCopy, H4 } from "../../components";
import { useLanguage } from "../core/hooks";

const texts = { EN: "This part comes later.", ES: "Esta parte llegará más adelante." };

/** Stands for a screen or card that has no loader yet, so that the way there can be walked already. */
export function StandIn({ title }: { title?: string }) {
  return (
    <View style={styles.box}>
      {title && <H4>{title}</H4>}
      <BodyCopy>{texts[useLanguage()]}</BodyCopy>
    </View>
  );
}

const styles = StyleSheet.create({ box: { gap: 4, padding: 20 } });
