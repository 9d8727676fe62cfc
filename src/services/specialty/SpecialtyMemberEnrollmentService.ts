import { SPECIALTY_MEMBER_ENROLLMENT } from "../../network/endpoints";
import type { MiddlewareService } from "../../network/MiddlewareService";
import { AbstractService } from "../AbstractService";
import type { SpecialtyMemberEnrollment, SpecialtyMemberEnrollmentAdapter } from "./SpecialtyMemberEnrollmentAdapter";

export class SpecialtyMemberEnrollmentService extends AbstractService {
  constructor(
    middlewareService: MiddlewareService,
    private readonly adapter: SpecialtyMemberEnrollmentAdapter,
  ) {
    super(middlewareService);
  }

  async specialtyMemberEnrollment(enrollment: SpecialtyMemberEnrollment) {
    await this.send(SPECIALTY_MEMBER_ENROLLMENT, this.adapter.toDto(enrollment));
  }
}
