import { IconTextLink } from "../../../../ui";
import { IconNames } from "../../../../ui/theme";

interface Props {
  accessibilityLabel?: string;
  children: string;
  onPress: () => void;
}

/** A line that leads to another screen. */
export const ArrowLink = (props: Props) => (
  <IconTextLink {...props} iconName={IconNames.LIST_ITEM_NAVIGATE_ICON} isIconRight />
);
