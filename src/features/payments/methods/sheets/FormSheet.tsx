/*
 * Lays out a title, an optional subtitle, the given fields and two buttons inside an edit sheet.
 * The form that uses it owns the draft and decides whether it has changes and may be saved.
 */
import type { ReactNode } from "react";
import { BodyCopy, FormButtons, H1 } from "../../../../ui";
import { EditSheet } from "../../../common/forms";

interface Props {
  cancelTitle: string;
  children: ReactNode;
  hasChanges: boolean;
  isEditScreen?: boolean;
  isSaveDisabled: boolean;
  onPressSave: () => void;
  saveTitle: string;
  subtitle?: string;
  title: string;
}

/** The title and the buttons around the fields of a payment method in the bottom sheet. */
export function FormSheet(props: Props) {
  // Cancel has no prop here: its handler comes from EditSheet, which is also told about unsaved
  // changes. Save goes straight to the caller's onPressSave.
  const { cancelTitle, children, hasChanges, isEditScreen, isSaveDisabled, onPressSave, saveTitle, subtitle } = props;
  return (
    <EditSheet hasUnsavedChanges={hasChanges} isEditScreen={isEditScreen}>
      {(onPressCancel) => (
        <>
          <H1>{props.title}</H1>
          {subtitle ? <BodyCopy>{subtitle}</BodyCopy> : null}
          {children}
          <FormButtons
            isPrimaryDisabled={isSaveDisabled}
            onPrimaryButtonOnPress={onPressSave}
            onSecondaryButtonOnPress={onPressCancel}
            primaryButtonTitle={saveTitle}
            secondaryButtonTitle={cancelTitle}
          />
        </>
      )}
    </EditSheet>
  );
}
