import { AbstractAnalyticsService } from "./AbstractAnalyticsService";
import { AdobeAnalyticsReporter } from "./AdobeAnalyticsReporter";

const excludedPages: ReadonlyMap<string, readonly string[]> = new Map([
  ["Dashboard", ["Login"]],
  ["Login", ["Eligibility", "EmailAddress", "ReviewInformation", "SecurityQuestions", "UsernamePassword"]],
  ["ContactInfoEmailAddresses", ["ContactInfoEditEmailAddress"]],
  ["ContactInfoVoiceNumbers", ["ContactInfoEditVoiceNumbers"]],
]);

export class MedicaidAnalyticsService extends AbstractAnalyticsService {
  private stateLob = "";

  protected createAnalyticsReporter() {
    return new AdobeAnalyticsReporter(this);
  }

  customGeneralAnalyticsParameters() {
    return this.getStateLob();
  }

  excludePages() {
    return excludedPages;
  }

  /** The state of the member who signed in last; it stays after logout. */
  setStateLob(stateLob: string) {
    this.stateLob = stateLob;
  }

  getStateLob() {
    return `&a.state=${this.stateLob}`;
  }
}
