import { START_NEW_PRESCRIPTION } from "../../network/endpoints";
import type { MiddlewareService } from "../../network/MiddlewareService";
import type { PersonInfo, ServerRecord } from "../../types";
import { AbstractService } from "../AbstractService";
import { type EventBus, ServiceActions } from "../ServiceActions";

/** Asks for a prescription that the member doesn't have yet. No screen offers this, so the router doesn't know it. */
export class StartNewPrescriptionService extends AbstractService {
  constructor(
    middlewareService: MiddlewareService,
    private readonly eventBus: EventBus,
  ) {
    super(middlewareService);
  }

  async requestANewPrescription(request: ServerRecord & { personInfo: PersonInfo }) {
    const endpoint = START_NEW_PRESCRIPTION.applyParams([["selectedMemberUid", request.personInfo.memberUid]]);
    await this.write(this.send(endpoint, request), () =>
      this.eventBus.next({ action: ServiceActions.REQUEST_A_NEW_PRESCRIPTION_COMPLETE }),
    );
  }
}
