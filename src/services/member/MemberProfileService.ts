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
import type { MiddlewareTypes } from "../../types/middleware";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { type EventBus, listen, ServiceActions } from "../ServiceActions";
import { MemberProfileAdapter } from "./MemberProfileAdapter";

export const AccountRecoveryNumberAdapter = {
  toDTO({ phoneNumber, phoneType }: AccountRecoveryNumber): MiddlewareTypes.UpdateAccountRecoveryNumberRequest {
    return { value: phoneNumber, subType: phoneType };
  },

  fromDTO({ number, type }: MiddlewareTypes.AccountRecoveryNumber): AccountRecoveryNumber {
    return { phoneNumber: number, phoneType: type };
  },
};

export const UpdatePasswordAdapter = {
  toDTO({ newPassword, oldPassword }: UpdatePasswordRequest) {
    return { newPassword, password: oldPassword };
  },
};

/** Who the member is and how they sign in. */
export class MemberProfileService extends AbstractService {
  private readonly profile = new ReadCache<MemberProfile>();

  constructor(middlewareService: MiddlewareService, eventBus: EventBus) {
    super(middlewareService);
    const { CHANGE_MEMBER_INFO, UPDATE_COMMUNICATION_PREFERENCES, UPDATE_MEDICAID_ADDRESS } = ServiceActions;
    listen(eventBus, [CHANGE_MEMBER_INFO, UPDATE_COMMUNICATION_PREFERENCES, UPDATE_MEDICAID_ADDRESS], () =>
      this.profile.markStale(),
    );
  }

  getMemberProfile(): Promise<MemberProfile> {
    return this.profile.read(async () => MemberProfileAdapter.fromDTO(await this.ask(GET_MEMBER_PROFILE)));
  }

  async getAccountRecoveryNumber(): Promise<AccountRecoveryNumber> {
    return AccountRecoveryNumberAdapter.fromDTO(await this.ask(GET_ACCOUNT_RECOVERY_NUMBER));
  }

  async updateAccountRecoveryNumber(change: AccountRecoveryNumber) {
    await this.change(UPDATE_ACCOUNT_RECOVERY_NUMBER, AccountRecoveryNumberAdapter.toDTO(change));
  }

  async updateEmail(change: UpdateEmailRequest) {
    await this.change(UPDATE_EMAIL, change);
  }

  async updatePassword(change: UpdatePasswordRequest) {
    await this.change(UPDATE_PASSWORD, UpdatePasswordAdapter.toDTO(change));
  }

  changePassword(change: ChangePasswordRequest) {
    return this.change(CHANGE_PASSWORD, change);
  }

  private async change(endpoint: ServiceEndpoint, record: object) {
    const answer = await this.send(endpoint, record);
    this.profile.markStale();
    return answer;
  }
}
