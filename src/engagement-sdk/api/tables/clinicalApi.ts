/*
 * Describes the requests for questionnaires, member emails and appointment slots as three tables,
 * each for a client of its own. Reads mostly turn the JSON into a record through the clinical
 * model's readers. Writes either hand the response back or accept an empty answer, so their
 * callers must not count on a record.
 */
import { asSlotList } from "../../model/clinical/appointments";
import { asEligibleQuestionnaires, asQuestionnaire } from "../../model/clinical/questionnaires";
import { listOf, recordOf } from "../../utils/readers";
import type { Operations } from "../createClient";
import { json, jsonIfAny, raw } from "../send";
import { CLINICAL, TCP } from "./paths";

/**
 * Serves the detail and the save as it stands, and the opt-out as a prefix, so `qId` is required
 * in those three rows.
 */
const QUESTIONNAIRE = `${CLINICAL}/questionnaires/{qId}` as const;

/**
 * The opt-out sends JSON without a "Content-Type" from the table; a caller who needs one has to
 * pass it in the options. Without a `body` parameter both writes send "{}".
 */
export const QuestionnaireApi = {
  questionnaireControllerEligibleQuestionnaires: {
    method: "GET",
    path: `${CLINICAL}/questionnaires`,
    query: ["cached"],
    read: json(asEligibleQuestionnaires),
  },
  questionnaireControllerQuestionnaireDetail: {
    method: "GET",
    path: QUESTIONNAIRE,
    query: ["cached", "isRx"],
    read: json(asQuestionnaire),
  },
  questionnaireControllerQuestionnaireOptout: {
    method: "POST",
    path: `${QUESTIONNAIRE}/optout`,
    body: "jsonWithoutType",
    read: raw,
  },
  questionnaireControllerQuestionnaireSave: {
    method: "POST",
    path: QUESTIONNAIRE,
    query: ["isRx"],
    body: "json",
    read: raw,
  },
} as const satisfies Operations;

const PROFILE = `${TCP}/profile/member` as const;
/**
 * One address for creating, reading, changing and deleting an email; the method alone decides
 * which happens.
 */
const EMAIL = `${PROFILE}/{mbrUid}/email` as const;

/**
 * Only the primary email is parsed here. The other rows return the response once it is known not
 * to be a web page, so the caller of the dependents' list has to parse its body itself.
 */
export const EmailApi = {
  emailControllerCreateAdultDependentsEmail: { method: "POST", path: `${PROFILE}/membersEmail`, read: raw },
  emailControllerCreatePrimaryEmail: { method: "POST", path: EMAIL, body: "json", read: raw },
  emailControllerDeleteNonRegisteredAdultDependentsEmail: { method: "DELETE", path: EMAIL, body: "json", read: raw },
  emailControllerGetNonRegisteredAdultDependents: {
    method: "GET",
    path: `${PROFILE}/{mbrUid}/nonregisteredDependents`,
    read: raw,
  },
  emailControllerGetPrimaryEmail: {
    method: "GET",
    path: EMAIL,
    read: json(recordOf<{ email?: { emailAddress?: string }[] }>({ email: listOf(recordOf({})) })),
  },
  emailControllerUpdatePrimaryEmail: { method: "PUT", path: EMAIL, body: "json", read: raw },
  emailControllerValidateMemberEmail: {
    method: "POST",
    path: `${PROFILE}/validateUniqueEmail`,
    body: "json",
    read: raw,
  },
} as const satisfies Operations;

/**
 * Booking, cancelling and updating share this path, so the slot's id is required for each of them.
 */
const APPOINTMENT = `${CLINICAL}/cpcc/appointment/{slotId}` as const;

/**
 * Open slots need an `appointmentType`, while for booked appointments it is an optional filter;
 * `endDate` is optional in both. The three writes resolve to `undefined` on an empty answer, but
 * reject when text that is not JSON comes back, even with status 200.
 */
export const SlotApi = {
  slotControllerAppointment: {
    method: "GET",
    path: `${CLINICAL}/cpcc/appointments`,
    query: ["timezone", "appointmentType", "startDate", "endDate", "status"],
    required: ["timezone", "startDate", "status"],
    read: json(asSlotList),
  },
  slotControllerSlot: {
    method: "GET",
    path: `${CLINICAL}/cpcc/slots`,
    query: ["timezone", "appointmentType", "startDate", "endDate", "status", "size", "noOfDays"],
    required: ["timezone", "appointmentType", "startDate", "status"],
    read: json(asSlotList),
  },
  slotControllerBookAppointment: { method: "POST", path: APPOINTMENT, body: "jsonWithoutType", read: jsonIfAny },
  slotControllerCancelAppointment: { method: "DELETE", path: APPOINTMENT, body: "jsonWithoutType", read: jsonIfAny },
  slotControllerUpdateAppointment: { method: "PUT", path: APPOINTMENT, body: "json", read: jsonIfAny },
} as const satisfies Operations;
