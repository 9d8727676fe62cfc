import { environment } from "../environment";

/** A random whole number below `limit`, as text, that isn't taken yet. Each further draw widens the range by one. */
export function freeId(limit: number, taken: unknown[]): string {
  for (let range = limit; ; range++) {
    const id = String(Math.floor(environment.random() * range));
    if (!taken.includes(id)) return id;
  }
}
