/*
 * Fits a program's content entry to one member by laying the member's state, the feature switches
 * and the server's answer for the program over it. Texts fall back from the most specific one to
 * the entry's own, detail sections are filtered by state, and pictures and links get their final
 * addresses. The result is a new object with new lists, so the same content document can serve
 * again for another state.
 */
import { EngagementFeatures } from "../../model/EngagementFeatures";
import { ProgramsID } from "../../model/programs/Program";
import type { ProgramContent, ProgramContentLink, ProgramDetailSection } from "../../model/programs/ProgramsContent";
import { recordsOf, textsOf } from "../../utils/answers";
import type { ServiceContext } from "../ServiceContext";
import { resolveImage } from "../transforming";
import type { DisplayProgramAnswer } from "./queries";

type Context = Pick<ServiceContext, "isFeatureOn" | "params" | "pictures">;

/** This name always wins over the content's title. */
const PREGNANCY_PROGRAM = "Healthy Pregnancy Program";

/** A copy of a program's content, with what holds in the member's state and with addresses for its pictures. */
export function prepareProgramContent(
  entry: ProgramContent,
  program: DisplayProgramAnswer,
  context: Context,
): ProgramContent {
  const { stateLob } = context.params;
  // Holds the title itself when all three conditions are met, and something falsy otherwise. It is
  // read twice: as the first choice of title, and as the switch for the first link's address.
  const smartRewardsTitle =
    entry.programId === ProgramsID.MyHealthRewards &&
    context.isFeatureOn(EngagementFeatures.SMART_REWARDS) &&
    entry.smartRewardsTitle;
  return {
    ...entry,
    title: smartRewardsTitle || getTitle(entry, program, context),
    description: entry.stateDescription?.[stateLob] || entry.description,
    details: recordsOf(entry.details).filter((section) => !stateLob || appliesIn(stateLob, section)),
    smallImage: resolveImage(entry.smallImage, context.pictures.getImage),
    largeImage: resolveImage(entry.largeImage, context.pictures.getImage),
    ssoLinks: recordsOf(entry.ssoLinks).map((link, index) => {
      // The first link alone can change its address, and keeps `url` if it has no address in
      // `additionalParams`. `prepareLink` runs afterwards, so a state's address still wins over
      // this one.
      const smartRewardsUrl = smartRewardsTitle && index === 0 && link.additionalParams?.url;
      return prepareLink({ ...link, url: smartRewardsUrl || link.url }, context);
    }),
  };
}

function getTitle(entry: ProgramContent, { displayProgramNm: name }: DisplayProgramAnswer, context: Context): string {
  if (name === PREGNANCY_PROGRAM) return name;
  // With the feature on, the state's title is not consulted: name "Server" and state title "State"
  // give "Server", and with it off they give "State". An empty choice falls back to the entry's
  // title, then to the server's name.
  const preferred = context.isFeatureOn(EngagementFeatures.PROGRAMS_USE_DCS_TITLE)
    ? name
    : entry.stateTitle?.[context.params.stateLob];
  return preferred || entry.title || name || "";
}

/**
 * A section without `stateLob` applies in any state, and an exclusion wins even if the state is
 * listed in both.
 */
const appliesIn = (state: string, { stateLob, excludeStateLob }: ProgramDetailSection) =>
  (!stateLob || textsOf(stateLob).includes(state)) && !textsOf(excludeStateLob).includes(state);

function prepareLink(link: ProgramContentLink, { params: { stateLob }, pictures }: Context): ProgramContentLink {
  const { additionalParams, lnkText, stateLinkText, stateUrls, url } = link;
  // `additionalParams` gets a copy of its own, since writing the image address into the shared
  // object would change the content document.
  return {
    ...link,
    // A link that exists only in some states has an empty address of its own.
    url: (url !== undefined && stateUrls?.[stateLob]) || url,
    lnkText: stateLinkText?.[stateLob] || lnkText,
    additionalParams: additionalParams && {
      ...additionalParams,
      ...(additionalParams.customImage && { customImage: pictures.getImage(additionalParams.customImage) }),
    },
  };
}
