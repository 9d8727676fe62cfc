export interface AlertService {
  /** A message that the system draws, also when the app can't. Resolves when the member has closed it. */
  show(title: string, message: string, button: string): Promise<void>;
  /** The same with two buttons. Resolves with whether the member chose `confirm`. */
  ask(title: string, message: string, cancel: string, confirm: string): Promise<boolean>;
}
