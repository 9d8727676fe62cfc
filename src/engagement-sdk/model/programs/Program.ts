import type { SsoAdditionalParams, SsoPayload } from "../SsoPayload";
import type { ProgramContent, ProgramDetailSection } from "./ProgramsContent";

export enum ProgramsID {
  MyHealthRewards = "MHR",
}

export interface HoursEntry {
  /** "Friday" or "Monday-Thursday". */
  scheduleDay?: string;
  /** "8 a.m.", "7.30 p.m." or "Closed". */
  openTime?: string;
  closeTime?: string;
  timeZone?: string;
}

export interface ProgramHours {
  regularHoursOfOperation?: HoursEntry[] | null;
}

/** One line of opening hours: "Monday - Thursday:" and "8:00am-7:30pm ET". */
export interface HourLine {
  lblDays: string;
  lblHours: string;
}

/** What the card of a program without a detail screen opens. */
export interface ProgramLink {
  additionalParams?: SsoAdditionalParams;
  analytics?: string;
  subtype?: string;
  text?: string;
  type?: SsoPayload["ssoType"];
  url?: string;
}

/** How a member reaches a program's staff, and what its sign-on needs. */
export interface ProgramContact {
  channelInquiryProgramCd?: string;
  channelInquiryProgramDesc?: string;
  hasLark?: boolean;
  hours?: ProgramHours | null;
  hrsProgramCd?: string;
  isChatAvailable?: boolean;
  phone?: string;
  sso?: unknown;
  staticUrl?: string;
}

export interface Program extends ProgramContact {
  /** A featured program brings its own texts, and has neither `content` nor contact. */
  isFeatured: boolean;
  id: string;
  title: string;
  description?: string;
  /** Addresses, or empty. */
  images: { large: string; small: string };
  hasProgramDetail: boolean;
  link?: ProgramLink;
  /** Prepared for the member's state, with addresses in place of picture names. */
  content?: ProgramContent;
  detail?: ProgramDetailSection[];
}

export interface SelectedProgram extends Program {
  phoneHours: HourLine[];
  /** Absent when the program offers no chat. */
  chatHours?: HourLine[];
}

export interface VendorHours {
  days?: string;
  opens?: string;
  closes?: string;
  timezone?: string;
}

export interface VendorContact {
  phone_num?: string;
  hours_of_operation: VendorHours[];
}

export interface VendorProgram {
  contact?: VendorContact[];
  description?: string;
  email?: string;
  hyperlinkText?: string;
  image?: { url: string };
  imageUrl?: string;
  link?: string;
  title?: string;
  type?: string;
  vendorName?: string;
}

export interface Programs {
  displayPrograms: Program[];
  vendorPrograms: VendorProgram[];
}
