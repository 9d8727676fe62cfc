import { widgetLanguage } from "../../platform/locale/widgetLanguage";
import { words } from "../language/words";

export interface ApiErrorResponse {
  data?: { errorCode?: string; serial?: string } | null;
  status?: number;
}

/** Texts by "err" and a code, by a bare code, or by a name that a screen gives its fallback. */
export type ErrorContent = Readonly<Record<string, string | undefined>>;

/** The text for a failed request: that of its business code, else of its status, else the default, else an apology. */
export function getBusinessErrorContent(
  response?: ApiErrorResponse | null,
  errorContent?: ErrorContent,
  defaultKey = "",
  statusKey?: string,
): string {
  const textOf = (key: string) => (typeof errorContent?.[key] === "string" ? errorContent[key] : undefined);
  const match = (code?: string | number) => (code ? textOf(`err${code}`) || textOf(String(code)) : undefined);
  const matched = match(response?.data?.errorCode) || match(statusKey || response?.status);
  return matched || (textOf(defaultKey) ?? words[widgetLanguage.value].unknownError);
}
