/*
 * Runs the app with one extra route that holds a flow's screens. The first request for the login
 * page signs in a sample member, loads the content, prepares the flow and then answers with the
 * flow's route. After that, actions are looked up in the flow's own table first and in the app's
 * table second.
 */
import { ZelbronaAppContext } from "../../brand/ZelbronaAppContext";
import { ZelbronaNavigationHandler } from "../../brand/ZelbronaNavigationHandler";
import { loadMemberContent } from "../../features/sign-in/shared/loadMemberContent";
import { LoginActions } from "../../navigation/actions";
import { createSwitch } from "../../navigation/tree/createNavigators";
import type { Navigator } from "../../navigation/tree/Navigator";
import { LOGIN } from "../../network/endpoints";
import type { Flow } from "./Flow";

const FLOW_ROUTE = "GalleryFlow";

/** The real context, with a flow beside the app's own routes. An action that leaves the flow leads into the app. */
export class FlowContext extends ZelbronaAppContext {
  private routeTree?: Navigator;

  /**
   * The flow is assigned after super() returns, so code run by the parent's constructor can't read
   * it yet.
   */
  constructor(readonly flow: Flow) {
    super();
  }

  getRootNavigator() {
    const { first, routes } = super.getRootNavigator();
    // Built once, so repeated calls return the same tree and createStack isn't run again.
    this.routeTree ??= createSwitch(first, { ...routes, [FLOW_ROUTE]: this.flow.createStack(this) });
    return this.routeTree;
  }

  protected createNavigationHandler() {
    return new FlowNavigationHandler(this);
  }
}

class FlowNavigationHandler extends ZelbronaNavigationHandler {
  private hasOpened = false;

  constructor(private readonly context: FlowContext) {
    super(context);
  }

  protected getRouteName(action: string) {
    if (action === LoginActions.GO_TO_LOGIN && !this.hasOpened) return this.openFlow();
    return this.context.flow.routesByAction?.[action] ?? super.getRouteName(action);
  }

  /** The start leads past the login page. */
  private async openFlow() {
    const { context } = this;
    // Set before the first await, so that a second request for the login page during the sign-in
    // doesn't start another one.
    this.hasOpened = true;
    const payload = { password: "secret", username: "member" };
    const member = await context.getServiceExecutor().execute(LOGIN, { payload });
    // Must precede loadMemberContent, which reads the member's state from this context.
    await context.appStateActions.memberContext.setMemberContext(member);
    await loadMemberContent(context);
    await context.appStateActions.login.isLoggedIn(true);
    await context.flow.prepare?.(context);
    return FLOW_ROUTE;
  }
}
