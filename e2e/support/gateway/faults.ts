import type { ServerResponse } from "node:http";

export interface Fault {
  /** Whether the gateway does what was asked before the answer goes wrong. */
  isCarriedOut: boolean;
  respond(response: ServerResponse, answer: string): void;
}

/** Chromium quietly repeats a request whose connection closes without a byte, so the line breaks after the first ones. */
const hangUp = ({ socket }: ServerResponse) => socket?.end("HTTP/1.1 200 OK\r\nContent-Length: 1\r\n\r\n");

export const faults = {
  "no connection": { isCarriedOut: false, respond: hangUp },
  "status 500": {
    isCarriedOut: true,
    respond: (response) => response.writeHead(500).end('{"errorCode":"500","status":"error"}'),
  },
  "empty answer": { isCarriedOut: true, respond: (response) => response.end() },
  "lost answer": { isCarriedOut: true, respond: hangUp },
  "half an answer": {
    isCarriedOut: true,
    respond: (response, answer) => response.end(answer.slice(0, answer.length / 2)),
  },
  "web page": {
    isCarriedOut: false,
    respond: (response) => response.end("<html><h1>Down for maintenance</h1></html>"),
  },
} satisfies Record<string, Fault>;

export type FaultName = keyof typeof faults;
