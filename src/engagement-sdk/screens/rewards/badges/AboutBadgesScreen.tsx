/*
 * Loads the badge categories and shows them as an accordion, with the section for the
 * `achievementId` from the navigation parameters open. The view model turns that id into an index,
 * which serves both as the section to open and as the measure of how far to scroll.
 */
import { useEffect, useRef } from "react";
import { ScrollView } from "react-native";
import { useContent, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import { WhenLoaded } from "../blocks/WhenLoaded";
import { AboutBadgesView } from "./AboutBadgesView";

/**
 * An estimate, not a measured height: index 3 scrolls to y = 300.
 */
const SCROLL_PER_SECTION = 100;
/** Until the page is laid out there is nothing to scroll. */
const SCROLL_DELAY_MS = 100;

/** The levels of every kind of badge. It opens on the kind whose card was pressed. */
export function AboutBadgesScreen() {
  const { achievementId } = useNavigationParams<EngagementRoutes.BADGES_ABOUT>();
  const [viewModel, state] = useViewModel("aboutBadges");
  const { ajaxPendingText, errors } = useContent().badges;
  const { rootContainer } = useStyles().aboutBadges;
  const load = () => void viewModel.load();
  useNavFocusEffect(() => {
    viewModel.track(EngagementRoutes.BADGES_ABOUT, "view");
    load();
  });

  const scrollView = useRef<ScrollView>(null);
  const openIndex = viewModel.getBadgeIndex(achievementId);
  useEffect(() => {
    // While loading there are no sections to reach. Index 0 is already at the top, and -1 means
    // that no section was asked for.
    if (state.loading || openIndex <= 0) return;
    const timer = setTimeout(
      () => scrollView.current?.scrollTo({ y: SCROLL_PER_SECTION * openIndex }),
      SCROLL_DELAY_MS,
    );
    // Cancels a pending scroll when the index or the loading state changes, or when the screen
    // goes away within the delay.
    return () => clearTimeout(timer);
  }, [openIndex, state.loading]);

  return (
    <ScrollView ref={scrollView} style={rootContainer}>
      <WhenLoaded errors={errors} loadingText={ajaxPendingText} onReload={load} state={state}>
        <AboutBadgesView categories={state.badgeCategories} openIndex={openIndex} />
      </WhenLoaded>
    </ScrollView>
  );
}
