/*
 * Holds one fixed FHIR questionnaire: its rule for whom it applies to, its publishing data and its
 * questions. The rule is put together first and then placed in the ruleExpression extension. The
 * questions come from dischargeQuestions, of which only the EN list is used here.
 */
import { dischargeQuestions } from "./dischargeQuestions";
import { customExtension, FHIR, PLAN_CODES } from "./fhirAddresses";

/**
 * A FHIRPath expression whose three conditions must all hold. The third needs its parentheses,
 * because "and" binds more tightly than "or": without them, a lob of 'LOC' or 'NATL' would be
 * enough by itself, whatever the first two say. The name after "%" has to equal the name declared
 * in the memberCaseSnapshotContext extension below.
 */
const eligibility = [
  "%memberCaseSnapshot.mem_mng_prgm in ('CM')",
  "%memberCaseSnapshot.mmrt in ('X000006X')",
  "(%memberCaseSnapshot.lob = 'INDIV' or %memberCaseSnapshot.lob = 'LOC' or %memberCaseSnapshot.lob = 'NATL')",
].join(" and ");

/** A check-in after a hospital stay, as a FHIR R4 Questionnaire. */
export const clinicalContent = {
  resourceType: "Questionnaire",
  id: "Questionnaire_1185_36",
  meta: { profile: [`${FHIR}/StructureDefinition/Questionnaire`] },
  extension: [
    {
      url: customExtension("memberCaseSnapshotContext"),
      extension: [
        { url: "name", valueId: "memberCaseSnapshot" },
        { url: "type", valueCode: "MemberCaseSnapshot" },
        { url: "descripton", valueString: "The context supplies application-level information as the form's subject." },
      ],
    },
    {
      url: customExtension("ruleExpression"),
      valueExpression: {
        description: "questionnaire level rule expression",
        language: "text/fhirpath",
        expression: eligibility,
      },
    },
    { url: customExtension("ruleInfo"), extension: [{ url: "ruleid", valueInteger: 490 }] },
    {
      url: customExtension("targetPlatformInfo"),
      extension: [
        { url: "targetPlatform", valueString: "APP" },
        { url: "targetEnvironment", valueString: "DEV" },
        { url: "publishedOn", valueDateTime: "2021-03-19T17:36:31.687Z" },
      ],
    },
    { url: customExtension("createdBy"), valueString: "XX00001" },
    { url: customExtension("lastModifiedBy"), valueString: "anonymous" },
    { url: customExtension("createdDate"), valueDateTime: "2021-03-19T10:42:29+00:00" },
    { url: customExtension("lastModifiedDate"), valueDateTime: "2021-03-19T17:31:17+00:00" },
  ],
  identifier: [{ use: "official", system: PLAN_CODES, value: "Questionnaire_1185" }],
  name: "03/19_CM Postdischarge Checkup",
  status: "active",
  effectivePeriod: { start: "2021-03-19", end: "9999-12-31" },
  code: [{ system: PLAN_CODES, code: "1162", userSelected: true }],
  item: dischargeQuestions.EN,
};
