import { Subject } from "../platform/streams";
import type { MemberContext } from "../types";

/** What a service tells the others once its request has succeeded. */
export enum ServiceActions {
  CHAT_TRANSCRIPT_SENT,
  LOGIN_COMPLETE,
  CHANGE_MEMBER_INFO,
  PLACE_ORDER_COMPLETE,
  REQUEST_A_NEW_PRESCRIPTION_COMPLETE,
  UPDATE_COMMUNICATION_PREFERENCES,
  UPDATE_ZUV_SMS_NUMBER,
  UPDATE_MEDICAID_ADDRESS,
  DRUG_OPT_OUT_COMPLETE,
  /** The one failure that is told: no response says what became of it, so the order may or may not have been placed. */
  PLACE_ORDER_UNANSWERED,
}

export type ServiceMessage =
  | { action: ServiceActions.LOGIN_COMPLETE; payload: MemberContext }
  | { action: Exclude<ServiceActions, ServiceActions.LOGIN_COMPLETE>; payload?: undefined };

/** Reaches every listener before `next` returns. Who subscribes later hears nothing of it. */
export type EventBus = Subject<ServiceMessage>;

export const createEventBus = (): EventBus => new Subject<ServiceMessage>();

/** Runs `effect` after each of the actions. */
export function listen(eventBus: EventBus, actions: readonly ServiceActions[], effect: () => void) {
  eventBus.subscribe(({ action }) => {
    if (actions.includes(action)) effect();
  });
}
