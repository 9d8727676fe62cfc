/*
 * Gathers the built-in pictures into one registry, with drawings as components under `svg` and
 * image sources under `png`. The property names are also the keys by which a host replaces a
 * picture, and the `Images` type is derived from them.
 */
import { png } from "./png";
import { Calories } from "./svg/Calories";
import { FaceFrown, FaceFrownSelected, FaceSmile, FaceSmileSelected } from "./svg/faces";
import { GoldActionPlan } from "./svg/GoldActionPlan";
import {
  AddIcon,
  ArrowRightIcon,
  Caret,
  Circle,
  CloseIcon,
  ExclamationPoint,
  GatekeeperLock,
  GatekeeperLockBlack,
  InfoIcon,
  SettingsIcon,
  Trash,
  Watch,
  WatchBlack,
} from "./svg/icons";
import { NoSearchResults } from "./svg/NoSearchResults";
import { PeloraIcon } from "./svg/PeloraIcon";
import { RewardsCompleted } from "./svg/RewardsCompleted";
import { Sleep } from "./svg/Sleep";
import { Steps } from "./svg/Steps";
import { Weight } from "./svg/Weight";

/**
 * Renaming a component here renames its key too, because of the shorthand, and an override under
 * the old name would no longer replace it.
 */
export const defaultImages = {
  svg: {
    AddIcon,
    ArrowRightIcon,
    Calories,
    Caret,
    Circle,
    CloseIcon,
    ExclamationPoint,
    FaceSmile,
    FaceFrown,
    FaceSmileSelected,
    FaceFrownSelected,
    GatekeeperLock,
    GatekeeperLockBlack,
    GoldActionPlan,
    InfoIcon,
    RewardsCompleted,
    NoSearchResults,
    SettingsIcon,
    Sleep,
    Steps,
    PeloraIcon,
    Trash,
    Watch,
    WatchBlack,
    Weight,
  },
  png,
};
