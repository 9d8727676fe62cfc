/*
 * Draws the body of a program's detail page from the sections of its content document. Each
 * section keeps one order: title, description, bullets, groups of link rows, closing text and
 * footnote. Pressed rows go to the caller through onPressLink, so nothing is opened or tracked
 * here.
 */
import { View } from "react-native";
import { BodyCopy, FootNote, HorizontalRule } from "../../../../components";
import { useStyles } from "../../../core/hooks";
import type { ProgramDetailSection } from "../../../model/programs/ProgramsContent";
import type { SsoLink } from "../../../model/SsoPayload";
import { Bullets } from "../common/Bullets";
import { Each } from "../common/Each";
import { LinkRows } from "../common/LinkRows";
import { Section } from "../common/Section";

interface Props {
  onPressLink: (link: SsoLink) => void;
  sections: ProgramDetailSection[] | undefined;
}

/**
 * The rule follows only the entry at position 0, which sets the introduction apart from the rest.
 * Each keeps the positions of a list with gaps, so a list whose first entry is null gets no rule.
 */
export function DetailSections({ onPressLink, sections }: Props) {
  const styles = useStyles().programs.programDetail;
  return (
    <Each of={sections}>
      {({ bulletList, description, infoList, note, postDescription, title }, index) => (
        <>
          <Section
            description={description}
            size="small"
            styles={{ container: styles.detailContainer, description: styles.detailBody, title: styles.detailTitle }}
            title={title}
          >
            <Bullets texts={bulletList} />
            <Each of={infoList}>
              {({ header, infoItems }) => (
                <View style={styles.infoContainer}>
                  <Section size="medium" styles={{ title: styles.infoHeader }} title={header}>
                    <LinkRows links={infoItems} onPress={onPressLink} styles={{ row: styles.infoItemContainer }} />
                  </Section>
                </View>
              )}
            </Each>
            {postDescription ? <BodyCopy style={styles.detailBody}>{postDescription}</BodyCopy> : null}
            {note ? <FootNote style={styles.footNote}>{note}</FootNote> : null}
          </Section>
          {index === 0 && <HorizontalRule styleOverrides={{ horizontalRule: styles.rule }} />}
        </>
      )}
    </Each>
  );
}
