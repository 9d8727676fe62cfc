import { GET_FAMILY_ACCESS_RIGHTS, MY_ACCESS_RIGHTS, UPDATE_FAMILY_ACCESS_RIGHTS } from "../../network/endpoints";
import type { FamilyAccessInformation, ServerRecord } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";

/** Who of a family may see whose data. */
export class PrivacyService extends AbstractService {
  private readonly familyRights = new ReadCache<FamilyAccessInformation>();
  private readonly myRights = new ReadCache<FamilyAccessInformation>();

  getFamilyAccessRights(memberUid: string) {
    return this.familyRights.read(
      () => this.ask(GET_FAMILY_ACCESS_RIGHTS.applyParams([["memberUid", memberUid]])),
      memberUid,
    );
  }

  myFamilyAccessRights() {
    return this.myRights.read(() => this.ask(MY_ACCESS_RIGHTS));
  }

  async updateFamilyAccessRights(record: ServerRecord) {
    await this.send(UPDATE_FAMILY_ACCESS_RIGHTS, record);
    this.familyRights.markStale();
    this.myRights.markStale();
  }
}
