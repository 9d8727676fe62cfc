import { BrandedHeader } from "../../ui/brandedHeader";
import { createStack } from "../tree/createNavigators";
import { home } from "./screens/home";

/** The ID Card tab. */
export const MedicaidIdCardNav = () =>
  createStack({ first: "ViewIdCard", routes: { ViewIdCard: home.ViewIdCard }, header: () => <BrandedHeader /> });
