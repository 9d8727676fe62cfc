/*
 * Lays out the frame around the current review step: an alert, the heading, the line of steps, the
 * step itself and the buttons. Everything shown comes from props, and presses go back to the
 * parent, which decides what they do. The only thing kept here is a reference to the scroll area,
 * used after an update to bring the top of the page into view.
 */
import type { ReactNode } from "react";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { BodyCopy, FormButtons, H1, InputWrapper } from "../../../ui";
import type { FormScroll } from "../../../ui/forms/InputWrapper";
import type { ScreenAlert } from "../steps/StepProps";
import { StepSection } from "../steps/StepSection";
import type { ReviewOrderScreen } from "./ReviewOrderScreen";
import { ScreenLevelTitledAlert } from "./ScreenLevelTitledAlert";
import { StepProgressor } from "./StepProgressor";

interface ReviewOrderStyle {
  buttons: ViewStyle;
  header: ViewStyle;
  introduction: TextStyle;
  mainContent: ViewStyle;
  page: ViewStyle;
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<ReviewOrderStyle> = ({ colorSchema }) => ({
  buttons: { marginBottom: 30 },
  header: { marginBottom: 20, marginTop: 30 },
  introduction: { marginTop: 8 },
  mainContent: { flexGrow: 1 },
  page: { flexGrow: 1 },
  rootContainer: { backgroundColor: colorSchema.pages.backgroundColor, flex: 1 },
});

interface Props {
  /**
   * A sticky alert is placed above the scroll area and stays visible. Any other one is the first
   * item inside it and scrolls away with the page.
   */
  activeAlert: ScreenAlert | null;
  activeIndex: number;
  /** The current step. */
  children: ReactNode;
  isContinueOrSubmitButtonDisabled: boolean;
  onDismissAlert: () => void;
  onPressBack: () => void;
  /**
   * Called for continuing and for submitting alike. Only the button's title differs here; the
   * parent tells the two apart by the current step.
   */
  onPressSubmitOrder: () => void;
  reviewOrderScreens: ReviewOrderScreen[];
}

/** The page around a step: alert, title, the line of steps, and the buttons that move between them. */
export class MedicaidReviewOrderView extends StyledComponent<Props, ReviewOrderStyle> {
  name = "ReviewOrder";
  defaultStyle = defaultStyle;
  /**
   * A plain field and not state, since receiving the reference changes nothing on the page.
   */
  private scroll?: FormScroll;

  componentDidUpdate(before: Props) {
    const { activeAlert, activeIndex } = this.props;
    // Alerts are compared by reference, so rendering again with the same object doesn't scroll,
    // while a new object with the same text does. A sticky alert is left out because it can be
    // seen from any scroll position.
    const hasNewAlertAtTop = activeAlert && !activeAlert.isSticky && activeAlert !== before.activeAlert;
    // A new step would otherwise open at the scroll position of the former one. Until the scroll
    // area has handed over its reference, nothing happens.
    if (activeIndex !== before.activeIndex || hasNewAlertAtTop) this.scroll?.scrollToPosition(0, 0, false);
  }

  /**
   * An arrow function in a field, so the scroll area gets the same callback on each render.
   */
  private setScrollRef = (scroll: FormScroll) => {
    this.scroll = scroll;
  };

  render() {
    const { activeAlert, activeIndex, children, isContinueOrSubmitButtonDisabled, reviewOrderScreens } = this.props;
    const { onDismissAlert, onPressBack, onPressSubmitOrder } = this.props;
    const texts = this.labels.pharmacy.reviewOrder;
    const { style } = this;
    // Made once and put into one of two places below, depending on isSticky. Without an alert it
    // is null and neither place shows anything.
    const alert = activeAlert && <ScreenLevelTitledAlert {...activeAlert} onDismissAlert={onDismissAlert} />;
    // With four steps this is true at index 3. With a single step it is true at once, so the
    // button reads as submit from the start and the line of steps is left out.
    const isLastStep = activeIndex === reviewOrderScreens.length - 1;
    return (
      <View style={style.rootContainer}>
        {activeAlert?.isSticky && alert}
        <InputWrapper
          automaticScrollEnabled={["android", "ios"]}
          contentContainerStyle={style.page}
          provideRef={this.setScrollRef}
        >
          {!activeAlert?.isSticky && alert}
          <StepSection style={style.header}>
            <H1>{texts.header}</H1>
            <BodyCopy style={{ bodyCopy: style.introduction }}>{texts.headerInfo.header}</BodyCopy>
          </StepSection>
          {reviewOrderScreens.length > 1 && <StepProgressor data={reviewOrderScreens} selectedIndex={activeIndex} />}
          <View style={style.mainContent}>{children}</View>
          <StepSection style={style.buttons}>
            <FormButtons
              isPrimaryDisabled={isContinueOrSubmitButtonDisabled}
              onPrimaryButtonOnPress={onPressSubmitOrder}
              onSecondaryButtonOnPress={onPressBack}
              primaryButtonTitle={isLastStep ? texts.primaryButtonSubmitLabel : texts.primaryButtonLabel}
              secondaryButtonTitle={texts.secondaryButtonLabel}
            />
          </StepSection>
        </InputWrapper>
      </View>
    );
  }
}
