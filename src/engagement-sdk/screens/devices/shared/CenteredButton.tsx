import { Button, ButtonType } from "../../../../components";
import { noFlex } from "../../../styles/mixins";

interface Props {
  onPress: () => void;
  text: string;
  type?: ButtonType;
}

const styleOverrides = { stretchGuard: { ...noFlex, alignSelf: "stretch", justifyContent: "center" } } as const;

/** A button on a line of its own, which doesn't grow with its column. */
export const CenteredButton = ({ onPress, text, type = ButtonType.LARGE_PRIMARY_ACTIVE }: Props) => (
  <Button buttonText={text} onPress={onPress} styleOverrides={styleOverrides} type={type} />
);
