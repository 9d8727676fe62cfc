import { Text, View } from "react-native";
import { BodyCopy, H5, Icon, IconNames } from "../../../../components";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { useContent, useStyles } from "../../../core/hooks";
import { doesPhoneNumberContainTTY, formatPhoneNumber, stripTTY } from "../../../utils/phoneNumbers";

/** A longer TTY note gets a line of its own. */
const SHORT_NOTE = 10;

function toShownParts(text: string): [number: string, note: string] {
  const [number, note] = stripTTY(text);
  if (!number) return [formatPhoneNumber(text), ""];
  const gap = doesPhoneNumberContainTTY(text) && note.length > SHORT_NOTE ? "\n" : " ";
  return [formatPhoneNumber(number), gap + note];
}

interface Props {
  /** May end in a note. */
  number: string;
  onPress: () => void;
  /** Says whose number it is. */
  prefix?: string;
}

export function PhoneEntry({ number, onPress, prefix }: Props) {
  const { call } = useContent().programs.programDetail;
  const styles = useStyles().programs.programDetail;
  const [shown, note] = toShownParts(number);
  return (
    <View style={styles.phoneContainer}>
      {prefix ? <H5 style={styles.phoneText}>{prefix}</H5> : null}
      <Touchable
        accessibilityLabel={`${call} ${shown}${note}`}
        accessibilityRole="link"
        onPress={onPress}
        style={styles.phone}
      >
        <View style={styles.phoneIcon}>
          <Icon allowFontScaling={false} color="white" name={IconNames.PHONE} size={22} />
        </View>
        <BodyCopy>
          <Text style={styles.phoneLink}>{shown}</Text>
          {note}
        </BodyCopy>
      </Touchable>
    </View>
  );
}
