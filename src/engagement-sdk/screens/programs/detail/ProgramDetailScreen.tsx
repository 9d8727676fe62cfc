/*
 * Takes the program id from the route's parameters and puts that program's detail page in a scroll
 * view.
 */
import { ScrollView } from "react-native";
import type { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { ProgramDetail } from "./ProgramDetail";

export function ProgramDetailScreen() {
  const { programId = "" } = useNavigationParams<EngagementRoutes.PROGRAM_DETAIL>();
  return (
    <ScrollView>
      <ProgramDetail programId={programId} />
    </ScrollView>
  );
}
