import { equalsIgnoringCase } from "../../utils/answers";
import { withFields } from "../withFields";
import type { Activity } from "./Activity";

export interface TaskFields {
  id: string;
  /** Counted from 1. */
  taskOrder: number;
  /** In days; 0 and 1 both mean a single day. */
  duration: number;
  isMandatory: boolean;
  title: string;
  /** As the server spells it, in any case; empty before the step is started. */
  status: string;
  description: string;
  activities: Activity[];
}

/** One step of a plan. */
export class Task extends withFields<TaskFields>() {
  get inProgress(): boolean {
    return equalsIgnoringCase(this.status, "active");
  }

  /** By content id or activity id. */
  findActivity(id: string): Activity | undefined {
    return this.activities.find(({ activityId, referenceId }) => referenceId === id || activityId === id);
  }
}
