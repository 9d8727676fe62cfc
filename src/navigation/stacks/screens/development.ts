import { placeholder } from "../placeholder";

/** The screens of development builds. Each is loaded on its first visit. */
export const development = {
  AdminPanel: placeholder("AdminPanel"),
};
