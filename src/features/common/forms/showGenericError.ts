import type { LabelTree } from "../../../labels/types";
import { showNotice } from "./showNotice";

/** For a failure that no request reported. */
export function showGenericError({ genericErrorModal }: LabelTree, onClose?: () => void) {
  showNotice({ ...genericErrorModal, bodyCopy: genericErrorModal.body }, onClose);
}
