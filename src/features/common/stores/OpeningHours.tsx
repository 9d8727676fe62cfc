/*
 * Shows a store's hours as a single line when it is open around the clock, and otherwise as a list
 * with one row per day. `hoursOfOperationFormat` turns each day's code into text, for example
 * "0822" into "08:00am - 10:00pm".
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import type { HoursOfOperation } from "../../../types";
import { BodyCopy, StripesFlatList } from "../../../ui";
import { hoursOfOperationFormat, isOpen24Hours } from "./storeHours";

/**
 * The literal types let each name index both the labels and the hours.
 */
const mondayToSaturday = ["monday", "tuesday", "wednesday", "thursday", "friday", "saturday"] as const;

const textStyle = { bodyCopy: { marginTop: 0 } };

/** A store's hours for each day of the week. */
export class OpeningHours extends BaseComponent<{ firstDay: "monday" | "sunday"; hours: HoursOfOperation }> {
  render() {
    const { firstDay, hours } = this.props;
    const texts = this.labels.pharmacy.pharmacyDetails.hoursOpen;
    if (isOpen24Hours(hours)) return <BodyCopy style={textStyle}>{texts.open24Hours}</BodyCopy>;
    const isSundayFirst = firstDay === "sunday";
    const days = isSundayFirst
      ? (["sunday", ...mondayToSaturday] as const)
      : ([...mondayToSaturday, "sunday"] as const);
    // A day without a code keeps its row, with an empty value.
    return (
      <StripesFlatList
        alternateStripes={isSundayFirst}
        data={days.map((day) => ({ title: texts[day], value: hoursOfOperationFormat(hours[day]) }))}
      />
    );
  }
}
