/** A build with a crash-reporting service sets `send` at start; without one a report only reaches the console. */
export const crashReporter = {
  send: (text: string): void => console.info("No crash reporter is set. Report:", text),
};
