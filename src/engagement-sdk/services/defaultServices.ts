/*
 * Builds the whole set of services around one context. Most need nothing but that context; the
 * content documents differ just in key and reader, so they share one small factory. Two services
 * are created ahead of the rest because others depend on them, and the same instances are also
 * part of the result. Each call makes new instances, so whatever a service keeps is tied to the
 * set it came from, and callers who should share it must share the set.
 */
import { asInAppContent } from "../model/actionPlans/inAppMessages";
import { asCarePlanContent } from "../model/clinical/carePlans";
import { asQuestionnaire } from "../model/clinical/questionnaires";
import { asCancerContent } from "../model/programs/CancerContent";
import { asPhgContent } from "../model/programs/PhgContent";
import { asProgramsContent, asStudentMvkContent } from "../model/programs/ProgramsContent";
import { asBadgesContent } from "../model/rewards/badges";
import { asRewardsCmsDocument } from "../model/rewards/RewardsCmsDocument";
import { asSelfReportingContent } from "../model/rewards/selfReporting";
import type { Reader } from "../utils/readers";
import { ActionPlansContentService } from "./actionPlans/ActionPlansContentService";
import { ActionPlansService } from "./actionPlans/ActionPlansService";
import { InAppService } from "./actionPlans/InAppService";
import { ActivityContentService } from "./activityContent/ActivityContentService";
import { ContentDocumentService } from "./ContentDocumentService";
import { CarePlanService } from "./clinical/CarePlanService";
import { ClinicalService } from "./clinical/ClinicalService";
import { CpccService } from "./clinical/CpccService";
import { DeviceIntegrationService } from "./devices/DeviceIntegrationService";
import { ContentHubService } from "./healthNews/ContentHubService";
import { HealthNewsContentService } from "./healthNews/HealthNewsContentService";
import { HealthNewsService } from "./healthNews/HealthNewsService";
import { InterestsContentService } from "./interests/InterestsContentService";
import { InterestsService } from "./interests/InterestsService";
import { ProgramsService } from "./programs/ProgramsService";
import { BadgesService } from "./rewards/BadgesService";
import { BexService } from "./rewards/BexService";
import { RewardsService } from "./rewards/RewardsService";
import { SelfReportingService } from "./rewards/SelfReportingService";
import type { ServiceContext } from "./ServiceContext";

/**
 * Derived from the function below, so a service added to the returned object, or renamed there,
 * changes this type without a second edit.
 */
export type Services = ReturnType<typeof defaultServices>;

/** A new set of services, with nothing kept yet. Building it sends nothing. */
export function defaultServices(context: ServiceContext) {
  // The document's type is inferred from `read`, so each entry below is typed by its reader alone.
  // Key and reader must belong together: the compiler can't tell when a key is paired with the
  // reader of another document.
  const document = <Document extends object>(key: string, read: Reader<Document>) =>
    new ContentDocumentService(context, key, read);
  // Created before the returned object because `actionPlansService` takes it too. Passing this
  // instance, not a second one, means that the content which callers read directly and the content
  // behind the plans come from the same service.
  const actionPlansContentService = new ActionPlansContentService(context);
  // Shared in the same way: `selfReportingService` works with the very instance that callers get
  // as `bexService`, so any state in it is common to both.
  const bexService = new BexService(context);
  return {
    actionPlansContentService,
    actionPlansService: new ActionPlansService(context, actionPlansContentService),
    activityContentService: new ActivityContentService(context),
    bexService,
    badgesContentService: document("ENGAGE_BADGES_V1", asBadgesContent),
    badgesService: new BadgesService(context),
    cancerContentService: document("CANCER_RN_V1", asCancerContent),
    carePlanContentService: document("PELORA_CAREPLAN_RESOURCES_V1", asCarePlanContent),
    carePlanService: new CarePlanService(context),
    clinicalService: new ClinicalService(context),
    contentHubService: new ContentHubService(context),
    cpccService: new CpccService(context),
    deviceIntegrationService: new DeviceIntegrationService(context),
    healthNewsService: new HealthNewsService(context),
    healthNewsContentService: new HealthNewsContentService(context),
    interestsService: new InterestsService(context),
    interestsContentService: new InterestsContentService(context),
    phgContentService: document("PHG_RN_V1", asPhgContent),
    programsContentService: document("ENGAGE_PROGRAMS_V1", asProgramsContent),
    programsService: new ProgramsService(context),
    questionDetailService: document("ENGAGE_CLINICAL_V1", asQuestionnaire),
    rewardsContentService: document("ENGAGE_REWARDS_V1", asRewardsCmsDocument),
    rewardsService: new RewardsService(context),
    selfReportingContentService: document("ENGAGE_SELF_REPORTING_V1", asSelfReportingContent),
    selfReportingService: new SelfReportingService(context, bexService),
    studentMvkService: document("STUDENT_MVK_MODAL", asStudentMvkContent),
    inAppContentService: document("RN_EngageMessaging", asInAppContent),
    inAppService: new InAppService(context),
  };
}
