import { Children, type ReactNode } from "react";
import { HorizontalRule } from "../../../../ui";
import { StepSection } from "../../steps/StepSection";

/** Cards one under the other, between the page's side margins, with a rule under each. */
export const SummaryCards = ({ children }: { children: ReactNode }) => (
  <StepSection>
    {Children.map(
      children,
      (card) =>
        card && (
          <>
            {card}
            <HorizontalRule />
          </>
        ),
    )}
  </StepSection>
);
