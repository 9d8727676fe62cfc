/*
 * Draws a row with a back arrow, the dates as a pressable label, and a forward arrow. It holds no
 * state: the parent owns the dates and decides when paging is possible, and presses go straight
 * back to it through the callbacks. The theme's light or dark style is merged with the caller's
 * overrides before anything is drawn, and formatDateRange turns the two dates into one text.
 */
import { type StyleProp, Text, View, type ViewStyle } from "react-native";
import { Icon, IconNames } from "../../../../components";
import type { Overrides } from "../../../../components/theme/sheet";
import type { Dayjs } from "../../../../platform/dates";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { merge } from "../../../../platform/merge";
import { useContent, useLanguage, useStyles } from "../../../core/hooks";
import type { SdkStyles } from "../../../styles";
import { IconButton } from "../shared/IconButton";
import { Spinner } from "../shared/Spinner";
import { useDeviceWords } from "../words";
import { formatDateRange } from "./formatDateRange";

interface Props {
  darkMode?: boolean;
  enableBack?: boolean;
  enableForward?: boolean;
  endDate?: Dayjs;
  onBackClicked?: () => void;
  onForwardClicked?: () => void;
  onLabelClicked?: () => void;
  showAlert?: boolean;
  showCarets?: boolean;
  showLabel?: boolean;
  showLoading?: boolean;
  startDate?: Dayjs;
  style?: StyleProp<ViewStyle>;
  styleOverrides?: Overrides<SdkStyles["dateRangeSelector"]["light"]>;
}

/** The dates that a chart shows, between the arrows that page through it. */
export function DateRangeSelectorView(props: Props) {
  // These defaults apply only to undefined, so a caller that passes nothing gets both arrows,
  // enabled, and the label. The other flags are off when left out.
  const { enableBack = true, enableForward = true, showCarets = true, showLabel = true } = props;
  const words = useDeviceWords();
  const look = useStyles().dateRangeSelector[props.darkMode ? "dark" : "light"];
  const styles = merge<typeof look>(look, props.styleOverrides);
  // With only one date the label shows that day alone; with neither it is an empty text, though
  // the button around it is still drawn.
  const dates = formatDateRange(useLanguage(), useContent().deviceIntegration, props.startDate, props.endDate);

  // Two ways to withhold an arrow: showCarets false draws neither of them, while isEnabled false
  // keeps the arrow in place, in the disabled style and not pressable, so the row keeps its layout
  // at the end of a range.
  const caret = (name: IconNames, label: string, isEnabled: boolean, onPress?: () => void) =>
    showCarets && (
      <IconButton
        disabled={!isEnabled}
        iconStyle={isEnabled ? styles.enabledCaret : styles.disabledCaret}
        label={label}
        name={name}
        onPress={onPress}
      />
    );

  return (
    <View style={[styles.container, props.style]}>
      {caret(IconNames.ANGLE_LEFT, words.previousDate, enableBack, props.onBackClicked)}
      <View style={styles.middle}>
        {props.showLoading && <Spinner color={styles.enabledCaret.color} size="small" />}
        {props.showAlert && <Icon name={IconNames.HIGH_PRIORITY} style={styles.enabledCaret} />}
        {showLabel && (
          <Touchable accessibilityRole="button" onPress={props.onLabelClicked} style={styles.labelButton}>
            <Text aria-live="polite" maxFontSizeMultiplier={1.5} style={styles.dateLabel}>
              {dates}
            </Text>
          </Touchable>
        )}
      </View>
      {caret(IconNames.ANGLE_RIGHT, words.nextDate, enableForward, props.onForwardClicked)}
    </View>
  );
}
