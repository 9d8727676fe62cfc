/*
 * Turns a list of typed content elements into components. `render` hands each element to
 * `createComponent`, which picks a drawing function from `drawByType`. Text with embedded elements
 * goes through `composeText`, which calls `createComponent` again for each piece, and bullet
 * children do the same, so a page is drawn as a tree. What a link or menu item does on a press
 * comes from the `getAccessibilityActions` prop, while a phone number brings its own `action`.
 */
import { Fragment, type ReactNode } from "react";
import { Platform, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { ContentType, FontWeight, type StaticContentElement } from "../../../types";
import {
  DisclaimerCopy,
  H1,
  H2,
  HorizontalRule,
  MenuItem,
  P,
  PeloraScrollView,
  PhoneLink,
  TextLink,
} from "../../../ui";
import { IconNames } from "../../../ui/theme/IconNames";
import { getSpacing } from "./getSpacing";
import { defaultStyle, type StaticContentStyleSchema } from "./StaticContent.style";

export interface ElementLink {
  action: () => void;
  /** The text to announce. */
  link: string;
}

interface Props {
  content?: StaticContentElement[];
  /**
   * Called during rendering. Links and menu items use the first entry, a paragraph uses the whole
   * list, so the order of the result matters.
   */
  getAccessibilityActions: (element: StaticContentElement) => ElementLink[];
  isSection?: boolean;
}

/**
 * `overrides` reach the element's own style just in `drawParagraph`; the other drawing functions
 * here ignore them.
 */
type Draw = (element: StaticContentElement, overrides?: TextStyle) => ReactNode;

/** One page of typed elements. */
export class StaticContentView extends StyledComponent<Props, StaticContentStyleSchema> {
  name = "StaticContent";
  defaultStyle = defaultStyle;

  /** A typeface of its own for each weight: given a weight too, browsers would thicken the bold one again. */
  private getWeight({ weight }: StaticContentElement): TextStyle {
    if (weight === FontWeight.BOLD) return this.style.bold;
    // Any other weight adds nothing, so the typeface of the style underneath stays.
    return weight === FontWeight.LIGHT ? this.style.light : {};
  }

  /**
   * Later spreads win: an element with `LESS_ABOVE` gets a top margin of 5 even if the paragraph
   * style sets another `marginTop`.
   */
  private getTextStyle = (element: StaticContentElement): TextStyle => ({
    ...this.style.paragraph,
    ...getSpacing(element),
    ...this.getWeight(element),
  });

  /**
   * The link style is spread last and so wins over the element's weight and spacing. If the owner
   * returns no action, `link` is undefined and the text is drawn without a press handler.
   */
  private drawLink: Draw = (element) => {
    const [link] = this.props.getAccessibilityActions(element);
    const isInternal = element.type === ContentType.INTERNAL_LINK;
    return (
      <TextLink
        accessibilityRole={isInternal ? "button" : "link"}
        isUnderlined={isInternal}
        onPress={link?.action}
        style={{ textLink: { ...this.getTextStyle(element), ...this.style.link } }}
      >
        {this.composeText(element)}
      </TextLink>
    );
  };

  /**
   * The title is the announced text of the first action, not the element's `content`; with an
   * empty list the item has neither title nor handler. Extra spacing is 25 here instead of the
   * usual 20.
   */
  private drawMenuItem: Draw = (element) => {
    const [link] = this.props.getAccessibilityActions(element);
    const { menuItem, menuItemTitle } = this.style;
    const isExternal = element.type === ContentType.MENU_ITEM_EXTERNAL;
    return (
      <>
        <MenuItem
          iconRight={isExternal ? IconNames.EXTERNAL_LINK : IconNames.LIST_ITEM_NAVIGATE_ICON}
          isExternal={isExternal}
          onPress={link?.action}
          style={{ rootContainer: { ...menuItem, ...getSpacing(element, 25) }, title: menuItemTitle }}
          title={link?.link}
        />
        <HorizontalRule />
      </>
    );
  };

  private drawParagraph: Draw = (element, overrides) => {
    // Links inside a paragraph are hard to reach once a screen reader treats the text as one item.
    // With one link the whole paragraph takes its action; with two, the paragraph takes none and
    // two empty, labelled `Text` buttons follow it. Without a screen reader the list stays empty
    // and the embedded links handle their own presses.
    const links = this.appState.isScreenReaderEnabled ? this.props.getAccessibilityActions(element) : [];
    return (
      <>
        <P
          onPress={links.length === 1 ? links[0].action : undefined}
          style={{ paragraph: { ...this.getTextStyle(element), ...overrides } }}
        >
          {this.composeText(element)}
        </P>
        {links.length > 1 &&
          links.map(({ action, link }, index) => (
            <Text
              accessibilityLabel={link}
              accessibilityRole="button"
              accessible
              // biome-ignore lint/suspicious/noArrayIndexKey: a link is its place in the text.
              key={index}
              onPress={action}
              style={this.style.hiddenLink}
            />
          ))}
      </>
    );
  };

  /**
   * Array content is a format followed by the elements that fill its places, in order: three
   * entries mean one format and two pieces. Anything else is returned as it is.
   */
  private composeText({ content }: StaticContentElement) {
    if (!Array.isArray(content)) return content;
    const [format, ...pieces] = content;
    return this.formatLabel(
      format,
      // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place in the text.
      ...pieces.map((piece, index) => <Fragment key={index}>{this.createComponent(piece)}</Fragment>),
    );
  }

  /**
   * The group's spacing goes on the row that holds icon and text. It is taken off the text first,
   * or the margin would apply twice. A child that is a plain string is wrapped as a paragraph, so
   * both kinds of children pass through `createComponent`.
   */
  private drawBullets: Draw = (element) => (
    <>
      {this.drawBullet(
        IconNames.BULLET_FILLED,
        this.drawParagraph({ ...element, spacing: undefined }, this.style.bulletText),
        getSpacing(element),
      )}
      {element.children?.map((child, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a bullet is its place in the list.
        <Fragment key={index}>
          {this.drawBullet(
            IconNames.BULLET_EMPTY,
            this.createComponent(
              typeof child === "string" ? { content: child, type: ContentType.PARAGRAPH } : child,
              this.style.bulletText,
            ),
            this.style.subBullet,
          )}
        </Fragment>
      ))}
    </>
  );

  /**
   * `spacing` stands last in the array, so its margins win over those of `bulletContainer`.
   */
  private drawBullet = (icon: IconNames, text: ReactNode, spacing: ViewStyle) => (
    <View style={[this.style.bulletContainer, spacing]}>
      {this.getIcon(icon, { style: this.style.bullet })}
      {text}
    </View>
  );

  /**
   * Must stay below the drawing fields: class fields are set from top to bottom, and an entry read
   * too early would hold undefined, so that its type would be skipped with a warning. The inline
   * functions read `this.style` only when called.
   */
  private readonly drawByType: { [type in ContentType]?: Draw } = {
    [ContentType.BULLET_GROUP]: this.drawBullets,
    [ContentType.DISCLAIMER]: (element) => <DisclaimerCopy>{this.composeText(element)}</DisclaimerCopy>,
    [ContentType.EMAIL]: this.drawLink,
    [ContentType.EXTERNAL_BROWSER_LINK]: this.drawLink,
    // A header takes its look from the style alone; the element's spacing and weight have no
    // effect on it.
    [ContentType.HEADER]: (element) => <H1 style={{ h1: this.style.header }}>{this.composeText(element)}</H1>,
    [ContentType.INTERNAL_LINK]: this.drawLink,
    [ContentType.LINK]: this.drawLink,
    [ContentType.MENU_ITEM_EXTERNAL]: this.drawMenuItem,
    [ContentType.MENU_ITEM_INTERNAL]: this.drawMenuItem,
    [ContentType.PARAGRAPH]: this.drawParagraph,
    // The number comes from the element itself, so `getAccessibilityActions` is not asked.
    [ContentType.PHONE_NUMBER]: (element) => (
      <PhoneLink
        phoneNumber={element.action}
        style={{ textLink: { ...this.getTextStyle(element), ...this.style.link } }}
      >
        {this.composeText(element)}
      </PhoneLink>
    ),
    [ContentType.SECTION_HEADER]: (element) => (
      <H2 style={{ h2: { ...getSpacing(element), ...this.getWeight(element) } }}>{this.composeText(element)}</H2>
    ),
    // The bold style is spread last, so it wins over a lighter weight named by the element.
    [ContentType.SUB_HEADER]: (element) => (
      <P
        style={{
          paragraph: { ...this.getTextStyle(element), marginVertical: 0, ...getSpacing(element), ...this.style.bold },
        }}
      >
        {this.composeText(element)}
      </P>
    ),
  };

  /**
   * An unknown type, or a missing element, logs a warning and draws nothing, while the rest of the
   * page still appears.
   */
  createComponent: Draw = (element, overrides) => {
    const type = element?.type;
    const draw = this.drawByType[type];
    if (draw) return draw(element, overrides);
    this.logger.warn(`there's no static content component defined for type: ${type}`);
    return null;
  };

  render() {
    const { content, isSection } = this.props;
    const { contentContainer, rootContainer } = this.style;
    const elements = content?.map((element, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: an element is its place in the document.
      <Fragment key={index}>{this.createComponent(element)}</Fragment>
    ));
    // A section brings no scroll view and no background container of its own, so it can sit inside
    // a page that scrolls. An empty section stays empty, without the notice below.
    if (isSection) return <View style={contentContainer}>{elements}</View>;
    // The notice needs an empty list. While `content` is undefined, `elements` is undefined too
    // and the page stays blank.
    return (
      <View style={rootContainer}>
        <PeloraScrollView
          contentContainerStyle={contentContainer}
          // A document may hold no control, and a browser's keyboard can scroll only what it can focus.
          tabIndex={Platform.OS === "web" ? 0 : undefined}
        >
          {elements?.length === 0 ? <P>{this.labels.inAppBrowser.unavailable}</P> : elements}
        </PeloraScrollView>
      </View>
    );
  }
}
