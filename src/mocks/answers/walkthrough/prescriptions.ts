import { nonActionablePrescriptions } from "../fixtures/nonActionablePrescriptions";
import { MOCK_GET_PRESCRIPTIONS } from "../fixtures/prescriptions";
import { writtenOn } from "../writtenOn";

/** Moved by a year more, what can't be acted on is recent too: its list starts with the last six months. */
export const prescriptions = {
  ...MOCK_GET_PRESCRIPTIONS,
  nonActionablePrescriptions: writtenOn("2019-03-20", nonActionablePrescriptions),
};
