/*
 * Shows a dashboard card with tiles for programs, or for partners when there are no programs.
 * Content comes from the "featuredPrograms" view model, which is asked to load through the focus
 * effect; until there is content, or after an error, a status with a reload takes the card's
 * place. A press is tracked first and then handed to the view model. For a partner, the view
 * model's state then decides what the bottom drawer shows and whether it is open.
 */
import { View } from "react-native";
import { BodyLink, H3, IconNames } from "../../../../components";
import { useContent, useFeatures, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { Screen } from "../../../core/Screen";
import { useViewModel } from "../../../core/useViewModel";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import type { Program, VendorProgram } from "../../../model/programs/Program";
import { Each } from "../common/Each";
import { ProgramsStatus } from "../common/ProgramsStatus";
import { ProgramBottomDrawer } from "./ProgramBottomDrawer";
import { ProgramTile } from "./ProgramTile";

/** The dashboard's card: two programs, or two partners for a member without any. */
export const FeaturedPrograms = () => (useFeatures(EngagementFeatures.PROGRAMS) ? <Card /> : null);

/**
 * Separate from FeaturedPrograms so that its hooks, and with them the load, don't run while the
 * feature is off. Returning early inside one component would have to come after those hooks.
 */
function Card() {
  const [viewModel, state] = useViewModel("featuredPrograms");
  const { cmsContent, error, programs, vendorPrograms } = state;
  const texts = useContent().programs.featuredPrograms;
  const styles = useStyles().featuredPrograms;

  useNavFocusEffect(() => viewModel.load());

  // The tiles stay while they load again, or the dashboard would jump at each return.
  if (error || !cmsContent) return <ProgramsStatus error={error} onReload={() => viewModel.load()} />;

  // Adds the dashboard's prefix, so "Program Tile" is tracked as "My Health Dashboard - Program
  // Tile".
  const trackTag = (tag: string) => viewModel.track(Screen.dashboard, `My Health Dashboard - ${tag}`);

  // Tracking comes before the move, which keeps the link's entry ahead of the view that the list's
  // own screen records.
  function viewAll() {
    trackTag("Featured Programs - View All Link");
    viewModel.onPressViewAllPrograms();
  }

  function openProgram(program: Program) {
    trackTag("Program Tile");
    viewModel.onPressProgram(program);
  }

  // Partners share the tag of the programs, so the tracked entries don't tell the two apart.
  function openVendor(vendor: VendorProgram) {
    trackTag("Program Tile");
    viewModel.onPressVendorProgram(vendor, cmsContent);
  }

  // Partner tiles need an empty program list, but the drawer needs just one partner, so it can be
  // mounted while programs fill the card.
  return (
    <View style={styles.rootContainer}>
      <View style={styles.headContainer}>
        <View style={styles.head}>
          <H3 maxFontSizeMultiplier={1.5}>{texts.title}</H3>
          <BodyLink
            accessibilityLabel={texts.viewAllAccessibilityLabel}
            accessibilityRole="button"
            iconName={IconNames.CIRCLED_RIGHT}
            onPress={viewAll}
            styleOverrides={{ bodyLink: styles.viewAllButton }}
          >
            {texts.viewAllButton}
          </BodyLink>
        </View>
      </View>
      <View style={styles.programContainer}>
        <Each of={programs}>
          {(program) => (
            <ProgramTile image={program.images.small} onPress={() => openProgram(program)} title={program.title} />
          )}
        </Each>
        {programs.length === 0 && (
          <Each of={vendorPrograms}>
            {(vendor) => (
              <ProgramTile image={vendor.imageUrl} onPress={() => openVendor(vendor)} title={vendor.title} />
            )}
          </Each>
        )}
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
