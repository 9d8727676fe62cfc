import type { ImageProps } from "../../app/base/AppContextInterface";
import { NavigableComponent } from "../../app/base/NavigableComponent";
import type { ImageNames } from "../theme/ImageNames";

type Props = ImageProps & { name: ImageNames };

/** A picture as an element of a layout. Unlike other controls it takes the picture's own style. */
export class Image extends NavigableComponent<Props> {
  name = "Image";

  render() {
    return this.getImage(this.props.name, this.props);
  }
}
