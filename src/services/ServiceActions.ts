import { Subject } from "../platform/streams";
import type { MemberContext } from "../types";

/** What a service tells the others once its request has been carried out, or, if it is a write, may have been. */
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
  CANCEL_ORDER_COMPLETE,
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
