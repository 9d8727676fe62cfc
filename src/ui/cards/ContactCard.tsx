/*
 * Draws a centred column with a rule, a time, a round badge holding the contact's first letter, a
 * greeting, the name and the department. The pieces are fields that render calls as plain
 * functions instead of mounting as elements, so they belong to this card's own output and read its
 * current props and style each time it renders.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { dayjs } from "../../platform/dates";
import { HorizontalRule } from "../links/HorizontalRule";
import { BodyCopy } from "../typography/BodyCopy";
import { H1 } from "../typography/H1";
import { H5 } from "../typography/H5";
import { P } from "../typography/P";

interface ContactCardStyle {
  centered: TextStyle;
  greeting: TextStyle;
  initial: TextStyle;
  /**
   * The radius of 45 is half of the 90 by 90 box, which makes it a circle.
   */
  initialContainer: ViewStyle;
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<ContactCardStyle> = ({ colorSchema }) => {
  const { backgroundColor, color } = colorSchema.contactCard;
  return {
    centered: { textAlign: "center" },
    greeting: { fontFamily: colorSchema.typeFaceBold, textAlign: "center" },
    initial: { color, fontFamily: colorSchema.typeFaceParagraph, fontSize: 35, lineHeight: 42 },
    initialContainer: {
      alignItems: "center",
      backgroundColor,
      borderRadius: 45,
      height: 90,
      justifyContent: "center",
      marginVertical: 10,
      width: 90,
    },
    rootContainer: { alignItems: "center" },
  };
};

interface Props {
  contactName: string;
  department?: string;
  greeting?: string;
  /** When the contact joined; now unless given. */
  time?: string;
}

/** Who the member is chatting with. */
export class ContactCard extends StyledComponent<Props, ContactCardStyle> {
  name = "ContactCard";
  defaultStyle = defaultStyle;

  /**
   * A given time is printed as it stands, without parsing. The fallback is worked out while
   * rendering, so five past two in the afternoon gives "02:05 PM" and a later render gives a later
   * time.
   */
  PrintTime = () => <P style={{ paragraph: this.style.centered }}>{this.props.time ?? dayjs().format("hh:mm A")}</P>;

  /**
   * Hidden from screen readers because the full name is printed further down. An empty name leaves
   * the circle blank, since charAt(0) then gives an empty string.
   */
  ContactCardInitial = () => (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={this.style.initialContainer}>
      <H1 allowFontScaling={false} style={{ h1: this.style.initial }}>
        {this.props.contactName.charAt(0)}
      </H1>
    </View>
  );

  Greeting = () => <H5 style={{ h5: this.style.greeting }}>{this.props.greeting}</H5>;

  ContactDetail = () => (
    <>
      <H1 style={{ h1: this.style.centered }}>{this.props.contactName}</H1>
      <BodyCopy style={{ bodyCopy: this.style.centered }}>{this.props.department}</BodyCopy>
    </>
  );

  render() {
    return (
      <View style={this.style.rootContainer}>
        <HorizontalRule />
        {this.PrintTime()}
        {this.ContactCardInitial()}
        {this.Greeting()}
        {this.ContactDetail()}
      </View>
    );
  }
}
