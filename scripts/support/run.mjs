import { spawn } from "node:child_process";
import { fileURLToPath } from "node:url";

export const root = fileURLToPath(new URL("../../", import.meta.url));

/** Runs a program in the project's folder. Resolves with its exit code and all that it printed. */
export function run(program, args, { env, cwd = root } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(program, args, { cwd, env: { ...process.env, ...env }, stdio: ["ignore", "pipe", "pipe"] });
    let output = "";
    for (const stream of [child.stdout, child.stderr]) {
      stream.on("data", (part) => {
        output += part;
      });
    }
    child.on("error", reject);
    child.on("close", (code) => resolve({ code: code ?? 1, output }));
  });
}

/** Runs a program of an installed package, given by the path of its file under node_modules. */
export const runPackage = (file, args, options) =>
  run(process.execPath, [`${root}node_modules/${file}`, ...args], options);

/** Ends the process with a message for people, without a stack. */
export function stop(message) {
  console.error(message);
  process.exit(1);
}
