import { library } from "../library/library";
import { type DrawingName, drawings } from "./drawings";

/** The ids of the explore list, and the programs and partners by the stem of their pictures' names. */
const scenes: Record<string, DrawingName> = {
  "COVID-19": "vaccine",
  NEW: "news",
  Trending: "stretch",
  EXERCISE: "walking",
  FAMILY_HEALTH: "family",
  HEALTHY_EATING: "salad",
  MIND_BODY: "calm",
  SLEEP: "sleep",
  OTHER: "medicines",
  whra: "journal",
  rewards: "rewards",
  mhr: "rewards",
  bex: "rewards",
  mystrgnth: "calm",
  nurse: "nurse",
  community: "home",
  training: "training",
  careplan: "medicines",
  mvk: "videoVisit",
  mvk_lc: "baby",
  recovery: "stretch",
  wbc: "strength",
  csmngt: "care",
  phg: "vaccine",
  can: "support",
  steady_steps: "walking",
  fresh_table: "soup",
};

const isDrawing = (name: string): name is DrawingName => Object.hasOwn(drawings, name);
const sceneOf = (name: string) => (Object.hasOwn(scenes, name) ? scenes[name] : undefined);

const topicScene = (id: string) =>
  Object.values(library.EN).find((item) => item.id === id)?.picture ?? sceneOf(id) ?? (isDrawing(id) ? id : "news");

const badge = (category: string, level: string) => `badge_${category.replace("-", "")}_${level}`.toLowerCase();

const planShapes: Record<string, string> = {
  card: "card",
  current: "wide",
  inactive: "wide",
  details: "tall",
  progress: "tall",
};

/** From the parts of a file's name to the name of its drawing. */
const rules: [RegExp, (...parts: string[]) => string | undefined][] = [
  [/^sme_md_lg_(.+)/, topicScene],
  [/^actionplans-(\w+)-(\w+)$/, (plan, slot) => `plan_${plan}_${planShapes[slot]}`],
  [/^actionPlansAddDeviceBg$/, () => "addDevice"],
  [/^RewardsBadges(.+)([A-Z][a-z]+)$/, badge],
  [/^ENGAGE_BADGE-(.+)-INACTIVE_/, (category) => badge(category, "locked")],
  [/^ENGAGE_BADGE-(.+)-(\w+)-ACTIVE_/, badge],
  [/^ENGAGE_MHR.*(LOCKED|INACTIVE)/, () => "milestoneLocked"],
  [/^ENGAGE_MHR.KVO(\d)/, (rank) => `milestone${rank}`],
  [/^(?:sm|lg)_(.+)/, (program) => sceneOf(program) ?? "checkup"],
  [/(.+)/, sceneOf],
];

/**
 * The bundled drawing for a content picture's name or address, as a `data:` address; nothing for a picture that sample
 * content doesn't name. Leave those as they are: "metric", for one, is no file but stands for a picture of the SDK.
 */
export function samplePicture(nameOrAddress: string): string | undefined {
  const stem = nameOrAddress
    .replace(/[?#].*/, "")
    .replace(/.*\//, "")
    .replace(/\.\w+$/, "");
  for (const [pattern, drawingOf] of rules) {
    const parts = pattern.exec(stem)?.slice(1);
    const name = parts && drawingOf(...parts);
    if (name && isDrawing(name)) return drawings[name];
  }
  return undefined;
}
