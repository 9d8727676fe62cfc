import { actionPlanViewModels } from "../view-models/action-plans/loaders";
import { clinicalViewModels } from "../view-models/clinical/loaders";
import { dashboardViewModels } from "../view-models/dashboard/loaders";
import { deviceViewModels } from "../view-models/devices/loaders";
import { newsViewModels } from "../view-models/health-news/loaders";
import { programViewModels } from "../view-models/programs/loaders";
import { rewardsViewModels } from "../view-models/rewards/loaders";

/** By key, a function that loads the class. Keys that name the same class still get an instance each. */
export const defaultViewModels = {
  ...actionPlanViewModels,
  ...clinicalViewModels,
  ...dashboardViewModels,
  ...deviceViewModels,
  ...newsViewModels,
  ...programViewModels,
  ...rewardsViewModels,
};

export type ViewModelLoaders = typeof defaultViewModels;
export type ViewModelKey = keyof ViewModelLoaders;
export type ViewModels = { [Key in ViewModelKey]: InstanceType<ReturnType<ViewModelLoaders[Key]>> };
