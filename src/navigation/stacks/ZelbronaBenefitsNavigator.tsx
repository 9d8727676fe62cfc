/*
 * Shows the benefits under the branded header, and a web view for which the header function yields
 * false.
 */
import { BrandedHeader } from "../../ui/brandedHeader";
import { createStack } from "../tree/createNavigators";
import { home } from "./screens/home";

export const ZelbronaBenefitsNavigator = () =>
  createStack({
    first: "Benefits",
    routes: { Benefits: home.ZelbronaBenefits, BenefitsWebview: home.BenefitsWebview },
    header: (_header, { route }) => route.name === "Benefits" && <BrandedHeader />,
  });
