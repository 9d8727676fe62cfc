import type { InAppContent } from "../model/actionPlans/inAppMessages";
import type { CarePlanContent } from "../model/clinical/carePlans";
import type { Questionnaire } from "../model/clinical/questionnaires";
import type { CancerContent } from "../model/programs/CancerContent";
import type { PhgContent } from "../model/programs/PhgContent";
import type { ProgramsContent, StudentMvkContent } from "../model/programs/ProgramsContent";
import type { BadgesContent } from "../model/rewards/badges";
import type { RewardsCmsDocument } from "../model/rewards/RewardsCmsDocument";
import type { SelfReportingContent } from "../model/rewards/selfReporting";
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

export type Services = ReturnType<typeof defaultServices>;

/** A new set of services, with nothing kept yet. Building it sends nothing. */
export function defaultServices(context: ServiceContext) {
  const document = <Document extends object>(key: string) => new ContentDocumentService<Document>(context, key);
  const actionPlansContentService = new ActionPlansContentService(context);
  const bexService = new BexService(context);
  return {
    actionPlansContentService,
    actionPlansService: new ActionPlansService(context, actionPlansContentService),
    activityContentService: new ActivityContentService(context),
    bexService,
    badgesContentService: document<BadgesContent>("ENGAGE_BADGES_V1"),
    badgesService: new BadgesService(context),
    cancerContentService: document<CancerContent>("CANCER_RN_V1"),
    carePlanContentService: document<CarePlanContent>("PELORA_CAREPLAN_RESOURCES_V1"),
    carePlanService: new CarePlanService(context),
    clinicalService: new ClinicalService(context),
    contentHubService: new ContentHubService(context),
    cpccService: new CpccService(context),
    deviceIntegrationService: new DeviceIntegrationService(context),
    healthNewsService: new HealthNewsService(context),
    healthNewsContentService: new HealthNewsContentService(context),
    interestsService: new InterestsService(context),
    interestsContentService: new InterestsContentService(context),
    phgContentService: document<PhgContent>("PHG_RN_V1"),
    programsContentService: document<ProgramsContent>("ENGAGE_PROGRAMS_V1"),
    programsService: new ProgramsService(context),
    questionDetailService: document<Questionnaire>("ENGAGE_CLINICAL_V1"),
    rewardsContentService: document<RewardsCmsDocument>("ENGAGE_REWARDS_V1"),
    rewardsService: new RewardsService(context),
    selfReportingContentService: document<SelfReportingContent>("ENGAGE_SELF_REPORTING_V1"),
    selfReportingService: new SelfReportingService(context, bexService),
    studentMvkService: document<StudentMvkContent>("STUDENT_MVK_MODAL"),
    inAppContentService: document<InAppContent>("RN_EngageMessaging"),
    inAppService: new InAppService(context),
  };
}
