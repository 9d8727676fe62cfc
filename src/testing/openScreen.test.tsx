/*
 * Tests the `openScreen` helper itself with a small screen made for the purpose. The screen loads
 * on each focus and shows its progress, result or error code as text, next to a route parameter.
 * The tests steer it from outside through answers, visits and the back button, and read that text
 * to see what reached it.
 */
import { screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { NavigableComponent } from "../app/base/NavigableComponent";
import { LoginActions } from "../navigation/actions";
import { GET_ID_CARDS } from "../network/endpoints";
import { ScreenFocus } from "../ui/headers/ScreenFocus";
import { inTurn, lateAnswer, lostConnection, openScreen, Refusal } from "./openScreen";

const { FIND_A_DOCTOR_STATE_PRESSED } = LoginActions;

class Card extends NavigableComponent<object, { text: string }> {
  state = { text: "" };

  componentDidMount() {
    // Replaces the default way back; `pressBack` finds this function among the route's parameters.
    this.setNavigationParams({ onPressBack: () => this.navigate(FIND_A_DOCTOR_STATE_PRESSED, { state: "GA" }) });
  }

  private load = async () => {
    this.setState({ text: "loading" });
    try {
      this.setState({ text: `front ${(await this.execute(GET_ID_CARDS)).front}` });
    } catch (failure) {
      this.setState({ text: `failed ${this.errorCodeOf(failure)}` });
    }
  };

  render() {
    return (
      <>
        <ScreenFocus onFocus={this.load} />
        <Text>{this.state.text}</Text>
        <Text>for {this.getNavigationParams<LoginActions.FIND_A_DOCTOR_STATE_PRESSED>().state}</Text>
      </>
    );
  }
}

const shows = (text: string | RegExp) => screen.findByText(text, { includeHiddenElements: true });

test("answers fail, come late and change from one visit to the next", async () => {
  const late = lateAnswer();
  const { comeBack, sent } = openScreen(<Card />, { GET_ID_CARDS: inTurn(lostConnection, late) });
  // A lost connection brings no code from the gateway; the screen shows 1 for it.
  await shows("failed 1");
  comeBack();
  // The second visit must have sent its request before the late answer arrives, or "loading" would
  // not be seen.
  await waitFor(() => expect(sent).toHaveLength(2));
  await shows("loading");
  late.arrive(new Refusal("500"));
  await shows("failed 500");
});

test("parameters come in and go out", async () => {
  const { comeBack, paramsOf, pressBack } = openScreen(<Card />, {}, { params: { state: "IA" }, sampleData: true });
  await shows("for IA");
  // No answer is given for the request, so it falls to the sample data; a hundred characters
  // without a blank tell a real image text from "undefined".
  await shows(/^front \S{100}/);
  comeBack({ state: "MD" });
  await shows("for MD");
  // `comeBack` merged MD into the parameters and kept `onPressBack`. The GA of the move is
  // recorded apart from them.
  pressBack();
  expect(paramsOf(FIND_A_DOCTOR_STATE_PRESSED)).toEqual({ state: "GA" });
});
