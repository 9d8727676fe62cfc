/*
 * Connects the route's code to the guidelines page inside a scroll view; PhgDocument holds the
 * page back until the content is there, then passes it in.
 */
import { ScrollView } from "react-native";
import type { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { PhgDocument } from "./PhgDocument";
import { PhgGuidelines } from "./PhgGuidelines";

export function PhgGuidelinesScreen() {
  const { code } = useNavigationParams<EngagementRoutes.PHG_GUIDELINES>();
  return (
    <ScrollView>
      <PhgDocument>{(content) => <PhgGuidelines code={code} content={content} />}</PhgDocument>
    </ScrollView>
  );
}
