import type { Task } from "../../model/actionPlans/Task";
import { equalsIgnoringCase } from "../../utils/answers";

export enum StepStatus {
  /** Locked. */
  NotPerformed,
  /** Started, or the next to start. */
  InProgress,
  Completed,
}

export interface ActionPlanProgressStep {
  description: string;
  id: string;
  status: StepStatus;
  /** Counted from 1. */
  stepNumber: number;
  title: string;
}

const isCompleted = ({ status }: Task) => equalsIgnoringCase(status, "completed");

/** A step that isn't started opens when the one before it is completed. */
export const transformSteps = (tasks: Task[]): ActionPlanProgressStep[] =>
  tasks.map((task, index) => {
    const isOpen = task.inProgress || index === 0 || isCompleted(tasks[index - 1]);
    const unfinished = isOpen ? StepStatus.InProgress : StepStatus.NotPerformed;
    const { description, id, title } = task;
    const status = isCompleted(task) ? StepStatus.Completed : unfinished;
    return { description, id, status, stepNumber: index + 1, title };
  });
