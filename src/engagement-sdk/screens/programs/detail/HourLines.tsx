import { View } from "react-native";
import { BodyCopy } from "../../../../components";
import { useStyles } from "../../../core/hooks";
import type { HourLine } from "../../../model/programs/Program";
import { Each } from "../common/Each";

export function HourLines({ lines }: { lines: HourLine[] }) {
  const { hourItemContainer } = useStyles().programs.programDetail;
  return (
    <Each of={lines}>
      {({ lblDays, lblHours }) => (
        <View accessible style={hourItemContainer}>
          <BodyCopy>{lblDays}</BodyCopy>
          {lblHours ? <BodyCopy>{lblHours}</BodyCopy> : null}
        </View>
      )}
    </Each>
  );
}
