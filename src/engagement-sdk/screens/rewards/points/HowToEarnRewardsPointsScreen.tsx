/*
 * Lists the programs that give points under a control for their order. The view model owns both
 * the order and the selected option: a choice goes to onSelectSortOption, and the programs are
 * drawn just as the state returns them. The coach's item is drawn after the list, so sorting does
 * not move it. Its button and those of the programs end in the same call, onProgramActionPress,
 * which takes the link to open.
 */
import { ScrollView, View } from "react-native";
import { SelectList } from "../../../../components";
import { useContent, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";
import { PageSummary } from "../blocks/PageSummary";
import { WhenLoaded } from "../blocks/WhenLoaded";
import { LarkRewardItem } from "./LarkRewardItem";
import { RewardItem } from "./RewardItem";

/** The programs that give points, with the coach's check-ins last. */
export function HowToEarnRewardsPointsScreen() {
  const [viewModel, state] = useViewModel("howToEarnRewardsPoints");
  const texts = useContent().rewards.howToEarnRewardsPoints;
  const styles = useStyles().earnRewards.howToEarnRewardsPoints;
  // Shared by the focus effect and the reload after an error. The promise is dropped so that the
  // effect does not return it as if it were a cleanup.
  const load = () => void viewModel.load();
  useNavFocusEffect(load);

  return (
    <ScrollView style={styles.rootContainer}>
      <WhenLoaded errors={texts.errors} loadingText={texts.ajaxRewardPoints} onReload={load} state={state}>
        <View style={styles.topContainer}>
          <PageSummary description={texts.description} title={texts.title} />
        </View>
        <View style={styles.sortContainer}>
          <SelectList
            items={state.sortOptions}
            onSelectItem={(option) => viewModel.onSelectSortOption(option)}
            selectedItem={state.selectedSortOption}
            styleOverrides={{ rootContainer: styles.sortSelectListContainerOverrides }}
          />
        </View>
        <View style={styles.bottomContainer}>
          {state.programs.map((program, position) => (
            <RewardItem
              // biome-ignore lint/suspicious/noArrayIndexKey: the server repeats ids.
              key={`${position} ${program.programCd}`}
              onPress={() => viewModel.onProgramActionPress(program.ssoLinks)}
              program={program}
            />
          ))}
          {state.lark && <LarkRewardItem lark={state.lark} onPress={(link) => viewModel.onProgramActionPress(link)} />}
        </View>
      </WhenLoaded>
    </ScrollView>
  );
}
