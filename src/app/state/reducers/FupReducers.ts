/*
 * Changes the `fupData` branch of the state.
 */
import type { FupData } from "../../../types";
import type { AppState } from "../AppState";
import { replaceIn } from "./Reducer";

/** "Forgot user name or password". */
export const FupReducers = {
  // Merges one level deep: fields absent from `memberInfo` keep their values.
  setMemberInfo: ({ fupData }: AppState, memberInfo: Partial<FupData>) => ({ fupData: { ...fupData, ...memberInfo } }),
  setSecurityQuestion: replaceIn("fupData", "question"),
  setUsername: replaceIn("fupData", "username"),
};
