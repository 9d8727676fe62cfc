import type { TextStyle } from "react-native";
import { BaseComponent } from "../../app/base/BaseComponent";
import { formatText } from "../../app/base/formatLabel";
import { formatDate, readDay } from "../../platform/dates";
import { BodyCopy } from "../../ui";

interface Props {
  date?: string;
  isBold?: boolean;
  /** The date takes the place of its "%1". */
  label?: string;
}

/** A date in figures that a screen reader says with the month's name. Nothing for a date that can't be read. */
export class DateLine extends BaseComponent<Props> {
  render() {
    const { date, isBold, label = "%1" } = this.props;
    const day = readDay(date);
    if (!day) return null;
    const write = (pattern: string) => formatText(label, formatDate(day, pattern, this.appState.selectedLanguage));
    const bodyCopy: TextStyle = {
      marginTop: 0,
      ...(isBold && { fontFamily: this.appContext.colorSchema.typeFaceParagraphBold }),
    };
    return (
      <BodyCopy accessibilityLabel={write("MMMM D, YYYY")} style={{ bodyCopy }}>
        {write("MM/DD/YYYY")}
      </BodyCopy>
    );
  }
}
