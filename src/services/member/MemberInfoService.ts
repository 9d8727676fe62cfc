/*
 * Asks for member information and caches the gateway's answer unshaped, with the request turned
 * into text as its key, so different requests don't share an answer.
 */
import { GET_MEMBER_INFO } from "../../network/endpoints";
import type { GetMemberInfoRequest, ServerRecord } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";

export class MemberInfoService extends AbstractService {
  private readonly answers = new ReadCache<ServerRecord>();

  getMemberInfo(record?: GetMemberInfoRequest): Promise<ServerRecord> {
    return this.answers.read(() => this.ask(GET_MEMBER_INFO, record), this.stringify(record));
  }
}
