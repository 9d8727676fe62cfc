/*
 * Renders a progress card: an optional key activity on top, then an icon, the figure with its
 * metric, a button and a link. The props alone decide which parts appear, since the card keeps no
 * state of its own. Both presses go straight to the caller's handlers, and the look comes from the
 * activityCard slice together with the caller's overrides.
 */
import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, Text, View } from "react-native";
import { Button, ButtonType } from "../buttons/Button";
import type { IconProps } from "../icon/Icon";
import { useWords } from "../language/useWords";
import { HorizontalRule } from "../layout/HorizontalRule";
import { BodyLink } from "../links/BodyLink";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { BodyCopy } from "../typography/BodyCopy";
import { H3 } from "../typography/headings";
import type { defaultStyles } from "./ActivityCard.style";

/** An empty text hides the part that shows it. */
interface Props extends Themed<typeof defaultStyles> {
  activityButtonDisabled?: boolean;
  buttonText: string;
  /**
   * Shown only together with goalValue: "3" and "10" read as "3 /10", and if either is empty
   * neither appears. The string "0" isn't empty, so a member without progress still sees "0 /10".
   */
  currentValue: string;
  goalValue: string;
  icon?: ImageSourcePropType;
  keyActivityDescription?: string;
  /**
   * Called as a plain function while the key activity shows, not mounted as a component. A hook
   * inside it would count as a hook of this card and run in some renders only.
   */
  keyActivityIcon?: () => ReactNode;
  keyActivityTitle?: string;
  linkIcon?: IconProps["name"];
  linkText: string;
  metric: string;
  onPress?: () => void;
  onPressLink?: () => void;
  showKeyActivity?: boolean;
}

/**
 * Kept outside the component so that each render hands the rule the same object.
 */
const ruleStyles = { horizontalRule: { marginHorizontal: 20, marginVertical: 20 } };

/** How far a member has come towards a goal, as one large figure. */
export function ActivityCard(props: Props) {
  const {
    activityButtonDisabled,
    buttonText,
    currentValue,
    goalValue,
    icon,
    linkIcon,
    linkText,
    metric,
    showKeyActivity,
  } = props;
  const styles = useStyles(({ activityCard }) => activityCard, props.styleOverrides);
  const words = useWords();
  // The figure and the metric form one accessible element, so a screen reader speaks the whole
  // label rather than its fragments. The optional texts fall back to null because an empty string
  // left over from && would be text outside a Text.
  return (
    <View style={[styles.rootContainer, { paddingTop: showKeyActivity ? 0 : 20 }]}>
      {showKeyActivity && (
        <>
          <View style={styles.keyActivityContainer}>
            {props.keyActivityIcon?.()}
            <BodyCopy style={{ marginLeft: 10 }}>
              <Text style={{ fontFamily: "SFProText-Bold" }}>{props.keyActivityTitle}</Text>{" "}
              {props.keyActivityDescription}
            </BodyCopy>
          </View>
          <HorizontalRule styleOverrides={ruleStyles} />
        </>
      )}
      {icon ? <Image resizeMode="contain" source={icon} style={styles.icon} /> : null}
      <View accessibilityLabel={`${currentValue} ${words.outOf} ${goalValue} ${metric}`} accessible role="group">
        {currentValue && goalValue ? (
          <Text maxFontSizeMultiplier={1.3} style={styles.currentValue}>
            {currentValue}
            <Text maxFontSizeMultiplier={1.3} style={styles.goalValue}>{` /${goalValue}`}</Text>
          </Text>
        ) : null}
        {metric ? <H3 styleOverrides={{ h3: styles.metric }}>{metric}</H3> : null}
      </View>
      {buttonText ? (
        <Button
          buttonText={buttonText}
          isDisabled={activityButtonDisabled}
          onPress={props.onPress}
          type={activityButtonDisabled ? ButtonType.SMALL_PRIMARY_INACTIVE : ButtonType.SMALL_PRIMARY_ACTIVE}
        />
      ) : null}
      {linkText ? (
        <BodyLink
          iconName={linkIcon}
          onPress={props.onPressLink}
          styleOverrides={{ bodyLink: styles.linkText, linkIcon: styles.linkIcon, rootContainer: styles.link }}
          testID={linkIcon}
        >
          {linkText}
        </BodyLink>
      ) : null}
    </View>
  );
}
