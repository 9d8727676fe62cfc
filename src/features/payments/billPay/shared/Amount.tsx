import { formatCurrency } from "../../../../app/shared/texts";
import { P } from "../../../../ui";

const style = { paragraph: { fontSize: 28, lineHeight: 34 } };

/** The sum that a screen is about. */
export const Amount = ({ value }: { value?: number | string }) => (
  <P isBold maxFontSizeMultiplier={1.5} style={style}>
    {formatCurrency(value)}
  </P>
);
