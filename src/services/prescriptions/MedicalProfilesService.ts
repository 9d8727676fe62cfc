import { GET_MEDICAL_PROFILES, UPDATE_MEDICAL_PROFILE } from "../../network/endpoints";
import type { ServiceAnswer } from "../../network/MiddlewareService";
import type { MedicalProfile, UpdateMedicalProfileRequest } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { required } from "../readers";
import { MedicalProfilesAdapter } from "./MedicalProfilesAdapter";

/** The allergies and diagnoses that the pharmacy must know of. Their names come in the app's language. */
export class MedicalProfilesService extends AbstractService {
  private readonly profiles = new ReadCache<MedicalProfile[]>();

  /** A list of exactly one profile. */
  getMedicalProfiles(): Promise<MedicalProfile[]> {
    return this.profiles.read(async () => {
      const dto = await this.ask(GET_MEDICAL_PROFILES);
      // An empty record must not pass for an incomplete profile, which checkout would ask the member to complete.
      required(dto.medicalProfileSetup ?? dto.defaultAllergies ?? dto.defaultDiagnoses);
      const profile = MedicalProfilesAdapter.fromDTO(dto);
      // Not kept, so that the member can try again.
      if (profile.isPartial) this.profiles.markStale();
      return [profile];
    }, this.middlewareService.language);
  }

  updateMedicalProfiles(profile: UpdateMedicalProfileRequest): Promise<ServiceAnswer> {
    return this.write(this.send(UPDATE_MEDICAL_PROFILE, MedicalProfilesAdapter.toDTO(profile)), () =>
      this.profiles.markStale(),
    );
  }
}
