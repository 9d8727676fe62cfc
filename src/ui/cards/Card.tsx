/*
 * Draws a framed card: a body with a picture or icon, texts and a second icon, then a footer with
 * the action, and an alert below the frame. Render hands the card to the children prop, whose
 * default calls DefaultLayout; that one puts drawBody and Footer into the frame. A custom layout
 * can combine the same parts in its own way. Body and footer are pressed separately, through
 * onCardPress and onActionPress.
 */
import type { ReactNode } from "react";
import { type AccessibilityRole, Pressable, Text, type TextProps, View } from "react-native";
import { StyledComponent } from "../../app/base/StyledComponent";
import { type AlertType, InlineAlert } from "../alerts/InlineAlert";
import { Icon } from "../icons/Icon";
import { Image } from "../images/Image";
import type { IconNames } from "../theme/IconNames";
import type { ImageNames } from "../theme/ImageNames";
import { getHeadingScale } from "../typography/getHeadingScale";
import { H2 } from "../typography/H2";
import { CardStyle, type CardStyleSchema } from "./CardStyle";

/** The width of the paddings and the picture. */
const BESIDE_TITLE = 130;

/** Where a text that is too long is cut. */
export enum EllipsizeMode {
  /**
   * These are the strings that React Native's Text takes for its ellipsizeMode, so a value is
   * passed on without a mapping.
   */
  HEAD = "head",
  MIDDLE = "middle",
  TAIL = "tail",
  CLIP = "clip",
}

export interface CardProps {
  alertMessage?: string;
  /** "info" and "warning" colour the frame. */
  alertType?: AlertType;
  children?: (card: Card, style: CardStyleSchema) => ReactNode;
  /**
   * Each entry becomes a Text of its own, in the given order, under the title and subtitle.
   */
  content?: ReactNode[];
  /** Lines kept of each text when `ellipsizeMode` is given. */
  ellipsizeCount?: number;
  /** Cuts long texts. Without it they take the lines they need. */
  ellipsizeMode?: EllipsizeMode | `${EllipsizeMode}`;
  footerAccessibilityHint?: string;
  footerAccessibilityLabel?: string;
  footerAccessibilityRole?: AccessibilityRole;
  footerIconName?: IconNames;
  footerText?: string;
  leftIconName?: IconNames;
  /** A picture, in place of the icon. */
  leftImageName?: ImageNames;
  onActionPress?: () => void;
  /** Makes the whole card one button, which then needs `onCardPressLabel`. */
  onCardPress?: () => void;
  onCardPressLabel?: string;
  rightIconName?: IconNames;
  subTitle?: string;
  title?: string;
}

type Texts = Pick<CardProps, "content" | "subTitle" | "title">;

/** A framed block of content: picture, texts, and an action at its foot. */
export class Card extends StyledComponent<CardProps, CardStyleSchema> {
  /**
   * `as const` keeps "button" a literal type instead of a plain string, as an accessibility role
   * needs. The count of 1 has no effect until ellipsizeMode is given.
   */
  static defaultProps = {
    children: (card: Card) => card.DefaultLayout(),
    ellipsizeCount: 1,
    footerAccessibilityRole: "button",
  } as const;
  name = "Card";
  defaultStyle = CardStyle;

  Container = ({ children }: { children?: ReactNode }) => <View>{children}</View>;

  MainContent = ({ children }: { children?: ReactNode }) => <View style={this.style.contentContainer}>{children}</View>;

  LeftContent = () => {
    const { leftIconName, leftImageName } = this.props;
    if (leftImageName) return <Image name={leftImageName} style={this.style.leftImage} />;
    return <Icon name={leftIconName} style={{ rootItem: this.style.leftIcon }} />;
  };

  CardText = ({ content = [], subTitle, title }: Texts) => {
    const { ellipsizeCount, ellipsizeMode } = this.props;
    // Without a mode both values are undefined, and spreading an undefined `cut` adds nothing.
    // With "tail" and the default count, `cut` is { ellipsizeMode: "tail", numberOfLines: 1 }. The
    // subtitle gets just the number of lines, not the mode.
    const numberOfLines = ellipsizeMode && ellipsizeCount;
    const cut: TextProps | undefined = ellipsizeMode && { ellipsizeMode, numberOfLines };
    return (
      <View style={this.style.textContainer}>
        {title ? (
          <Text
            {...cut}
            maxFontSizeMultiplier={getHeadingScale(title, this.style.title, BESIDE_TITLE)}
            style={this.style.title}
          >
            {title}
          </Text>
        ) : null}
        {subTitle ? (
          <H2 numberOfLines={numberOfLines} style={{ h2: this.style.subTitle }}>
            {subTitle}
          </H2>
        ) : null}
        {content.map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a line is known by its place.
          <Text key={index} {...cut} style={this.style.text}>
            {line}
          </Text>
        ))}
      </View>
    );
  };

  RightContent = () => <Icon name={this.props.rightIconName} style={{ rootItem: this.style.rightIcon }} />;

  CardAction = ({ actionText }: { actionText?: string }) =>
    actionText ? (
      <View style={this.style.actionContainer}>
        <Text style={this.style.actionText}>{actionText}</Text>
      </View>
    ) : null;

  Footer = ({ children }: { children?: ReactNode }) => {
    const { footerAccessibilityHint, footerAccessibilityLabel, footerAccessibilityRole } = this.props;
    const { footerIconName, footerText, onActionPress, title } = this.props;
    // Either the icon or the text is enough for a footer. With neither there is nothing to press,
    // so onActionPress can't run from here.
    if (!footerIconName && !footerText) return null;
    // Speech control finds a button by the words that it shows.
    const isLabelUsable = footerAccessibilityLabel?.toLowerCase().includes(footerText?.toLowerCase() ?? "");
    // The given label is used if it contains the visible text, whatever the case. With the text
    // "View" and the title "Plan", the label "View details" is kept, while "See details" gives way
    // to "View Plan". Without a visible text any label passes, and without a label the title alone
    // names the button.
    return (
      <Pressable
        accessibilityHint={footerAccessibilityHint}
        accessibilityLabel={isLabelUsable ? footerAccessibilityLabel : [footerText, title].filter(Boolean).join(" ")}
        accessibilityRole={footerAccessibilityRole}
        accessible
        onPress={() => onActionPress?.()}
        style={this.style.footerContainer}
      >
        {children}
      </Pressable>
    );
  };

  /** The part that a press on the card hits. The footer stays outside: a button can't hold another one. */
  private drawBody() {
    const { content, onCardPress, onCardPressLabel, subTitle, title } = this.props;
    // The parts are fields made once per card, so React sees the same component types at each
    // render. Creating them in here would remount the body every time.
    const { CardText, LeftContent, MainContent, RightContent } = this;
    const body = (
      <MainContent>
        <LeftContent />
        <CardText content={content} subTitle={subTitle} title={title} />
        <RightContent />
      </MainContent>
    );
    // Without a handler the body stays a plain view, and screen readers can reach its texts one by
    // one instead of as a single button.
    if (!onCardPress) return body;
    // The style function returns false while the card isn't pressed, which React Native ignores.
    return (
      <Pressable
        accessibilityLabel={onCardPressLabel}
        accessibilityRole="button"
        accessible
        onPress={() => onCardPress()}
        style={({ pressed }) => pressed && { opacity: 0.7 }}
      >
        {body}
      </Pressable>
    );
  }

  /**
   * The default children call this as a function, so its output belongs directly to Container. The
   * alert comes after the framed view and so lies outside its border.
   */
  DefaultLayout = () => {
    const { alertMessage, alertType, footerIconName, footerText } = this.props;
    const { alertContainer, iconStyle, infoStyle, rootContainer, warningStyle } = this.style;
    const { CardAction, Footer } = this;
    // Later entries of the style array win, so the info and warning styles replace the colour and
    // width of the frame's border. They depend on alertType alone and apply even without an
    // alertMessage.
    return (
      <>
        <View style={[rootContainer, alertType === "info" && infoStyle, alertType === "warning" && warningStyle]}>
          {this.drawBody()}
          <Footer>
            <CardAction actionText={footerText} />
            <Icon name={footerIconName} style={{ rootItem: iconStyle }} />
          </Footer>
        </View>
        {alertMessage ? (
          <InlineAlert alertType={alertType} style={{ container: alertContainer }}>
            {alertMessage}
          </InlineAlert>
        ) : null}
      </>
    );
  };

  render() {
    const { Container } = this;
    // Container has no style, so a custom layout starts without the frame; rootContainer in the
    // second argument supplies it.
    return <Container>{this.props.children?.(this, this.style)}</Container>;
  }
}
