/*
 * Joins the card loaders of the features into one table and draws the card that is asked for by
 * name.
 */
import type { ComponentType } from "react";
import { actionPlanCards } from "../action-plans/loaders";
import { clinicalCards } from "../clinical/loaders";
import { deviceCards } from "../devices/loaders";
import { newsCards } from "../health-news/loaders";
import { programCards } from "../programs/loaders";
import { rewardsCards } from "../rewards/loaders";
import type { CardProps, Cards } from "../Screens";

/**
 * `Required` turns a card without a loader into a compile error.
 */
const cards: Required<Cards> = {
  ...actionPlanCards,
  ...clinicalCards,
  ...deviceCards,
  ...newsCards,
  ...programCards,
  ...rewardsCards,
};

/**
 * A union with one member per card, which ties each name to that card's own props:
 * "DeviceSourceCard" goes with `inActionPlan`.
 */
type Props = { [Name in keyof CardProps]: { name: Name } & CardProps[Name] }[keyof CardProps];

/** The card of one feature, loaded when it is first shown. */
export function DashboardCard({ name, ...props }: Props) {
  // The loader runs on each draw, so it must return the same component each time, or React would
  // mount the card anew.
  const Card = cards[name]() as ComponentType<object>;
  return <Card {...props} />;
}
