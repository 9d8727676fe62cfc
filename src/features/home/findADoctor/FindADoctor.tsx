import type { LoginActions, ScreenParams } from "../../../navigation/actions";
import { InAppBrowser } from "../../common/browser";

interface Props {
  route: { params?: ScreenParams<LoginActions.FIND_A_DOCTOR_PLAN_PRESSED> };
}

/** The provider directory of the chosen plan. */
export const FindADoctor = ({ route }: Props) => <InAppBrowser url={route.params?.findDoctorUrl} />;
