import { spawn } from "node:child_process";
import { constants } from "node:os";
import { fileURLToPath } from "node:url";

export const root = fileURLToPath(new URL("../../", import.meta.url));

const canGroup = process.platform !== "win32";

/** Lets this process end, by Ctrl+C or by itself, only together with a program that has a process group of its own. */
function takeAlong(child) {
  const end = () => (canGroup ? process.kill(-child.pid, "SIGKILL") : child.kill());
  const leave = (_signal, number) => process.exit(128 + number);
  const signals = ["SIGHUP", "SIGINT", "SIGTERM"].filter((signal) => signal in constants.signals);
  process.on("exit", end);
  for (const signal of signals) process.on(signal, leave);
  child.on("exit", () => {
    process.off("exit", end);
    for (const signal of signals) process.off(signal, leave);
  });
}

/**
 * Runs a program in the project's folder. Resolves with its exit code and all that it printed. `endsWithUs` is for one
 * that would live on after Ctrl+C.
 */
export function run(program, args, { env, cwd = root, endsWithUs = false } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(program, args, {
      cwd,
      detached: endsWithUs && canGroup,
      env: { ...process.env, ...env },
      stdio: ["ignore", "pipe", "pipe"],
    });
    if (endsWithUs && child.pid) takeAlong(child);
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
