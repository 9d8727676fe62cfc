import { GET_PRESCRIPTIONS, UPDATE_AUTO_PREFERENCES } from "../../network/endpoints";
import type { MiddlewareService } from "../../network/MiddlewareService";
import type { AllPrescriptionsInfo, PrescriptionsResponse } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { asRecords, required } from "../readers";
import { type EventBus, listen, ServiceActions } from "../ServiceActions";
import { type AutoPreferencesChange, ManageAutoAdapter } from "./ManageAutoAdapter";
import { PrescriptionAdapter } from "./PrescriptionAdapter";

/** The member's prescriptions and their automatic refills. */
export class PrescriptionService extends AbstractService {
  private readonly prescriptions = new ReadCache<PrescriptionsResponse>();

  constructor(middlewareService: MiddlewareService, eventBus: EventBus) {
    super(middlewareService);
    const { DRUG_OPT_OUT_COMPLETE, PLACE_ORDER_COMPLETE } = ServiceActions;
    listen(eventBus, [DRUG_OPT_OUT_COMPLETE, PLACE_ORDER_COMPLETE], () => this.prescriptions.markStale());
  }

  getPrescriptions(): Promise<PrescriptionsResponse> {
    return this.prescriptions.read(async () => {
      const { actionablePrescriptions, nonActionablePrescriptions } = await this.ask(GET_PRESCRIPTIONS);
      // An answer without either list must not tell the member that they have no prescriptions.
      required([actionablePrescriptions, nonActionablePrescriptions].find(Array.isArray));
      return {
        actionablePrescriptions: this.readHalf(actionablePrescriptions),
        nonActionablePrescriptions: this.readHalf(nonActionablePrescriptions),
      };
    });
  }

  async updateAutoPreferences(change: AutoPreferencesChange) {
    await this.send(UPDATE_AUTO_PREFERENCES, ManageAutoAdapter.toDTO(change));
    this.prescriptions.markStale();
    return { statusCode: 201 };
  }

  private readHalf(list: unknown): AllPrescriptionsInfo {
    const prescriptions = asRecords(list).map((dto) => PrescriptionAdapter.fromDTO(dto));
    return { pharmacyPartialError: {}, prescriptions };
  }
}
