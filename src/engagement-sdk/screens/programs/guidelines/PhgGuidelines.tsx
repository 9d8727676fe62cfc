/*
 * Renders the guidelines that match one code out of the loaded content. The matching record's
 * summary becomes a link back to the chooser, and its sections follow, where a subsection can set
 * a "when" heading beside a bulleted list of what to do. Without a match a notice takes the place
 * of the link and no sections are passed on, but the page title and the safety tips are still
 * rendered. PhgGuidelinesScreen supplies the code from the route and the content from PhgDocument.
 */
import { View } from "react-native";
import { BodyLink, H6, HorizontalRule, IconNames } from "../../../../components";
import { useNavigate, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import type { PhgContent } from "../../../model/programs/PhgContent";
import { recordsOf } from "../../../utils/answers";
import { Bullets } from "../common/Bullets";
import { Each } from "../common/Each";
import { NotAvailable } from "../common/NotAvailable";
import { ProgramPage } from "../common/ProgramPage";
import { Section } from "../common/Section";
import { PhgPatientSafety } from "./PhgPatientSafety";

export function PhgGuidelines({ code, content }: { code?: string; content: PhgContent }) {
  const navigate = useNavigate();
  const styles = useStyles().programs.phgProgramStyles;
  // The comparison is exact, so the code has to be spelled as PhgProgram builds it: "Male" with
  // the range "11-18" finds a record coded "Male11-18" and no other. If two records share a code,
  // the first one is shown.
  const guideline = recordsOf(content.guidelines).find((each) => each.code === code);
  // One element serves in several places, above each section and before the safety tips. React
  // elements are immutable descriptions, so reusing it is sound.
  const rule = <HorizontalRule styleOverrides={{ horizontalRule: styles.rule }} />;
  return (
    <ProgramPage styles={styles} title={content.title}>
      {guideline ? (
        <BodyLink
          iconName={IconNames.CIRCLED_RIGHT}
          onPress={() => navigate(EngagementRoutes.PHG_PROGRAM)}
          styleOverrides={{ bodyLink: styles.summary, rootContainer: styles.guidelineLink }}
        >
          {guideline.summary}
        </BodyLink>
      ) : (
        <NotAvailable />
      )}
      <Each of={guideline?.sections}>
        {({ subSections, title }) => (
          <>
            {rule}
            <Section
              styles={{ container: styles.guidelineSectionContainer, title: styles.guidelineTitleContainer }}
              title={title}
            >
              <Each of={subSections}>
                {({ todo, when }) => (
                  <View style={styles.guidelineSubsectionContainer}>
                    {when ? (
                      <H6 maxFontSizeMultiplier={1.5} styleOverrides={{ h6: styles.guidelineLeftSubsection }}>
                        {when}
                      </H6>
                    ) : null}
                    <View style={styles.guidelineRightSubsection}>
                      <Bullets texts={todo} />
                    </View>
                  </View>
                )}
              </Each>
            </Section>
          </>
        )}
      </Each>
      {rule}
      <PhgPatientSafety patientSafetyTips={content.patientSafetyTips} patientSafetyTitle={content.patientSafetyTitle} />
    </ProgramPage>
  );
}
