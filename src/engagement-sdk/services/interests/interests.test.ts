/*
 * Tests how long the member's interests are kept: past a refused save, but not past a successful
 * one, even when an older read is still open.
 */
import { inTurn, lateAnswer, startServices, withStatus } from "../testing/startServices";

const record = (code: string) => ({ interestTypes: [{ type: "Physical", interests: [{ code }] }] });

test("a read begun before a save doesn't bring the old choice back", async () => {
  const late = lateAnswer(record("old"));
  const { interestsService, sent } = startServices({ GET: inTurn(late, record("new")), PUT: withStatus(204) });
  const first = interestsService.getInterests();
  await interestsService.updateInterests({ ...record("new"), hasAnswered: true });
  // The old answer arrives after the save, when the holder it fills is no longer in use.
  late.arrive();
  await first;
  expect(await interestsService.getInterests()).toEqual(record("new"));
  expect(sent[1].body).toBe('{"hasAnswered":true,"interestTypes":[{"interests":[{"code":"new"}],"type":"Physical"}]}');
});

test("the record is kept over a refused save, and each caller gets its own content back", async () => {
  const { interestsService } = startServices({ GET: inTurn(record("kept"), record("other")), PUT: withStatus(409) });
  await interestsService.getInterests("first");
  await expect(interestsService.updateInterests(record("new"))).rejects.toMatchObject({ httpStatus: 409 });
  // The record is still the first answer, so no second read was sent; the content is the second
  // caller's.
  expect(await interestsService.getInterests("second")).toEqual({ ...record("kept"), content: "second" });
});
