import { Button, ButtonType } from "../../../../components";
import { noFlex } from "../../../styles/mixins";

interface Props {
  onPress: () => void;
  text: string;
  type?: ButtonType;
}

const styleOverrides = { stretchGuard: { ...noFlex, alignSelf: "stretch" } } as const;

/** As wide as its column, and no higher than its text needs. */
export const WideButton = ({ onPress, text, type = ButtonType.LARGE_PRIMARY_ACTIVE }: Props) => (
  <Button buttonText={text} onPress={onPress} styleOverrides={styleOverrides} type={type} />
);
