import { createContext, type ReactNode, useMemo, useState } from "react";
import { widgetLanguage } from "../../platform/locale/widgetLanguage";
import { words } from "../language/words";
import type { PageAlertProps } from "./PageAlert";

export interface PageAlertEntry extends PageAlertProps {
  id: string;
  /** Removes the entry, then calls the `onDismiss` that it was added with. */
  onDismiss: () => void;
}

interface Operations {
  /** Returns the new entry's id. */
  addAlert(alert: PageAlertProps): string;
  addError(error: Pick<PageAlertProps, "body" | "title">): string;
  clearAlerts(): void;
  /** Takes ids, not positions. */
  removeAlertByIndexs(ids: string[]): void;
}

export const PageAlertContext = createContext<Operations & { alerts: PageAlertEntry[] }>({
  addAlert: () => "",
  addError: () => "",
  alerts: [],
  clearAlerts() {},
  removeAlertByIndexs() {},
});

let nextId = 0;

function createOperations(change: (next: (alerts: PageAlertEntry[]) => PageAlertEntry[]) => void): Operations {
  const removeAlertByIndexs = (ids: string[]) => change((alerts) => alerts.filter(({ id }) => !ids.includes(id)));

  const addAlert = (alert: PageAlertProps) => {
    const id = String(nextId++);
    const onDismiss = () => {
      removeAlertByIndexs([id]);
      alert.onDismiss?.();
    };
    change((alerts) => [...alerts, { ...alert, id, onDismiss }]);
    return id;
  };

  return {
    addAlert,
    addError: ({ body, title = words[widgetLanguage.value].alert }) => addAlert({ body, title, type: "error" }),
    clearAlerts: () => change(() => []),
    removeAlertByIndexs,
  };
}

/** Holds the page alerts of the screens below it. It draws none: a screen renders a `PageAlert` per entry. */
export function PageAlertProvider({ children }: { children: ReactNode }) {
  const [alerts, setAlerts] = useState<PageAlertEntry[]>([]);
  const [operations] = useState(() => createOperations(setAlerts));
  const value = useMemo(() => ({ ...operations, alerts }), [alerts, operations]);
  return <PageAlertContext value={value}>{children}</PageAlertContext>;
}
