/*
 * Adds a choice of time to the card for a date, for a pickup at a store. It holds no state: the
 * values come from `describeChoice`, and both changes go back to the owner through the handlers.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { InlineAlert } from "../../../../ui";
import type { PickupChoiceProps } from "../retail/pickupChoice";
import { TimeDropDown } from "../TimeDropDown";
import { DateCard } from "./DateCard";

export class PickUpDateTimeCard extends BaseComponent<PickupChoiceProps> {
  render() {
    // `hasNoDays` is true only for a list that was loaded empty. While the days are absent it is
    // false, so the alert doesn't show during loading.
    const { date, dates, hasNoDays, onChangeDate, onChangeTime, time, times } = this.props;
    const { pickDateTimeCard: texts, retailPickup } = this.labels.pharmacy;
    return (
      <DateCard
        date={date}
        dates={dates}
        onChangeDate={onChangeDate}
        subText={texts.subText}
        texts={texts.date}
        title={texts.title}
      >
        <TimeDropDown onChangeTime={onChangeTime} texts={texts.time} time={time} times={times} />
        {hasNoDays && <InlineAlert>{retailPickup.noPickupDays}</InlineAlert>}
      </DateCard>
    );
  }
}
