/*
 * Drives the provider's operations through its context and checks the resulting list, the ids and
 * the calls of `onDismiss`.
 */
import { act, renderHook } from "@testing-library/react-native";
import { useContext } from "react";
import { PageAlertContext, PageAlertProvider } from "..";

test("page alerts are added in order, removed by id, and tell their adder only of a dismissal", () => {
  const { result } = renderHook(() => useContext(PageAlertContext), { wrapper: PageAlertProvider });
  const list = () => result.current.alerts.map(({ id, title, type }) => `${id} ${title} ${type}`);
  const { addAlert, addError, clearAlerts, removeAlertByIndexs } = result.current;
  const onDismiss = jest.fn();
  act(() => {
    addAlert({ onDismiss, title: "Old" });
    clearAlerts();
    addAlert({ onDismiss, title: "Saved", type: "success" });
    addError({ body: "Try again." });
    // "Old" took id 0 and is already cleared, so this removes nothing. Were it read as a position,
    // "Saved" would go.
    removeAlertByIndexs(["0"]);
  });
  expect(list()).toEqual(["1 Saved success", "2 Alert error"]);
  expect(onDismiss).not.toHaveBeenCalled();

  // The list is read afresh, since each change makes a new array.
  act(() => result.current.alerts[0].onDismiss());
  expect(list()).toEqual(["2 Alert error"]);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
