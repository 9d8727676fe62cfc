/*
 * Draws a page-wide alert with an icon, a headline and optional body, children and link. It is
 * visible while the owner sets `showing` and the current `id` is not the one last closed here. The
 * kind selects the icon, the style slice and the word given to the close button.
 */
import { type ReactNode, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { spoken } from "../../platform/accessibility/spoken";
import { useAnnouncement } from "../../platform/accessibility/useAnnouncement";
import { Icon, type IconProps } from "../icon/Icon";
import { IconNames } from "../icon/IconNames";
import { useWords } from "../language/useWords";
import { BodyLink } from "../links/BodyLink";
import { CloseButton } from "../shared/CloseButton";
import { useStyles } from "../theme/hooks";
import type { Overrides } from "../theme/sheet";
import { BodyCopy } from "../typography/BodyCopy";
import { H5 } from "../typography/headings";
import type { PageAlertStyles } from "./alerts.style";

const kinds = {
  error: { icon: IconNames.ERROR, word: "error" },
  info: { icon: IconNames.INFO, word: "info" },
  success: { icon: IconNames.OK, word: "ok" },
} as const;

export interface PageAlertProps {
  accessibilityLabel?: string;
  body?: string;
  children?: ReactNode;
  dismissable?: boolean;
  headline: string;
  /** An alert that was closed stays away until it gets another id. */
  id?: unknown;
  linkIconName?: IconProps["name"];
  linkText?: string;
  onClose?: () => void;
  onLinkPress?: () => void;
  showing?: boolean;
  style?: StyleProp<ViewStyle>;
  styleOverrides?: Overrides<PageAlertStyles>;
  type: keyof typeof kinds;
}

/** A coloured band across the top of a page. */
export function PageAlert(props: PageAlertProps) {
  const { accessibilityLabel, body, children, dismissable = true, headline, id, linkText, showing, style } = props;
  // A kind missing from the table is treated as info, so the style and icon lookups below both
  // find an entry.
  const type = kinds[props.type] ? props.type : "info";
  const styles = useStyles(({ pageAlert }) => pageAlert[type], props.styleOverrides);
  const words = useWords();
  // The id is wrapped in an object so that "nothing closed" differs from "closed without an id".
  // After closing an alert with no id, `dismissal` is `{ id: undefined }` and the alert stays
  // away; with id 1 it shows again. Only the last closed id is kept, and turning `showing` off and
  // on does not clear it.
  const [dismissal, setDismissal] = useState<{ id: unknown }>();
  const isShown = showing && !(dismissal && dismissal.id === id);
  // This hook has to run before the early return below, so a hidden alert passes undefined instead
  // of skipping the call. Headline "Saved" and body "Done" are spoken as "Saved. Done"; without a
  // body the filter leaves just "Saved".
  const announced = useAnnouncement(
    isShown ? accessibilityLabel || [headline, body].filter(Boolean).join(". ") : undefined,
  );
  if (!isShown) return null;

  // Hides the alert at once, even if the owner has no `onClose` or leaves `showing` set.
  const close = () => {
    setDismissal({ id });
    props.onClose?.();
  };

  return (
    <View {...announced} accessibilityLabel={accessibilityLabel} style={[styles.container, style]}>
      <View style={styles.headlineContainer}>
        <Icon name={kinds[type].icon} style={styles.icon} />
        <H5 style={{ flexShrink: 1, marginRight: 12, marginTop: 2 }} testID={headline}>
          {headline}
        </H5>
        <View style={styles.headlineSpacer} />
        {dismissable && (
          <CloseButton {...spoken(words[kinds[type].word], words.close)} iconStyle={styles.close} onPress={close} />
        )}
      </View>
      {body ? (
        <View style={styles.bodyContainer}>
          <BodyCopy style={styles.bodyCopy}>{body}</BodyCopy>
        </View>
      ) : null}
      {children}
      {linkText ? (
        <BodyLink
          iconName={props.linkIconName}
          onPress={props.onLinkPress}
          styleOverrides={{ bodyLink: styles.bodyLinkText, rootContainer: styles.bodyLink }}
        >
          {linkText}
        </BodyLink>
      ) : null}
    </View>
  );
}
