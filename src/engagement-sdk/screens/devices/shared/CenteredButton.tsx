import { Button, ButtonType } from "../../../../components";
import type { Style } from "../../../../components/theme/sheet";
import { noFlex } from "../../../styles/mixins";

interface Props {
  onPress: () => void;
  /** Of the line that the button stands on. */
  style?: Style;
  text: string;
  type?: ButtonType;
}

const line = { ...noFlex, alignSelf: "stretch", justifyContent: "center", maxWidth: "100%" } as const;

/** A button on a line of its own, which doesn't grow with its column. */
export const CenteredButton = ({ onPress, style, text, type = ButtonType.LARGE_PRIMARY_ACTIVE }: Props) => (
  <Button buttonText={text} onPress={onPress} styleOverrides={{ stretchGuard: { ...line, ...style } }} type={type} />
);
