/*
 * Fills a card from the prescriber's name and the labels, and words its footer as a change or a
 * first selection.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import type { PrescriberInfo } from "../../../../types";
import { Card, type CardProps } from "../../../../ui/cards/Card";
import { IconNames } from "../../../../ui/theme";
import { getPrescriberName } from "../prescriber/prescriberNames";

/** A framed card with the approving prescriber, or a warning that there is none. */
export class PrescriberCard extends BaseComponent<CardProps & { prescriber?: PrescriberInfo }> {
  render() {
    const { prescriber, ...props } = this.props;
    const { change, noPrescriberSelected, select, title } = this.labels.prescriberCard;
    // `props` is spread last, so a caller can replace any of the values above it. The content also
    // falls back to the "none selected" text when a prescriber is given but yields no name.
    return (
      <Card
        {...(!prescriber && { alertMessage: noPrescriberSelected, alertType: "warning" })}
        content={[getPrescriberName(prescriber) ?? noPrescriberSelected]}
        footerIconName={IconNames.LIST_ITEM_NAVIGATE_ICON}
        footerText={prescriber ? change : select}
        leftIconName={IconNames.TOOL_FIND_DOCTOR_ICON}
        title={title}
        {...props}
      />
    );
  }
}
