/*
 * Opts the member in to text messages for one type of preference. It shares its endpoint with the
 * service that changes the number, but publishes no event.
 */
import { UPDATE_ZUV_SMS_NUMBER } from "../../network/endpoints";
import type { MemberPreference } from "../../types";
import { AbstractService } from "../AbstractService";
import { ZuvSmsNumberUpdateMethod } from "./UpdateZuvSmsNumberService";

export interface SmsOptIn {
  phoneNumber: string;
  preference: Pick<MemberPreference, "type">;
}

/** Sends one kind of notice as text messages from now on. */
export class UpdateZuvSmsPrefService extends AbstractService {
  async updateZuvSmsPref({ phoneNumber, preference }: SmsOptIn) {
    // The type is "create" while registration stays false, whereas adding a number sends "create"
    // with registration true. That flag and the SMS method tell the two requests apart.
    await this.send(UPDATE_ZUV_SMS_NUMBER, {
      communicationPreference: { method: "SMS", type: preference.type },
      optIn: true,
      registration: false,
      resend: false,
      smsNumber: phoneNumber,
      type: ZuvSmsNumberUpdateMethod.ADD,
    });
  }
}
