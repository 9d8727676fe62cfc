/*
 * Renders a button in a band of its own and lets the caller adjust the styles of both.
 */
import { View } from "react-native";
import { Button, ButtonType } from "../../../../components";
import type { Overrides } from "../../../../components/theme/sheet";
import { useStyles } from "../../../core/hooks";
import type { SdkStyles } from "../../../styles";

interface Props {
  buttonLabel: string;
  onPress: () => void;
  styleOverrides?: Overrides<SdkStyles["common"]["nextStep"]>;
}

/** A white band with one button. It reaches past the gutters of its parent. */
export function NextStepContainer({ buttonLabel, onPress, styleOverrides }: Props) {
  // Overrides win property by property, and what they leave out keeps the value from the slice.
  // The band takes them as a style array, while the button gets one merged object; spreading an
  // undefined override adds nothing.
  const { buttonStretchGuard, rootContainer } = useStyles().common.nextStep;
  return (
    <View style={[rootContainer, styleOverrides?.rootContainer]}>
      <Button
        buttonText={buttonLabel}
        onPress={onPress}
        styleOverrides={{ stretchGuard: { ...buttonStretchGuard, ...styleOverrides?.buttonStretchGuard } }}
        type={ButtonType.SMALL_PRIMARY_ACTIVE}
      />
    </View>
  );
}
