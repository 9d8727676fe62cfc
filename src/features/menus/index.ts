export { getClaimsAction } from "./getHotSections";
export { type MoreMenuStyleSchema, MoreMenuStyles } from "./MoreMenu.style";
export { MoreMenuCold } from "./MoreMenuCold";
export { MoreMenuHot } from "./MoreMenuHot";
