/*
 * Draws the app-wide dialog either just as it was asked for or, for the preset about unsaved
 * changes, with texts from the labels and a second button that closes it.
 */
import type { ViewStyle } from "react-native";
import { StyledComponent } from "../../app/base/StyledComponent";
import { GlobalModalHandler, type ModalPreset, PresetOptions } from "../../app/shared/handlers/GlobalModalHandler";
import { DialogModal, type DialogModalProps } from "../modals/DialogModal";
import { changesNotSavedTexts } from "./changesNotSavedTexts";

export interface GlobalModalStyleSchema {
  rootContainer: ViewStyle;
}

export const defaultStyle = (): GlobalModalStyleSchema => ({ rootContainer: {} });

export interface ViewProps extends DialogModalProps {
  modalPreset?: ModalPreset;
}

export class GlobalModalView extends StyledComponent<ViewProps, GlobalModalStyleSchema> {
  render() {
    const { className, modalPreset, style, ...props } = this.props;
    // An ordinary dialog gets its second button only if that button has a title; an empty one
    // leaves a single button.
    if (modalPreset?.options !== PresetOptions.CHANGES_NOT_SAVED) {
      return <DialogModal {...props} isSingleButton={!props.secondaryButtonTitle} />;
    }
    // The order of the props decides: the preset's texts come after the given ones and replace
    // them, while the primary button keeps the function it was given.
    return (
      <DialogModal
        {...props}
        {...changesNotSavedTexts(this.labels, modalPreset.config?.isEditScreen)}
        isSingleButton={false}
        onPressSecondaryButton={() => GlobalModalHandler.hide()}
      />
    );
  }
}
