import { StyledComponent } from "../../app/base/StyledComponent";
import { links } from "../../platform/links";
import { TextLink, type TextLinkProps, type TextLinkStyleSchema } from "./TextLink";

/** Opens the mail app with a letter to an address. */
export class EmailLink extends StyledComponent<TextLinkProps & { emailAddress?: string }, TextLinkStyleSchema> {
  name = "EmailLink";

  write = () => {
    links.open(`mailto:${this.props.emailAddress}`).catch(() => {});
  };

  render() {
    const { emailAddress: _, ...props } = this.props;
    return <TextLink onPress={this.write} style={{ ...this.style }} {...props} />;
  }
}
