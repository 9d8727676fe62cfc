/*
 * Fetches the programs by GraphQL and joins them with the content that describes them. Each of the
 * two queries fills a field with the server's raw answer, and the conversion runs anew at each
 * call, because the content and the pictures come from elsewhere. `getSelectedProgram` builds on
 * `getPrograms` and adds the phone and chat hours, which both go through `toHourLines`.
 */
import type { RequestOptions } from "../../api/EngagementFetch";
import { expectList, expectPart } from "../../api/errors";
import type {
  HourLine,
  HoursEntry,
  Program,
  ProgramHours,
  Programs,
  SelectedProgram,
} from "../../model/programs/Program";
import type { ProgramsContent } from "../../model/programs/ProgramsContent";
import { recordsOf } from "../../utils/answers";
import { graphqlClient, type ServiceContext } from "../ServiceContext";
import { prepareProgramContent } from "./prepareProgramContent";
import { transformProgram, transformProgramV2, transformVendorProgram } from "./programsTransformer";
import {
  asProgramsAnswer,
  type FeaturedProgramAnswer,
  type ProgramsResponse,
  programsQuery,
  programsV2Query,
} from "./queries";
import { transformHours } from "./transformHours";

/** The server is asked once for each query. `cached` is about the server's own cache. */
export class ProgramsService {
  private programs?: ProgramsResponse;
  private featured?: FeaturedProgramAnswer[];

  constructor(private readonly context: ServiceContext) {}

  /** A program that the content doesn't describe is left out. */
  async getPrograms(content: ProgramsContent | undefined, options?: RequestOptions, cached = true): Promise<Programs> {
    // Once the field is filled, `options` and `cached` no longer have an effect. A failed request
    // leaves it empty, so the next call asks again.
    if (!this.programs) {
      // While a member is emulated, the host lets this request through by its address: keep the order.
      const data = await this.query(programsQuery(this.context.params.stateLob), { cached, op: "programs" }, options);
      this.programs = expectPart(data?.programs?.programsResponse, "programsResponse");
    }
    return {
      displayPrograms: recordsOf(this.programs.displayPrograms).flatMap((program) => {
        // The two sides are joined by id, and the first matching entry wins. `flatMap` lets a
        // program without an entry vanish instead of leaving a gap.
        const entry = recordsOf(content?.programs).find(({ programId }) => programId === program.displayProgramId);
        return entry ? [transformProgram(program, prepareProgramContent(entry, program, this.context))] : [];
      }),
      vendorPrograms: recordsOf(this.programs.vendorPrograms).map((program) =>
        transformVendorProgram(program, this.context.pictures),
      ),
    };
  }

  /** The featured programs. */
  async getProgramsV2(options?: RequestOptions, cached = true): Promise<Program[]> {
    if (!this.featured) {
      const data = await this.query(programsV2Query, { op: "programsv2", cached }, options);
      this.featured = recordsOf(expectList(data?.programsv2?.programsv2Response?.programs, "programs"));
    }
    return this.featured.map((program) => transformProgramV2(program, this.context.pictures));
  }

  async getSelectedProgram(
    id: string,
    content: ProgramsContent | undefined,
    options?: RequestOptions,
    cached = true,
  ): Promise<SelectedProgram | undefined> {
    // Only display programs are searched. One that the content doesn't describe was already left
    // out, so its id gives undefined, just like an unknown one.
    const { displayPrograms } = await this.getPrograms(content, options, cached);
    const program = displayPrograms.find((each) => each.id === id);
    return (
      program && {
        ...program,
        phoneHours: this.getProgramPhoneHours(program.hours, content) ?? [],
        chatHours: await this.getChatHours(program, content),
      }
    );
  }

  getProgramPhoneHours(hours: ProgramHours | null | undefined, content: ProgramsContent | undefined) {
    return this.toHourLines(hours?.regularHoursOfOperation, content);
  }

  /** Nothing when the program offers no chat. */
  async getChatHours(
    program: Program | undefined,
    content: ProgramsContent | undefined,
  ): Promise<HourLine[] | undefined> {
    if (!program?.channelInquiryProgramCd || !program.isChatAvailable || !content) return undefined;
    // An empty list means that there is a chat but no hours to show, while undefined means no
    // chat. `toHourLines` gives undefined when the content has no `hours`, hence the fallback.
    return this.toHourLines(await this.context.getChatHours(program.channelInquiryProgramCd), content) ?? [];
  }

  private toHourLines(entries: HoursEntry[] | null | undefined, content: ProgramsContent | undefined) {
    return content?.hours ? transformHours(entries, this.context.params.stateLob, content.hours) : undefined;
  }

  private async query(text: string, query: RequestOptions["query"], options?: RequestOptions) {
    const { mbrUid, serviceEndpointPaths, globalOptions } = this.context.params;
    // The order of the spreads matters: the global options override those of the caller, and
    // `query`, with the operation's name and the cache flag, overrides both.
    const { data } = await graphqlClient(this.context).query(
      { query: text },
      asProgramsAnswer,
      serviceEndpointPaths.programsGraphql,
      mbrUid,
      { ...options, ...globalOptions, query },
    );
    return data;
  }
}
