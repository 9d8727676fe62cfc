import { crash } from "../../platform/crash";
import { describeFailure } from "./describeFailure";

/** The lowest level that is written; errors always are. */
export enum LogLevel {
  DEBUG = "DEBUG",
  INFO = "INFO",
  WARN = "WARN",
}

export function getLogLevel(text: string): LogLevel {
  if (text in LogLevel) return text as LogLevel;
  console.warn(`log level is not configured correctly ~ trying to set to ${text}`);
  return LogLevel.WARN;
}

/** The app's log. It filters no content: never hand it passwords, cookies, tokens, keys or health data. */
export class Logger {
  constructor(
    /** Hands objects to the console as they are, not as text. */
    readonly development: boolean,
    readonly logLevel: LogLevel,
  ) {}

  debug(message: string, object?: unknown) {
    if (this.logLevel === LogLevel.DEBUG) this.log("info", message, object);
  }

  info(message: string, object?: unknown) {
    if (this.logLevel !== LogLevel.WARN) this.log("info", message, object);
  }

  warn(message: string, object?: unknown) {
    this.log("warn", message, object);
  }

  /** The crash reporter only learns that there was an error: the message may say too much about the member. */
  error(message: string) {
    crash.reportError("constructor mode");
    this.warn(message);
  }

  log(channel: "info" | "warn", message: string, object?: unknown) {
    if (this.development) console[channel](message, object || "");
    else console[channel](`${message} ${asText(object)}`);
  }
}

function asText(object: unknown): string {
  try {
    // As JSON an error would be an empty record.
    return JSON.stringify(object instanceof Error ? describeFailure(object) : object, null, "\t") ?? "";
  } catch {
    return String(object); // it contains itself
  }
}
