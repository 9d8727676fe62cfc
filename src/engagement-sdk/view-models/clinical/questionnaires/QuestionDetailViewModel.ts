import { type EvaluateFhirPath, loadFhirPath } from "../../../../platform/fhirPath/loadFhirPath";
import { expectList } from "../../../api/errors";
import { LoadingViewModel, type LoadState } from "../../../core/LoadingViewModel";
import { ContactInfo, type QuestionnaireItem } from "../../../model/clinical/questionnaires";
import { textOf } from "../../../utils/answers";
import { describeFailure } from "../../../utils/describeFailure";
import { type Answer, findValue, isGiven, isMistyped, withAnswer } from "./answers";
import { findDisabled, getFollowUps, withoutAnswersTo } from "./branching";
import { type DisplayNote, separateNotes } from "./items";
import { toSubmitModel } from "./toSubmitModel";

interface State extends LoadState {
  answers: Answer[];
  /** The items that don't apply, given the answers. */
  disabled: QuestionnaireItem[];
  displayNote: DisplayNote;
  /** One for each screen. */
  items: QuestionnaireItem[];
  /** The id of the questionnaire that `items` are of. */
  loadedId?: string;
  /** "sending" lasts until the model is reset, so that nothing is submitted twice. */
  submit?: "sending" | "failed";
}

/** The questionnaire in progress, shared by the welcome page and all item screens. Nothing of it is stored. */
export class QuestionDetailViewModel extends LoadingViewModel<State> {
  protected override readonly failureMessage = "unable to load the questionnaire";
  private evaluate?: EvaluateFhirPath;
  private draft?: Answer;

  getInitialState(): State {
    return { answers: [], disabled: [], displayNote: { introText: "", outroText: "" }, items: [], loading: false };
  }

  /** Begins anew, without answers. */
  loadQuestionnaire(id: string, isRx?: boolean) {
    this.resetViewModel();
    return this.request(async () => {
      const [{ item }, evaluate] = await Promise.all([
        this.services.clinicalService.getQuestionDetail(id, isRx),
        this.evaluate ?? loadFhirPath(),
      ]);
      this.evaluate = evaluate;
      const { displayNote, items } = separateNotes(expectList(item, "item"));
      return { disabled: this.findDisabled(items, []), displayNote, items, loadedId: id };
    });
  }

  resetViewModel = () => {
    this.dropRequest();
    this.draft = undefined;
    this.uiState.next(this.getInitialState());
  };

  resetWithoutQuestionnaire() {
    this.draft = undefined;
    this.setState({ answers: [], disabled: this.findDisabled(this.state.items, []), submit: undefined });
  }

  /** Also takes back the answers to the follow-up questions that apply no longer. */
  saveAnswer(answer: Answer) {
    this.saveDraft();
    const { answers: before, items } = this.state;
    if (!isGiven(answer) && !findValue(before, answer.question)) return;
    const answers = withAnswer(before, answer);
    const disabled = this.findDisabled(items, answers);
    const takenBack = getFollowUps(items, answer.item).filter((item) => disabled.includes(item));
    this.setState({ answers: withoutAnswersTo(takenBack, answers), disabled });
  }

  /** Notes what is being typed, without a render. A phone reports the end of editing too late for a button's press. */
  setDraft(answer: Answer) {
    if (this.draft?.question !== answer.question) this.saveDraft();
    this.draft = answer;
  }

  saveDraft() {
    const { draft } = this;
    this.draft = undefined;
    if (draft) this.saveAnswer(draft);
  }

  /** None after the last item that applies. */
  getNextIndex(index: number): number | undefined {
    const { disabled, items } = this.state;
    const next = items.findIndex((item, position) => position > index && !disabled.includes(item));
    return next < 0 ? undefined : next;
  }

  isAnsweredFor(index: number) {
    return this.state.answers.some((answer) => answer.item === this.state.items[index] && isGiven(answer));
  }

  hasAnswers() {
    return this.applyingAnswers.some(isGiven);
  }

  getMistyped() {
    return this.applyingAnswers.filter(isMistyped);
  }

  allowSubmitCall() {
    return this.hasAnswers() && this.getMistyped().length === 0;
  }

  /** Resolves with whether the answers were taken. After a failure they are all still there. */
  async submitAnswer(id: string, isRx?: boolean): Promise<boolean> {
    const body = { item: toSubmitModel(this.applyingAnswers) };
    this.setState({ submit: "sending" });
    try {
      await this.services.clinicalService.callQuestionSubmit(id, body, isRx);
      return true;
    } catch (error) {
      this.engagement.logger.warn("unable to submit the questionnaire", describeFailure(error));
      if (this.state.submit) this.setState({ submit: "failed" });
      return false;
    }
  }

  clearSubmit() {
    this.setState({ submit: undefined });
  }

  /** Whether the member has typed an e-mail address that is not on file. False when that can't be told. */
  async hasNewEmailAddress(): Promise<boolean> {
    const answer = this.applyingAnswers.find(({ question }) => question.inputValidation?.id === ContactInfo.Email);
    const typed = normalize(textOf(answer?.value));
    if (!typed) return false;
    try {
      const onFile = await this.services.clinicalService.getEmailAddress();
      if (onFile) return !onFile.split(",").map(normalize).includes(typed);
      this.engagement.logger.warn("Email Address Response Content is Empty");
      return false;
    } catch (error) {
      return describeFailure(error).status === 404;
    }
  }

  /** An item that is no direct follow-up keeps its answer while it doesn't apply, but that answer is not sent. */
  private get applyingAnswers() {
    return withoutAnswersTo(this.state.disabled, this.state.answers);
  }

  /** The first item is always shown. */
  private findDisabled(items: QuestionnaireItem[], answers: Answer[]) {
    return this.evaluate ? findDisabled(items.slice(1), answers, this.evaluate) : [];
  }
}

const normalize = (address: string) => address.trim().toLowerCase();
