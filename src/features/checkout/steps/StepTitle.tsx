import type { ReactNode } from "react";
import { H2 } from "../../../ui";
import { StepSection } from "./StepSection";

const spacing = { marginTop: 30 };

/** The heading of a step, and what introduces the step under it. */
export const StepTitle = ({ children, title }: { children?: ReactNode; title: string }) => (
  <StepSection style={spacing}>
    <H2>{title}</H2>
    {children}
  </StepSection>
);
