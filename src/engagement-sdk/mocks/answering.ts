import { wait } from "../utils/wait";

/** 200 to 299 ms, so that answers can overtake each other as real ones do. */
export const networkDelay = () => wait(Math.floor(200 + 100 * Math.random()));

export const jsonResponse = (answer: unknown) =>
  new Response(JSON.stringify(answer), { status: 200, statusText: "OK" });
