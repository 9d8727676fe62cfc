export { deepClone, isRecord, merge, mergeOnRead } from "../../platform/merge";
