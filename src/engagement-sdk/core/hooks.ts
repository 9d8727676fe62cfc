import { type DependencyList, type EffectCallback, useCallback, useRef } from "react";
import type { ImageSourcePropType } from "react-native";
import type { BehaviorSubject } from "../../platform/streams";
import { useBehaviorSubject } from "../../platform/streams/useBehaviorSubject";
import type { EngagementFeatures } from "../model/EngagementFeatures";
import { getContentImage } from "../utils/getContentImage";
import { Engagement } from "./Engagement";
import type { EngagementSDK } from "./EngagementSDK";

export function useEngagementSdk(): EngagementSDK {
  if (!Engagement.instance) throw new Error("The engagement SDK has not been initialized");
  return Engagement.instance;
}

const useHolder = <Value>(select: (sdk: EngagementSDK) => BehaviorSubject<Value>) =>
  useBehaviorSubject(select(useEngagementSdk()))[0];

export const useConfig = () => useHolder((sdk) => sdk.dynamicConfig);
export const useColorScheme = () => useHolder((sdk) => sdk.colorScheme);
export const useContent = () => useHolder((sdk) => sdk.content);
export const useServices = () => useHolder((sdk) => sdk.services);
export const useStyles = () => useHolder((sdk) => sdk.styles);
export const useLanguage = () => useHolder((sdk) => sdk.locale);
export const useImages = () => useHolder((sdk) => sdk.images);
export const useSvgs = () => useImages().svg;
export const useFeatures = (feature: EngagementFeatures) => useHolder((sdk) => sdk.features).has(feature);

/** Changes each time that the view-models are dropped. */
export const useGeneration = () => useHolder((sdk) => sdk.viewModelCache.generation);

export const useNavigate = () => useEngagementSdk().navigate;
export const useNavigateBack = () => useEngagementSdk().navigateBack;
export const useNavigatePush = () => useEngagementSdk().navigatePush;
export const useNavigateReplace = () => useEngagementSdk().navigateReplace;

/**
 * Runs an effect each time the screen gains focus, and its clean-up when it loses it or closes. While the screen has the
 * focus it also runs again when one of `changing` changes, or when there are new view-models. It needs no `useCallback`.
 */
export function useNavFocusEffect(effect: EffectCallback, changing: DependencyList = []) {
  const latest = useRef(effect);
  latest.current = effect;
  const { useNavFocusEffect: useHostFocusEffect } = useConfig();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the host runs the effect again when it gets another function.
  useHostFocusEffect(useCallback(() => latest.current(), [useGeneration(), ...changing]));
}

/** Gives the function that turns a picture's name in action-plan content into an image source. */
export function useContentImage(): (key: string) => ImageSourcePropType {
  const { samples, serviceParams } = useConfig();
  const { png } = useImages();
  return (key) => {
    const uri = samples?.picture(key);
    return uri ? { uri } : getContentImage(key, serviceParams, png);
  };
}
