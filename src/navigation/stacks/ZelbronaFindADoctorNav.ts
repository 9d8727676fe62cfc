import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { createStack } from "../tree/createNavigators";
import type { Screen } from "../tree/Navigator";
import { titleHeader } from "./headers";
import { home } from "./screens/home";

const choosers: Record<string, Screen> = {
  FindADoctorPlanSelect: home.ZelbronaFindADoctorPlanSelect,
  FindADoctorPlanSelectFromState: home.ZelbronaFindADoctorPlanSelect,
  FindADoctorStateSelect: home.ZelbronaFindADoctorStateSelect,
};

/** Which choices come before the doctor finder, the first one first. */
function getChoosers({ features }: AppContextInterface) {
  if (features.isRendered("MULTI_STATE")) return ["FindADoctorStateSelect", "FindADoctorPlanSelectFromState"];
  return features.isRendered("MULTI_PLAN") ? ["FindADoctorPlanSelect"] : [];
}

/** The way to the doctor finder. Its choices follow the feature flags as they stand when the stack is built. */
export function ZelbronaFindADoctorNav(context: AppContextInterface) {
  const names = getChoosers(context);
  return createStack({
    first: names[0] ?? "FindADoctor",
    routes: { ...Object.fromEntries(names.map((name) => [name, choosers[name]])), FindADoctor: home.FindADoctor },
    header: (header, { route }) => route.name !== "FindADoctor" && titleHeader(header),
    titles: ({ name }) => ({ [name]: context.labels.findADoctor.navigator.findADoctor }),
  });
}
