/*
 * Hands its props on to Card with `flat` spread last over the style, so the two containers in
 * `flat` replace those of this.style whole and are not merged key by key.
 */
import { StyledComponent } from "../../app/base/StyledComponent";
import { Card, type CardProps } from "./Card";
import type { CardStyleSchema } from "./CardStyle";

const flat = {
  contentContainer: { paddingVertical: 20 },
  rootContainer: {
    backgroundColor: "transparent",
    borderWidth: 0,
    elevation: 0,
    marginBottom: 0,
    marginTop: 0,
    shadowOffset: { height: 0, width: 0 },
    shadowOpacity: 0,
    shadowRadius: 0,
  },
};

/** A card without its frame. */
export class FlatCard extends StyledComponent<CardProps, CardStyleSchema> {
  name = "FlatCard";

  render() {
    return <Card {...this.props} style={{ ...this.style, ...flat }} />;
  }
}
