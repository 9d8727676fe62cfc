/*
 * Shows texts over a picture in one of four layouts. `IllustrationCard` just picks the layout by
 * `type` and hands all props on; the layout reads its own theme slice and lays the caller's
 * overrides over it. No state is kept: a press goes straight to `onPressButton`. Which props
 * count, and which are refused, depends on the layout.
 */
import { Image, type ImageSourcePropType, PixelRatio, Text, View } from "react-native";
import { spokenOnPhones } from "../../platform/accessibility/spoken";
import { Touchable } from "../../platform/interaction/Touchable";
import { Button, ButtonType } from "../buttons/Button";
import { Icon } from "../icon/Icon";
import { IconNames } from "../icon/IconNames";
import { ProgressBar, ProgressBarType, ShowPercentage } from "../layout/ProgressBar";
import { FillImage } from "../shared/FillImage";
import { growing } from "../shared/growing";
import { useStyles } from "../theme/hooks";
import type { Overrides } from "../theme/sheet";
import { BodyCopy } from "../typography/BodyCopy";
import { FootNote } from "../typography/FootNote";
import { H3 } from "../typography/headings";
import type { IllustrationCardStyles } from "./IllustrationCard.style";

/**
 * The members are numbered by position from 0, so one put in the middle shifts the values of those
 * after it.
 */
export enum IllustrationCardType {
  LARGE_HORIZONTAL,
  LARGE_HORIZONTAL2,
  SMALL_VERTICAL,
  LARGE_HORIZONTAL_CENTER,
  LARGE_HORIZONTAL_LEFT,
  LARGE_HORIZONTAL_RIGHT,
}

interface Props {
  /**
   * `LARGE_HORIZONTAL` draws no picture without it; the other layouts hand it to `FillImage` as it
   * is, even when undefined.
   */
  backgroundImage?: ImageSourcePropType;
  /**
   * Spoken label of the separate button in `LARGE_HORIZONTAL` and `LARGE_HORIZONTAL_CENTER`.
   * `LARGE_HORIZONTAL2` makes its label from the texts and doesn't read this.
   */
  buttonAccessibilityText?: string;
  /**
   * An empty or missing text leaves the button out. `SMALL_VERTICAL` throws when there is one.
   */
  buttonText?: string;
  /** `LARGE_HORIZONTAL2` then offers to repeat, in place of the plus sign. */
  completed?: boolean;
  content?: string;
  /** No kind shows it; `SMALL_VERTICAL` refuses it. */
  header?: unknown;
  /**
   * With `LARGE_HORIZONTAL2` the whole card runs it. `SMALL_VERTICAL` throws when it is set.
   */
  onPressButton?: () => void;
  /**
   * Goes to the progress bar of `LARGE_HORIZONTAL_CENTER`; the other layouts don't read it.
   */
  percentComplete?: number;
  styleOverrides?: Overrides<IllustrationCardStyles>;
  title?: string;
  /**
   * Shown by `LARGE_HORIZONTAL2` and `LARGE_HORIZONTAL_CENTER`.
   */
  topText?: string;
  type: IllustrationCardType;
}

/** Texts over a picture. */
export function IllustrationCard(props: Props) {
  // The layouts are rendered as components, not called as functions, so their hooks belong to
  // them. A change of `type` then mounts another component and doesn't alter the hooks of this
  // one.
  switch (props.type) {
    case IllustrationCardType.LARGE_HORIZONTAL:
      return <Shaded {...props} />;
    case IllustrationCardType.LARGE_HORIZONTAL2:
      return <PressableWhole {...props} />;
    case IllustrationCardType.LARGE_HORIZONTAL_CENTER:
      return <WithProgress {...props} />;
    case IllustrationCardType.SMALL_VERTICAL:
      return <Upright {...props} />;
    // A type without a case ends here, and the error is thrown during rendering, so it goes to the
    // nearest error boundary.
    default:
      throw new Error("Unkown Illustation Card Type");
  }
}

/**
 * Turns the card's prop names into those of `Button`, for the two layouts with a separate button.
 */
const buttonProps = ({ buttonAccessibilityText, buttonText, onPressButton }: Props) => ({
  accessibilityLabel: buttonAccessibilityText,
  buttonText,
  onPress: onPressButton,
});

/**
 * The picture comes before `imageOverlay` in the tree, so the shade is painted over it and the
 * texts over both; another order would hide the shade or the texts. The shade's alpha of 66 in hex
 * is 102 of 255, or 40% black.
 */
function Shaded(props: Props) {
  const { backgroundImage, buttonText, content, styleOverrides, title } = props;
  const styles = useStyles(({ illustrationCards }) => illustrationCards.largeHorizontal, styleOverrides);
  return (
    <View style={styles.rootContainer}>
      {backgroundImage ? <Image resizeMode="cover" source={backgroundImage} style={styles.imageBackground} /> : null}
      <View style={styles.imageOverlay}>
        <View style={styles.contentContainer}>
          <H3 maxFontSizeMultiplier={1.2} styleOverrides={{ h3: styles.title }} testID={title}>
            {title}
          </H3>
          <FootNote style={styles.content}>{content}</FootNote>
          {buttonText ? (
            <Button
              {...buttonProps(props)}
              styleOverrides={{ buttonContainer: styles.buttonSize }}
              type={ButtonType.LARGE_SECONDARY_WHITE}
            />
          ) : null}
        </View>
      </View>
    </View>
  );
}

/**
 * `imageBackground` styles a box that holds the picture and the texts here, while in `Shaded` it
 * styles the picture itself. The progress bar is drawn even without `percentComplete`.
 */
function WithProgress(props: Props) {
  const { backgroundImage, buttonText, content, percentComplete, styleOverrides, title, topText } = props;
  const styles = useStyles(({ illustrationCards }) => illustrationCards.largeHorizontalCenter, styleOverrides);
  return (
    <View style={styles.rootContainer}>
      <View style={styles.imageBackground}>
        <FillImage resizeMethod="resize" source={backgroundImage} />
        <View style={growing(styles.topWrapper)}>
          <BodyCopy style={styles.text}>{topText}</BodyCopy>
        </View>
        <View style={styles.contentContainer}>
          <Text accessibilityRole="text" maxFontSizeMultiplier={1.1} style={styles.title}>
            {title}
          </Text>
          <Text maxFontSizeMultiplier={1.1} style={styles.content}>
            {content}
          </Text>
          <ProgressBar
            percentageComplete={percentComplete}
            showPercentage={ShowPercentage.RIGHT}
            type={ProgressBarType.LARGE}
          />
          {buttonText ? (
            <View style={styles.buttonContainer}>
              <Button {...buttonProps(props)} type={ButtonType.SMALL_SECONDARY_WHITE} />
            </View>
          ) : null}
        </View>
      </View>
    </View>
  );
}

/**
 * One `Touchable` covers the card, so its spoken text is put together from the parts: "Walk" and
 * "10 minutes" give "Walk, 10 minutes". `filter(Boolean)` drops an empty or missing part, so that
 * no stray comma is left. `completed` changes the icon alone; a press runs the same callback
 * either way.
 */
function PressableWhole({ backgroundImage, completed, content, onPressButton, styleOverrides, title, topText }: Props) {
  // In the title below, `marginTop` and `textAlign` follow the spread of `styles.title`, so the -5
  // replaces the theme's margin and an override of these two has no effect. Above a font scale of
  // 1.5 the content becomes a `Text` that may shrink to fit and grows by 1.1 at most: at a scale
  // of 2 its size of 16 is drawn at no more than 17.6. At exactly 1.5 it is still a `BodyCopy`.
  const styles = useStyles(({ illustrationCards }) => illustrationCards.largeHorizontal2, styleOverrides);
  return (
    <Touchable
      {...spokenOnPhones(topText, [title, content].filter(Boolean).join(", "))}
      accessibilityRole="button"
      onPress={onPressButton}
      style={growing([styles.rootContainer, { alignItems: "center" }])}
    >
      <FillImage source={backgroundImage} />
      <View style={growing(styles.topWrapper)}>
        <BodyCopy style={styles.headerText}>{topText}</BodyCopy>
      </View>
      <View style={[styles.contentContainer, { alignSelf: "stretch" }]}>
        <H3
          maxFontSizeMultiplier={1}
          styleOverrides={{ h3: { ...styles.title, marginTop: -5, textAlign: "center" } }}
          testID={title}
        >
          {title}
        </H3>
        {PixelRatio.getFontScale() > 1.5 ? (
          <Text adjustsFontSizeToFit maxFontSizeMultiplier={1.1} style={[largeTextFace, styles.description]}>
            {content}
          </Text>
        ) : (
          <BodyCopy style={styles.description}>{content}</BodyCopy>
        )}
      </View>
      <View style={styles.iconWrapper}>
        <Icon color="white" name={completed ? IconNames.RECURRING_APPOINTMENT : IconNames.PLUS} size={30} />
      </View>
    </Touchable>
  );
}

/**
 * May stand below `PressableWhole`, as it is read when that renders, after the module has been
 * evaluated. In the style array it comes before `styles.description`, which can therefore override
 * it.
 */
const largeTextFace = { fontFamily: "SFProText-Regular", fontSize: 16 };

/**
 * A picture with two texts and nothing to press.
 */
function Upright({ backgroundImage, buttonText, content, header, onPressButton, styleOverrides, title }: Props) {
  const styles = useStyles(({ illustrationCards }) => illustrationCards.smallVertical, styleOverrides);
  // Truth decides, so an empty `buttonText` passes while a handler alone is enough to throw. Props
  // such as `topText` and `percentComplete` are ignored without an error.
  if (header || buttonText || onPressButton) {
    throw new Error(
      "you are using the wrong illustration card. cannot create a small vertical illustration card with header or button text",
    );
  }
  return (
    <View style={styles.rootContainer}>
      <View style={growing(styles.imageBackground)}>
        <FillImage source={backgroundImage} />
        <View style={styles.internalImageContainer}>
          <H3 maxFontSizeMultiplier={1.2} styleOverrides={{ h3: styles.title }} testID={title}>
            {title}
          </H3>
          <BodyCopy style={styles.content}>{content}</BodyCopy>
        </View>
      </View>
    </View>
  );
}
