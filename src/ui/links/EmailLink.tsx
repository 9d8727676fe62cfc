import { StyledComponent } from "../../app/base/StyledComponent";
import { links } from "../../platform/links";
import { TextLink, type TextLinkProps, type TextLinkStyleSchema } from "./TextLink";

interface Props extends TextLinkProps {
  /** What the link does as an unseen button behind a text that screen readers take in one piece. */
  customAccessibilityPress?: (props: Props) => void;
  emailAddress?: string;
}

const write = ({ emailAddress }: Props) => {
  links.open(`mailto:${emailAddress}`).catch(() => {});
};

/** Opens the mail app with a letter to an address. */
export class EmailLink extends StyledComponent<Props, TextLinkStyleSchema> {
  static defaultProps = { customAccessibilityPress: write };
  name = "EmailLink";

  render() {
    const { customAccessibilityPress: _, emailAddress: _address, ...props } = this.props;
    return <TextLink onPress={() => write(this.props)} style={{ ...this.style }} {...props} />;
  }
}
