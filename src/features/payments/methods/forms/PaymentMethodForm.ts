import equal from "fast-deep-equal";
import { Keyboard } from "react-native";
import { StyledComponent } from "../../../../app/base/StyledComponent";
import type { PaymentMethod } from "../../../../types";
import { defaultStyle, type PaymentMethodFormStyle } from "./PaymentMethodForm.style";

type TextField = "accountNumber" | "expirationDate" | "firstName" | "lastName" | "routingNumber";
type Field = TextField | "bankAccountType";

export type FieldErrors = Partial<Record<Field, string>>;

export interface PaymentMethodFormProps {
  /** The specialty pharmacy has no default method. */
  isSpecialty?: boolean;
  /** Sends the method and closes the form. When it fails, the form stays as it is for another try. */
  onSave: (method: PaymentMethod) => Promise<unknown>;
}

interface State {
  /** Card and account numbers live only here: never in the app state, in storage or in a log. */
  draft: PaymentMethod;
  errors: FieldErrors;
}

/** What all forms for a card or a bank account do: keep the entries, check a field when it is left, and save once. */
export abstract class PaymentMethodForm<P = object> extends StyledComponent<
  P & PaymentMethodFormProps,
  PaymentMethodFormStyle,
  State
> {
  name = "PaymentMethodForm";
  defaultStyle = defaultStyle;
  state: State = { draft: this.getInitialDraft(), errors: {} };
  /** A form can still be pressed while it slides away. */
  private isSaved = false;

  protected abstract getInitialDraft(): PaymentMethod;

  protected getErrors(_draft: PaymentMethod): FieldErrors {
    return {};
  }

  protected get isChanged() {
    return !equal(this.state.draft, this.getInitialDraft());
  }

  protected get isValid() {
    return !Object.values(this.getErrors(this.state.draft)).some(Boolean);
  }

  protected onChange = (change: PaymentMethod) => this.setState(({ draft }) => ({ draft: { ...draft, ...change } }));

  /** Shows or clears the errors of these fields. Typing does neither. */
  protected check(...fields: Field[]) {
    this.setState(({ draft, errors }) => {
      const found = this.getErrors(draft);
      return { errors: { ...errors, ...Object.fromEntries(fields.map((field) => [field, found[field]])) } };
    });
  }

  protected getFieldProps(field: TextField, format = (text: string) => text) {
    return {
      containerStyle: this.style.field,
      errorMessage: this.state.errors[field],
      onBlur: () => this.check(field),
      onChangeText: (text: string) => this.onChange({ [field]: format(text) }),
      value: this.state.draft[field] ?? "",
    };
  }

  protected onPressSave = this.guarded(async () => {
    if (this.isSaved) return;
    Keyboard.dismiss();
    await this.props.onSave(this.state.draft);
    this.isSaved = true;
  });
}
