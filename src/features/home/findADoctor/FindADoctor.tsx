import { InAppBrowser } from "../../common/browser";

interface Props {
  route: { params?: { findDoctorUrl?: string } };
}

/** The provider directory of the chosen plan. */
export const FindADoctor = ({ route }: Props) => <InAppBrowser url={route.params?.findDoctorUrl} />;
