/*
 * Gathers the programs and partners that a member can open, from two sources that load at the same
 * time. The first source gives the content, the programs left after the feature filter and the
 * partners; the second gives featured programs and may come back empty. The two are merged into
 * one list, cut to the subclass's `limit`, and the press handlers then route a program to its
 * detail screen or its link, and a partner to the drawer.
 */
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import { EngagementFeatures } from "../../model/EngagementFeatures";
import type { Program, VendorProgram } from "../../model/programs/Program";
import type { ProgramsContent } from "../../model/programs/ProgramsContent";
import { describeFailure } from "../../utils/describeFailure";
import { filterPrograms } from "./filterPrograms";
import { getProgramDashboardSsoPayload } from "./ssoPayloads";

export interface ProgramListState extends LoadState {
  cmsContent?: ProgramsContent;
  /** The featured ones first. */
  programs: Program[];
  selectedVendorProgram?: VendorProgram;
  showVendorProgramDrawer: boolean;
  vendorPrograms: VendorProgram[];
}

/** What the dashboard's card and the list of all programs share. */
export abstract class ProgramListViewModel extends LoadingViewModel<ProgramListState> {
  /** The most programs, and the most partners, that are kept. */
  protected readonly limit?: number;

  getInitialState(): ProgramListState {
    return { loading: true, programs: [], showVendorProgramDrawer: false, vendorPrograms: [] };
  }

  load() {
    // Nothing is returned to wait for; `getPrograms` gives the promise.
    void this.getPrograms();
  }

  getPrograms() {
    return this.request(
      async () => {
        // `getV2Programs` catches its own failures, so a failed load here comes from the first
        // source.
        const [{ cmsContent, displayPrograms, vendorPrograms }, featured] = await Promise.all([
          this.getV1Programs(),
          this.getV2Programs(),
        ]);
        // Without featured programs the first displayed one takes that place, marked on a copy so
        // that the service's objects stay as they are. With a limit of 2, featured F and displayed
        // A, B give F, A; with none featured they give A, B with A marked.
        const programs = featured.length
          ? [...featured, ...displayPrograms]
          : displayPrograms.map((program, index) => ({ ...program, isFeatured: index === 0 }));
        // Without a limit `slice(0, undefined)` keeps the whole list.
        return {
          cmsContent,
          programs: programs.slice(0, this.limit),
          vendorPrograms: vendorPrograms.slice(0, this.limit),
        };
      },
      { meanwhile: { showVendorProgramDrawer: false } },
    );
  }

  onPressProgram(program: Program) {
    const { hasProgramDetail, id, link = {} } = program;
    // A program with a detail screen goes there even if it also has a link.
    if (hasProgramDetail) {
      this.navigate(EngagementRoutes.PROGRAM_DETAIL, { params: { programId: id } });
    } else {
      // The link's `type` and `subtype` are renamed to the fields of a payload. A program without
      // a link passes them as undefined.
      const { additionalParams, subtype: ssoSubType, type: ssoType, url } = link;
      this.engagement.ssoNavigate(
        getProgramDashboardSsoPayload({ additionalParams, ssoSubType, ssoType, url }, program),
      );
    }
  }

  onPressVendorProgram(selectedVendorProgram: VendorProgram, content?: ProgramsContent) {
    // Without `vendorProgramSso` the drawer stays shut, since `getVendorSsoPayload` would find no
    // way to the partner.
    if (content?.vendorProgramSso) this.setState({ selectedVendorProgram, showVendorProgramDrawer: true });
  }

  onVendorProgramDrawerClose() {
    this.setState({ selectedVendorProgram: undefined, showVendorProgramDrawer: false });
  }

  private async getV1Programs() {
    const cmsContent = await this.services.programsContentService.getContent();
    // Has to wait for the content, which the service takes as its argument.
    const list = await this.services.programsService.getPrograms(cmsContent);
    return { cmsContent, ...filterPrograms(list, this.engagement.features.value) };
  }

  /** The list does without them when they can't be had. */
  private async getV2Programs(): Promise<Program[]> {
    // An empty answer makes `getPrograms` mark the first displayed program instead.
    if (!this.isOn(EngagementFeatures.PROGRAMS_V2)) return [];
    try {
      return await this.services.programsService.getProgramsV2();
    } catch (error) {
      this.engagement.logger.warn("unable to load the featured programs", describeFailure(error));
      return [];
    }
  }
}
