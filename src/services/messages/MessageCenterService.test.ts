/*
 * Checks the message center's requests and translations, then what it keeps between reads. Each
 * row of the table is one exchange: the call, the request it must send, the gateway's answer and
 * the expected result. The last two tests count the entries in `sent` instead, since a read served
 * from what is kept adds none.
 */
import {
  GET_ATTACHMENT,
  MESSAGE_CENTER_STATUS,
  MESSAGE_CENTER_SUBJECTS,
  MESSAGE_CENTER_SUMMARY,
  MESSAGE_DETAILS,
  NEW_MESSAGE,
  NEW_REPLY,
  SAVE_ATTACHMENT,
  UPDATE_MESSAGE,
} from "../../network/endpoints";
import { startServices } from "../testing/startServices";
import { testExchanges } from "../testing/testExchanges";

/**
 * With these templates the filled-in parameters show up in `sends`. An endpoint that has none here
 * appears under its own name, as in "GET MESSAGE_CENTER_SUBJECTS".
 */
const paths = {
  GET_ATTACHMENT: "files/{attachmentId}",
  MESSAGE_CENTER_SUMMARY: "messages?folder={folder}",
  MESSAGE_DETAILS: "messages/{messageUid}",
  NEW_REPLY: "messages/{messageUid}/reply",
};
/**
 * One file under the app's names and under the gateway's, for both directions: read from a thread
 * and sent with a new message.
 */
const attachment = { id: "a1", name: "card.pdf", size: 12, type: "PDF" };
const attachmentDto = { fileIdentifier: "a1", fileName: "card.pdf", fileSize: 12, fileType: "PDF" };
/**
 * The same moment as `date`: 22:16:30 at five hours behind UTC is 03:16:30 UTC on the next day.
 * The offset has no colon, and the date must be read all the same.
 */
const received = "2020-08-06T22:16:30-0500";
const date = new Date("2020-08-07T03:16:30Z");

// Some rows hold edge cases. The folder "other" is dropped from the summary, and the saved folder
// gives no `unread` although its answer has a count. The thread's second entry lacks sender and
// files, and gets an empty text and an empty list.
testExchanges(
  [
    {
      execute: MESSAGE_CENTER_SUMMARY,
      when: "of the inbox",
      sends: "GET messages?folder=inbox",
      answer: { messages: [{ folder: "other", from: "Plan", read: true, received, uid: "1" }], unreadCount: 2 },
      gives: { messages: [{ read: true, received: date, uid: "1" }], unread: 2 },
    },
    {
      execute: MESSAGE_CENTER_SUMMARY,
      when: "of another folder",
      payload: { inboxType: "saved" },
      sends: "GET messages?folder=saved",
      answer: { messages: [], unreadCount: 2 },
      gives: { messages: [] },
    },
    {
      execute: MESSAGE_DETAILS,
      payload: "1",
      sends: "GET messages/1",
      answer: {
        folder: "sent",
        thread: [{ body: "Hi", date: received, fileAttachments: [attachmentDto], from: " Plan " }, { date: received }],
        uid: "1",
      },
      gives: {
        folder: "sent",
        subject: "",
        thread: [
          { attachmentsInfo: [attachment], body: "Hi", date, from: "Plan" },
          { attachmentsInfo: [], date, from: "" },
        ],
        uid: "1",
      },
    },
    {
      execute: MESSAGE_CENTER_SUBJECTS,
      sends: "GET MESSAGE_CENTER_SUBJECTS",
      answer: { subjects: [{ id: "CTR119" }] },
      gives: { subjects: [{ id: "CTR119", name: "" }] },
    },
    {
      execute: NEW_MESSAGE,
      payload: { attachments: [attachment], body: "Hi", from: "Maria", subjectId: "CTR119" },
      sends: "POST NEW_MESSAGE",
      body: { attachments: [attachmentDto], body: "Hi", from: "Maria", subjectId: "CTR119" },
    },
    {
      execute: NEW_REPLY,
      payload: { body: "Hi", from: "Maria", uid: "1" },
      sends: "POST messages/1/reply",
      body: { body: "Hi", from: "Maria" },
      answer: { messageUid: "2" },
      gives: { messageUid: "2" },
    },
    {
      execute: SAVE_ATTACHMENT,
      payload: { base64EncodedFile: "QQ==" },
      sends: "POST SAVE_ATTACHMENT",
      body: { uploadFile: "QQ==" },
      answer: { dcn: "d1", status: "ok" },
      gives: "d1",
    },
    {
      execute: UPDATE_MESSAGE,
      payload: { read: true, uids: ["1"] },
      sends: "PUT UPDATE_MESSAGE",
      body: { read: true, uids: ["1"] },
    },
    {
      execute: GET_ATTACHMENT,
      payload: "a1",
      sends: "GET files/a1",
      answer: "QQ==",
      gives: "QQ==",
    },
  ],
  { paths },
);

test("a message is read once, until it is listed as unread, answered or changed", async () => {
  const { answer, execute, sent } = startServices({ paths });
  // Gives the number of requests that two reads of message 1 cause: 1 if its details had to be
  // read anew, 0 if they were still kept.
  const countReads = async () => {
    const before = sent.length;
    answer({ thread: [] });
    await execute(MESSAGE_DETAILS, "1");
    await execute(MESSAGE_DETAILS, "1");
    return sent.length - before;
  };
  expect(await countReads()).toBe(1);

  // Endpoint, payload and reply of the three events that must make the kept details stale. Their
  // order is free, because `countReads` leaves the message freshly kept after each.
  const changes = [
    [MESSAGE_CENTER_SUMMARY, undefined, { messages: [{ read: false, uid: "1" }] }],
    [NEW_REPLY, { uid: "1" }, {}],
    [UPDATE_MESSAGE, { uids: ["1"] }, {}],
  ] as const;
  for (const [endpoint, payload, reply] of changes) {
    answer(reply);
    await execute(endpoint, payload);
    expect(await countReads()).toBe(1);
  }

  // Listed as read, the message stays kept. The second answer would serve a needless request for
  // the details, which then shows in the count.
  answer({ messages: [{ read: true, uid: "1" }] }, { thread: [] });
  await execute(MESSAGE_CENTER_SUMMARY);
  // Taken after the summary, so that the summary's own request isn't counted.
  const before = sent.length;
  await execute(MESSAGE_DETAILS, "1");
  expect(sent).toHaveLength(before);
});

test("each folder has a count of its own, read once until a message changes", async () => {
  const { answer, execute, sent } = startServices();
  answer({ name: "inbox", unreadCount: 2 }, { name: "saved", unreadCount: 0 });
  expect(await execute(MESSAGE_CENTER_STATUS)).toEqual({ name: "inbox", unreadCount: 2 });
  expect(await execute(MESSAGE_CENTER_STATUS, "saved")).toEqual({ name: "saved", unreadCount: 0 });
  // Asking for the inbox by name must find what was kept when no folder was given, so three reads
  // make 2 requests.
  await execute(MESSAGE_CENTER_STATUS, "inbox");
  expect(sent).toHaveLength(2);

  // Even an update that names no message makes the counts stale: the update and the new read bring
  // the total from 2 to 4.
  await execute(UPDATE_MESSAGE, { uids: [] });
  await execute(MESSAGE_CENTER_STATUS);
  expect(sent).toHaveLength(4);
});
