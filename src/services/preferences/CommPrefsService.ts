/*
 * Fetches the communication preferences and shapes the raw answer into typed contact details and a
 * list of preferences. Every call asks the gateway, as nothing is cached here. The three parts are
 * read independently of one another.
 */
import { GET_COMM_PREFS } from "../../network/endpoints";
import type { ServerRecord } from "../../types";
import { AbstractService } from "../AbstractService";
import { asFlag, asOneOf, ifRecord, ifRecords, pickFlags, pickTexts } from "../readers";
import { type GetCommPrefsResponse, PreferenceChannel, PreferenceLOB, PreferenceType } from "./commPrefs";

/**
 * Values outside the enums become undefined, but the entry itself stays: a channel of type "FAX"
 * keeps its flags and loses only its type. Code that reads the result must therefore expect a
 * preference or a channel without a type.
 */
const readPreference = ({ channels, lineOfBusiness, type }: ServerRecord) => ({
  channels: ifRecords(channels, (channel) => ({
    ...pickFlags(channel, "isDefault", "optIn"),
    type: asOneOf(PreferenceChannel, channel.type),
  })),
  lineOfBusiness: asOneOf(PreferenceLOB, lineOfBusiness),
  type: asOneOf(PreferenceType, type),
});

export class CommPrefsService extends AbstractService {
  async getCommPrefs(): Promise<GetCommPrefsResponse> {
    const { pharmacyContactInfo, preferences, zuvContactInfo } = await this.ask(GET_COMM_PREFS);
    return {
      pharmacyContactInfo: ifRecord(pharmacyContactInfo, (dto) => pickTexts(dto, "email", "smsNumber", "voiceNumber")),
      preferences: ifRecords(preferences, readPreference),
      zuvContactInfo: ifRecord(zuvContactInfo, (dto) => ({
        ...pickTexts(dto, "email", "smsNumber"),
        smsNumberRegistered: asFlag(dto.smsNumberRegistered),
      })),
    };
  }
}
