/*
 * Stores the member context whole, or its member info while keeping the other fields.
 */
import { replace, replaceIn } from "./Reducer";

export const MemberContextReducers = {
  setMemberContext: replace("memberContext"),
  setMemberInfo: replaceIn("memberContext", "memberInfo"),
  setMemberSpecificMessageDisplayFlag: replace("hasMemberSpecificMessageDisplayed"),
};
