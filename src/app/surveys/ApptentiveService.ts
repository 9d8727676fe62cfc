import { surveys } from "../../platform/surveys";
import type { AppContextInterface, SurveyService } from "../base/AppContextInterface";

/** Tells the survey SDK of the app's events; the SDK decides whether a survey is due. */
export class ApptentiveService implements SurveyService {
  constructor(private readonly appContext: Pick<AppContextInterface, "logger">) {}

  launchSurvey(event: string) {
    const { logger } = this.appContext;
    if (!surveys.sdk) return logger.info(`this build has no survey SDK for the event ${event}`);
    surveys.sdk.engage(event).catch((failure) => logger.warn("unable to launch survey", failure));
  }
}
