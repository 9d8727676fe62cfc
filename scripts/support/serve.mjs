import { readFile } from "node:fs/promises";
import { createServer } from "node:http";
import { extname, join, normalize } from "node:path";
import { promisify } from "node:util";
import { gzip } from "node:zlib";

const TYPES = {
  ".css": "text/css",
  ".html": "text/html; charset=utf-8",
  ".ico": "image/x-icon",
  ".jpg": "image/jpeg",
  ".js": "text/javascript; charset=utf-8",
  ".json": "application/json",
  ".png": "image/png",
  ".svg": "image/svg+xml",
  ".ttf": "font/ttf",
};

/**
 * Serves a browser build on this machine only, compressed. Resolves with its address and the function to end it.
 * `missing` is what a path without a file answers with in place of an error.
 */
export async function serve(folder, port = 0, missing = undefined) {
  const compressed = new Map();
  async function read(path) {
    if (!compressed.has(path)) {
      const content = await readFile(join(folder, path)).catch((failure) => missing ?? Promise.reject(failure));
      compressed.set(path, await promisify(gzip)(content));
    }
    return compressed.get(path);
  }
  const server = createServer(async (request, response) => {
    const path = normalize(decodeURIComponent(new URL(request.url, "http://localhost").pathname));
    const file = path === "/" ? "/index.html" : path;
    try {
      const body = await read(file);
      const type = TYPES[extname(file)] ?? "application/octet-stream";
      response.writeHead(200, { "content-type": type, "content-encoding": "gzip" }).end(body);
    } catch {
      response.writeHead(404).end();
    }
  });
  await new Promise((ready, failed) => server.once("error", failed).listen(port, "127.0.0.1", ready));
  const close = () => {
    server.closeAllConnections();
    server.close();
  };
  return { url: `http://127.0.0.1:${server.address().port}`, close };
}
