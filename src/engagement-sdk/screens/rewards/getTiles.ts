/*
 * Works out which reward tiles the dashboard shows, and where each leads. Every possible tile is
 * built in a fixed order, paired with its feature, and those whose feature is off are then
 * dropped. Some tiles move to a screen of their own, others to the incentives route with a path
 * from the content.
 */
import type { Content } from "../../content";
import type { Move } from "../../core/EngagementConfig";
import { EngagementRoutes as Routes } from "../../core/navigation/EngagementRoutes";
import { EngagementFeatures as Features } from "../../model/EngagementFeatures";

type Texts = Content["dashboard"]["yourHealth"];

export interface Tile {
  description: string;
  /**
   * Can differ from the route in `move`: the tiles for points and dollars both report
   * `MY_REWARDS`.
   */
  eventName: Routes;
  imageKey: string;
  move: Move;
  tag: string;
  title: string;
}

/** `SMART_REWARDS` changes tiles and adds one, but brings no card by itself. */
const cardFeatures = [
  Features.BADGES,
  Features.CHALLENGES,
  Features.MONETARY_REWARDS,
  Features.MYREWARDS,
  Features.NON_MONETARY_REWARDS,
  Features.STOREFRONT,
];

const toScreen = (
  { imageKey, labels }: Texts["earnRewards"],
  tag: string,
  routeName: Routes,
  eventName = routeName,
): Tile => ({
  description: labels.content,
  eventName,
  imageKey,
  move: { routeName },
  tag,
  title: labels.title,
});

/** These pages are the host's. */
const toIncentives = (texts: Texts["challenges"], tag: string): Tile => ({
  ...toScreen(texts, tag, Routes.INCENTIVES),
  move: { params: { path: texts.path }, routeName: Routes.INCENTIVES },
});

/** The tiles to show, in their order. */
export function getTiles(texts: Texts, features: ReadonlySet<string>): Tile[] {
  // `SMART_REWARDS` alone therefore gives no tiles.
  if (!cardFeatures.some((feature) => features.has(feature))) return [];
  const { badges, challenges, collectRewards, earnRewards, myRewards, redeemRewards } = texts;
  const isSmart = features.has(Features.SMART_REWARDS);

  const smartRewards = { description: myRewards.labels.contentForSRRewards, imageKey: myRewards.imageKeyForSRRewards };
  const smartBadges = { description: badges.labels.contentForSRBadges, imageKey: badges.imageKeyForSRBadges };
  // With `SMART_REWARDS` on, its tile takes the place of the `MYREWARDS` one, even if that flag is
  // off. With it and `BADGES` the result is two tiles, My Rewards and Badges, both with the smart
  // texts and pictures. These are spread last so that they override the plain ones.
  const tiles: [Features, Tile][] = [
    [Features.CHALLENGES, toIncentives(challenges, "Challenges Tile")],
    isSmart
      ? [Features.SMART_REWARDS, { ...toIncentives(myRewards, "My Rewards Tile"), ...smartRewards }]
      : [Features.MYREWARDS, toScreen(myRewards, "My Rewards Link", Routes.MY_REWARDS)],
    [Features.STOREFRONT, toIncentives(redeemRewards, "Redeem Rewards Tile")],
    [Features.BADGES, { ...toScreen(badges, "Badges Link", Routes.BADGES), ...(isSmart && smartBadges) }],
    // The two flags' names are the wrong way round: "monetary" stands for points.
    [
      Features.MONETARY_REWARDS,
      toScreen(collectRewards, "Collect Rewards", Routes.REWARDS_POINTS_COLLECT, Routes.MY_REWARDS),
    ],
    [
      Features.NON_MONETARY_REWARDS,
      toScreen(earnRewards, "Earn Rewards", Routes.REWARDS_DOLLARS_EARN, Routes.MY_REWARDS),
    ],
  ];
  // The order of the list above is the order on screen.
  return tiles.filter(([feature]) => features.has(feature)).map(([, tile]) => tile);
}
