import { View } from "react-native";
import { dayjs } from "../../../platform/dates";
import { H1, H2 } from "../../../ui";
import { Line } from "../../common/Line";

interface Props {
  /** Inside a button its texts are no headings. */
  isInButton?: boolean;
  texts: { claimTitle: string; yearToDate: string };
  total?: string;
}

const spacing = { rowGap: 6 };

/** What the claims of the current year add up to. */
export function YearTotal({ isInButton, texts, total }: Props) {
  const newYear = dayjs().startOf("year");
  const role = isInButton ? "none" : "header";
  return (
    <View style={spacing}>
      <H2 accessibilityRole={role}>{`${newYear.year()} ${texts.claimTitle}`}</H2>
      {total ? <H1 accessibilityRole={role}>{total}</H1> : null}
      <Line>{`${texts.yearToDate} ${newYear.format("MM/DD/YYYY")}`}</Line>
    </View>
  );
}
