/*
 * Checks that the brand's colours, style overrides and icon names work together with the shared
 * theme. The merge tests look at values from both sides, so losing either the brand's or the
 * shared ones makes them fail.
 */
import { merge } from "../../app/shared/merge";
import { IconNames } from "../../ui/theme/IconNames";
import { styleOverrides as medicaidStyleOverrides } from "../../ui/theme/styleOverrides";
import { colorSchema } from "./colorSchema";
import { iconConfig } from "./iconConfig";
import { styleOverrides } from "./styleOverrides";
import { ZelbronaIconNames } from "./ZelbronaIconNames";

test("the brand's colours lie over the shared ones", () => {
  const { formColors } = colorSchema.pages;
  expect(formColors.actionButtons.backgroundColor).toBe("#0071b4");
  expect(colorSchema.pageHeader.background).toBe("#133340");
  expect(formColors.toggleable).toEqual({
    active: { backgroundColor: "#007d8a", color: "#ffffff" },
    inactive: { backgroundColor: "#666666", color: "#007d8a" },
  });
  // The brand's table has no disabledBackgroundColor for the menu, so this value shows that the
  // shared one survived beside its neighbours.
  expect(colorSchema.chatBot.message.menu.disabledBackgroundColor).toBe("#929292");
});

test("the brand's overrides keep what only the shared ones set", () => {
  const table = merge<Record<string, Record<string, object>>>(
    medicaidStyleOverrides(colorSchema),
    styleOverrides(colorSchema),
  );
  // Further groups are allowed; only the loss of a shared one fails.
  expect(Object.keys(table)).toEqual(expect.arrayContaining(Object.keys(medicaidStyleOverrides(colorSchema))));
  // Of these properties the brand sets only fontSize.
  expect(table.H1.h1).toEqual({ fontFamily: "Lato-Light", fontSize: 32, fontWeight: "300", lineHeight: 36 });
  expect(table.TopTab.tabLabel).toEqual({ color: "#666666", fontFamily: "ArialMT" });
});

test("roles lead to the code points of the font", () => {
  // Reads the brand's own names and leaves out the spareGlyphs that getIcon tries first.
  const codePoint = (role: IconNames) => iconConfig[ZelbronaIconNames[role] ?? ""];
  // Adding or removing a glyph means changing this count.
  expect(Object.keys(iconConfig)).toHaveLength(111);
  expect(codePoint(IconNames.APP_MAIN_NAVIGATE_CART_ICON)).toBe(59845);
  expect(codePoint(IconNames.ACCESSIBILITY)).toBe(59864);
  expect(codePoint(IconNames.ENGAGEMENT_DASHBOARD_ICON)).toBe(59874);
  expect(codePoint(IconNames.CARE_TEAM)).toBeUndefined();
});
