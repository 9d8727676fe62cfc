import { StyleSheet, View } from "react-native";
import { TextLink } from "../../../../ui";
import { Line } from "../../../common/Line";

interface Props {
  isDisabled?: boolean;
  /** Without it there is only the text. */
  link?: string | false;
  onPress?: () => void;
  /** Spoken after the link, where a screen has several links of one name. */
  subject?: string;
  text: string;
}

/** A fact, and at the end of its line what the member can do about it. */
export const LineWithLink = ({ isDisabled, link, onPress, subject, text }: Props) => (
  <View style={styles.line}>
    <Line>{text}</Line>
    {link ? (
      <TextLink
        accessibilityLabel={subject ? `${link}, ${subject}` : link}
        isDisabled={isDisabled}
        isUnderlined={!isDisabled}
        onPress={onPress}
      >
        {link}
      </TextLink>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  line: {
    alignItems: "center",
    columnGap: 16,
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
  },
});
