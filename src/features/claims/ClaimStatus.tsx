/*
 * Shows a claim's status as an icon and a label in a matching colour. `statusKeyOf` reduces the
 * raw text to a key, and that one key picks icon, colour and translated label, so the three can't
 * disagree. Without a key the raw text stands alone in the paragraph colour.
 */
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { IconNames } from "../../ui/theme";
import { type StatusKey, statusKeyOf } from "./statusKeyOf";

/**
 * Has a text style per `StatusKey`, so `style[key]` is typed, and a new key doesn't compile until
 * it has a colour here and an icon below.
 */
interface ClaimStatusStyle extends Record<StatusKey | "icon" | "text", TextStyle> {
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<ClaimStatusStyle> = ({ colorSchema: { iconSizes, pages, typeFaceHelper } }) => {
  const { approved, denied, pending } = pages.formColors.status;
  return {
    approved: { color: approved },
    denied: { color: denied },
    icon: { fontSize: iconSizes.small },
    pending: { color: pending },
    rootContainer: { alignItems: "center", columnGap: 6, flexDirection: "row" },
    text: { color: pages.text.paragraph, flexShrink: 1, fontFamily: typeFaceHelper, fontSize: 14, lineHeight: 18 },
  };
};

const icons: Record<StatusKey, IconNames> = {
  approved: IconNames.CLAIMS_STATUS_ACCEPTED,
  denied: IconNames.CLAIMS_STATUS_DENIED,
  pending: IconNames.CLAIMS_STATUS_PENDING,
};

/** A claim's status with its icon and colour. One that the app doesn't know is shown as it came. */
export class ClaimStatus extends StyledComponent<{ status?: string }, ClaimStatusStyle> {
  name = "ClaimStatus";
  defaultStyle = defaultStyle;

  render() {
    const { status } = this.props;
    const { style } = this;
    const key = statusKeyOf(status);
    // Being in `render`, this repeats with each render while the status stays unknown.
    if (!key) this.logger.warn(`Claim status does not exists in labels: ${status}`);
    // The style of the key comes last in both arrays, so its colour replaces the paragraph colour
    // of `text`.
    return (
      <View style={style.rootContainer}>
        {key && this.getIcon(icons[key], { style: [style.icon, style[key]] })}
        <Text style={[style.text, key && style[key]]}>{key ? this.labels.claims.details.status[key] : status}</Text>
      </View>
    );
  }
}
