import {
  ARCHIVE_PRESCRIPTIONS,
  GET_ARCHIVED_PRESCRIPTIONS,
  GET_PRESCRIPTION_FILL_HISTORY,
  GET_PRESCRIPTIONS,
  UNARCHIVE_PRESCRIPTIONS,
  UPDATE_AUTO_PREFERENCES,
} from "../../network/endpoints";
import type { MiddlewareService, ServiceAnswer } from "../../network/MiddlewareService";
import type { AllPrescriptionsInfo, PrescriptionsResponse, ServerRecord } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { type EventBus, listen, ServiceActions } from "../ServiceActions";
import type { AutoPreferencesChange, ManageAutoAdapter } from "./ManageAutoAdapter";
import type { PrescriptionAdapter, PrescriptionDto } from "./PrescriptionAdapter";

interface FillHistoryRequest {
  gcnCode?: string;
  selectedMemberId?: string;
  uniqueRxId?: string;
}

/** The member's prescriptions and their automatic refills. */
export class PrescriptionService extends AbstractService {
  private readonly prescriptions = new ReadCache<PrescriptionsResponse>();
  private readonly archivedPrescriptions = new ReadCache<ServiceAnswer>();
  private readonly fillHistories = new ReadCache<unknown>();

  constructor(
    middlewareService: MiddlewareService,
    eventBus: EventBus,
    private readonly manageAutoAdapter: ManageAutoAdapter,
    private readonly prescriptionAdapter: PrescriptionAdapter,
  ) {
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
    await this.send(UPDATE_AUTO_PREFERENCES, this.manageAutoAdapter.toDTO(change));
    this.prescriptions.markStale();
    return { statusCode: 201 };
  }

  getArchivedPrescriptions(): Promise<ServiceAnswer> {
    return this.archivedPrescriptions.read(() => this.send(GET_ARCHIVED_PRESCRIPTIONS));
  }

  async archivePrescriptions(request: ServerRecord) {
    await this.send(ARCHIVE_PRESCRIPTIONS, request);
    this.markAllStale();
  }

  async unarchivePrescriptions(request: ServerRecord) {
    await this.send(UNARCHIVE_PRESCRIPTIONS, request);
    this.markAllStale();
  }

  getPrescriptionFillHistory({ gcnCode, selectedMemberId, uniqueRxId }: FillHistoryRequest): Promise<unknown> {
    const params = [
      ["gcnCode", gcnCode],
      ["selectedMemberUid", selectedMemberId],
      ["uniqueRxId", uniqueRxId],
    ] as const;
    return this.fillHistories.read(
      () => this.ask(GET_PRESCRIPTION_FILL_HISTORY.applyParams(params)),
      JSON.stringify(params),
    );
  }

  private readHalf(list: PrescriptionDto[] = []): AllPrescriptionsInfo {
    return { pharmacyPartialError: {}, prescriptions: list.map((dto) => this.prescriptionAdapter.fromDTO(dto)) };
  }

  private markAllStale() {
    this.archivedPrescriptions.markStale();
    this.prescriptions.markStale();
  }
}
