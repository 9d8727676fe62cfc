/*
 * Draws the pickup page with a section for the day, one for the hour, and the buttons to order or
 * cancel. The choice and its handlers come in as props, so picking a day or an hour changes the
 * parent's state first and then this page. The order button depends on the hour alone, which works
 * because the parent clears the hour whenever the day changes.
 */
import { View } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { BodyCopy, DisclaimerCopy, H1, H3, InlineAlert } from "../../../../ui";
import { FormPage } from "../../../common/forms";
import { PageEnd } from "../../PageEnd";
import { DayDropDown } from "../DayDropDown";
import { TimeDropDown } from "../TimeDropDown";
import type { PickupChoiceProps } from "./pickupChoice";

interface Props extends PickupChoiceProps {
  onPressCancel: () => void;
  onPressSubmit: () => void;
}

/**
 * Shared by both sections to keep their spacing alike.
 */
const block = { marginTop: 24, rowGap: 8 };

export class RetailPickupView extends BaseComponent<Props> {
  render() {
    // `hasNoDays` adds an alert below the day field, which itself stays on the page.
    const { date, dates, hasNoDays, onChangeDate, onChangeTime, time, times } = this.props;
    const { pickupDateDropDown, pickupTimeDropDown, ...texts } = this.labels.pharmacy.retailPickup;
    return (
      <FormPage>
        <H1>{texts.title}</H1>
        <BodyCopy>{texts.subTitle}</BodyCopy>
        <View style={block}>
          <H3>{pickupDateDropDown.header}</H3>
          <DayDropDown date={date} dates={dates} onChangeDate={onChangeDate} texts={pickupDateDropDown} />
          {hasNoDays && <InlineAlert>{texts.noPickupDays}</InlineAlert>}
        </View>
        <View style={block}>
          <H3>{pickupTimeDropDown.header}</H3>
          <TimeDropDown onChangeTime={onChangeTime} texts={pickupTimeDropDown} time={time} times={times} />
        </View>
        <PageEnd
          note={<DisclaimerCopy>{texts.disclaimer}</DisclaimerCopy>}
          onPressPrimaryButton={this.props.onPressSubmit}
          onPressTextLink={this.props.onPressCancel}
          primaryButtonDisabled={!time}
          primaryButtonText={texts.primaryButtonText}
          textLinkText={texts.textLinkText}
        />
      </FormPage>
    );
  }
}
