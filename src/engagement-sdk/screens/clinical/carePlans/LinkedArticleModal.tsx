/*
 * Shows an article that was linked from a goal's article, in an overlay above the goal.
 * Visibility, loading state and HTML all come from "carePlanDetailsViewModel", so whoever opens a
 * link there also opens this modal. The cross and the backdrop close it through the same
 * view-model call.
 */
import { useContext } from "react";
import { ScrollView, View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { Icon, IconNames } from "../../../../components";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { Overlay } from "../../../../platform/overlay/Overlay";
import { useContent, useStyles } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";
import { Loading } from "../../common/status/Loading";
import { Article } from "./Article";

export function LinkedArticleModal() {
  // The default covers a state in which `showLinkModal` hasn't been set yet.
  const [viewModel, { linkContent, loading, showLinkModal = false }] = useViewModel("carePlanDetailsViewModel");
  const { closeButton, linkedArticle } = useContent().carePlan.carePlanGoalDetailsContent;
  const styles = useStyles().carePlan.carePlanGoalDetails;
  // Reading the context directly gives null without a provider, where `useSafeAreaInsets` would
  // throw. Hence the `?.` below, which then leaves the paddings undefined.
  const insets = useContext(SafeAreaInsetsContext);
  const close = () => viewModel.closeLinkModal();
  return (
    <Overlay
      accessibilityLabel={linkedArticle}
      animationType="slide"
      hasBox={false}
      isVisible={showLinkModal}
      onBackdropPress={close}
    >
      <View style={[styles.modalContainer, { paddingBottom: insets?.bottom, paddingTop: insets?.top }]}>
        <Touchable
          accessibilityLabel={closeButton}
          accessibilityRole="button"
          onPress={close}
          style={styles.modalCloseBtn}
          testID="tooltip_close_button"
        >
          <Icon name={IconNames.DELETE} style={styles.modalCloseBtnIcon} />
        </Touchable>
        {loading ? (
          <Loading />
        ) : (
          <ScrollView bounces={false} contentContainerStyle={styles.modalArticle} tabIndex={0}>
            <Article html={linkContent} />
          </ScrollView>
        )}
      </View>
    </Overlay>
  );
}
