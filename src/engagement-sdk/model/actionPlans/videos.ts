/*
 * Shapes and readers for the texts and lists behind a plan's videos. An answer is read into
 * `VideoComponentContent`, whose component lies under `_default` or `default`;
 * `ActionPlanVideoComponent` is the flatter form, with the feedback texts at the top level and the
 * videos in a map. A second document lists health news videos with their topics.
 */
import { listOf, type Reader, recordOf, tableOf } from "../../utils/readers";

export interface ActionPlanVideo {
  /** The id at the video host. */
  id: string;
  title: string;
}

type Texts = Record<string, unknown>;

export interface ActionPlanVideoComponent {
  labels?: Texts;
  buttons?: Texts;
  /** By content id. */
  videos: ReadonlyMap<string, ActionPlanVideo>;
  feedbackLabels?: Texts;
  feedbackButtons?: Texts;
}

interface VideoComponentRecord {
  labels?: Texts;
  buttons?: Texts;
  /**
   * The keys aren't known beforehand, hence `tableOf` in the reader instead of named fields.
   */
  videos?: Record<string, ActionPlanVideo & { thumbImg?: string }>;
  feedback?: { labels?: Texts; buttons?: Texts };
}

export interface VideoComponentContent {
  _default?: VideoComponentRecord;
  default?: VideoComponentRecord;
}

export interface HealthNewsVideoIdsContent {
  MHN_VIDEO?: { videos?: { id: string; topicId: string; title?: string; thumbImg?: string }[] };
}

const asVideoComponent = recordOf<VideoComponentRecord>({
  buttons: recordOf({}),
  feedback: recordOf({ buttons: recordOf({}), labels: recordOf({}) }),
  labels: recordOf({}),
  videos: tableOf(recordOf({})),
});

const asVideoDocument = recordOf<VideoComponentContent>({ _default: asVideoComponent, default: asVideoComponent });

/** An answer without the component is none, and isn't kept. */
export const asVideoComponentContent: Reader<VideoComponentContent> = (value) => {
  const content = asVideoDocument(value);
  // `||` binds tighter than `?:`, so either key is enough, and the result is the whole document,
  // not the component found.
  return content?._default || content?.default ? content : undefined;
};

export const asHealthNewsVideoIds = recordOf<HealthNewsVideoIdsContent>({
  MHN_VIDEO: recordOf({ videos: listOf(recordOf({})) }),
});
