import type { SsoLink, SsoPayload } from "../SsoPayload";

export interface CancerLinkGroup {
  description?: string;
  links?: SsoLink[];
  title?: string;
}

export interface CancerMenu {
  buttonText: string;
  filterList?: (SsoPayload & { label: string })[];
  headerTitle: string;
  selectorTitle?: { header: string };
}

export interface CancerTipDetail {
  /** "tag:1" in it stands for the link with that `tag`. */
  description: string;
  tagLinks?: { linkData?: SsoPayload; tag: string; text: string }[];
}

export interface CancerContent {
  cancerMenu?: CancerMenu;
  comprehensionDetails?: CancerLinkGroup;
  details?: { description?: string[]; title?: string }[];
  infoList?: { details?: CancerLinkGroup[]; sectionTitle?: string }[];
  moreTips?: { details?: CancerTipDetail[]; header: string }[];
  programId: string;
  title: string;
}
