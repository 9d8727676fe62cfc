import { type ComponentProps, useId, useState } from "react";
import { Platform } from "react-native";
import { useUntilPressEnds } from "../../../platform/interaction/useUntilPressEnds";
import { FormField } from "../../../ui";
import { MaskableFormField } from "../shared/MaskableFormField";
import { type ChecklistProps, FormFieldValidator } from "./FormFieldValidator";

type FieldProps = Pick<
  ComponentProps<typeof FormField>,
  "autoComplete" | "editable" | "maxLength" | "onSubmitEditing" | "provideRef" | "textContentType"
>;

interface Props extends FieldProps {
  /** Shown under the field while it has the focus. */
  checklist?: ChecklistProps;
  /** Shown whatever the field holds, also while it has the focus. */
  errorMessage?: string;
  /** Shown once the member has left the field with a text in it. Pass it only while that text is invalid. */
  invalidMessage?: string;
  isChecklistAlwaysShown?: boolean;
  isMaskable?: boolean;
  label: string;
  onChangeText: (text: string) => void;
  /** Shown once the member has left the field empty. */
  skippedMessage?: string;
  value: string;
}

/**
 * There a screen reader reads the rules when the field gets the focus, and once more if they only appear then. So they are
 * always there, and hidden until the member is in the field.
 */
const isBrowser = Platform.OS === "web";

const spacing = { marginTop: 24 };

/** The field for a user name, a password or the answer to a security question. */
export function CredentialField(props: Props) {
  const { checklist, errorMessage, invalidMessage, isChecklistAlwaysShown, isMaskable, skippedMessage, ...field } =
    props;
  const [focus, setFocus] = useState<"never" | "in" | "left">("never");
  const [isEdited, setEdited] = useState(false);
  const isFocused = useUntilPressEnds(focus === "in");
  const checklistId = useId();

  const isChecklistShown = isFocused || isChecklistAlwaysShown;
  const emptyMessage = focus === "left" ? skippedMessage : undefined;
  const restingMessage = field.value ? invalidMessage : emptyMessage;
  const Field = isMaskable ? MaskableFormField : FormField;
  return (
    <>
      <Field
        autoCapitalize="none"
        autoCorrect={false}
        containerStyle={spacing}
        {...field}
        {...(checklist && !errorMessage && { "aria-describedby": `${checklistId}title ${checklistId}rules` })}
        errorMessage={errorMessage || (isFocused ? undefined : restingMessage)}
        onBlur={() => setFocus("left")}
        onChangeText={(text) => {
          setEdited(true);
          field.onChangeText(text);
        }}
        onFocus={() => setFocus("in")}
      />
      {checklist && (isChecklistShown || isBrowser) && (
        <FormFieldValidator
          {...checklist}
          id={checklistId}
          input={field.value}
          isDirty={isEdited && field.value !== ""}
          isHidden={!isChecklistShown}
        />
      )}
    </>
  );
}
