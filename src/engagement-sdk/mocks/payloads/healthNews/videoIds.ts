/*
 * Joins the titled videos of the catalog with 66 that have only ids, to give 144 in all.
 */
import { videoCatalog, videoHostId } from "../actionPlans/videoCatalog";

/**
 * The padding is part of the template: index 0 gives CL0036001 and index 63 gives CL0036064.
 */
const untitledTopics = [
  ...Array.from({ length: 64 }, (_, index) => `CL00${36001 + index}`),
  "REC0023161",
  "REC0023162",
];

/**
 * Host ids for the untitled videos are made from 1000 to 1065. The payload test expects all 144
 * ids to differ, so this range must not meet the catalog's.
 */
export const videoIds = {
  MHN_VIDEO: {
    videos: [...videoCatalog, ...untitledTopics.map((topicId, index) => ({ id: videoHostId(1000 + index), topicId }))],
  },
};
