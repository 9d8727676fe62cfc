import { createServer } from "node:net";
import { stop } from "./run.mjs";

/** Ends with a message for people when something listens on that port already, or it is none. */
export async function needPort(port, example) {
  if (!Number.isInteger(port) || port < 1 || port > 65_535) stop(`A port is a number from 1 to 65535: ${example}`);
  const isFree = await new Promise((resolve) => {
    const probe = createServer()
      .once("error", () => resolve(false))
      .listen(port, () => probe.close(() => resolve(true)));
  });
  if (!isFree) stop(`Port ${port} is taken. End what uses it, or choose another: ${example}`);
}
