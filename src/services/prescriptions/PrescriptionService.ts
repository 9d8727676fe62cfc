/*
 * Serves the member's prescriptions, their archive and their fill histories, each from a cache of
 * its own. Changes go to the gateway through write, whose callback marks the affected caches
 * stale, so the next read asks again. Orders and opt-outs happen in other services; their events
 * reach this one through the bus and have the same effect on the prescriptions.
 */
import {
  ARCHIVE_PRESCRIPTIONS,
  GET_ARCHIVED_PRESCRIPTIONS,
  GET_PRESCRIPTION_FILL_HISTORY,
  GET_PRESCRIPTIONS,
  type ServiceEndpoint,
  UNARCHIVE_PRESCRIPTIONS,
  UPDATE_AUTO_PREFERENCES,
} from "../../network/endpoints";
import type { MiddlewareService, ServiceAnswer } from "../../network/MiddlewareService";
import type { AllPrescriptionsInfo, HideSuppressPrescription, PrescriptionsResponse } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { asRecords, required } from "../readers";
import { type EventBus, listen, ServiceActions } from "../ServiceActions";
import { type AutoPreferencesChange, ManageAutoAdapter } from "./ManageAutoAdapter";
import { PrescriptionAdapter } from "./PrescriptionAdapter";

interface FillHistoryRequest {
  gcnCode?: string;
  selectedMemberId?: string;
  uniqueRxId: string;
}

/** The member's prescriptions and their automatic refills. No screen uses the archive or the fill history yet. */
export class PrescriptionService extends AbstractService {
  private readonly prescriptions = new ReadCache<PrescriptionsResponse>();
  private readonly archivedPrescriptions = new ReadCache<ServiceAnswer>();
  /**
   * Holds one entry for each combination of parameters. No method here marks it stale.
   */
  private readonly fillHistories = new ReadCache<unknown>();

  /**
   * The bus is needed only to subscribe, so unlike in the services that publish events it is not
   * kept as a field.
   */
  constructor(middlewareService: MiddlewareService, eventBus: EventBus) {
    super(middlewareService);
    const { CANCEL_ORDER_COMPLETE, DRUG_OPT_OUT_COMPLETE, PLACE_ORDER_COMPLETE } = ServiceActions;
    const actions = [CANCEL_ORDER_COMPLETE, DRUG_OPT_OUT_COMPLETE, PLACE_ORDER_COMPLETE];
    // The handler only marks the cache stale; the new list is fetched when a caller next asks for
    // it.
    listen(eventBus, actions, () => this.prescriptions.markStale());
  }

  getPrescriptions(): Promise<PrescriptionsResponse> {
    return this.prescriptions.read(async () => {
      const { actionablePrescriptions, nonActionablePrescriptions } = await this.ask(GET_PRESCRIPTIONS);
      // An answer without either list must not tell the member that they have no prescriptions.
      required([actionablePrescriptions, nonActionablePrescriptions].find(Array.isArray));
      // One list is enough to get here, and the half that has none goes through readHalf all the
      // same.
      return {
        actionablePrescriptions: this.readHalf(actionablePrescriptions),
        nonActionablePrescriptions: this.readHalf(nonActionablePrescriptions),
      };
    });
  }

  async updateAutoPreferences(change: AutoPreferencesChange) {
    const changing = this.send(UPDATE_AUTO_PREFERENCES, ManageAutoAdapter.toDTO(change));
    await this.write(changing, () => this.prescriptions.markStale());
    // A fixed result, not the gateway's own status; it is reached only when the write did not
    // throw.
    return { statusCode: 201 };
  }

  getArchivedPrescriptions(): Promise<ServiceAnswer> {
    // Uses send rather than ask, so the cache holds the whole service answer.
    return this.archivedPrescriptions.read(() => this.send(GET_ARCHIVED_PRESCRIPTIONS));
  }

  archivePrescriptions(request: HideSuppressPrescription) {
    return this.changeArchive(ARCHIVE_PRESCRIPTIONS, request);
  }

  unarchivePrescriptions(request: HideSuppressPrescription) {
    return this.changeArchive(UNARCHIVE_PRESCRIPTIONS, request);
  }

  /**
   * The optional ids default to empty texts, so all three parameters are passed every time.
   */
  getPrescriptionFillHistory({
    gcnCode = "",
    selectedMemberId = "",
    uniqueRxId,
  }: FillHistoryRequest): Promise<unknown> {
    // The member's id is called selectedMemberUid in the request. The order of the keys also fixes
    // the order within the cache key.
    const params = Object.entries({ gcnCode, selectedMemberUid: selectedMemberId, uniqueRxId });
    const ask = () => this.askValue(GET_PRESCRIPTION_FILL_HISTORY.applyParams(params));
    // Each pair turns into text with a comma, so the ids 1, 2 and 3 give the lines "gcnCode,1",
    // "selectedMemberUid,2" and "uniqueRxId,3" as the key.
    return this.fillHistories.read(ask, params.join("\n"));
  }

  /**
   * Shared by archiving and unarchiving, which differ only in their endpoint. Both caches are
   * marked stale, so neither list is served from before the change.
   */
  private async changeArchive(endpoint: ServiceEndpoint, request: HideSuppressPrescription) {
    await this.write(this.send(endpoint, request), () => {
      this.archivedPrescriptions.markStale();
      this.prescriptions.markStale();
    });
  }

  /**
   * The partial error is an empty object for both halves, whatever the gateway sent.
   */
  private readHalf(list: unknown): AllPrescriptionsInfo {
    const prescriptions = asRecords(list).map((dto) => PrescriptionAdapter.fromDTO(dto));
    return { pharmacyPartialError: {}, prescriptions };
  }
}
