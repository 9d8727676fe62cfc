/*
 * Lets a member pick a gender and an age range, and turns the two into the code that the
 * guidelines page looks up. Both choices live in the "phgProgram" view model, the same one
 * PhgDocument loads, so a load started by another screen resets them here too. The pregnancy link
 * skips the choices and passes a fixed code. The safety tips close the page.
 */
import { View } from "react-native";
import { BodyLink, IconNames, RadioButton, SelectList } from "../../../../components";
import { useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useViewModel } from "../../../core/useViewModel";
import type { PhgContent } from "../../../model/programs/PhgContent";
import { Paragraphs } from "../common/Paragraphs";
import { ProgramButton } from "../common/ProgramButton";
import { ProgramPage } from "../common/ProgramPage";
import { Section } from "../common/Section";
import { PhgPatientSafety } from "./PhgPatientSafety";

/** Where a member chooses whose guidelines to see. */
export function PhgProgram({ content }: { content: PhgContent }) {
  const [viewModel, { ageRanges, resets, selectedAgeRange, selectedGender }] = useViewModel("phgProgram");
  const styles = useStyles().programs.phgProgramStyles;
  // The code is the whole link between this page and the next: gender "Male" and range "11-18"
  // travel as "Male11-18", while the pregnancy link sends "Pregnant" whatever is selected.
  const showGuidelines = (code: string) => viewModel.navigate(EngagementRoutes.PHG_GUIDELINES, { params: { code } });

  // The gender passed in is compared with the state and later becomes the first part of the code,
  // so it has to match the codes in the content. The label is display text and can change freely.
  const renderGender = (gender: typeof selectedGender, label: string) => (
    <RadioButton label={label} onPress={() => viewModel.onPressGender(gender)} selected={selectedGender === gender} />
  );

  // The button reads the selection at the moment of the press, so after a reset it sends the
  // values the view model has gone back to.
  return (
    <ProgramPage styles={styles} title={content.title}>
      <Section styles={{ container: styles.guidelineContainer }}>
        <Paragraphs texts={[content.description, content.pregnantDescription]} />
        <BodyLink
          iconName={IconNames.CIRCLED_RIGHT}
          onPress={() => showGuidelines("Pregnant")}
          styleOverrides={{ bodyLink: styles.pregnant, rootContainer: styles.guidelineLink }}
        >
          {content.pregnant}
        </BodyLink>
      </Section>
      <Section size="medium" styles={{ container: styles.genderContainer }} title={content.genderTitle}>
        <View accessibilityLabel={content.genderTitle} accessibilityRole="radiogroup">
          {renderGender("Female", content.female)}
          {renderGender("Male", content.male)}
        </View>
      </Section>
      <Section size="medium" styles={{ container: styles.ageRangeContainer }} title={content.ageTitle}>
        <SelectList
          items={ageRanges}
          // The list takes its choice only when it mounts.
          key={resets}
          onSelectItem={(range) => viewModel.onPressAge(range)}
          selectedItem={selectedAgeRange}
        />
      </Section>
      <ProgramButton
        lnkText={content.btnViewResults}
        onPress={() => showGuidelines(selectedGender + (selectedAgeRange?.value ?? ""))}
        styles={{ row: styles.guidelineButtonContainer }}
      />
      <PhgPatientSafety patientSafetyTips={content.patientSafetyTips} patientSafetyTitle={content.patientSafetyTitle} />
    </ProgramPage>
  );
}
