import { decodeClaims } from "../platform/jwt";

type AnswerHeaders = Record<string, string | undefined>;

interface TokenClaims {
  yvuToken?: unknown;
  xKwexToken?: unknown;
}

/**
 * The member's session with the gateway: what its answers hand out and its requests carry. It lives in memory only,
 * until logout.
 */
export class SessionHandler {
  /** The whole header text, with attributes. */
  cookie = "";
  token = "";
  yvuToken = "";
  zuvsmc = "";
  zuvToken = "";
  /** The member has signed out. */
  isOver = false;

  handleSession(headers?: AnswerHeaders) {
    if (!headers) return;
    const cookie = headers["smsession-cookie"];
    const kwexToken = this.getKwexToken(headers)?.trim() ?? "";
    if (cookie && this.isValidCookie(cookie)) this.cookie = cookie;
    if (kwexToken) this.token = kwexToken;
    this.yvuToken = this.getYvuToken(headers) || this.yvuToken;
    this.zuvsmc = headers.zuvsmc || this.zuvsmc;
    this.zuvToken = headers["zuv-token"] || this.zuvToken;
  }

  isValidCookie(text: string) {
    return text.includes("SMSESSION=");
  }

  /** The session cookie without its attributes, for the web view. Never log it. */
  get siteminderSession(): string | undefined {
    if (this.cookie) return this.cookie.split(";").find((piece) => piece.startsWith("SMSESSION"));
    console.info("unable to get siteminder session, user is either not logged in or has null cookie");
    return undefined;
  }

  getYvuToken(headers: AnswerHeaders): string | undefined {
    const token = headers["zuv-token"];
    return token ? text(claims(token).yvuToken) : headers["yvu-token"];
  }

  getKwexToken(headers: AnswerHeaders): string | undefined {
    const token = headers["zuv-token"];
    if (token) return text(claims(token).xKwexToken);
    return headers["X-KWEX-Token"] || headers["x-kwex-token"] || headers["yvu-token"];
  }
}

const text = (claim: unknown) => (typeof claim === "string" ? claim : undefined);

/** None for a token that can't be read: the answer that brought it is good all the same. */
function claims(token: string): TokenClaims {
  try {
    return Object(decodeClaims<TokenClaims>(token));
  } catch {
    return {};
  }
}
