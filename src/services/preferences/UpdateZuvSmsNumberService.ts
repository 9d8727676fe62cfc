/*
 * Sends a change of the text message number to the gateway and announces it on the event bus. One
 * request shape serves adding, editing and deleting; the update method decides which, both as the
 * type and through the registration flag.
 */
import { UPDATE_ZUV_SMS_NUMBER } from "../../network/endpoints";
import type { MiddlewareService } from "../../network/MiddlewareService";
import { AbstractService } from "../AbstractService";
import { type EventBus, ServiceActions } from "../ServiceActions";

/**
 * The values go into the request as they are, so changing one changes what the gateway receives.
 */
export enum ZuvSmsNumberUpdateMethod {
  ADD = "create",
  EDIT = "edit",
  DELETE = "delete",
}

/**
 * Nothing checks that the numbers fit the method: the caller gives number for a new one and
 * previousNumber for one that goes.
 */
export interface SmsNumberChange {
  isResendVerification?: boolean;
  number?: string;
  previousNumber?: string;
  updateMethod: ZuvSmsNumberUpdateMethod;
}

/** Registers, changes or removes the number that text messages go to. */
export class UpdateZuvSmsNumberService extends AbstractService {
  constructor(
    middlewareService: MiddlewareService,
    private readonly eventBus: EventBus,
  ) {
    super(middlewareService);
  }

  async updateZuvSmsNumber({ isResendVerification, number, previousNumber, updateMethod }: SmsNumberChange) {
    // Only ADD sets registration. A deletion of "1" sends oldSmsNumber "1", registration false and
    // type "delete", with smsNumber undefined.
    const changing = this.send(UPDATE_ZUV_SMS_NUMBER, {
      communicationPreference: { method: "EMAIL", type: "BALANCE_CHANGE" },
      oldSmsNumber: previousNumber,
      optIn: true,
      registration: updateMethod === ZuvSmsNumberUpdateMethod.ADD,
      resend: isResendVerification,
      smsNumber: number,
      type: updateMethod,
    });
    await this.write(changing, () => this.eventBus.next({ action: ServiceActions.UPDATE_ZUV_SMS_NUMBER }));
  }
}
