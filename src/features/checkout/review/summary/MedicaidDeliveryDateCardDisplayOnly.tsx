import { BaseComponent } from "../../../../app/base/BaseComponent";
import { capitalizeFirstLetter } from "../../../../app/shared/texts";
import { formatDate, readDate } from "../../../../platform/dates";
import { MedicaidCard } from "../../../common/orderCards";
import { getDateCardLook, SPECIALTY_DATE } from "./specialtyDate";

interface Props {
  isPickup?: boolean;
  /** "MM-DD-YYYY". Any other text is shown as it is. */
  selectedDate?: string;
}

/** The day on which a specialty order arrives or can be picked up. */
export class MedicaidDeliveryDateCardDisplayOnly extends BaseComponent<Props> {
  render() {
    const { isPickup, selectedDate } = this.props;
    const { icon, texts } = getDateCardLook(this.labels, isPickup);
    const day = readDate(selectedDate, SPECIALTY_DATE);
    const line = day ? formatDate(day, "dddd, MMMM D, YYYY", this.appState.selectedLanguage) : selectedDate;
    return <MedicaidCard content={[capitalizeFirstLetter(line)]} leftIconName={icon} title={texts.title} />;
  }
}
