import { render } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { AppContext } from "../app/base/AppContext";
import type { AppContextInterface } from "../app/base/AppContextInterface";
import { galleryContext } from "../gallery/galleryContext";
import { Languages } from "../types";

/**
 * Draws a control with the app's texts, look and state around it. Services do nothing but record their calls;
 * `services` puts others in their place.
 */
export function renderInApp(
  element: ReactElement,
  services: Partial<AppContextInterface> = {},
  language = Languages.EN,
) {
  const navigation = { getParams: () => ({}), navigate: jest.fn(), navigateBack: jest.fn(), setParams: jest.fn() };
  const appContext = Object.assign(galleryContext(language), {
    getAnalyticsService: () => ({ track: jest.fn() }),
    getNavigationHandler: () => navigation,
    logger: { error: jest.fn(), info: jest.fn(), warn: jest.fn() },
    ...services,
  });
  const screen = render(element, { wrapper: ({ children }) => <AppContext value={appContext}>{children}</AppContext> });
  return { ...screen, appContext, navigation };
}
