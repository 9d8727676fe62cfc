import type { ComponentProps } from "react";
import { BodyCopy } from "../../ui";

const style = { bodyCopy: { marginTop: 0 } };

/** Body copy without the space above it, for lines that stand close together. */
export const Line = (props: Pick<ComponentProps<typeof BodyCopy>, "accessibilityLabel" | "children">) => (
  <BodyCopy {...props} style={style} />
);
