/*
 * Lays a second set of answers over the default table: three requests get a different answer and
 * eight more are added. All other answers, with the mutators and the data they edit, stay those of
 * the default table.
 */
import * as requests from "../../network/endpoints";
import {
  MOCK_MESSAGE_CENTER_STATUS,
  MOCK_MESSAGE_CENTER_SUBJECTS,
  MOCK_MESSAGE_CENTER_SUMMARY_INBOX,
  MOCK_MESSAGE_DETAILS,
  MOCK_NEW_REPLY_RESPONSE,
  mockGetAttachment,
  mockSaveAttachment,
} from "./fixtures/messageCenter";
import { MOCK_MEDICAID_CHECK_REGISTRATION_ELIGIBILITY_V2 } from "./fixtures/signIn";
import { MOCK_MEDICAID_GET_STATIC_CONTENT } from "./fixtures/staticContent";
import { getDefaultMockData } from "./getDefaultMockData";
import type { MockData } from "./MockData";

export function getMedicaidMockData(): MockData {
  // set returns the Map it was called on, so the chain ends with the very table that
  // getDefaultMockData built. That table is new on each call, which keeps these replacements out
  // of the default answers.
  return getDefaultMockData()
    .set(requests.CHECK_REGISTRATION_ELIGIBILITY_V2, () => MOCK_MEDICAID_CHECK_REGISTRATION_ELIGIBILITY_V2)
    .set(requests.GET_ATTACHMENT, mockGetAttachment)
    .set(requests.GET_STATIC_CONTENT, () => MOCK_MEDICAID_GET_STATIC_CONTENT)
    .set(requests.MESSAGE_CENTER_STATUS, () => MOCK_MESSAGE_CENTER_STATUS)
    .set(requests.MESSAGE_CENTER_SUBJECTS, () => MOCK_MESSAGE_CENTER_SUBJECTS)
    .set(requests.MESSAGE_CENTER_SUMMARY, () => MOCK_MESSAGE_CENTER_SUMMARY_INBOX)
    .set(requests.MESSAGE_DETAILS, () => MOCK_MESSAGE_DETAILS)
    .set(requests.NEW_MESSAGE, () => undefined)
    .set(requests.NEW_REPLY, () => MOCK_NEW_REPLY_RESPONSE)
    .set(requests.SAVE_ATTACHMENT, mockSaveAttachment)
    .set(requests.UPDATE_MESSAGE, () => undefined);
}
