/*
 * Shows the safety tip named by the route, once PhgDocument has its content.
 */
import type { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useRootScrollRef } from "../../../core/useViewModel";
import { RootContainer } from "../../../core/widgets/RootContainer";
import { PhgDocument } from "./PhgDocument";
import { PhgPatientSafetyTips } from "./PhgPatientSafetyTips";

export function PhgPatientSafetyTipsScreen() {
  const { code } = useNavigationParams<EngagementRoutes.PHG_PATIENT_SAFETY>();
  // The code is the key, so another tip mounts a new container and PhgDocument loads again. The
  // scroll ref is a hook called inside the markup, which works because it runs in each render.
  return (
    <RootContainer key={code} refCallback={useRootScrollRef("phgProgram")}>
      <PhgDocument>{(content) => <PhgPatientSafetyTips code={code} content={content} />}</PhgDocument>
    </RootContainer>
  );
}
