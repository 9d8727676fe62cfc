/*
 * Looks up one safety tip by its code and lays out its details, each as a small section with
 * paragraphs, bullets, numbered lines and footnotes in that order. The tip's own title serves as
 * the page title.
 */
import { BodyCopy, FootNote } from "../../../../components";
import { useStyles } from "../../../core/hooks";
import type { PhgContent } from "../../../model/programs/PhgContent";
import { recordsOf } from "../../../utils/answers";
import { Bullets } from "../common/Bullets";
import { Each } from "../common/Each";
import { NotAvailable } from "../common/NotAvailable";
import { Paragraphs } from "../common/Paragraphs";
import { ProgramPage } from "../common/ProgramPage";
import { Section } from "../common/Section";

/** One safety tip. */
export function PhgPatientSafetyTips({ code, content }: { code?: string; content: PhgContent }) {
  const styles = useStyles().programs.phgProgramStyles;
  const tip = recordsOf(content.patientSafetyTips).find((each) => each.code === code);
  // This return has to stay below useStyles, since React needs the same hooks to run in each
  // render, whether or not the tip is found.
  if (!tip) return <NotAvailable />;
  // Numbers come from the position in numberList, not from a count of the lines shown: when the
  // second of three is left out, the others read 1 and 3.
  return (
    <ProgramPage styles={styles} title={tip.title}>
      <Each of={tip.details}>
        {({ bulletList, description, footNote, numberList, title }) => (
          <Section size="small" styles={{ container: styles.psItenContainer, title: styles.psTitle }} title={title}>
            <Paragraphs style={styles.psDescription} texts={description} />
            <Bullets style={styles.psBulletList} texts={bulletList} />
            <Each of={numberList}>
              {(text, index) => <BodyCopy style={styles.psNumberedList}>{`${index + 1}. ${text}`}</BodyCopy>}
            </Each>
            <Each of={footNote}>{(text) => <FootNote style={styles.psFootnote}>{text}</FootNote>}</Each>
          </Section>
        )}
      </Each>
    </ProgramPage>
  );
}
