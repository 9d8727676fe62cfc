/*
 * Keeps the chosen category and loads the landing data for it on focus and after each change of
 * tab. The view model is the one CategoryPage reads too, so a single load serves the alert here
 * and the devices and preferences there. An alert sits above the tabs and the updating spinner
 * below them, outside the page that scrolls.
 */
import { useState } from "react";
import { View } from "react-native";
import { PageAlert, SkerlTabView } from "../../../../components";
import { useContent, useFeatures, useNavFocusEffect, useStyles } from "../../../core/hooks";
import type { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import { allMetricCategories, metricCategoryToName } from "../../../model/devices/MetricCategory";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import { Spinner } from "../shared/Spinner";
import { CategoryPage } from "./CategoryPage";

/** A tab for each category of metrics. */
export function DevicesLandingScreen() {
  const { metricCategory } = useNavigationParams<EngagementRoutes.MANAGE_DEVICE_LANDING>();
  const [viewModel, state] = useViewModel("devicesLanding");
  const labels = useContent().deviceIntegration;
  const styles = useStyles().devices.landing;
  const hasNutrition = useFeatures(EngagementFeatures.NUTRITION_TRACKER);
  // The route's parameter is checked against the known categories, so a missing or unknown one
  // opens the first tab. It only sets the starting tab; later changes come from the tab view.
  const [category, setCategory] = useState(
    allMetricCategories.find((each) => each === metricCategory) ?? allMetricCategories[0],
  );
  // The void makes the callback return undefined; otherwise the effect would get the promise where
  // it may expect a cleanup function.
  useNavFocusEffect(() => void viewModel.load(false, category), [category]);

  // The keys keep the order of allMetricCategories, which lets the tab index be turned into a
  // category and back.
  const routes = allMetricCategories.map((key) => ({ key, title: metricCategoryToName(labels, key, hasNutrition) }));
  const ready = state.status === "ready" ? state : undefined;
  return (
    <View style={styles.pageContainer}>
      {ready?.pageAlert && <PageAlert {...ready.pageAlert} />}
      <SkerlTabView
        navigationState={{ index: allMetricCategories.indexOf(category), routes }}
        onIndexChange={(index) => setCategory(allMetricCategories[index])}
        renderScene={({ key }) => <CategoryPage category={key} />}
      />
      {ready?.updating && <Spinner style={styles.updatingIndicator} />}
    </View>
  );
}
