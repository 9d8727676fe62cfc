import type { ComponentProps } from "react";
import { FormView } from "../../../../ui";

const style = { rootContainer: { flex: undefined, marginTop: 20 } };

/** The button that ends a payment screen, with a link under it. */
export const ClosingButtons = (props: Omit<ComponentProps<typeof FormView>, "children" | "style">) => (
  <FormView {...props} isTextLinkUnderlined style={style} />
);
