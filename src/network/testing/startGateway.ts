/*
 * Starts an HTTP server for tests, records each request once its body has been read to the end,
 * and then replies with what `answer` returns. Without a status or body the reply is 200 with
 * `{}`.
 */
import { createServer, type IncomingMessage } from "node:http";
import type { AddressInfo } from "node:net";

interface Answer {
  status?: number;
  headers?: Record<string, string>;
  body?: unknown;
}

interface Received {
  method?: string;
  path?: string;
  headers: IncomingMessage["headers"];
  body: string;
}

/** A gateway on this machine that keeps what it receives. `answer` may be replaced at any time. */
export async function startGateway() {
  const received: Received[] = [];
  const server = createServer(async (request, response) => {
    let body = "";
    for await (const piece of request) body += piece;
    const { method, url: path, headers } = request;
    received.push({ method, path, headers, body });
    const answer = await gateway.answer(received[received.length - 1]);
    response.writeHead(answer.status ?? 200, answer.headers);
    response.end(typeof answer.body === "string" ? answer.body : JSON.stringify(answer.body ?? {}));
  });
  // Port 0 has the system pick a free one, so `baseUrl` can be built only after the server
  // listens.
  await new Promise<void>((ready) => server.listen(0, "127.0.0.1", ready));

  const gateway = {
    received,
    baseUrl: `http://127.0.0.1:${(server.address() as AddressInfo).port}/`,
    answer: (_request: Received): Answer | Promise<Answer> => ({}),
    stop() {
      // Connections that are kept open would otherwise delay the end of `close`.
      server.closeAllConnections();
      return new Promise((done) => server.close(done));
    },
  };
  return gateway;
}
