/*
 * Reads and changes the member's communication preferences, with the adapter translating on the
 * way in and out. A change is sent first, and write gets the callback that tells the event bus
 * about it.
 */
import { GET_MEMBER_PREFERENCES, UPDATE_MEMBER_PREFERENCES } from "../../network/endpoints";
import type { MiddlewareService } from "../../network/MiddlewareService";
import type { MemberPreferences, UpdateMemberPreferencesRequest } from "../../types";
import { AbstractService } from "../AbstractService";
import { type EventBus, ServiceActions } from "../ServiceActions";
import { MemberPreferencesAdapter } from "./MemberPreferencesAdapter";

/** Asks for the preferences on every call: other services change them too. */
export class MemberPreferencesService extends AbstractService {
  constructor(
    middlewareService: MiddlewareService,
    private readonly eventBus: EventBus,
  ) {
    super(middlewareService);
  }

  /**
   * The request carries an empty record rather than none; the tests expect exactly that.
   */
  async getMemberPreferences(): Promise<MemberPreferences> {
    return MemberPreferencesAdapter.fromDTO(await this.ask(GET_MEMBER_PREFERENCES, {}));
  }

  /**
   * The event holds only its action and not the new values, so a listener that needs them has to
   * read the preferences again. The gateway's answer is not passed on either.
   */
  async updateMemberPreferences(change: UpdateMemberPreferencesRequest) {
    await this.write(this.send(UPDATE_MEMBER_PREFERENCES, MemberPreferencesAdapter.toDTO(change)), () =>
      this.eventBus.next({ action: ServiceActions.UPDATE_COMMUNICATION_PREFERENCES }),
    );
  }
}
