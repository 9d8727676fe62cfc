/** What a link from the portal tells: who looks at which member's account, and with which session. */
export interface EmulationLink {
  associateId: string;
  /** The associate's web session: a secret. */
  session: string;
  username: string;
}

/** The session stands unencoded between its key and the next one, and may itself hold "&" and "=". */
function getSmsession(link: string): string | undefined {
  const start = link.indexOf("smsession=");
  const end = link.lastIndexOf("&varnelUsername=");
  return start < 0 || end < 0 ? undefined : link.slice(start + "smsession=".length, end);
}

const decode = (text?: string) => {
  try {
    return text && decodeURIComponent(text);
  } catch {
    return undefined;
  }
};

/** Never finds the first key of a link. */
function getUrlParameter(key: string, link: string): string | undefined {
  const [, ...pieces] = link.split("&");
  const piece = pieces.map((text) => text.split("=")).find(([name]) => decode(name) === key);
  return decode(piece?.[1]);
}

/** Nothing for a link that lacks any of the three values. */
export function readEmulationLink(link: string): EmulationLink | undefined {
  const associateId = getUrlParameter("varnelUsername", link);
  const session = getSmsession(link);
  const username = getUrlParameter("username", link);
  return associateId && session && username ? { associateId, session, username } : undefined;
}
