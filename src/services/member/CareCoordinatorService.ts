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

export const CareCoordinatorAdapter = {
  fromDTO({ careCoordinator }: { careCoordinator?: CareCoordinatorDto[] | null }) {
    return (careCoordinator ?? []).map((person) => ({
      ...pick(person, "email", "firstName", "lastName"),
      isPrimary: person.isPrimary?.toLowerCase() === "yes",
      phoneNumber: person.phone1,
    }));
  },
};

type CareCoordinators = ReturnType<typeof CareCoordinatorAdapter.fromDTO>;

export class CareCoordinatorService extends AbstractService {
  private readonly coordinators = new ReadCache<CareCoordinators>();

  getCareCoordinatorInfo(subscriberId: string): Promise<CareCoordinators> {
    return this.coordinators.read(async () => {
      const answer = await this.ask(GET_CARE_COORDINATORS.applyParams([["subscriberId", subscriberId]]));
      return CareCoordinatorAdapter.fromDTO(answer);
    }, subscriberId);
  }
}
