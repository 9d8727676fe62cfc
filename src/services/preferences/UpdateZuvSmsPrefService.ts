import { UPDATE_ZUV_SMS_NUMBER } from "../../network/endpoints";
import type { MemberPreference } from "../../types";
import { AbstractService } from "../AbstractService";
import { ZuvSmsNumberUpdateMethod } from "./UpdateZuvSmsNumberService";

interface SmsOptIn {
  phoneNumber: string;
  preference: Pick<MemberPreference, "type">;
}

export const UpdateZuvSmsNumberAdapterV2 = {
  toDTO({ phoneNumber, preference }: SmsOptIn) {
    return {
      communicationPreference: { method: "SMS", type: preference.type },
      optIn: true,
      registration: false,
      resend: false,
      smsNumber: phoneNumber,
      type: ZuvSmsNumberUpdateMethod.ADD,
    };
  },
};

/** Sends one kind of notice as text messages from now on. */
export class UpdateZuvSmsPrefService extends AbstractService {
  async updateZuvSmsPref(optIn: SmsOptIn) {
    await this.send(UPDATE_ZUV_SMS_NUMBER, UpdateZuvSmsNumberAdapterV2.toDTO(optIn));
  }
}
