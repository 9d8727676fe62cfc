/*
 * Shows a number to call beside a round icon button that dials it. Render passes the section to
 * the children prop, whose default places Icon, Title and PhoneNumber; a custom layout can arrange
 * the same parts differently. The phoneNumber and title getters are the shared source: they prefer
 * the props and otherwise take the labels, so the icon and the text agree unless a layout passes
 * its own values to a part.
 */
import type { ReactNode } from "react";
import { Pressable, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { contextSpecificLabels } from "../../app/shared/memberContext";
import { formatPhoneNumber } from "../../app/shared/phoneNumbers";
import { links } from "../../platform/links";
import { Icon as Glyph } from "../icons/Icon";
import { PhoneLink } from "../links/PhoneLink";
import { phoneAddress } from "../links/phoneFunctions";
import { IconNames } from "../theme/IconNames";
import { H5 } from "../typography/H5";
import { P } from "../typography/P";

interface CallUsSectionStyle {
  contactIcon: TextStyle;
  contactIconContainer: ViewStyle;
  contactUsPhoneLink: TextStyle;
  phoneNumberContainer: ViewStyle;
  rootContainer: ViewStyle;
  smallText: TextStyle;
  textContainer: ViewStyle;
}

const defaultStyle: StyleFunction<CallUsSectionStyle> = ({ colorSchema }) => {
  const { actionButtons, formField } = colorSchema.pages.formColors;
  return {
    contactIcon: { color: colorSchema.pages.backgroundColor, fontSize: colorSchema.iconSizes.medium },
    contactIconContainer: {
      alignItems: "center",
      backgroundColor: actionButtons.backgroundColor,
      borderRadius: 20,
      elevation: 4,
      height: 40,
      justifyContent: "center",
      shadowColor: formField.inputBorders,
      shadowOffset: { height: 2, width: 0 },
      shadowOpacity: 0.4,
      shadowRadius: 2,
      width: 40,
    },
    contactUsPhoneLink: {},
    phoneNumberContainer: { alignItems: "center", flexDirection: "row", flexWrap: "wrap" },
    rootContainer: { alignItems: "center", flexDirection: "row" },
    smallText: {},
    textContainer: { flexShrink: 1 },
  };
};

interface Props {
  children?: (section: CallUsSection) => ReactNode;
  /** Follows the number. */
  content?: string;
  /** A second number to dial. */
  contentPressablePhoneNumber?: string;
  formatPhoneNumber?: (number: string) => string;
  icon?: IconNames;
  /** The member services of the member's plan unless given. */
  phoneNumber?: string;
  title?: string;
}

/** A number to call, with a round button that dials it. */
export class CallUsSection extends StyledComponent<Props, CallUsSectionStyle> {
  static defaultProps = {
    // Taking the parts off the section works because they are arrow fields bound to it; ordinary
    // methods would lose their `this` here.
    children: ({ Icon, PhoneNumber, style, Title }: CallUsSection) => (
      <>
        <Icon />
        <View style={style.textContainer}>
          <Title />
          <PhoneNumber />
        </View>
      </>
    ),
    contentPressablePhoneNumber: "",
    formatPhoneNumber,
    icon: IconNames.BENEFITS_CONTACT_US,
  };
  name = "CallUsSection";
  defaultStyle = defaultStyle;

  /**
   * An empty string in the prop counts as given, so the labels for the member's context are used
   * just for null and undefined.
   */
  get phoneNumber() {
    return (
      this.props.phoneNumber ?? contextSpecificLabels(this.labels.memberServicesNumber, this.appState.memberContext)
    );
  }

  get title() {
    return this.props.title ?? this.labels.callUsSection.title;
  }

  onPressIcon = () => {
    // The address is made from the number as it came, not from the formatted text that PhoneNumber
    // shows.
    const address = phoneAddress(this.phoneNumber);
    // A failure to open the dialler ends as a warning in the log; without the catch it would be an
    // unhandled rejection.
    links.open(address).catch((failure) => this.logger.warn("Unable to open a phone link", failure));
  };

  /**
   * The glyph has no words, so the section's title names the button.
   */
  Icon = () => (
    <Pressable
      accessibilityLabel={this.title}
      accessibilityRole="button"
      hitSlop={2}
      onPress={this.onPressIcon}
      style={this.style.contactIconContainer}
    >
      <Glyph name={this.props.icon} style={{ rootItem: this.style.contactIcon }} />
    </Pressable>
  );

  Title = ({ title = this.title }: { title?: string }) => <H5>{title}</H5>;

  /**
   * Called as a function, not used as a component, so both numbers get the same styles without a
   * component of their own.
   */
  phoneLink = ({ link }: { link: string }) => {
    const { contactUsPhoneLink, smallText } = this.style;
    return (
      <PhoneLink smallText style={{ smallText, textLink: contactUsPhoneLink }}>
        {link}
      </PhoneLink>
    );
  };

  /**
   * A layout may pass its own number or content. That changes only the text part: the round button
   * still dials the section's phoneNumber.
   */
  PhoneNumber = ({
    content = this.props.content,
    phoneNumber = this.phoneNumber,
  }: Pick<Props, "content" | "phoneNumber">) => {
    const { contentPressablePhoneNumber, formatPhoneNumber: format = formatPhoneNumber } = this.props;
    // The main number goes through format, with an empty string when there is none, and the second
    // one is shown as given. The content falls back to the tty label just for null and undefined,
    // and the space in front of it keeps it apart from the number.
    return (
      <View style={this.style.phoneNumberContainer}>
        {this.phoneLink({ link: format(phoneNumber ?? "") })}
        {contentPressablePhoneNumber ? this.phoneLink({ link: contentPressablePhoneNumber }) : null}
        <P> {content ?? this.labels.callUsSection.tty}</P>
      </View>
    );
  };

  render() {
    return <View style={this.style.rootContainer}>{this.props.children?.(this)}</View>;
  }
}
