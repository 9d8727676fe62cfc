import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import type { Program, SelectedProgram } from "../../model/programs/Program";
import type { SsoPayload } from "../../model/SsoPayload";
import { getProgramSsoPayload } from "./ssoPayloads";

interface State extends LoadState {
  /** Absent when the member has no such program. */
  program?: SelectedProgram;
  /** The one that was last asked for. */
  programId?: string;
  showVideo: boolean;
}

export class ProgramsDetailViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return { loading: true, showVideo: false };
  }

  /** A program stays while it loads again, so that a member who returns from a link keeps their place. */
  load(programId: string) {
    const isAnother = programId !== this.state.programId;
    return this.request(
      async () => {
        const content = await this.services.programsContentService.getContent();
        return { program: await this.services.programsService.getSelectedProgram(programId, content) };
      },
      { meanwhile: isAnother ? { program: undefined, programId, showVideo: false } : {} },
    );
  }

  /** Opens the video. */
  onPress() {
    this.setState({ showVideo: true });
  }

  onClose() {
    this.setState({ showVideo: false });
  }

  onPressSsoLink(payload: SsoPayload, program?: Program) {
    this.engagement.ssoNavigate(getProgramSsoPayload(payload, program));
  }
}
