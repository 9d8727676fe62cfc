/*
 * Changes the stored user name or password, keeping the other user data.
 */
import { replaceIn } from "./Reducer";

export const UserReducers = {
  changeUsername: replaceIn("userData", "userName"),
  setPassword: replaceIn("userData", "password"),
};
