import type { ReactNode } from "react";
import { BaseComponent } from "../../app/base/BaseComponent";
import { reportBug } from "../../app/shared/reportBug";
import { ScreenFocus } from "../../ui/headers/ScreenFocus";
import { LoadFailure } from "./LoadFailure";

interface Props {
  /** Not called before a load has succeeded. */
  children: () => ReactNode;
  /** Rejects when a request has failed without which the children would show a wrong value. */
  load: () => Promise<unknown>;
  /** What the member reads after a failure. */
  message: string;
}

/** Loads whenever its screen comes to the front. Only the first load can fail visibly: later ones leave the children. */
export class LoadOnFocus extends BaseComponent<Props, { status?: "failed" | "loaded" }> {
  state: { status?: "failed" | "loaded" } = {};

  private load = () =>
    this.props.load().then(
      () => this.setState({ status: "loaded" }),
      (failure) => {
        reportBug(failure);
        this.setState(({ status = "failed" }) => ({ status }));
      },
    );

  render() {
    const { children, message } = this.props;
    const { status } = this.state;
    return (
      <>
        <ScreenFocus onFocus={this.load} />
        {status === "loaded" && children()}
        {status === "failed" && <LoadFailure message={message} onPressRetry={this.load} />}
      </>
    );
  }
}
