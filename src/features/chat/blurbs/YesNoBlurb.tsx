/*
 * Offers two buttons as the answers to a question and reports which one was pressed by its
 * caption.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import { FormButtons } from "../../../ui";

interface Props {
  isDisabled?: boolean;
  /** Gets the caption of the pressed button. */
  onPressAnswer: (text: string) => void;
}

export class YesNoBlurb extends BaseComponent<Props> {
  render() {
    const { isDisabled, onPressAnswer } = this.props;
    // The same strings serve as captions and as answers, so what goes out is what the member saw,
    // and it changes with the labels.
    const { primaryButtonTitle, secondaryButtonTitle } = this.labels.circlesBlurb;
    return (
      <FormButtons
        isPrimaryDisabled={isDisabled}
        isSecondaryDisabled={isDisabled}
        onPrimaryButtonOnPress={() => onPressAnswer(primaryButtonTitle)}
        onSecondaryButtonOnPress={() => onPressAnswer(secondaryButtonTitle)}
        primaryButtonTitle={primaryButtonTitle}
        secondaryButtonTitle={secondaryButtonTitle}
        style={{ buttonContainer: { marginBottom: 20, marginTop: 0 } }}
      />
    );
  }
}
