import { Platform, Text } from "react-native";
import { StyledComponent } from "../../app/base/StyledComponent";
import { plainText } from "../../platform/text/collectLinks";
import { callPhoneNumber, canDial, withoutTTY } from "./phoneFunctions";
import { TextLink, type TextLinkProps, type TextLinkStyleSchema } from "./TextLink";

interface Props extends TextLinkProps {
  /** What the link does as an unseen button behind a text that screen readers take in one piece. */
  customAccessibilityPress?: (props: Props) => void;
  /** The number, when the link's text is something else. */
  phoneNumber?: string;
}

const numberOf = ({ children, phoneNumber }: Props) => phoneNumber || plainText(children);

/** Dials a number. It is read out digit by digit. A text without digits is no link. */
export class PhoneLink extends StyledComponent<Props, TextLinkStyleSchema> {
  static defaultProps = {
    customAccessibilityPress: (props: Props) => callPhoneNumber(withoutTTY(numberOf(props))),
    isDisabled: false,
    phoneNumber: "",
  };
  name = "PhoneLink";

  dial = () => {
    if (!this.props.isDisabled) callPhoneNumber(withoutTTY(numberOf(this.props)).replace(/[^\d-]/g, ""));
  };

  render() {
    const { customAccessibilityPress: _, phoneNumber: _number, ...props } = this.props;
    if (!canDial(numberOf(this.props))) return <Text>{props.children}</Text>;
    // Browsers read phone numbers well, and speech control there needs the name to be the visible text.
    const spokenNumber = Platform.OS === "web" ? undefined : [...numberOf(this.props).replace(/\D/g, "")].join(" ");
    return <TextLink accessibilityLabel={spokenNumber} onPress={this.dial} style={{ ...this.style }} {...props} />;
  }
}
