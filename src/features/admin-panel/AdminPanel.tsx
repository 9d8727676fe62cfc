import { BaseComponent } from "../../app/base/BaseComponent";
import { FeatureNames } from "../../app/features/FeatureNames";
import type { ServiceEndpoint } from "../../network/endpoints";
import type { SampleAnswers } from "../../network/mock-contract";
import { AdminPanelView } from "./AdminPanelView";

interface State {
  /** The position of the switch for all requests. It doesn't follow the single ones. */
  isMockAll: boolean;
}

/** Lets testers choose what sample data answers. The changes are the context's own and gone at the next start. */
export class AdminPanel extends BaseComponent<object, State> {
  state = { isMockAll: false };

  /** No build has the panel without them. */
  private get sampleAnswers() {
    return this.appContext.sampleAnswers as SampleAnswers;
  }

  private get services() {
    return this.sampleAnswers.config.mockConfig;
  }

  private get is2fa() {
    return this.features.isRendered(FeatureNames.TWO_FACTOR_AUTHENTICATION);
  }

  private onToggleMockMode = () => {
    const { appContext, logger } = this;
    logger.info("TOGGLING MOCK MODE - mockMode = ", appContext.mockMode);
    appContext.mockMode = !appContext.mockMode;
    this.startAnew();
    logger.info("\tADMIN APP CONTEXT MOCK MODE = ", appContext.mockMode);
  };

  private onToggleAllServicesMocked = () => {
    const isMockAll = !this.state.isMockAll;
    for (const service of this.services.keys()) this.services.set(service, isMockAll);
    this.setState({ isMockAll });
    this.startAnew();
  };

  private onToggleIsServiceMocked = (service: ServiceEndpoint) => {
    const isMocked = !this.services.get(service);
    this.logger.info(`toggling service ${service.name} - changing to ${isMocked}`);
    this.services.set(service, isMocked);
    this.startAnew();
  };

  private onToggle2fa = () => this.appContext.features.setRendered(FeatureNames.TWO_FACTOR_AUTHENTICATION, !this.is2fa);

  /** The gateway can ask for a second factor only while the app knows one. */
  private onToggleSecondFactorAsked = () => {
    const { signIn } = this.sampleAnswers;
    signIn.asksSecondFactor = !signIn.asksSecondFactor;
    if (signIn.asksSecondFactor && !this.is2fa) this.onToggle2fa();
    this.startAnew();
  };

  private onToggleRenewalDue = () => {
    const { signIn } = this.sampleAnswers;
    signIn.isRenewalDue = !signIn.isRenewalDue;
    this.startAnew();
  };

  /** The next request finds services that have kept nothing. */
  private startAnew() {
    this.appContext.serviceExecutor = undefined;
    this.forceUpdate();
  }

  render() {
    return (
      <AdminPanelView
        is2fa={this.is2fa}
        isMockAll={this.state.isMockAll}
        isMockMode={this.appContext.mockMode}
        isRenewalDue={this.sampleAnswers.signIn.isRenewalDue}
        isSecondFactorAsked={this.sampleAnswers.signIn.asksSecondFactor}
        onToggle2fa={this.onToggle2fa}
        onToggleAllServicesMocked={this.onToggleAllServicesMocked}
        onToggleIsServiceMocked={this.onToggleIsServiceMocked}
        onToggleMockMode={this.onToggleMockMode}
        onToggleRenewalDue={this.onToggleRenewalDue}
        onToggleSecondFactorAsked={this.onToggleSecondFactorAsked}
        services={[...this.services]}
      />
    );
  }
}
