import { act, screen } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Text } from "react-native";
import { LoginActions, MyClaimsActions, ReviewOrderActions } from "../../navigation/actions";
import { GET_CLAIM_DETAILS, GET_ID_CARDS, PLACE_ORDER } from "../../network/endpoints";
import { renderInApp } from "../../testing/renderInApp";
import { BaseComponent } from "./BaseComponent";
import { NavigableComponent } from "./NavigableComponent";

class Layout extends BaseComponent<{ children: () => ReactNode }> {
  render() {
    return this.props.children();
  }
}

class Form extends NavigableComponent<{ send: () => Promise<unknown> }, { count: number }> {
  state = { count: 0 };
  save = this.guarded(() => this.props.send());
  remove = this.guarded(() => this.props.send());
  private layout = () => <Text>{this.state.count}</Text>;

  /** Never called: the type check is the test. */
  async mistakes() {
    // @ts-expect-error no payload
    this.execute(PLACE_ORDER);
    // @ts-expect-error a payload of another type
    this.execute(GET_CLAIM_DETAILS, { payload: 7 });
    // @ts-expect-error no such field in the answer
    (await this.execute(GET_ID_CARDS)).frnot;
    // @ts-expect-error a text in place of an action
    this.navigate(`${LoginActions.LOGIN_PRESSED}`);
    // @ts-expect-error a misspelt parameter
    this.navigate(ReviewOrderActions.SUBMIT_ORDER_PRESSED, { placeOrderRespons: 1 });
    // @ts-expect-error no parameters where the action needs some
    this.navigate(MyClaimsActions.CLAIM_DETAILS);
    // @ts-expect-error no parameters where one of two actions needs some
    this.navigate(this.state.count ? MyClaimsActions.CLAIM_DETAILS : LoginActions.GO_TO_LOGIN);
    // @ts-expect-error an action that carries nothing
    this.navigate(LoginActions.LOGIN_PRESSED, { isInactivityTimeout: true });
    // @ts-expect-error a parameter that this action doesn't carry
    this.getNavigationParams<MyClaimsActions.CLAIM_DETAILS>().claimm;
    // @ts-expect-error a name in place of the action
    this.getNavigationParams<number>("claimm");
  }

  render() {
    return <Layout>{this.layout}</Layout>;
  }
}

function openForm(send = jest.fn()) {
  renderInApp(<Form send={send} />);
  return screen.UNSAFE_getByType(Form).instance as Form;
}

test("a layout function that is a stable method shows the current values", () => {
  const form = openForm();
  act(() => form.setState({ count: 1 }));
  expect(screen.getByText("1")).toBeTruthy();
});

test("guarded handlers do nothing while one of them runs, and work again after it has failed", async () => {
  const send = jest.fn().mockRejectedValueOnce({ errorCode: "500" });
  const form = openForm(send);
  await Promise.all([form.save(), form.save(), form.remove()]);
  expect(send).toHaveBeenCalledTimes(1);
  await form.remove();
  expect(send).toHaveBeenCalledTimes(2);
});

test("a bug in a handler is logged as an error, a failed request is not", async () => {
  const log = jest.spyOn(console, "error").mockReturnValue();
  const bug = Object.assign(new Error("no camera"), { code: "E_CAMERA" });
  const form = openForm(jest.fn().mockRejectedValueOnce({ errorCode: "500" }).mockRejectedValueOnce(bug));
  await form.save();
  expect(log).not.toHaveBeenCalled();
  await form.save();
  await new Promise((done) =>
    form.executeService(GET_ID_CARDS, () => {
      setTimeout(done, 0);
      throw bug;
    }),
  );
  expect(log.mock.calls).toEqual([
    ["a handler failed", bug],
    ["a handler failed", bug],
  ]);
});

test.each([
  [{ errorCode: "auth.401" }, "auth.401"],
  [{ code: 204 }, "204"],
  [new Error("a bug"), undefined],
  [null, undefined],
])("the error code of %p is %p", (failure, code) => {
  expect(openForm().errorCodeOf(failure)).toBe(code);
});
