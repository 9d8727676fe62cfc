import { BehaviorSubject } from "../../platform/streams";
import type { EngagementSDK } from "./EngagementSDK";
import type { ScrollRef } from "./widgets/RootScrollView";

/** Holds what a screen shows and does what it asks for. It outlives its screens: see `useViewModel`. */
export abstract class AbstractViewModel<State extends object = object> {
  readonly navigate: EngagementSDK["navigate"];
  readonly navigateBack: EngagementSDK["navigateBack"];
  readonly navigateReplace: EngagementSDK["navigateReplace"];
  readonly track: EngagementSDK["track"];
  scrollViewRef?: ScrollRef;
  private subject?: BehaviorSubject<State>;

  constructor(readonly engagement: EngagementSDK) {
    this.navigate = engagement.navigate;
    this.navigateBack = engagement.navigateBack;
    this.navigateReplace = engagement.navigateReplace;
    this.track = engagement.track;
  }

  /** Called when the state is first read, so it may use the fields of its class. */
  abstract getInitialState(): State;

  get uiState(): BehaviorSubject<State> {
    this.subject ??= new BehaviorSubject(this.getInitialState());
    return this.subject;
  }

  get state(): State {
    return this.uiState.value;
  }

  /** Another object after each configuration: don't keep it. */
  get services() {
    return this.engagement.services.value;
  }

  get serviceParams() {
    return this.engagement.serviceParams;
  }

  get params() {
    return this.serviceParams;
  }

  get mbrUid() {
    return this.serviceParams.mbrUid;
  }

  /** Publishes at once. Each given field replaces the current one whole. */
  setState(changes: Partial<State>) {
    this.uiState.next({ ...this.state, ...changes });
  }

  setScrollViewRef = (ref: ScrollRef) => {
    this.scrollViewRef = ref;
  };
}
