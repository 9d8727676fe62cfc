/*
 * Answers the requests around one sample in-app message: the labels for it, the message itself and
 * the feedback that ends it. The labels go out with a few extra keys that name buttons and
 * analytics values. The message is built from the same labels on request, and its intent, texts
 * and buttons depend on whether the member has an active plan at that moment. Posted feedback sets
 * a flag on the member, and from then on the message list comes back empty.
 */
import { dayjs } from "../../../platform/dates";
import { inAppContent } from "../payloads/actionPlans/inAppContent";
import type { Translate } from "../payloads/localized";
import { onGet, onPost } from "./Answer";
import { AWAITING_RATING } from "./plans";

const contentIn = (t: Translate) => t(inAppContent.EN, inAppContent.ES).default;

/**
 * A title and its status are separate things here: with a plan, both the yes button and the one
 * for a different plan carry the "yes" status, so whoever handles the answer has to tell them
 * apart by title.
 */
function message(t: Translate, hasPlan: boolean) {
  const { labels } = contentIn(t);
  const { yes, later, no } = labels.status;
  const button = (title: string, triggerStatus: string) => ({ title, triggerStatus });
  return hasPlan
    ? {
        ntfctnIntent: labels.goalSet,
        header: t("How is your plan going?", "¿Cómo va su plan?"),
        desc: t(
          "Your next step is waiting. Are you ready for it?",
          "Su siguiente paso le espera. ¿Quiere darlo ahora?",
        ),
        buttons: [
          button(labels.yesBtn, yes),
          button(labels.differentPlan, yes),
          button(labels.moreTime, no),
          button(labels.closeBtn, later),
        ],
      }
    : {
        ntfctnIntent: labels.noGoal,
        header: t("Ready for a change?", "¿Quiere hacer un cambio?"),
        desc: t(
          "An action plan gets you to a goal in five small steps. Would you like to pick one?",
          "Un plan de acción le lleva a una meta en cinco pequeños pasos. ¿Quiere elegir uno?",
        ),
        buttons: [
          button(labels.yesBtn, yes),
          button(labels.maybLater, later),
          button(labels.noBtn, no),
          button(labels.closeBtn, later),
        ],
      };
}

/** One in-app message, which fits whether the member follows a plan, until it is answered. */
export const messageAnswers = [
  onGet("RN_EngageMessaging", ({ t }) => {
    const { labels, query } = contentIn(t);
    const { nGnaAnalytics: noGoal, nPAnalytics: noProgress } = labels;
    // Spread after the labels in the answer, so a key here wins over a label of the same name.
    const forTheApp = {
      showView: "true",
      tryDifferent: labels.differentPlan,
      later: labels.maybLater,
      needMoreTime: labels.moreTime,
      planLevelFeedback: AWAITING_RATING,
      // Plain answers are looked up by their title.
      mobileAnalytics: {
        NGNA: { [labels.yesBtn]: noGoal.yes, later: noGoal.maybLater, Close: noGoal.close, No: noGoal.no },
        NP: {
          [labels.yesBtn]: noProgress.yes,
          different: noProgress.diffPlan,
          time: noProgress.needTime,
          Close: noProgress.close,
        },
      },
    };
    return { default: { labels: { ...labels, ...forTheApp }, query } };
  }),
  onPost("op=membermessaging", ({ member, t }) => {
    // Worked out at the time of the request, so the message is a day old whenever it is fetched.
    const sent = dayjs().subtract(1, "day").toISOString();
    const unread = {
      id: "sample-message",
      stts: { code: "Inbox", name: "Inbox" },
      createdTms: sent,
      lastUpdatedTms: sent,
      isRead: false,
    };
    // Once answered, the one `messages` entry stays and its `msg` list is empty.
    const msg = member.hasAnsweredMessage ? [] : [{ ...unread, ...message(t, member.activePlan !== undefined) }];
    return { data: { memberMessaging: { messages: [{ msg }] } } };
  }),
  onPost("message/notificationfeedback", ({ member }) => {
    member.hasAnsweredMessage = true;
    return {};
  }),
];
