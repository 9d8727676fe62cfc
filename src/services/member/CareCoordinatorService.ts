/*
 * Asks the gateway for a subscriber's care coordinators and keeps the answer in a cache under the
 * subscriber's id, so that one subscriber never gets another's list.
 */
import type { CareCoordinator } from "../../app/state/AppState";
import { GET_CARE_COORDINATORS } from "../../network/endpoints";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { asRecords, asText, pickTexts } from "../readers";

export class CareCoordinatorService extends AbstractService {
  private readonly coordinators = new ReadCache<CareCoordinator[]>();

  getCareCoordinatorInfo(subscriberId: string): Promise<CareCoordinator[]> {
    return this.coordinators.read(async () => {
      const { careCoordinator } = await this.ask(GET_CARE_COORDINATORS.applyParams([["subscriberId", subscriberId]]));
      // `Yes` and `YES` both count as primary; any other text, or none, gives false rather than
      // undefined.
      return asRecords(careCoordinator).map((person) => ({
        ...pickTexts(person, "email", "firstName", "lastName"),
        isPrimary: asText(person.isPrimary)?.toLowerCase() === "yes",
        phoneNumber: asText(person.phone1),
      }));
    }, subscriberId);
  }
}
