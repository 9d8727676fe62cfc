// How quickly the long lists answer. To measure one more, add it to `lists`.
import { fillLoginPage } from "./fillLoginPage.mjs";

export const ITEMS = 500;

const button = (page, name) => page.getByRole("button", { name }).first();
const searchField = (page) => page.getByRole("searchbox");

// A step has `prepare`, which isn't timed, and `act`, one click or key that changes a text on the page. Both get the
// page and the number of the run.

/** Types the last letter of `text`, then takes it back, in turn. */
const typeLetter = (text) => ({
  prepare: (page, run) => searchField(page).fill(run % 2 ? text : text.slice(0, -1)),
  act: (page, run) => page.keyboard.press(run % 2 ? "Backspace" : text.at(-1)),
});

/** Applies two filters in turn. */
const changeFilter = (...names) => ({
  async prepare(page, run) {
    if (await searchField(page).count()) {
      await searchField(page).fill("");
      await searchField(page).blur();
    }
    await button(page, /^Filter$/).click();
    await page.getByRole("radio", { name: names[run % 2] }).click();
  },
  act: (page) => button(page, "Apply").click(),
});

/**
 * `request` names the request whose answer `lengthen` makes long. That function runs on the page, where `repeat(list,
 * change)` gives `ITEMS` copies of the list's items. `open` leads from the Home tab to the list.
 */
export const lists = {
  prescriptions: {
    request: "GET_PRESCRIPTIONS",
    lengthen: (answer, repeat) => ({
      ...answer,
      actionablePrescriptions: {
        prescriptions: repeat(answer.actionablePrescriptions.prescriptions, (index) => ({ uniqueRxId: `${index}` })),
      },
    }),
    async open(page) {
      await page.getByRole("tab", { name: /^Pharmacy,/ }).click();
      await button(page, "View Refills").waitFor();
      await button(page, /^All Prescriptions/).click();
      await page.getByText(/^\d{3} total/).waitFor();
    },
    steps: {
      "tap that adds to the cart": {
        async prepare(page, run) {
          if (run === 0) return;
          await page.waitForTimeout(500); // sooner, the app takes it for the second half of a double tap
          await button(page, /^Added/).click();
        },
        act: (page) => button(page, /^Add to cart/).click(),
      },
      "letter typed into the search": typeLetter("ce"),
      "changed filter": changeFilter("Last 30 Days", "12 Months"),
    },
  },
  orders: {
    request: "GET_ORDERS",
    lengthen: ({ ordersInfo }, repeat) => ({
      ordersInfo: repeat(ordersInfo, (index) => ({ orderNumber: `${index}` })),
    }),
    async open(page) {
      await page.getByRole("tab", { name: /^Pharmacy,/ }).click();
      await button(page, "View Refills").waitFor();
      await button(page, /^Order Status/).click();
      await page.getByText(/^\d{3} orders$/).waitFor();
    },
    steps: {
      "letter typed into the search": typeLetter("cel"),
      "changed filter": changeFilter("Last 30 Days", "12 Months"),
    },
  },
  claims: {
    request: "GET_CLAIMS_SUMMARY",
    lengthen: ({ claims }, repeat) => ({ claims: repeat(claims, () => ({ type: "Pharmacy Claim" })) }),
    async open(page) {
      await page.getByRole("tab", { name: /^Pharmacy,/ }).click();
      await button(page, "View Refills").waitFor();
      await button(page, /^Pharmacy Claims/).click();
      await page.getByText(/^\d{3} pharmacy claims$/).waitFor();
    },
    steps: { "changed filter": changeFilter("Last 30 Days", "12 Months") },
  },
};

function lengthenAnswers(request, lengthen, count) {
  const repeat = (list, change) =>
    Array.from({ length: count }, (_, index) => ({ ...list[index % list.length], ...change(index) }));
  // A service gives the same answer again until it is stale, and the lists count on that.
  const long = new Map();
  const executor = window.__bench.context.getServiceExecutor();
  const execute = executor.execute.bind(executor);
  executor.execute = async (endpoint, ...options) => {
    const answer = await execute(endpoint, ...options);
    if (endpoint.name !== request) return answer;
    if (!long.has(answer)) long.set(answer, lengthen(answer, repeat));
    return long.get(answer);
  };
}

/**
 * Runs on the page: from the next release of the mouse or press of a key to the end of the frame with new text, or
 * with the element that `selector` names.
 */
export function startClock(selector) {
  const before = document.body.textContent;
  window.__took = new Promise((resolve, reject) => {
    setTimeout(() => reject(new Error("Nothing rendered within 30 seconds")), 30000);
    const listening = new AbortController();
    const start = ({ timeStamp }) => {
      listening.abort();
      const afterFrame = () => {
        const took = performance.now() - timeStamp;
        if (selector ? document.querySelector(selector) : document.body.textContent !== before) resolve(took);
        else look();
      };
      const look = () => requestAnimationFrame(() => setTimeout(afterFrame));
      look();
    };
    for (const type of ["pointerup", "keydown"])
      addEventListener(type, start, { capture: true, signal: listening.signal });
  });
}

export async function openList(page, url, { lengthen, open, request }) {
  await fillLoginPage(page, url);
  await page.keyboard.press("Enter");
  await page.getByRole("tablist").waitFor();
  await page.evaluate(`(${lengthenAnswers})("${request}", ${lengthen}, ${ITEMS})`);
  await open(page);
}

/** Gives the milliseconds of each run, by step. */
export async function measureList(page, url, list, runs) {
  await openList(page, url, list);
  const times = {};
  for (const [title, { act, prepare }] of Object.entries(list.steps)) {
    times[title] = [];
    for (let run = 0; run < runs; run++) {
      await prepare(page, run);
      await page.waitForTimeout(800); // pages slide, and a list goes on rendering the rows below the screen
      await page.evaluate(startClock);
      await act(page, run);
      times[title].push(await page.evaluate(() => window.__took));
    }
  }
  return times;
}
