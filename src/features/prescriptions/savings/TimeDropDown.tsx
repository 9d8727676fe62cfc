/*
 * Offers the given times as they are, each text serving as both label and value. Nothing is
 * parsed, sorted or checked, so `time` has to be spelled exactly like its entry in `times`.
 */
import { DropDown } from "../../../ui/dropDowns/DropDown";
import { IconNames } from "../../../ui/theme";

interface Props {
  onChangeTime: (time: string) => void;
  texts: Record<"accessibilityLabel" | "placeholder", string>;
  time?: string;
  /** As the store writes them, such as "8 PM". */
  times: string[];
}

export const TimeDropDown = ({ onChangeTime, texts, time, times }: Props) => (
  <DropDown
    accessibilityLabel={texts.accessibilityLabel}
    hasCustomRightIconForAndroid
    hasIconSeparator
    items={times.map((text) => ({ label: text, value: text }))}
    onChange={({ value }) => onChangeTime(value)}
    placeholder={texts.placeholder}
    rightIconName={IconNames.INPUT_TIME_PICKER_ICON}
    value={time}
  />
);
