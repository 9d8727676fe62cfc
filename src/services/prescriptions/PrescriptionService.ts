import { GET_PRESCRIPTIONS, UPDATE_AUTO_PREFERENCES } from "../../network/endpoints";
import type { MiddlewareService } from "../../network/MiddlewareService";
import type { AllPrescriptionsInfo, PrescriptionsResponse } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { type EventBus, listen, ServiceActions } from "../ServiceActions";
import { type AutoPreferencesChange, ManageAutoAdapter } from "./ManageAutoAdapter";
import { PrescriptionAdapter, type PrescriptionDto } from "./PrescriptionAdapter";

/** The member's prescriptions and their automatic refills. */
export class PrescriptionService extends AbstractService {
  private readonly prescriptions = new ReadCache<PrescriptionsResponse>();

  constructor(middlewareService: MiddlewareService, eventBus: EventBus) {
    super(middlewareService);
    listen(eventBus, [ServiceActions.PLACE_ORDER_COMPLETE], () => this.prescriptions.markStale());
  }

  getPrescriptions(): Promise<PrescriptionsResponse> {
    return this.prescriptions.read(async () => {
      const answer = await this.ask<Partial<Record<keyof PrescriptionsResponse, PrescriptionDto[]>>>(GET_PRESCRIPTIONS);
      return {
        actionablePrescriptions: this.readHalf(answer.actionablePrescriptions),
        nonActionablePrescriptions: this.readHalf(answer.nonActionablePrescriptions),
      };
    });
  }

  async updateAutoPreferences(change: AutoPreferencesChange) {
    await this.send(UPDATE_AUTO_PREFERENCES, ManageAutoAdapter.toDTO(change));
    this.prescriptions.markStale();
    return { statusCode: 201 };
  }

  private readHalf(list?: PrescriptionDto[] | null): AllPrescriptionsInfo {
    const prescriptions = (list ?? []).map((dto) => PrescriptionAdapter.fromDTO(dto));
    return { pharmacyPartialError: {}, prescriptions };
  }
}
