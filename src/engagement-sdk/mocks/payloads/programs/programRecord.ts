import type { Translate } from "../localized";
import type { ContentLink } from "../ssoLinks";

export interface ProgramSection {
  title?: string;
  description?: string;
  bulletList?: string[];
  note?: string;
  infoList?: {
    header: string;
    infoItems: { title: string; description: string; url: string; ssoType: string; fileIcon?: string }[];
  }[];
}

/** A program of the catalog. "cms" programs have a detail screen; "custom" ones open their first link. */
export interface ProgramRecord {
  programId: string;
  title: string;
  description: string;
  img: string;
  smallImage: string;
  largeImage: string;
  details?: ProgramSection[];
  ssoLinks?: ContentLink[];
  type: "cms" | "custom";
  smartRewardsTitle?: string;
  phoneContent?: { title: string; lnkText: string };
  chatContent?: { title: string; lnkText: string };
  videoContent?: { title: string; videoId: string };
  resourcesTitle?: string;
  stateTitle?: Record<string, string>;
}

/** A record of the commercial catalog: with a detail screen and pictures named after its id, unless `rest` differs. */
export function commercialProgram(
  programId: string,
  title: string,
  description: string,
  { img = `${programId.toLowerCase()}.png`, ...rest }: Partial<ProgramRecord>,
): ProgramRecord {
  return {
    programId,
    title,
    description,
    img,
    smallImage: `sm_${img}`,
    largeImage: `lg_${img}`,
    details: [],
    type: "cms",
    ...rest,
  };
}

export const paragraphs = (...texts: string[]): ProgramSection[] => texts.map((description) => ({ description }));

/** The four sections that most programs have. */
export const usualSections = (t: Translate, what: string, benefits: string, start: string): ProgramSection[] => [
  { title: t("What is it?", "¿Qué es?"), description: what },
  { title: t("How does it help?", "¿Cómo ayuda?"), description: benefits },
  {
    title: t("What does it cost?", "¿Cuánto cuesta?"),
    description: t("It is part of your plan, at no extra cost.", "Es parte de su plan, sin costo adicional."),
  },
  { title: t("How do I start?", "¿Cómo empiezo?"), description: start },
];
