/*
 * Shows the member's interests as tiles and lets the member edit and save them. The view model
 * holds the interests, the edit mode and the result of a save, and this component turns them into
 * one of three views: the load status alone during the first load, an invitation when nothing is
 * chosen, or the tiles. Both the invitation and the edit icon work by setting the edit mode, which
 * also brings up the Save button. Saving ends in the view model, whose state then decides what is
 * shown next.
 */
import { View } from "react-native";
import {
  Button,
  ButtonType,
  Card,
  CardType,
  H2,
  Icon,
  IconNames,
  IllustrationCard,
  IllustrationCardType,
} from "../../../../components";
import { tileWidth } from "../../../../components/cards/tileWidth";
import { useColumnWidth } from "../../../../platform/column";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { useContent, useImages, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { Screen } from "../../../core/Screen";
import { useViewModel } from "../../../core/useViewModel";
import { GUTTER } from "../../../styles/mixins";
import { LoadStatus } from "../LoadStatus";

const GAP = 10;

/** As many tiles as have room for their words share a row. */
function getTileWidth(columnWidth: number) {
  // A row of n tiles has n - 1 gaps. Adding one gap to the room lets each tile be counted together
  // with a gap of its own.
  const room = columnWidth - 2 * GUTTER + GAP;
  // With a room of 350 and a least width of 105, 350 / 115 gives 3 tiles, each 116 - 10 = 106
  // wide. Together with two gaps they take 338 of the 340 available. At least one tile is assumed,
  // which also keeps a narrow column from causing a division by zero below.
  const count = Math.max(Math.floor(room / (tileWidth(90) + GAP)), 1);
  // Rounding down matters: a fraction too much would push the last tile into the next row.
  return Math.floor(room / count) - GAP;
}

/** The dashboard's last block: an invitation to choose interests, the chosen ones, or all of them to choose from. */
export function InterestsCards() {
  const [viewModel, { error, hasSaveFailed, interests, loading }] = useViewModel("interestCards");
  const texts = useContent().interestContent;
  const styles = useStyles().interestCard;
  const { png } = useImages();
  const width = getTileWidth(useColumnWidth());
  const load = () => void viewModel.load();
  // This runs on each return to the dashboard, also in the middle of editing. The view model has
  // to keep unsaved edits through such a load, and a test holds it to that.
  useNavFocusEffect(load);

  const { editMode } = viewModel;
  const shown = viewModel.getInterestsToDisplay();
  // Only a load without any interests hides the block. A later one leaves the tiles in place,
  // without a spinner.
  const isFirstLoad = loading && !interests.length;

  // Makes a press handler that reports the tag first and then acts, so the report precedes any
  // change the action brings.
  const tracking = (tag: string, act: () => void) => () => {
    viewModel.track(Screen.dashboard, `My Health Dashboard - ${tag}`);
    act();
  };

  // Pressing its button only switches the edit mode on. The next render then takes renderChoice,
  // even if there is nothing to choose from yet.
  const renderInvitation = () => (
    <IllustrationCard
      backgroundImage={png.interestsIntro}
      buttonText={texts.getStarted}
      content={texts.bannerSubtitle}
      onPressButton={tracking("Add Interests Button", () => viewModel.setEditMode(true))}
      styleOverrides={{ rootContainer: styles.interestsIntro }}
      title={texts.bannerTitle}
      type={IllustrationCardType.LARGE_HORIZONTAL}
    />
  );

  // Serves both for reading and for editing: the edit mode changes the icon and its label, the
  // look of the cards and whether Save is there. Which interests appear is up to
  // getInterestsToDisplay.
  const renderChoice = () => (
    <>
      <View style={styles.headContainer}>
        <H2 maxFontSizeMultiplier={1.5} styleOverrides={{ h2: styles.title }}>
          {texts.title}
        </H2>
        <Touchable
          accessibilityLabel={editMode ? texts.cancelLabel : texts.editLabel}
          accessibilityRole="button"
          onPress={tracking("Edit Interests Icon", () => viewModel.setEditMode(!editMode))}
          style={styles.editButton}
        >
          <Icon name={editMode ? IconNames.DELETE_SLIDE : IconNames.EDIT} size={22} style={styles.editIcon} />
        </Touchable>
      </View>
      <View style={[styles.tiles, { columnGap: GAP }]}>
        {shown.map((item) => (
          <Card
            cardType={CardType.SMALL}
            editMode={editMode}
            icon={item.icon as IconNames}
            key={item.code}
            onPress={tracking(item.adobeTag, () => viewModel.toggleSelectionState(item))}
            selected={item.isSelected}
            styleOverrides={{ rootContainer: { ...styles.interestCard, width } }}
            title={item.value}
          />
        ))}
      </View>
      {/* Saving an empty list that failed to load would erase the member's choice. */}
      {editMode && shown.length > 0 && (
        <Button
          buttonText={texts.saveButton}
          onPress={tracking("Save Interests Button", () => void viewModel.saveSelection())}
          styleOverrides={{ stretchGuard: styles.saveButton }}
          type={ButtonType.SMALL_PRIMARY_ACTIVE}
        />
      )}
    </>
  );

  // After a failed save the alert gets no reload link, since loading is no remedy for it: the
  // edits are still there and Save can be pressed again.
  return (
    <View style={styles.rootContainer}>
      <LoadStatus error={error} loading={isFirstLoad} onReload={hasSaveFailed ? undefined : load} />
      {!isFirstLoad && (editMode || shown.length ? renderChoice() : renderInvitation())}
    </View>
  );
}
