import { GET_MEDICAL_PROFILES, UPDATE_MEDICAL_PROFILE } from "../../network/endpoints";
import type { ServiceAnswer } from "../../network/MiddlewareService";
import type { MedicalProfile, UpdateMedicalProfileRequest } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { required } from "../readers";
import { MedicalProfilesAdapter } from "./MedicalProfilesAdapter";

/** The allergies and diagnoses that the pharmacy must know of. */
export class MedicalProfilesService extends AbstractService {
  private readonly profiles = new ReadCache<MedicalProfile[]>();

  /** A list of exactly one profile. */
  getMedicalProfiles(): Promise<MedicalProfile[]> {
    return this.profiles.read(async () => {
      const dto = await this.ask(GET_MEDICAL_PROFILES);
      // An empty record must not pass for a profile without allergies, which saving would then make true.
      required(dto.medicalProfileSetup ?? dto.defaultAllergies ?? dto.defaultDiagnoses);
      return [MedicalProfilesAdapter.fromDTO(dto)];
    });
  }

  async updateMedicalProfiles(profile: UpdateMedicalProfileRequest): Promise<ServiceAnswer> {
    const answer = await this.send(UPDATE_MEDICAL_PROFILE, MedicalProfilesAdapter.toDTO(profile));
    this.profiles.markStale();
    return answer;
  }
}
