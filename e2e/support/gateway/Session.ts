import { randomUUID } from "node:crypto";
import type { IncomingHttpHeaders } from "node:http";
import type { Account } from "./Account";

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString("base64url");

/** One sign-in: what the gateway hands out, and wants to see again. */
export class Session {
  private readonly cookie = `SMSESSION=${randomUUID()}`;
  private readonly claims = { xKwexToken: randomUUID(), yvuToken: randomUUID() };
  private readonly token = `${encode({ alg: "none" })}.${encode(this.claims)}.`;

  /** They go with every answer. */
  readonly headers = { "smsession-cookie": `${this.cookie}; path=/; secure`, "zuv-token": this.token };

  constructor(readonly account: Account) {}

  /** A browser lets no page send "Cookie", so the cookie comes as "zuv-smsession". */
  isNamedBy(headers: IncomingHttpHeaders) {
    return String(headers["zuv-smsession"]).split(";")[0] === this.cookie;
  }

  /** The header that doesn't belong to this session, if there is one. */
  findWrongHeader(headers: IncomingHttpHeaders): string | undefined {
    const due = {
      smuser: this.account.member.username,
      "x-kwex-token": this.claims.xKwexToken,
      "zuv-token": this.token,
    };
    return Object.entries(due).find(([name, value]) => headers[name] !== value)?.[0];
  }
}
