/*
 * Gathers a program's phone numbers into one list below its opening hours. A press hands over the
 * number as the document has it, including any note, so onCall must make it callable.
 */
import { useContent, useStyles } from "../../../core/hooks";
import type { SelectedProgram } from "../../../model/programs/Program";
import { Each } from "../common/Each";
import { Section } from "../common/Section";
import { HourLines } from "./HourLines";
import { PhoneEntry } from "./PhoneEntry";

interface Props {
  alwaysShowTitle?: boolean;
  onCall: (number: string) => void;
  program: SelectedProgram;
}

/** The program's own number and those of its sections, under its hours. Nothing without a number. */
export function PhoneSection({ alwaysShowTitle, onCall, program: { content, phone, phoneHours } }: Props) {
  const { hoursOperationLabel } = useContent().programs.programDetail;
  const { phoneTitle } = useStyles().programs.programDetail;
  // The program's own number comes first, without a prefix. Entries without a number drop out, so
  // no program number and two sections, one with a number, give one entry.
  const entries = [{ phoneNumber: phone, phoneText: "" }, ...(content?.details ?? [])].flatMap(
    ({ phoneNumber, phoneText }) => (phoneNumber ? [{ number: phoneNumber, prefix: phoneText }] : []),
  );
  if (!entries.length) return null;
  const hasTitle = alwaysShowTitle || phoneHours.length > 0;
  // The content's own phone title goes before the general label.
  return (
    <Section
      styles={{ title: phoneTitle }}
      title={hasTitle ? content?.phoneContent?.title || hoursOperationLabel : undefined}
    >
      <HourLines lines={phoneHours} />
      <Each of={entries}>{(entry) => <PhoneEntry {...entry} onPress={() => onCall(entry.number)} />}</Each>
    </Section>
  );
}
