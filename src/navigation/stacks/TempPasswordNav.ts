/*
 * Builds a stack of one page for the temporary password, so that the page gets the common title
 * header and a title from the labels.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { createStack } from "../tree/createNavigators";
import { titleHeader } from "./headers";
import { signIn } from "./screens/signIn";

export const TempPasswordNav = (context: AppContextInterface) =>
  createStack({
    first: "TempPassword",
    routes: { TempPassword: signIn.TempPassword },
    header: (header) => titleHeader(header),
    titles: () => ({ TempPassword: context.labels.tempPassword.navigator.title }),
  });
