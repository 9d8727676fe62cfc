/*
 * Gathers what the dashboard's SDK needs from the app into one configuration object. Features,
 * language, labels and service parameters are read once, when it is built, so a change in the app
 * shows only after a new configuration. Its functions for analytics, pictures, navigation and
 * requests consult the host when they are called.
 */
import { useFocusEffect } from "@react-navigation/native";
import { type EngagementConfig, Language, type ServiceParams } from "../../engagement-sdk";
import { Languages } from "../../types";
import { EnvironmentConfig } from "../config/EnvironmentConfig";
import { engagementColorScheme, engagementStyles } from "./brandColors";
import type { EngagementHost } from "./EngagementHost";
import { getFeatures } from "./getFeatures";
import { createStackNavigator, getNavigationService } from "./getNavigationService";
import { getSsoNavigation } from "./getSsoNavigation";
import { getSwaggerFetchAPI } from "./getSwaggerFetchAPI";
import { loadSampleBackEnd } from "./loadSampleBackEnd";

const IMAGES = "public/images/";
const DAM_IMAGES = `${IMAGES}dam/engage/`;

/** All that the health dashboard knows of the app, as it is now. */
export function getEngagementConfig(host: EngagementHost): EngagementConfig {
  // Outside mock mode this is undefined, and so is `samples`, which in turn selects the real video
  // account and picture addresses.
  const backEnd = host.isMockMode() ? loadSampleBackEnd() : undefined;
  const samples = backEnd && {
    clip: backEnd.sampleClip,
    linkTracker: backEnd.linkSampleTracker,
    picture: backEnd.samplePicture,
    unlinkTracker: backEnd.unlinkMockTracker,
  };
  // The folder is a function, so the gateway's address is read for each picture. A sample of that
  // name comes first, and then the folder isn't asked for.
  const picturesAt = (getFolder: () => string) => (name: string) => samples?.picture(name) ?? getFolder() + name;
  const baseUrl = () => host.getServiceConfig().baseUrl();

  const config: EngagementConfig = {
    analyticsTrackAction: (name, action, data) =>
      host.getAnalyticsService().track({ name }, data ? action + JSON.stringify(data) : action),
    brightcove: samples ? { accountId: "sample", policyKey: "sample" } : EnvironmentConfig.brightCove,
    colorSchemeOverrides: engagementColorScheme(host.skerlColors),
    contentOverrides: host.labels.engagement ?? {},
    createStackNavigator,
    features: getFeatures(host),
    getDamImage: picturesAt(() => baseUrl() + DAM_IMAGES),
    getImage: picturesAt(() => baseUrl() + IMAGES),
    getSemImage: picturesAt(() => EnvironmentConfig.baseUrl + DAM_IMAGES),
    language: host.state.selectedLanguage === Languages.ES ? Language.ES : Language.EN,
    navigation: getNavigationService(host),
    samples,
    serviceParams: getServiceParams(host),
    ssoNavigate: getSsoNavigation(host),
    styleOverrides: engagementStyles(host.skerlColors),
    swaggerFetchAPI: getSwaggerFetchAPI(host),
    useNavFocusEffect: useFocusEffect,
  };
  const { features, language, serviceParams } = config;
  // Log only these picked values: the service parameters also hold the member's mbrUid.
  host.logger.info("Engagement config: ", { basePath: serviceParams.basePath, features, language });
  return config;
}

export function getServiceParams(host: EngagementHost): ServiceParams {
  // Paths are appended without a slash, so the base address must end in one.
  const base = host.getServiceConfig().baseUrl();
  // "IA" becomes "IAMCD" below, while a missing stateLob gives "" and not "undefinedMCD".
  const { mbrUid, stateLob } = host.state.memberContext;
  return {
    basePath: `${base}secure/engagement`,
    contentPath: `${base}public/content`,
    damImageBasePath: base + DAM_IMAGES,
    imagePath: base + IMAGES,
    mbrUid,
    mockData: host.isMockMode(),
    semImageBasePath: EnvironmentConfig.baseUrl + DAM_IMAGES,
    serviceEndpointPaths: { engageMessageGraphql: "", programsGraphql: "/member/secure/api/tcp/engage/graphql" },
    stateLob: stateLob ? `${stateLob}MCD` : "",
  };
}
