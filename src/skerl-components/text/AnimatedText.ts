/*
 * A `Text` whose style and props can take animated values.
 */
import { Text } from "./Text";
import { withAnimated } from "./withAnimated";

export const AnimatedText = withAnimated(Text);
