export interface RequestPattern {
  /** A text must occur anywhere in the URL, in the same letter case. */
  path: string | RegExp;
  /** Without one, any method is taken. */
  method?: "GET" | "PUT" | "POST" | "DELETE";
}

export const takesRequest = ({ path, method }: RequestPattern, url: string, requestMethod: string): boolean =>
  (typeof path === "string" ? url.includes(path) : path.test(url)) && (!method || method === requestMethod);

/** The plan list, as against the paths below it. */
export const PLAN_LIST = /^[^?]*actionplans(\?|$)/;
