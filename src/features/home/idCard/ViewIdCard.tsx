/*
 * Loads both sides of the ID card on focus and keeps them as data URIs in its own state, from
 * where they go to ViewIdCardView as props. The landing survey starts once at mount, whereas
 * loading hangs on focus, so that a failed load gets another chance.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { SurveyEvents } from "../../../app/surveys";
import { IdCardActions } from "../../../navigation/actions";
import { GET_ID_CARDS } from "../../../network/endpoints";
import { ScreenFocus } from "../../../ui/headers/ScreenFocus";
import { ViewIdCardView } from "./ViewIdCardView";

interface State {
  backUri?: string;
  frontUri?: string;
}

/**
 * The server sends bare base64; an image source needs the type in front.
 */
const toUri = (image: string) => `data:image/png;base64,${image}`;

/** The member's ID card. Its pictures are health data: they live and go with this screen. */
export class ViewIdCard extends NavigableComponent<object, State> {
  state: State = {};

  componentDidMount() {
    this.launchSurvey(SurveyEvents.ID_CARD);
  }

  /** Asks again at each visit until the card has arrived. */
  private loadIdCards = async () => {
    // One side is enough to check, because both are set in a single setState.
    if (this.state.backUri) return;
    // Both ways out of the error message, its button and a press beside it, lead away from the
    // empty screen.
    const goHome = () => this.navigate(IdCardActions.ERROR_MODAL_BUTTON_PRESSED);
    const errorConfig = { onPressBackground: goHome, primaryButtonAction: goHome };
    try {
      const { back, front } = await this.execute(GET_ID_CARDS, { errorConfig });
      this.setState({ backUri: toUri(back), frontUri: toUri(front) });
    } catch (failure) {
      // The state stays empty after a failure, which is what lets the next focus ask again.
      this.logger.warn("unable to get id cards:", failure);
      this.launchSurvey(SurveyEvents.ID_CARD_ERROR);
    }
  };

  private onOpen = (action: string) => {
    this.trackEvent({ name: "ID Card Landing Page" }, action);
    this.launchSurvey(SurveyEvents.ID_CARD_FULL_SCREEN);
  };

  render() {
    return (
      <>
        <ScreenFocus onFocus={this.loadIdCards} />
        <ViewIdCardView onOpen={this.onOpen} {...this.state} />
      </>
    );
  }
}
