/*
 * Reads and changes the access rights within a family. Both reads go through the same reader but
 * into separate caches, one by member and one for the signed-in member's own view, and an update
 * makes both stale.
 */
import { GET_FAMILY_ACCESS_RIGHTS, MY_ACCESS_RIGHTS, UPDATE_FAMILY_ACCESS_RIGHTS } from "../../network/endpoints";
import type { FamilyAccessInformation, PrivacyInfo, ServerRecord } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { asFlag, asNumber, asText, ifRecord, ifRecords } from "../readers";
import { readPerson } from "./readPerson";

/**
 * The member's own entry and those in the list have the same form, so both are read here. Without
 * `statusDetails` the member is still listed.
 */
const readFamilyMember = (dto: ServerRecord): PrivacyInfo => ({
  ...readPerson(dto),
  accessGranted: asFlag(dto.accessGranted),
  statusDetails: ifRecord(dto.statusDetails, (status) => ({
    statusReasonCode: asNumber(status.statusReasonCode),
    statusReasonDescription: asText(status.statusReasonDescription),
  })),
});

const readRights = (answer: ServerRecord): FamilyAccessInformation => ({
  myInfoDetails: ifRecord(answer.myInfoDetails, readFamilyMember),
  privacyInfoList: ifRecords(answer.privacyInfoList, readFamilyMember),
});

/** Who of a family may see whose data. */
export class PrivacyService extends AbstractService {
  private readonly familyRights = new ReadCache<FamilyAccessInformation>();
  private readonly myRights = new ReadCache<FamilyAccessInformation>();

  getFamilyAccessRights(memberUid: string) {
    // The id is part of the request and also the cache key; without the key, one member's rights
    // could be shown for another.
    return this.familyRights.read(
      async () => readRights(await this.ask(GET_FAMILY_ACCESS_RIGHTS.applyParams([["memberUid", memberUid]]))),
      memberUid,
    );
  }

  myFamilyAccessRights() {
    return this.myRights.read(async () => readRights(await this.ask(MY_ACCESS_RIGHTS)));
  }

  async updateFamilyAccessRights(record: ServerRecord) {
    await this.write(this.send(UPDATE_FAMILY_ACCESS_RIGHTS, record), () => {
      // Both views can show the same grant, so refreshing only one would let them disagree.
      this.familyRights.markStale();
      this.myRights.markStale();
    });
  }
}
