/*
 * Renders a design-system component inside an engagement screen and checks that its spoken label
 * follows the SDK's language, first in Spanish, then in English after `updateConfig` on the
 * mounted screen.
 */
import { act, screen } from "@testing-library/react-native";
import { LoadingIndicator } from "../../skerl-components";
import { Language } from "../content";
import { openEngagementScreen } from "../testing/openEngagementScreen";

test("the design system speaks the dashboard's language, also after a change", () => {
  const { sdk } = openEngagementScreen(<LoadingIndicator />, { language: Language.ES });
  expect(screen.getByLabelText("cargando...")).toBeOnTheScreen();
  act(() => sdk.updateConfig({ language: Language.EN }));
  expect(screen.getByLabelText("loading...")).toBeOnTheScreen();
});
