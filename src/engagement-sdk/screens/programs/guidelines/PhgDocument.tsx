import { type ReactNode, useEffect } from "react";
import { useViewModel } from "../../../core/useViewModel";
import type { PhgContent } from "../../../model/programs/PhgContent";
import { ProgramsStatus } from "../common/ProgramsStatus";

/** Loads the guidelines when it mounts, and renders its children once they are there. */
export function PhgDocument({ children: render }: { children: (content: PhgContent) => ReactNode }) {
  const [viewModel, { cmsContent, error }] = useViewModel("phgProgram");
  useEffect(() => void viewModel.load(), [viewModel]);
  // Every screen loads again: the ones beneath it keep their content, and with it their scroll position.
  return error || !cmsContent ? <ProgramsStatus error={error} onReload={() => viewModel.load()} /> : render(cmsContent);
}
