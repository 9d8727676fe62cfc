/*
 * Loads the cancer content and the program side by side, then turns the content's filter list into
 * the options of a selector. An option carries a position rather than its entry, so a press looks
 * the entry up again in the same list. Links leave through `ssoNavigate`, with the program's
 * details added where one is given.
 */
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import type { CancerContent, CancerMenu } from "../../model/programs/CancerContent";
import type { Program } from "../../model/programs/Program";
import type { SsoPayload } from "../../model/SsoPayload";
import { recordsOf, textOf } from "../../utils/answers";
import { getProgramSsoPayload, toSsoPayload } from "./ssoPayloads";

/** The value 0 stands for no choice; the cancer types count from 1. */
interface CancerOption {
  label: string;
  value: number;
}

interface State extends LoadState {
  cancerOptions: CancerOption[];
  cmsContent?: CancerContent;
  program?: Program;
  selectedCancerOption?: CancerOption;
}

export class CancerProgramViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return { cancerOptions: [], loading: true };
  }

  load(programId = "CAN") {
    return this.request(async () => {
      const { cancerContentService, programsContentService, programsService } = this.services;
      // The program needs the programs content first, while the cancer content waits for neither.
      // If one of the two fails, the load fails as a whole.
      const [cmsContent, program] = await Promise.all([
        cancerContentService.getContent(),
        programsContentService.getContent().then((content) => programsService.getSelectedProgram(programId, content)),
      ]);
      const menu = cmsContent.cancerMenu;
      // The selector's title takes position 0, which shifts the entries up by one. With the labels
      // Title, A, B, A, D the options get the values 0, 1, 2 and 4: a repeated label keeps its
      // first position, so a value isn't an index into the options.
      const labels = [menu?.selectorTitle?.header, ...recordsOf(menu?.filterList).map(({ label }) => label)];
      // The document names some types twice.
      const cancerOptions = [...new Set(labels)].map((label) => ({
        label: textOf(label),
        value: labels.indexOf(label),
      }));
      return { cancerOptions, cmsContent, program, selectedCancerOption: cancerOptions[0] };
    });
  }

  onPressCancerOption(selectedCancerOption: CancerOption) {
    this.setState({ selectedCancerOption });
  }

  onPressViewCancerOption(option: CancerOption | undefined, filterList: CancerMenu["filterList"]) {
    // Undoes the shift made in `load`. The title, or no option, gives index -1, which finds no
    // entry, and nothing opens.
    const entry = recordsOf(filterList)[(option?.value ?? 0) - 1];
    if (entry) this.handleSsoLinks(toSsoPayload(entry));
  }

  handleSsoLinks(payload: SsoPayload, program?: Program) {
    this.engagement.ssoNavigate(getProgramSsoPayload(payload, program));
  }
}
