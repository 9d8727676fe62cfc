/*
 * Turns a failed response into a short block: the reason, a reference number when the response
 * carries one, and a link to try again when the caller supplies its wording. The reason comes from
 * `getBusinessErrorContent`, and the same string is drawn and handed to `useAnnouncement`, so what
 * is heard matches what is read. The component keeps no state of its own.
 */
import { View } from "react-native";
import { useAnnouncement } from "../../platform/accessibility/useAnnouncement";
import { IconNames } from "../icon/IconNames";
import { useWords } from "../language/useWords";
import { BodyLink } from "../links/BodyLink";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { BodyCopy } from "../typography/BodyCopy";
import type { apiErrorStyles } from "./alerts.style";
import { type ApiErrorResponse, type ErrorContent, getBusinessErrorContent } from "./getBusinessErrorContent";

export interface ApiErrorProps extends Themed<typeof apiErrorStyles> {
  apiErrorResponse?: ApiErrorResponse | null;
  /** The key of `errorContent` for a failure that has no text of its own. */
  defaultErrorLabel?: string;
  errorContent?: ErrorContent;
  onReloadClick?: () => void;
  /** Without it there is no link. */
  reloadButtonText?: string;
}

/** Says why a request failed. Usually inside an `InlineAlert`. */
export function ApiError({
  apiErrorResponse,
  defaultErrorLabel,
  errorContent,
  onReloadClick,
  reloadButtonText,
  styleOverrides,
}: ApiErrorProps) {
  const styles = useStyles(({ apiError }) => apiError, styleOverrides);
  const words = useWords();
  // This can be an empty string: a default key whose text is "" gives "", and the apology comes
  // only when that key has no text.
  const text = getBusinessErrorContent(apiErrorResponse, errorContent, defaultErrorLabel);
  // The response and its `data` may each be null. An empty serial leaves the reference line out,
  // too.
  const serial = apiErrorResponse?.data?.serial;
  const announced = useAnnouncement(text);
  return (
    <View style={styles.errorContainer}>
      <BodyCopy {...announced}>{text}</BodyCopy>
      {serial ? <BodyCopy style={styles.refNumContainer}>{`${words.referenceId}${serial}`}</BodyCopy> : null}
      {reloadButtonText ? (
        <BodyLink iconName={IconNames.REFRESH} onPress={onReloadClick}>
          {reloadButtonText}
        </BodyLink>
      ) : null}
    </View>
  );
}
