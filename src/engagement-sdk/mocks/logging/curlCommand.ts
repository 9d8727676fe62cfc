import type { EngagementRequest } from "../../api/EngagementFetch";
import { holdsCredentials, maskCredentials } from "./maskCredentials";

/** Between double quotes a shell would still expand "$" and backticks. */
const quoted = (text: string) => `"${text.replace(/[\\"$`]/g, "\\$&")}"`;

const printedBody = (body: string) =>
  holdsCredentials(body) ? "<withheld: holds credentials>" : maskCredentials(body);

/** The request as a shell command, one piece per line, without its credentials. */
export function curlCommand(url: string, { method, headers = {}, body }: EngagementRequest = {}): string {
  const pieces = ["$ curl -v"];
  if (method && method !== "GET") pieces.push(`-X ${/^\w+$/.test(method) ? method : quoted(method)}`);
  for (const [name, value] of Object.entries(maskCredentials({ headers }).headers)) {
    pieces.push(`-H ${quoted(`${name}: ${value}`)}`);
  }
  if (body) pieces.push(`-d ${quoted(printedBody(body))}`);
  return [...pieces, quoted(maskCredentials(url))].join(" \\\n\t");
}
