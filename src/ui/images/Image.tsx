import type { ImageProps } from "../../app/base/AppContextInterface";
import { BaseComponent } from "../../app/base/BaseComponent";
import type { ImageNames } from "../theme/ImageNames";

type Props = ImageProps & { name: ImageNames };

/** A picture as an element of a layout. Unlike other controls it takes the picture's own style. */
export class Image extends BaseComponent<Props> {
  render() {
    return this.getImage(this.props.name, this.props);
  }
}
