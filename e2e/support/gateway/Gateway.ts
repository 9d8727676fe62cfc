import { EventEmitter, once } from "node:events";
import type { IncomingHttpHeaders, IncomingMessage, ServerResponse } from "node:http";
import { createServer } from "node:https";
import type { AddressInfo } from "node:net";
import { text } from "node:stream/consumers";
import { Account } from "./Account";
import { createCertificate } from "./createCertificate";
import { type FaultName, faults } from "./faults";
import type { Member } from "./members";
import { type Call, nameOf } from "./routes";
import { Session } from "./Session";

interface Reply {
  body: string;
  headers?: Record<string, string>;
  status: number;
}

/** The member gateway and the status page, on a free port of this machine. Requests go by the names of `nameOf`. */
export class Gateway {
  /** Every request that came from the app. */
  readonly received: string[] = [];
  /** Those that a member's account has answered, as "username NAME". */
  readonly carriedOut: string[] = [];
  /** Those that were turned down, each with the reason. */
  readonly refused: string[] = [];
  /** Set a fault, and the next request of that name meets it and takes it out. */
  readonly nextFaults = new Map<string, FaultName>();

  private readonly certificate = createCertificate();
  private readonly server = createServer(this.certificate, (request, response) => this.serve(request, response));
  private readonly events = new EventEmitter();
  private readonly accounts: Account[];
  private readonly sessions = new Set<Session>();

  constructor(members: Member[]) {
    this.accounts = members.map((member) => new Account(member));
  }

  async start() {
    await once(this.server.listen(0, "127.0.0.1"), "listening");
  }

  stop() {
    this.server.close();
    this.server.closeAllConnections();
  }

  /** They lead Chromium here under every host name, so the build needs to know no port, and make it trust this key. */
  get browserArguments() {
    const { port } = this.server.address() as AddressInfo;
    return [
      `--host-resolver-rules=MAP * 127.0.0.1:${port}, EXCLUDE 127.0.0.1`,
      `--ignore-certificate-errors-spki-list=${this.certificate.pin}`,
      "--no-proxy-server",
    ];
  }

  /** Waits until every fault that was set has met its request. */
  async faultsMet() {
    const giveUp = () => this.events.emit("error", new Error(`The app never sent ${[...this.nextFaults.keys()]}`));
    const timer = setTimeout(giveUp, 30_000);
    while (this.nextFaults.size) await once(this.events, "fault");
    clearTimeout(timer);
  }

  private async serve(request: IncomingMessage, response: ServerResponse) {
    const { headers, method = "GET", url = "/" } = request;
    // Pictures, and what the browser asks on its own account.
    if (!headers.origin || headers.origin !== process.env.RELEASE_URL) return response.writeHead(404).end();
    response.setHeader("access-control-allow-origin", headers.origin);
    for (const name of ["allow-headers", "allow-methods", "expose-headers"])
      response.setHeader(`access-control-${name}`, "*");
    if (method === "OPTIONS") return response.end();

    const body = await text(request).catch(() => undefined);
    if (body === undefined) return; // the page was closed
    const call = { body, method, path: url.slice(1) };
    const name = nameOf(call);
    this.received.push(name);
    const kind = this.nextFaults.get(name);
    const fault = kind && faults[kind];
    const reply: Reply = fault && !fault.isCarriedOut ? { body: "", status: 200 } : await this.reply(call, headers);
    for (const [key, value] of Object.entries(reply.headers ?? {})) response.setHeader(key, value);
    if (!fault) return response.writeHead(reply.status).end(reply.body);
    fault.respond(response, reply.body);
    this.nextFaults.delete(name);
    this.events.emit("fault");
  }

  private async reply(call: Call, headers: IncomingHttpHeaders): Promise<Reply> {
    const name = nameOf(call);
    const refuse = (status: number, reason: string) => {
      this.refused.push(`${name}: ${reason}`);
      return { body: JSON.stringify({ errorCode: String(status) }), status };
    };
    let session = [...this.sessions].find((each) => each.isNamedBy(headers));
    if (call.path.startsWith("api/v2/incidents/")) {
      return session ? refuse(400, "the status page got the session") : { body: '{"incidents":[]}', status: 200 };
    }
    if (!headers["x-kwex-appid"]) return refuse(400, "no app id");
    if (headers["zuv-smsession"] && !session) return refuse(401, "a session that has ended");

    if (name === "MULTIFACTOR_LOGIN") {
      session = this.signIn(JSON.parse(call.body));
      if (!session) return refuse(401, "wrong password");
    } else if (!call.path.startsWith("public/")) {
      if (!session) return refuse(401, "no session");
      const wrongHeader = session.findWrongHeader(headers);
      if (wrongHeader) return refuse(401, `wrong ${wrongHeader}`);
      const uid = /\/member\/(\d+)/.exec(call.path)?.[1];
      if (uid && uid !== session.account.member.uid) return refuse(403, "another member's id");
      if (name === "LOGOUT") this.sessions.delete(session);
    }

    const account = session?.account ?? this.accounts[0];
    const body = await account.answer(call);
    if (!body) return refuse(404, "no sample answer");
    if (session) this.carriedOut.push(`${account.member.username} ${name}`);
    return { body, headers: session?.headers, status: 200 };
  }

  private signIn({ password, username }: Pick<Member, "password" | "username">) {
    const account = this.accounts.find(({ member }) => member.username === username && member.password === password);
    const session = account && new Session(account);
    if (session) this.sessions.add(session);
    return session;
  }
}
