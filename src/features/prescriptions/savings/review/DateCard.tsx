/*
 * Frames a day picker in a card with a title and a line of text. The caller owns the chosen date:
 * the card shows `date` and reports a new one through `onChangeDate`, keeping nothing itself.
 * `DayDropDown` receives the calendar as a ready element along with the same props, and further
 * fields such as a time can follow as children.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { AndroidDatePicker, Card } from "../../../../ui";
import { IconNames } from "../../../../ui/theme";
import { DayDropDown, type DayDropDownProps } from "../DayDropDown";

interface Props extends Omit<DayDropDownProps, "androidComponent"> {
  /** Further fields, under the date. */
  children?: ReactNode;
  subText: string;
  title: string;
}

const fields = { padding: 20, paddingTop: 0, rowGap: 12 };
const FIELD_HEIGHT = 50;

/** A framed card for picking one of some days: from a wheel on iOS, elsewhere from a calendar. */
export class DateCard extends BaseComponent<Props> {
  render() {
    // What remains in `field` are the props of `DayDropDown`. The calendar reads its date, days
    // and handler from the same object, so both ways of picking stay in step.
    const { children, subText, title, ...field } = this.props;
    const calendar = (
      <AndroidDatePicker
        accessibilityLabel={field.texts.accessibilityLabel}
        date={field.date}
        dates={field.dates}
        inputHeight={FIELD_HEIGHT}
        onSelectDate={field.onChangeDate}
      />
    );
    return (
      <Card leftIconName={IconNames.SHIPPING_OPTIONS_ICON}>
        {({ CardText, LeftContent, MainContent }, style) => (
          <View style={style.rootContainer}>
            <MainContent>
              <LeftContent />
              <CardText content={[subText]} title={title} />
            </MainContent>
            <View style={fields}>
              <DayDropDown {...field} androidComponent={calendar} />
              {children}
            </View>
          </View>
        )}
      </Card>
    );
  }
}
