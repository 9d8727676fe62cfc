import { SPECIALTY_MEMBER_ENROLLMENT } from "../../network/endpoints";
import { AbstractService } from "../AbstractService";
import { type SpecialtyMemberEnrollment, SpecialtyMemberEnrollmentAdapter } from "./SpecialtyMemberEnrollmentAdapter";

export class SpecialtyMemberEnrollmentService extends AbstractService {
  private readonly adapter = new SpecialtyMemberEnrollmentAdapter();

  async specialtyMemberEnrollment(enrollment: SpecialtyMemberEnrollment) {
    await this.send(SPECIALTY_MEMBER_ENROLLMENT, this.adapter.toDto(enrollment));
  }
}
