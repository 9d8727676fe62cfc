// The address forms of the health library. `serial` makes up the ids of its pages.
const LIBRARY = "library.example.org";
const SHELL = `${LIBRARY}/common/content/contentShell.aspx`;
/**
 * The start id for the forms that take none from their caller; full is given its own.
 */
const START = "StartID=10000001";

/**
 * Sixteen hexadecimal digits: serial 300 becomes 000000000000012c.
 */
const articlePath = (serial: number) => `/content/article/${serial.toString(16).padStart(16, "0")}.htm`;

/**
 * Paths only, to be passed to short or withHeader. nci pads to ten decimal digits, so 100 gives
 * 0000000100; the others add 1000.
 */
export const topicPaths = {
  nci: (serial: number) => `/content/hw/content/nci/ncicdr${String(serial).padStart(10, "0")}.htm`,
  special: (serial: number) => `/content/hw/content/special/abc${1000 + serial}.htm`,
  actionSet: (serial: number) => `/content/hw/content/actionset/ab${1000 + serial}.htm`,
};

export const libraryLinks = {
  article: (serial: number) => `https://${LIBRARY}${articlePath(serial)}`,
  // The start is the whole query, so "StartID" alone gives an address with a name and no value.
  articleWithStart: (serial: number, start = START) => `https://${LIBRARY}${articlePath(serial)}?${start}`,
  full: (serial: number, startId: number) =>
    `https://${SHELL}?url=${articlePath(serial)}&header=no&StartID=${startId}&EXID=sample_health_plans&Language=1`,
  short: (path: string, scheme = "https") => `${scheme}://${SHELL}?url=${path}`,
  withHeader: (path: string) => `https://${SHELL}?url=${path}&header=no&${START}`,
  // The one form with a lower-case shell path. Serial 0 gives page tv1000spec.htm and anchor
  // tv2000.
  withAnchor: (serial: number) =>
    `https://${SHELL.toLowerCase()}?url=/content/hw/content/special/tv${1000 + serial}spec.htm#tv${2000 + serial}&${START}`,
};
