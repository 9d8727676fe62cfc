/*
 * Lays out a security question for both the recovery and the sign-in screen. It keeps no state:
 * typing goes out through a callback and returns as the answer prop, and the submit key and the
 * primary button share one handler.
 */
import { StyledComponent } from "../../../app/base/StyledComponent";
import { capitalizeFirstLetter } from "../../../app/shared/texts";
import { BodyCopy, FormButtons, FormField, H1 } from "../../../ui";
import { FormPage } from "../../common/forms/FormPage";

interface Props {
  answer: string;
  heading: string;
  onChangeAnswerText: (text: string) => void;
  onPressCancel: () => void;
  onPressSubmit: () => void;
  /**
   * May be missing when the parent has no question; the label is then built from undefined.
   */
  question?: string;
  subHeading: string;
}

/** One question with the field for its answer. */
export class AnswerSecurityQuestionView extends StyledComponent<Props> {
  name = "AnswerSecurityQuestion";

  render() {
    const { answer, heading, onChangeAnswerText, onPressCancel, onPressSubmit, question, subHeading } = this.props;
    // The button titles come from the recovery labels for both screens, whereas heading and
    // subheading are passed in because they differ.
    const { primaryButtonTitle, secondaryButtonTitle } = this.labels.fup.answerSecurityQuestion.buttonContainer;
    // Only an empty answer disables the button, and the submit key isn't held back at all, so each
    // parent checks the answer again.
    return (
      <FormPage>
        <H1>{heading}</H1>
        <BodyCopy>{subHeading}</BodyCopy>
        <FormField
          autoComplete="off"
          autoCorrect={false}
          containerStyle={{ marginTop: 24 }}
          label={capitalizeFirstLetter(question)}
          onChangeText={onChangeAnswerText}
          onSubmitEditing={onPressSubmit}
          returnKeyType="go"
          value={answer}
        />
        <FormButtons
          isPrimaryDisabled={!answer}
          onPrimaryButtonOnPress={onPressSubmit}
          onSecondaryButtonOnPress={onPressCancel}
          primaryButtonTitle={primaryButtonTitle}
          secondaryButtonTitle={secondaryButtonTitle}
        />
      </FormPage>
    );
  }
}
