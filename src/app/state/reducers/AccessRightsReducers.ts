/*
 * Provides the reducer that `replace` builds for the key `myFamilyAccessRights`.
 */
import { replace } from "./Reducer";

export const AccessRightsReducers = { setMyFamilyAccessRights: replace("myFamilyAccessRights") };
