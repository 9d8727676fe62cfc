/*
 * Runs the engagement SDK inside the gallery, with a contents page that links to its dashboard,
 * its demo and its other mounted routes. The list of enabled features is a module variable shared
 * by two places: the start of the SDK reads it through a function, and the switches on the
 * contents page replace it and send the new list to the SDK. The stack also holds pages that the
 * SDK expects from its host, such as the one for incentives.
 */
import { useRoute } from "@react-navigation/native";
import { ScrollView, StyleSheet } from "react-native";
import { startEngagement } from "../../app/engagement/startEngagement";
import { BodyCopy, BodyLink, H4, SwitchWithLabel } from "../../components";
import {
  allFeatures,
  EarnRewards,
  Engagement,
  EngagementFeatures,
  EngagementRoutes,
  InterestSelection,
  QuestionnaireId,
} from "../../engagement-sdk";
import { useConfig, useEngagementSdk } from "../../engagement-sdk/core/hooks";
import { mountedRoutes } from "../../engagement-sdk/core/navigation/EngagementRoutes";
import { Demo } from "../../engagement-sdk/mocks/demo/Demo";
import { isFirstPage, titleHeader } from "../../navigation/stacks/headers";
import { MedicaidEngagementNav } from "../../navigation/stacks/MedicaidEngagementNav";
import { linkedPage } from "../../navigation/stacks/webPages";
import { createStack } from "../../navigation/tree/createNavigators";
import type { Flow } from "./Flow";

/** The newer query for programs has no sample answer. */
let features: EngagementFeatures[] = allFeatures.filter((feature) => feature !== EngagementFeatures.PROGRAMS_V2);

/**
 * Keeps pairs of name and route, because the links show the name and navigate to the route. The
 * dashboard is left out since it has its own link at the top. The cast lets includes accept a
 * route of the wider type.
 */
const otherRoutes = Object.entries(EngagementRoutes).filter(
  ([, route]) => route !== EngagementRoutes.DASHBOARD && (mountedRoutes as string[]).includes(route),
);

/**
 * Needs the SDK's hooks for both jobs: navigation for the links and updateConfig for the switches.
 */
function Contents() {
  const sdk = useEngagementSdk();
  const { navigation } = useConfig();
  // Takes a pair so that entries of an object can be passed as they are. The list below calls it
  // through an arrow function, because map would otherwise hand the index over as params.
  const link = ([name, routeName]: string[], params?: Record<string, unknown>) => (
    <BodyLink key={name} onPress={() => navigation.navigate({ params, routeName })}>
      {name}
    </BodyLink>
  );
  // Builds a new array each time: a feature in the list is filtered out, and one that is missing
  // is added at the end. The variable is not React state, so the assignment alone redraws nothing.
  const toggle = (feature: EngagementFeatures) => {
    features = features.includes(feature) ? features.filter((each) => each !== feature) : [...features, feature];
    sdk.updateConfig({ features });
  };
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {link(["DASHBOARD", EngagementRoutes.DASHBOARD])}
      {link(["Demo", "Demo"])}
      {link(["EarnRewards", "EarnRewards"])}
      {link(["InterestSelection", "InterestSelection"])}
      {link(["Health assessment", EngagementRoutes.QUESTIONNAIRE_WELCOME_VIEW], {
        id: QuestionnaireId.Questionnaire_18,
      })}
      <H4>Routes, without parameters</H4>
      {otherRoutes.map((route) => link(route))}
      <H4>Features</H4>
      {Object.entries(EngagementFeatures).map(([name, feature]) => (
        <SwitchWithLabel
          key={name}
          label={name.replaceAll("_", " ")}
          onPress={() => toggle(feature)}
          value={features.includes(feature)}
        />
      ))}
    </ScrollView>
  );
}

/** Where a host would have its store, its challenges and its own "My Rewards". This brand has none of them. */
function Incentives() {
  // A route opened without parameters has undefined here, and the empty object keeps the
  // destructuring from throwing. The path is then undefined, and React prints nothing for it.
  const { path } = (useRoute().params ?? {}) as { path?: string };
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <BodyCopy>The host's page for {path}</BodyCopy>
    </ScrollView>
  );
}

/** The health dashboard with the features that this brand keeps off, a way to each of its routes, and its demo page. */
export const engagement = (): Flow => ({
  createStack: (context) =>
    createStack({
      first: "Contents",
      routes: {
        Contents: () => Contents,
        Demo: () => Demo,
        EarnRewards: () => EarnRewards,
        Engagement: MedicaidEngagementNav(context),
        [EngagementRoutes.INCENTIVES]: () => Incentives,
        InterestSelection: () => InterestSelection,
        StaticContentBrowser: linkedPage,
      },
      // For StaticContentBrowser the result is false, so that page gets no title header from this
      // stack. The other pages show a back button unless they are the first.
      header: (header, { route }) =>
        route.name !== "StaticContentBrowser" && titleHeader(header, { isBackButtonVisible: !isFirstPage(header) }),
      titles: () => ({
        Contents: "Engagement",
        Demo: "Demo",
        EarnRewards: "EarnRewards",
        [EngagementRoutes.INCENTIVES]: "Incentives",
        InterestSelection: "Interests",
      }),
    }),
  async prepare(context) {
    // The features are passed as a function, so a call after a switch was pressed returns the
    // current array. A copy taken here would keep the old one, since toggle replaces the array.
    // The start is awaited before the instance is read below.
    await startEngagement(context, () => ({ features }));
    Object.assign(globalThis, { __engagement: Engagement.instance }); // browser tests read what it sends
  },
});

const styles = StyleSheet.create({ page: { gap: 20, padding: 20 } });
