/*
 * Converts an enrollment and sends it.
 */
import { SPECIALTY_MEMBER_ENROLLMENT } from "../../network/endpoints";
import { AbstractService } from "../AbstractService";
import { type SpecialtyMemberEnrollment, SpecialtyMemberEnrollmentAdapter } from "./SpecialtyMemberEnrollmentAdapter";

export class SpecialtyMemberEnrollmentService extends AbstractService {
  async specialtyMemberEnrollment(enrollment: SpecialtyMemberEnrollment) {
    // The answer is dropped, so callers learn only that the sending succeeded, or get its
    // rejection.
    await this.send(SPECIALTY_MEMBER_ENROLLMENT, SpecialtyMemberEnrollmentAdapter.toDto(enrollment));
  }
}
