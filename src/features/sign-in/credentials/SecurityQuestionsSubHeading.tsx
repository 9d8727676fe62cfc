/*
 * Picks a sentence by the number of questions; for a number without a text it draws nothing and
 * logs a warning once, on mounting.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import { BodyCopy } from "../../../ui";

/** Asks the member to choose two or three questions. */
export class SecurityQuestionsSubHeading extends BaseComponent<{ numberOfQuestions: number }> {
  /**
   * Only 2 and 3 are keys, so 4 gives undefined.
   */
  private get text(): string | undefined {
    const { subHeading, subHeadingThree } = this.labels.registration.securityQuestions;
    return { 2: subHeading, 3: subHeadingThree }[this.props.numberOfQuestions];
  }

  componentDidMount() {
    const { numberOfQuestions } = this.props;
    if (!this.text) this.logger.warn("unknown number of questions", { numberOfQuestions });
  }

  render() {
    return this.text ? <BodyCopy>{this.text}</BodyCopy> : null;
  }
}
