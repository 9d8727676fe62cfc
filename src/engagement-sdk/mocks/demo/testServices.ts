/*
 * Asks the data and content services in a fixed order and logs what they return. Each call is
 * awaited before the next one starts, so the last entry in the log names the last step that
 * succeeded. Errors are not caught here, and the caller gets the rejection.
 */
import type { Services } from "../../services/defaultServices";
import type { EngagementLogger } from "../../utils/EngagementLogger";

/** Calls services one after another and writes each answer to the debug log. The first failure ends it. */
export async function testServices(services: Services, logger: EngagementLogger) {
  const { actionPlansContentService: planContent, healthNewsContentService: newsContent } = services;
  const log = (name: string, answer: unknown) => logger.debug(`IN THE DEMO ${name}!!!!`, answer);

  logger.debug("test button pressed");
  // The answer is awaited before log runs, so a call that fails leaves no entry of its own.
  log("Interests", await services.interestsService.getInterests());
  // Asked for once and logged twice, so thirteen calls give fourteen entries.
  const topics = await services.healthNewsService.getHealthNewsTopics();
  log("Health News Topics", topics);
  log("Health News Categories Content", await newsContent.getCategories());
  log("Health News Dashboard Content", await newsContent.getDashboard());
  log("Health News Explore Content", await newsContent.getExplore());
  log("Health News Saved List Content", await newsContent.getSavedList());
  log("Health News What's New Content", await newsContent.getWhatsNew());
  log("Health News Topics", topics);
  log("Interests Content", await services.interestsContentService.getInterestsContent());
  log("Action Plans", await services.actionPlansService.getActionPlanData());
  log("Action Content", await planContent.getContent());
  log("Action HN Videos", await planContent.getHNVideos());
  log("Action Video Component", await planContent.getVideoComponent());
  log("Programs Content", await services.programsContentService.getContent());
}
