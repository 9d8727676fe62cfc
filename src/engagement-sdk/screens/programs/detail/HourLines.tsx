/*
 * Draws opening hours, one line for each entry. A line is a single accessible element, so its days
 * and hours are read together.
 */
import { View } from "react-native";
import { BodyCopy } from "../../../../components";
import { useStyles } from "../../../core/hooks";
import type { HourLine } from "../../../model/programs/Program";
import { Each } from "../common/Each";

export function HourLines({ lines }: { lines: HourLine[] }) {
  const { days, hourContainer, hourItemContainer, hours } = useStyles().programs.programDetail;
  // Without this check an empty list would leave a styled but empty container.
  if (!lines.length) return null;
  // The days style applies only next to hours.
  return (
    <View style={hourContainer}>
      <Each of={lines}>
        {({ lblDays, lblHours }) => (
          <View accessible style={hourItemContainer}>
            <BodyCopy style={lblHours ? days : undefined}>{lblDays}</BodyCopy>
            {lblHours ? <BodyCopy style={hours}>{lblHours}</BodyCopy> : null}
          </View>
        )}
      </Each>
    </View>
  );
}
