/*
 * Loads the content that the student view shows.
 */
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import type { StudentMvkContent } from "../../model/programs/ProgramsContent";

interface State extends LoadState {
  content?: StudentMvkContent;
}

export class StudentMVKViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    // Starts without the loading flag, so nothing is marked as loading before `load` is called.
    return {};
  }

  load() {
    return this.request(async () => ({ content: await this.services.studentMvkService.getContent() }));
  }
}
