/*
 * Shows the chosen day in a pressable box and offers the days 1 to 28 in a modal list. The day
 * belongs to the parent: it comes in as a prop, a pick is reported through `onPick`, and the new
 * day shows once the parent renders again. The one thing kept here is whether the list is open.
 */
import { Pressable, type TextStyle, type ViewStyle } from "react-native";
import { formatText } from "../../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { TOUCH_HEIGHT } from "../../../../platform/interaction/touchArea";
import { formatDay } from "../../../../ui/links/formatDay";
import { IconNames } from "../../../../ui/theme";
import { Line } from "../../../common/Line";
import { ListModal } from "../../../common/lists/ListModal";
import { paymentDays } from "../paymentDays";

interface DayPickerStyle {
  box: ViewStyle;
  icon: TextStyle;
}

const defaultStyle: StyleFunction<DayPickerStyle> = ({ colorSchema: { pages } }) => ({
  box: {
    alignItems: "center",
    borderColor: pages.formColors.formField.inputBorders,
    borderWidth: 1,
    columnGap: 10,
    flexDirection: "row",
    justifyContent: "space-between",
    minHeight: TOUCH_HEIGHT,
    padding: 12,
  },
  icon: { color: pages.formColors.links, fontSize: 16 },
});

interface Props {
  /**
   * Expected to be one of the offered days; with any other number no item in the list is marked as
   * selected.
   */
  day: number;
  onPick: (day: number) => void;
}

/** A box with a day of the month that opens the list of days. Closing the list never undoes a choice. */
export class DayPicker extends StyledComponent<Props, DayPickerStyle, { isOpen: boolean }> {
  name = "SelectDate";
  defaultStyle = defaultStyle;
  state = { isOpen: false };

  private open = () => this.setState({ isOpen: true });

  private close = () => this.setState({ isOpen: false });

  /**
   * Words the box and the list items alike, for example "Every 22nd of the month", in the language
   * the app is set to.
   */
  private getLabel(day: number) {
    const { everyNthOfTheMonth } = this.labels.pharmacy.manageAutoSpecialty.dateList;
    return formatText(everyNthOfTheMonth, formatDay(day, this.appState.selectedLanguage));
  }

  render() {
    const { day: chosen, onPick } = this.props;
    const { datePicker, datePickerModal } = this.labels.pharmacy.selectDate;
    const label = this.getLabel(chosen);
    // Built anew on each render, so the mark follows the day that the parent passes.
    const items = paymentDays.map((day) => ({
      label: this.getLabel(day),
      // Reports the pick at once and leaves `isOpen` alone. That is why both ways of closing the
      // list can share `close` without having to save or restore a day.
      onPress: () => onPick(day),
      rightIcon: day === chosen ? IconNames.LIST_ITEM_SELECTED_ICON : undefined,
    }));
    return (
      <>
        <Pressable
          accessibilityLabel={`${datePicker.accessibilityLabel}, ${label}`}
          accessibilityRole="button"
          onPress={this.open}
          style={this.style.box}
        >
          <Line>{label}</Line>
          {this.getIcon(IconNames.DROPDOWN_ICON, { style: this.style.icon })}
        </Pressable>
        <ListModal
          headerLeftText={() => datePickerModal.header.leftText}
          headerMiddleText={() => datePickerModal.header.middleText}
          initialItem={{ children: items, label: datePickerModal.initialItem }}
          isVisible={this.state.isOpen}
          onClose={this.close}
          onPressHeaderLeft={this.close}
        />
      </>
    );
  }
}
