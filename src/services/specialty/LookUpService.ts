/*
 * Looks up specialty pharmacy membership through a cache keyed by member, so the answers for
 * different members stay apart.
 */
import { SPECIALTY_MEMBER_LOOKUP } from "../../network/endpoints";
import type { SpecialtyMemberLookUp } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { pickFlags } from "../readers";

/** Tells who is a member of the specialty pharmacy. */
export class LookUpService extends AbstractService {
  private readonly members = new ReadCache<SpecialtyMemberLookUp>();

  specialtyMemberLookUp(memberUid: string): Promise<SpecialtyMemberLookUp> {
    return this.members.read(async () => {
      const answer = await this.ask(SPECIALTY_MEMBER_LOOKUP.applyParams([["memberUid", memberUid]]));
      // Keeps this one flag; whatever else the answer holds doesn't reach the caller or the cache.
      return pickFlags(answer, "isSpecialtyMember");
    }, memberUid);
  }
}
