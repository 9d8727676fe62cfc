/*
 * Gathers the Spanish label modules into the single object that callers read.
 */
import { cartPage } from "./cartPage";
import { claims } from "./claims";
import * as controls from "./controls";
import { dashboard } from "./dashboard";
import { findADoctor } from "./findADoctor";
import { login } from "./login";
import { moreMenuHot } from "./moreMenuHot";
import { pharmacy } from "./pharmacy";
import { profile } from "./profile";
import { registration } from "./registration";
import { securityCode } from "./securityCode";
import { twoFactorAuthentication } from "./twoFactorAuthentication";

/**
 * Spreading controls puts card, filters, tabBar and transparentHeader at the top level, while the
 * other modules stay nested under their own names. A controls export named like a later key would
 * be silently replaced.
 */
export const medicaidLabelsES = {
  ...controls,
  cartPage,
  claims,
  dashboard,
  findADoctor,
  login,
  moreMenuHot,
  pharmacy,
  profile,
  registration,
  securityCode,
  twoFactorAuthentication,
};
