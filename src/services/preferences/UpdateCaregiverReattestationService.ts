/*
 * Sends the caller's attestation record on unchanged, and resolves without a value once the
 * gateway has answered.
 */
import { UPDATE_CAREGIVER_ATTESTATION } from "../../network/endpoints";
import type { ServerRecord } from "../../types";
import { AbstractService } from "../AbstractService";

export class UpdateCaregiverReattestationService extends AbstractService {
  async updateCaregiverReAttestation(record: ServerRecord) {
    await this.send(UPDATE_CAREGIVER_ATTESTATION, record);
  }
}
