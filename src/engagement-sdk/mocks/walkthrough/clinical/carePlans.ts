/*
 * Answers the requests behind the care plan screens with a single sample plan, in the member's
 * language. Its goals are made from goalArticles, and the status of each lives in
 * member.goalStatuses: a post stores it there and the next request for the plan reads it back. The
 * article request looks up the same ids that the plan gives as topicId.
 */
import type { CarePlanContent, CarePlanProgram, CarePlanUpdate } from "../../../model/clinical/carePlans";
import { localized } from "../../payloads/localized";
import { contentDocument, onGet, onPost, type SampleRequest } from "../Answer";
import { goalArticles, linkedArticles, toHtml } from "./careArticles";
import { DISCHARGE_PROGRAM } from "./questionnaires";

const CARE_PLANS = "/fed/clinical/v1/careplans";

const carePlanContent = localized<CarePlanContent>((t) => ({
  content: {
    careplanDashboardCard: {
      accesibilityLabel: t("View Plan for your recovery", "Ver el plan para su recuperación"),
      card_title: t("Manage My Health", "Cuidar mi salud"),
      description: {
        text: t(
          "A few small goals help you heal at home and stay out of the hospital.",
          "Unas metas sencillas le ayudan a sanar en casa y a no volver al hospital.",
        ),
      },
      navigateBtnText: t("View Plan", "Ver el plan"),
    },
    goals: {
      description: {
        text: t(
          "Open a goal, read its short article, and mark it done when you are ready.",
          "Abra una meta, lea su breve artículo y márquela como hecha cuando quiera.",
        ),
      },
    },
    startPlan: {
      description: {
        text: t(
          "Thank you for checking in. We made a short plan for your first weeks at home.",
          "Gracias por responder. Preparamos un plan breve para sus primeras semanas en casa.",
        ),
      },
      navigateBtnText: t("View Plan", "Ver el plan"),
    },
  },
}));

/**
 * An article with id X becomes the intervention goal-X, and that same text is the key in
 * goalStatuses. Change the prefix in both places here, or the stored statuses no longer show. A
 * goal that the member has not touched has the status undefined.
 */
const dischargePlan = ({ member, t }: SampleRequest<unknown>): CarePlanProgram => ({
  programCode: DISCHARGE_PROGRAM,
  goal: [
    {
      goalCode: "RECOVERY",
      goalDescription: t("Recovery at Home", "Recuperación en casa"),
      intervention: t(goalArticles.EN, goalArticles.ES).map(({ id, title }) => ({
        actions: [{ actionDetail: [{ topicId: id }] }],
        interventionId: `goal-${id}`,
        interventionStatus: member.goalStatuses.get(`goal-${id}`),
        memberText: title,
      })),
    },
  ],
});

export const carePlanAnswers = [
  contentDocument("PELORA_CAREPLAN_RESOURCES_V1", carePlanContent),
  onGet("featureSet=CLINICAL", () => ({ features: ["CLINICALCAREPLAN", "CLINICALQUESTIONNAIRE"] })),
  onGet(CARE_PLANS, (request) => {
    // A request that names no program gets the discharge plan; any other code gets an empty list,
    // not an error.
    const { programCode = DISCHARGE_PROGRAM } = request.query;
    return { programList: programCode === DISCHARGE_PROGRAM ? [dischargePlan(request)] : [] };
  }),
  onPost<CarePlanUpdate>(CARE_PLANS, ({ body, member }) => {
    // Goals are flattened because statuses are kept by intervention id alone, so goalCode plays no
    // part. If an id comes twice, the last status stays.
    for (const { interventionId, interventionStatus } of body.goal.flatMap((goal) => goal.intervention)) {
      member.goalStatuses.set(interventionId, interventionStatus);
    }
    return {};
  }),
  onGet("/hwcontent/", ({ id, t }) => {
    const articles = [goalArticles, linkedArticles].flatMap(({ EN, ES }) => t(EN, ES));
    // With no match the answer is undefined. Goal articles come first in the list, so they win if
    // a linked article has the same id.
    const article = articles.find((each) => each.id === id);
    return article && { data: { pageHtml: { bodyHtml: toHtml(article) } } };
  }),
];
