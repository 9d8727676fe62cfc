import type { CareCoordinator } from "../../app/state/AppState";
import { GET_CARE_COORDINATORS } from "../../network/endpoints";
import { AbstractService } from "../AbstractService";
import { pick } from "../pick";
import { ReadCache } from "../ReadCache";

interface CareCoordinatorDto {
  email?: string;
  firstName?: string;
  /** "Yes" or "No" */
  isPrimary?: string | null;
  lastName?: string;
  phone1?: string;
}

export class CareCoordinatorService extends AbstractService {
  private readonly coordinators = new ReadCache<CareCoordinator[]>();

  getCareCoordinatorInfo(subscriberId: string): Promise<CareCoordinator[]> {
    return this.coordinators.read(async () => {
      const { careCoordinator } = await this.ask<{ careCoordinator?: CareCoordinatorDto[] | null }>(
        GET_CARE_COORDINATORS.applyParams([["subscriberId", subscriberId]]),
      );
      return (careCoordinator ?? []).map((person) => ({
        ...pick(person, "email", "firstName", "lastName"),
        isPrimary: person.isPrimary?.toLowerCase() === "yes",
        phoneNumber: person.phone1,
      }));
    }, subscriberId);
  }
}
