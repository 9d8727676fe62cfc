/*
 * Displays the image assets of the engagement SDK, both bare and in use. Shelf lays out a record
 * of named items in wrapping frames and leaves the drawing to its caller, so components and image
 * sources can share it. Cards puts the background pictures under real card texts and styles.
 */
import type { ReactNode } from "react";
import { Image, Text, View } from "react-native";
import { IllustrationCard, IllustrationCardType } from "../../../components";
import { createContent, Language } from "../../../engagement-sdk/content";
import { defaultImages, fixedImages } from "../../../engagement-sdk/images";
import { defaultSdkColors, defaultStyles } from "../../../engagement-sdk/styles";
import type { Exhibits } from "../../Exhibit";

/**
 * Items with these names get the dark frame, since white shapes would hardly show on the
 * near-white default. The match is by record key, so a renamed image falls back to the light
 * frame.
 */
const white = new Set(["ExclamationPoint", "Watch", "backArrow"]);
const size = { height: 150, width: 150 };

/**
 * Item is generic because the svg record holds components and the png record holds sources; draw
 * turns either into a node. The record key serves as React key, caption and lookup in the white
 * set.
 */
function Shelf<Item>({ draw, items }: { draw: (item: Item) => ReactNode; items: Record<string, Item> }) {
  return (
    <View style={styles.shelf}>
      {Object.entries(items).map(([name, item]) => (
        <View key={name}>
          <View style={[styles.frame, white.has(name) && styles.dark]}>{draw(item)}</View>
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </View>
  );
}

/** The pictures that text lies on, under the texts and styles of their cards. */
function Cards() {
  const { png } = defaultImages;
  // The language is fixed to Spanish for these cards, whatever the other pages show.
  const { actionPlans, cpccContent, dashboard, interestContent, questionnaire } = createContent(Language.ES);
  // Two of the large cards pass parts of these styles as styleOverrides; the first large card and
  // the small ones keep the styles of IllustrationCard itself.
  const { cpccCardStyles: cpcc, questionnaire: check } = defaultStyles(defaultSdkColors);
  const checkIn = questionnaire.dashboardContent.Questionnaire_8;
  const review = cpccContent.cpccCardContent.unscheduled;
  const { LARGE_HORIZONTAL, SMALL_VERTICAL } = IllustrationCardType;
  return (
    <View style={{ gap: 12, padding: 20 }}>
      <IllustrationCard
        backgroundImage={png.interestsIntro}
        buttonText={interestContent.getStarted}
        content={interestContent.bannerSubtitle}
        title={interestContent.bannerTitle}
        type={LARGE_HORIZONTAL}
      />
      <IllustrationCard
        backgroundImage={png.dashboardView}
        buttonText={checkIn.getStarted}
        content={checkIn.description}
        styleOverrides={{
          buttonSize: check.dashBoardCardButtonSize,
          content: check.dashBoardCardText,
          imageOverlay: check.imageOverlay,
          title: check.dashBoardCardTitle,
        }}
        title={checkIn.title}
        type={LARGE_HORIZONTAL}
      />
      <IllustrationCard
        backgroundImage={png.cpccCardView}
        buttonText={review.getStarted}
        content={review.description}
        styleOverrides={{
          buttonSize: cpcc.cpccCardButtonSize,
          content: cpcc.cpccCardText,
          imageOverlay: cpcc.imageOverlay,
          title: cpcc.cpccCardTitle,
        }}
        title={review.title}
        type={LARGE_HORIZONTAL}
      />
      <View style={styles.shelf}>
        {(["eatHealthy", "sleepBetter"] as const).map((plan) => (
          <View key={plan}>
            <IllustrationCard
              backgroundImage={png[plan]}
              content={actionPlans.dashboard.subHeader}
              title={dashboard.interestsSelection[plan]}
              type={SMALL_VERTICAL}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

export const engagementImages: Exhibits = {
  // Two sizes share a 150-high frame: 100 and 35 leave 15, which space-evenly splits into three
  // gaps of 5.
  Drawings: () => (
    <Shelf
      draw={(Drawing) => (
        <>
          <Drawing height={100} width={100} />
          <Drawing height={35} width={35} />
        </>
      )}
      items={defaultImages.svg}
    />
  ),
  "Pictures on cards": Cards,
  // If both records have the same name, the later spread wins and the picture from fixedImages is
  // shown.
  Pictures: () => (
    <Shelf
      draw={(source) => <Image resizeMode="contain" source={source} style={size} />}
      items={{ ...defaultImages.png, ...fixedImages }}
    />
  ),
};

/**
 * Declared below its users, which works because they read it while rendering, after the module has
 * finished loading.
 */
const styles = {
  dark: { backgroundColor: "#133340" },
  frame: { ...size, alignItems: "center", backgroundColor: "#f7f7f7", justifyContent: "space-evenly" },
  name: { fontSize: 11, width: size.width },
  shelf: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
} as const;
