/*
 * Lists a member's programs in two groups, with the partners placed after the programs that aren't
 * featured. It loads when it mounts and shows a status in place of everything while loading or
 * after an error. A program's press goes to the view model, which takes over from there. A
 * partner's press either opens the drawer or goes straight on, depending on what contact details
 * the partner has.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { BodyCopy, H1 } from "../../../../components";
import { useContent, useStyles } from "../../../core/hooks";
import { Screen } from "../../../core/Screen";
import { useViewModel } from "../../../core/useViewModel";
import type { Program, VendorProgram } from "../../../model/programs/Program";
import { Each } from "../common/Each";
import { ProgramsStatus } from "../common/ProgramsStatus";
import { isWellBeingCoach, WellBeingCoachAnalytics } from "../wellBeingCoach";
import { ProgramBottomDrawer } from "./ProgramBottomDrawer";
import { ProgramTile } from "./ProgramTile";

/** Whether there is more to offer than the way to the partner's site. */
function needsDrawer({ contact, email }: VendorProgram): boolean {
  // Just the first contact and its first hours entry count here. An email or a phone number is
  // enough by itself, whatever the hours say.
  const hours = contact?.[0]?.hours_of_operation[0];
  return Boolean(email || contact?.[0]?.phone_num || (hours && hours.days !== ""));
}

/** All of a member's programs: the featured ones, then the others and the partners. */
export function ProgramsDashboard() {
  const [viewModel, state] = useViewModel("programsDashboard");
  const { cmsContent, error, loading, programs, vendorPrograms } = state;
  const texts = useContent().programs.programsDashboard;
  const styles = useStyles().programs.programDashboard;
  useEffect(() => viewModel.load(), [viewModel]);

  // Unlike the dashboard's card, this page gives way to the status during each load, and the
  // drawer goes with it.
  if (error || loading) return <ProgramsStatus error={error} onReload={() => viewModel.load()} />;

  // Both filters keep the order of the list, and since they test the same flag, no program is lost
  // or shown twice.
  const featured = programs.filter(({ isFeatured }) => isFeatured);
  const others = programs.filter(({ isFeatured }) => !isFeatured);

  function openProgram(program: Program) {
    // A coach's program gets this entry in addition to the general one below, and ahead of it; as
    // a featured program it gets the general one alone.
    if (!program.isFeatured && isWellBeingCoach(program.id)) {
      viewModel.track(Screen.programs, WellBeingCoachAnalytics.PROGRAMS_WBC);
    }
    viewModel.track(Screen.programs, `Programs ID- ${program.id} Tile`);
    viewModel.onPressProgram(program);
  }

  function openVendor(vendor: VendorProgram) {
    viewModel.track(Screen.programs, `Programs - ${vendor.title} Tile`);
    // A partner with an email opens the drawer, where its Continue button does the same job
    // through the drawer's view model. One with just a link goes on at once, so the member isn't
    // stopped by a drawer with a single button.
    if (needsDrawer(vendor)) viewModel.onPressVendorProgram(vendor, cmsContent);
    else viewModel.onPressContinue(vendor, cmsContent);
  }

  // Serves both groups, with the featured flag choosing the image, the size and the spacing
  // together.
  const renderProgram = (program: Program) => (
    <ProgramTile
      description={program.description}
      image={program.isFeatured ? program.images.large : program.images.small}
      isLarge={program.isFeatured}
      onPress={() => openProgram(program)}
      style={program.isFeatured ? styles.primaryProgramContainer : styles.nonPrimaryProgramContainer}
      title={program.title}
    />
  );

  // One featured program, or none, keeps the first title; two or more switch to the second. The
  // notice about having no programs looks at the lower group alone, so it can appear beneath a
  // featured program.
  return (
    <View style={styles.rootContainer}>
      <View style={styles.topContainer}>
        <H1 maxFontSizeMultiplier={1.3} styleOverrides={{ h1: styles.topContainerTitle }}>
          {featured.length > 1 ? texts.topContainerTitleV2 : texts.topContainerTitle}
        </H1>
        <Each of={featured}>{renderProgram}</Each>
      </View>
      <View style={styles.bottomContainer}>
        <H1 maxFontSizeMultiplier={1.3} styleOverrides={{ h1: styles.bottomContainerTitle }}>
          {texts.bottomContainerTitle}
        </H1>
        {others.length + vendorPrograms.length === 0 && <BodyCopy>{texts.noPrograms}</BodyCopy>}
        <View style={styles.nonPrimaryProgramColumn}>
          <Each of={others}>{renderProgram}</Each>
          <Each of={vendorPrograms}>
            {(vendor) => (
              <ProgramTile
                description={vendor.description}
                image={vendor.imageUrl}
                onPress={() => openVendor(vendor)}
                style={styles.nonPrimaryProgramContainer}
                title={vendor.title}
              />
            )}
          </Each>
        </View>
      </View>
      {vendorPrograms.length > 0 && (
        <ProgramBottomDrawer
          closeBottomDrawer={() => viewModel.onVendorProgramDrawerClose()}
          program={state.selectedVendorProgram}
          show={state.showVendorProgramDrawer}
        />
      )}
    </View>
  );
}
