import type { RequestOptions } from "../../api/EngagementFetch";
import { expectPart } from "../../api/errors";
import { type InAppMessage, NotificationStatus, NotificationType } from "../../model/actionPlans/inAppMessages";
import { pick, recordsOf } from "../../utils/answers";
import { apiDateOrStringToDateTime, diffDays, localDateToDate } from "../../utils/dates";
import { fillTemplate } from "../../utils/fillTemplate";
import { asFlag, asText, listOf, recordOf } from "../../utils/readers";
import { graphqlClient, type ServiceContext } from "../ServiceContext";

interface MessageAnswer extends Omit<InAppMessage, "notificationIntent" | "status"> {
  ntfctnIntent: NotificationType;
  stts?: InAppMessage["status"];
}

interface MemberMessaging {
  messages?: { msg?: MessageAnswer[] }[];
}

const asMessagingAnswer = recordOf<{ data?: { memberMessaging?: MemberMessaging } }>({
  data: recordOf({
    memberMessaging: recordOf({
      messages: listOf(
        recordOf({
          msg: listOf(
            recordOf({
              buttons: listOf(recordOf({})),
              isRead: (value) => asFlag(value) ?? asText(value),
              stts: recordOf({}),
            }),
          ),
        }),
      ),
    }),
  }),
});

/** A number of days, which the content gives as text. */
type DayLimit = string | number | undefined;

const DAYS_BEFORE_COUNTING = 14;

export class InAppService {
  private messaging?: MemberMessaging;

  constructor(private readonly context: ServiceContext) {}

  /** The nudge about action plans, if the member has one. The server is asked once. */
  async getActionPlanInAppData(query: string, options?: RequestOptions): Promise<InAppMessage | undefined> {
    this.messaging ??= await this.fetchMessaging(query, options);
    const messages = recordsOf(recordsOf(this.messaging.messages)[0]?.msg);
    const message =
      messages.length > 1 ? messages.find((each) => each.ntfctnIntent === NotificationType.NO_PROGRESS) : messages[0];
    return (
      message && {
        ...pick(message, "id", "header", "desc", "createdTms", "lastUpdatedTms", "isRead"),
        buttons: recordsOf(message.buttons),
        notificationIntent: message.ntfctnIntent,
        status: message.stts,
      }
    );
  }

  /** Whether a message is due. One that the member turned down comes back after the limit of its kind. */
  statusCheck(
    status: string | undefined,
    intent: string = NotificationType.NO_PROGRESS,
    days: number,
    npDaysLimit: DayLimit,
    ngnaDaysLimit: DayLimit,
  ): boolean {
    if (status !== NotificationStatus.RETRIGGER) {
      return status === NotificationStatus.INBOX || status === NotificationStatus.REMINDER;
    }
    return days > Number.parseFloat(`${intent === NotificationType.NO_PROGRESS ? npDaysLimit : ngnaDaysLimit}`);
  }

  /** Whole days between now and the start of the time stamp's day; 0 for what is no date. */
  getNumberOfDays(timestamp: string | undefined): number {
    const date = apiDateOrStringToDateTime(timestamp);
    return date ? diffDays(new Date(), localDateToDate(date)) : 0;
  }

  /** Puts an older plan's age in the place of the limit that the text names. */
  transformDesc(text: string, planStart: string | undefined, limit: DayLimit): string {
    const days = this.getNumberOfDays(planStart);
    return days > DAYS_BEFORE_COUNTING && limit ? fillTemplate(text, { [limit]: days }) : text;
  }

  private async fetchMessaging(query: string, options?: RequestOptions): Promise<MemberMessaging> {
    const { mbrUid, serviceEndpointPaths, globalOptions } = this.context.params;
    // The placeholder stands between the quotes of a GraphQL string.
    const escapedId = JSON.stringify(this.context.getLinkedMbrUid?.() || mbrUid || "").slice(1, -1);
    const { data } = await graphqlClient(this.context).query(
      { query: fillTemplate(query, { queryMcid: escapedId }) },
      asMessagingAnswer,
      serviceEndpointPaths.engageMessageGraphql,
      mbrUid,
      { ...options, ...globalOptions, query: { op: "membermessaging" } },
    );
    return expectPart(data?.memberMessaging, "memberMessaging");
  }
}
