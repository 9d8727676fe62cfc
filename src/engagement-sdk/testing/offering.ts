import type { ProgramContent, ProgramsContent } from "../model/programs/ProgramsContent";
import type { DisplayProgramAnswer, VendorProgramAnswer } from "../services/programs/queries";

interface Offer {
  content?: Partial<ProgramsContent>;
  /** By id: what the content says of a program, and under `answer` what the query does. */
  programs?: Record<string, Partial<ProgramContent> & { answer?: Partial<DisplayProgramAnswer> }>;
  vendors?: VendorProgramAnswer[];
}

/** The answers for a member with these programs. Each has its id as its title. */
export function offering({ content, programs = {}, vendors = [] }: Offer) {
  const entries = Object.entries(programs);
  const displayPrograms = entries.map(([displayProgramId, { answer }]) => ({ displayProgramId, ...answer }));
  return {
    ENGAGE_PROGRAMS_V1: {
      programs: entries.map(([programId, entry]) => ({
        largeImage: "a.png",
        programId,
        title: programId,
        type: "cms",
        ...entry,
      })),
      ...content,
    },
    "cached=true&op=programs": {
      data: { programs: { programsResponse: { displayPrograms, vendorPrograms: vendors } } },
    },
  };
}
