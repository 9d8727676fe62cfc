/*
 * Shows whether a specialty order still needs an address or a date, and once there is an address,
 * a field that opens a calendar of the offered days. The chosen day isn't kept here: it leaves
 * through `onSelectDate` and shows up once the parent passes it back as `selectedDate`. The
 * component's own state is just whether the calendar is open. Dates go in and out with dashes; the
 * slashes exist only on screen.
 */
import { Pressable, type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { readDate } from "../../../../platform/dates";
import { TOUCH_HEIGHT } from "../../../../platform/interaction/touchArea";
import { AndroidDatePicker, BodyCopy, H5 } from "../../../../ui";
import { IconNames } from "../../../../ui/theme";
import { MedicaidCard } from "../../../common/orderCards";
import { getDateCardLook, SPECIALTY_DATE } from "./specialtyDate";

interface DeliveryDateCardStyle {
  date: TextStyle;
  field: ViewStyle;
  form: ViewStyle;
  icon: TextStyle;
}

const defaultStyle: StyleFunction<DeliveryDateCardStyle> = ({ colorSchema: { iconSizes, pages } }) => ({
  date: { flex: 1, marginTop: 0 },
  field: {
    alignItems: "center",
    borderColor: pages.formColors.formField.inputBorders,
    borderWidth: 1,
    flexDirection: "row",
    minHeight: TOUCH_HEIGHT,
    paddingHorizontal: 12,
  },
  form: { marginBottom: 20, rowGap: 8 },
  icon: { color: pages.formColors.actionIcons, fontSize: iconSizes.medium },
});

/** Every date is "MM-DD-YYYY". */
interface Props {
  /** The days that can be picked. */
  dates: string[];
  /** Without an address or a store the card asks for one, and has no date field. */
  hasAddress: boolean;
  isPickup?: boolean;
  /**
   * Gets the picked day in the format of `dates`. The field keeps showing the old day until the
   * caller passes the new one as `selectedDate`.
   */
  onSelectDate: (date: string) => void;
  selectedDate?: string;
}

interface State {
  isCalendarOpen: boolean;
}

/** Lets the member pick the day on which a specialty order arrives or is picked up. */
export class MedicaidDeliveryDateCard extends StyledComponent<Props, DeliveryDateCardStyle, State> {
  name = "MedicaidDeliveryDateCard";
  defaultStyle = defaultStyle;
  state: State = { isCalendarOpen: false };

  private openCalendar = () => this.setState({ isCalendarOpen: true });

  private closeCalendar = () => this.setState({ isCalendarOpen: false });

  /**
   * Picking a day also ends the picking: the calendar closes first, then the parent hears of the
   * day. Closing without a pick goes through `closeCalendar` alone, so the parent isn't called.
   */
  private onSelectDate = (date: string) => {
    this.closeCalendar();
    this.props.onSelectDate(date);
  };

  render() {
    const { dates, hasAddress, isPickup, selectedDate } = this.props;
    // Delivery and pickup differ in icon and texts alone; the layout below is the same for both.
    const { icon, texts } = getDateCardLook(this.labels, isPickup);
    const { style } = this;
    // "05-14-2019" becomes "05/14/2019". Without a readable date this is undefined: the field
    // stays empty, and its accessibility label falls back to the form's title instead of
    // announcing a date.
    const shownDate = readDate(selectedDate, SPECIALTY_DATE)?.format("MM/DD/YYYY");
    // An empty `dates` disables the field, so it can't open a calendar with nothing to pick. The
    // picker is mounted only while open, and so gets the current `selectedDate` afresh at each
    // opening.
    return (
      <>
        <MedicaidCard
          content={[hasAddress ? texts.selectDate : texts.selectAddress]}
          leftIconName={icon}
          title={texts.title}
        />
        {hasAddress && (
          <View style={style.form}>
            <H5>{texts.selectDateFormTitle}</H5>
            <Pressable
              accessibilityLabel={
                shownDate ? formatText(texts.accessibilityLabel.form, shownDate) : texts.selectDateFormTitle
              }
              accessibilityRole="button"
              disabled={!dates.length}
              onPress={this.openCalendar}
              style={style.field}
            >
              <BodyCopy style={{ bodyCopy: style.date }}>{shownDate}</BodyCopy>
              {this.getIcon(IconNames.INPUT_DATE_PICKER_ICON, { style: style.icon })}
            </Pressable>
          </View>
        )}
        {this.state.isCalendarOpen && (
          <AndroidDatePicker
            accessibilityLabel={texts.selectDateFormTitle}
            date={selectedDate}
            dateFormat={SPECIALTY_DATE}
            dateParseFormat={SPECIALTY_DATE}
            dates={dates}
            leftIcon={IconNames.NAVIGATE_BACK}
            onCloseDatePicker={this.closeCalendar}
            onSelectDate={this.onSelectDate}
          >
            {({ DatePicker }) => <DatePicker />}
          </AndroidDatePicker>
        )}
      </>
    );
  }
}
