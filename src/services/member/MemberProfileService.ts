/*
 * Reads the member's profile through a cache and sends changes to email, passwords and the
 * recovery number. The cache is marked stale after such a change, and also when another service
 * announces one on the event bus, so that the next reader doesn't get old data.
 */
import {
  CHANGE_PASSWORD,
  GET_ACCOUNT_RECOVERY_NUMBER,
  GET_MEMBER_PROFILE,
  type ServiceEndpoint,
  UPDATE_ACCOUNT_RECOVERY_NUMBER,
  UPDATE_EMAIL,
  UPDATE_PASSWORD,
} from "../../network/endpoints";
import type { MiddlewareService } from "../../network/MiddlewareService";
import type {
  AccountRecoveryNumber,
  ChangePasswordRequest,
  MemberProfile,
  UpdateEmailRequest,
  UpdatePasswordRequest,
} from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { asText } from "../readers";
import { type EventBus, listen, ServiceActions } from "../ServiceActions";
import { MemberProfileAdapter } from "./MemberProfileAdapter";

/** Who the member is and how they sign in. */
export class MemberProfileService extends AbstractService {
  private readonly profile = new ReadCache<MemberProfile>();

  constructor(middlewareService: MiddlewareService, eventBus: EventBus) {
    super(middlewareService);
    const { CHANGE_MEMBER_INFO, UPDATE_COMMUNICATION_PREFERENCES, UPDATE_MEDICAID_ADDRESS } = ServiceActions;
    // Starting a live chat, for one, publishes `CHANGE_MEMBER_INFO`. An event that alters the
    // profile but is missing from this list would leave the old one in the cache.
    listen(eventBus, [CHANGE_MEMBER_INFO, UPDATE_COMMUNICATION_PREFERENCES, UPDATE_MEDICAID_ADDRESS], () =>
      this.profile.markStale(),
    );
  }

  getMemberProfile(): Promise<MemberProfile> {
    return this.profile.read(async () => MemberProfileAdapter.fromDTO(await this.ask(GET_MEMBER_PROFILE)));
  }

  /**
   * It isn't cached, so each call asks the gateway.
   */
  async getAccountRecoveryNumber(): Promise<AccountRecoveryNumber> {
    const { number, type } = await this.ask(GET_ACCOUNT_RECOVERY_NUMBER);
    return { phoneNumber: asText(number), phoneType: asText(type) };
  }

  async updateAccountRecoveryNumber({ phoneNumber, phoneType }: AccountRecoveryNumber) {
    await this.change(UPDATE_ACCOUNT_RECOVERY_NUMBER, { subType: phoneType, value: phoneNumber });
  }

  async updateEmail(change: UpdateEmailRequest) {
    await this.change(UPDATE_EMAIL, change);
  }

  async updatePassword({ newPassword, oldPassword }: UpdatePasswordRequest) {
    // The gateway expects the old password under the name `password`.
    await this.change(UPDATE_PASSWORD, { newPassword, password: oldPassword });
  }

  changePassword(change: ChangePasswordRequest) {
    return this.change(CHANGE_PASSWORD, change);
  }

  private change(endpoint: ServiceEndpoint, record: object) {
    // Marking the profile is left to `write`, which does it once the request has succeeded; a
    // refused change leaves the cached profile as it is.
    return this.write(this.send(endpoint, record), () => this.profile.markStale());
  }
}
