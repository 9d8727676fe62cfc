import { View } from "react-native";
import { BodyCopy, PrimaryButton } from "../../../../ui";

interface Props {
  buttonLabel: string;
  onPressButton: () => void;
  paragraph: string;
}

const paragraphStyle = { bodyCopy: { marginTop: 12 } };

/** One way to switch: its button over what it offers. */
export const SavingButtonContainer = ({ buttonLabel, onPressButton, paragraph }: Props) => (
  <View>
    <PrimaryButton onPress={onPressButton} title={buttonLabel} />
    <BodyCopy style={paragraphStyle}>{paragraph}</BodyCopy>
  </View>
);
