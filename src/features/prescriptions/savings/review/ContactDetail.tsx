/*
 * Shows one contact detail of a review, or a warning where it is missing, above a link that
 * changes or adds it.
 */
import { StyleSheet, View } from "react-native";
import { HorizontalRule, InlineAlert, P, TextLink } from "../../../../ui";

interface Props {
  onPress: () => void;
  /**
   * "alert" and "add" are used without a value, "edit" with one. "text" is the heading, and also
   * ends the spoken label of the edit link.
   */
  texts: Record<"add" | "alert" | "edit" | "text", string>;
  /**
   * An empty string counts as missing, just as `undefined` does.
   */
  value?: string;
}

/** A phone number or e-mail address that the order needs, with a link to change it. */
export const ContactDetail = ({ onPress, texts, value }: Props) => (
  <View style={styles.detail}>
    <P isBold>{texts.text}</P>
    {value ? <P>{value}</P> : <InlineAlert alertType="warning">{texts.alert}</InlineAlert>}
    <View style={styles.link}>
      <TextLink accessibilityLabel={value && `${texts.edit}, ${texts.text}`} isUnderlined onPress={onPress}>
        {value ? texts.edit : texts.add}
      </TextLink>
    </View>
    <HorizontalRule />
  </View>
);

const styles = StyleSheet.create({ detail: { rowGap: 4 }, link: { alignItems: "flex-end" } });
