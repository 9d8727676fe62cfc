import { StyledComponent } from "../../app/base/StyledComponent";
import { BodyCopy } from "../typography/BodyCopy";
import { drawStripes, type StripesFlatList, type StripesFlatListProps } from "./StripesFlatList";
import { StripesFlatListStyle, type StripesFlatListStyleSchema } from "./StripesFlatList.style";

interface Props {
  /** The list that this one stands in for. */
  context: StripesFlatList;
  listProps?: StripesFlatListProps;
}

/** The striped list with its texts as body copy. */
export class StripesFlatListOverride extends StyledComponent<Props, StripesFlatListStyleSchema> {
  name = "StripesFlatList";
  defaultStyle = StripesFlatListStyle;

  render() {
    return drawStripes(this.props.context.props, this.style, (text, bodyCopy) => (
      <BodyCopy style={{ bodyCopy }}>{text}</BodyCopy>
    ));
  }
}
