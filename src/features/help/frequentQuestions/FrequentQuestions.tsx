/*
 * Supplies `FrequentQuestionsView` with its questions and with the navigation behind its two
 * links. The view gets callbacks and plain values, so the choice of route stays here.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { MoreMenuColdActions } from "../../../navigation/actions";
import { FAQuestions } from "../../../types/FAQuestions";
import { FrequentQuestionsView } from "./FrequentQuestionsView";

interface Props {
  /** What to show, in this order. */
  questions?: FAQuestions[];
  /** Whether the last question has a divider too. */
  showBottomHorizontalRule?: boolean;
}

/**
 * Used when `questions` is null or undefined; an empty list is kept and passed on as it is.
 */
const everyQuestion = [
  FAQuestions.GET_USERNAME_PASSWORD,
  FAQuestions.USE_USERNAME_PASSWORD,
  FAQuestions.WHERES_MY_DOCTOR,
  FAQuestions.CONTACT_US_NUMBER,
];

export class FrequentQuestions extends NavigableComponent<Props> {
  /**
   * Arrow fields keep `this` when the view calls them as plain functions.
   */
  onPressRegister = () => this.navigate(MoreMenuColdActions.REGISTER_PRESSED);

  /**
   * The feature is checked at the press, not at the render, so the route follows its current
   * value.
   */
  onPressVisitWebsite = () =>
    this.navigate(
      this.appContext.features.isRendered(FeatureNames.MULTI_STATE)
        ? MoreMenuColdActions.FAQ_VISIT_WEBSITE_PRESSED_MULTI_STATE
        : MoreMenuColdActions.FAQ_VISIT_WEBSITE_PRESSED_SINGLE_STATE,
    );

  render() {
    return (
      <FrequentQuestionsView
        onPressRegister={this.onPressRegister}
        onPressVisitWebsite={this.onPressVisitWebsite}
        questions={this.props.questions ?? everyQuestion}
        showBottomHorizontalRule={this.props.showBottomHorizontalRule ?? true}
      />
    );
  }
}
