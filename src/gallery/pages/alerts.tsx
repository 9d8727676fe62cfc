/*
 * Shows the alert components in their variants, each entry being a label and a component without
 * state of its own. Most variants differ in a single prop, so that a difference in look can be
 * traced to it.
 */
import { AlertCard, ErrorBanner, InlineAlert, ScreenLevelAlert, ScreenLevelSuccess } from "../../ui";
import type { Exhibits } from "../Exhibit";

/**
 * Shared by InlineAlert and the four ScreenLevelAlert entries, so those four differ in type alone.
 * The info entry passes no alertType and therefore shows the component's default.
 */
const text = "Your payment method will expire soon. Update it to keep your refills on time.";

export const alerts: Exhibits = {
  InlineAlert: () => <InlineAlert linkCopy="Update payment method">{text}</InlineAlert>,
  "InlineAlert, small icon": () => (
    <InlineAlert alertType="error" useMiniIcon>
      Please enter your password.
    </InlineAlert>
  ),
  "ScreenLevelAlert, info": () => <ScreenLevelAlert>{text}</ScreenLevelAlert>,
  "ScreenLevelAlert, warning": () => <ScreenLevelAlert alertType="warning">{text}</ScreenLevelAlert>,
  "ScreenLevelAlert, error": () => <ScreenLevelAlert alertType="error">{text}</ScreenLevelAlert>,
  "ScreenLevelAlert, confirm": () => <ScreenLevelAlert alertType="confirm">{text}</ScreenLevelAlert>,
  // Passes no title or type, so it shows the defaults; the error entry after it sets both.
  ScreenLevelSuccess: () => <ScreenLevelSuccess message="Your address was saved." />,
  "ScreenLevelSuccess, error": () => (
    <ScreenLevelSuccess alertType="error" message="Your address was not saved." title="Please try again" />
  ),
  AlertCard: () => (
    <AlertCard
      content={["Renew before June 30 to keep your benefits."]}
      onCardPressLabel="Renew your benefits"
      onPressCard={() => {}}
      title="It's time to renew"
    />
  ),
  ErrorBanner: () => <ErrorBanner isBannerVisible />,
};
