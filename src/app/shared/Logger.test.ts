/*
 * Checks which messages reach the console, in what form, and how little of an error goes to the
 * crash reporter. Each logger here has `development` off, so objects are written as text. The
 * console is mocked per test and restored afterwards, which keeps the call counts apart.
 */
import { crash } from "../../platform/crash";
import { getLogLevel, Logger, LogLevel } from "./Logger";

afterEach(() => jest.restoreAllMocks());

const spy = () => ({
  info: jest.spyOn(console, "info").mockImplementation(),
  warn: jest.spyOn(console, "warn").mockImplementation(),
});

test("writes what its level asks for, as text", () => {
  const { info, warn } = spy();
  const logger = new Logger(false, LogLevel.WARN);
  logger.info("hidden");
  logger.warn("caught exception in service executor:", { errorCode: "500" });
  expect(info).not.toHaveBeenCalled();
  expect(warn).toHaveBeenCalledWith('caught exception in service executor: {\n\t"errorCode": "500"\n}');

  new Logger(false, LogLevel.INFO).info("shown");
  // The space is always put between message and object, so it stays at the end when there is no
  // object.
  expect(info).toHaveBeenCalledWith("shown ");
});

test("tells what went wrong, but not the text that a parser could not read", () => {
  const { warn } = spy();
  const logger = new Logger(false, LogLevel.WARN);
  logger.warn("no profile", new Error("disk is full"));
  expect(warn.mock.lastCall?.[0]).toContain("disk is full");
  // `describeFailure` drops the message of a SyntaxError, since it quotes the input, here a name.
  logger.warn("no profile", new SyntaxError('"Ann" is not valid JSON'));
  expect(warn.mock.lastCall?.[0]).not.toContain("Ann");
});

test("survives an object that contains itself", () => {
  const { warn } = spy();
  const endless: Record<string, unknown> = {};
  // JSON.stringify throws on a cycle; the logger then falls back to String, so the line is still
  // written.
  endless.self = endless;
  new Logger(false, LogLevel.WARN).warn("endless", endless);
  expect(warn).toHaveBeenCalledTimes(1);
});

test("reports an error without its message", () => {
  const { warn } = spy();
  const report = jest.spyOn(crash, "reportError").mockImplementation();
  new Logger(false, LogLevel.WARN).error("Ann's order failed");
  // The reporter gets the same fixed text for every error, while the real message goes to the
  // console only.
  expect(report.mock.calls).toEqual([["constructor mode"]]);
  expect(warn).toHaveBeenCalledWith("Ann's order failed ");
});

test("takes WARN for an unknown level, and says so", () => {
  const { warn } = spy();
  expect(getLogLevel("INFO")).toBe("INFO");
  expect(warn).not.toHaveBeenCalled();
  // The lookup is case-sensitive, so the lower-case word is unknown and falls back to WARN.
  expect(getLogLevel("warn")).toBe("WARN");
  expect(warn).toHaveBeenCalledWith("log level is not configured correctly ~ trying to set to warn");
});
