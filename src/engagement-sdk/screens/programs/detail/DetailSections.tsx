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

export function DetailSections({ onPressLink, sections }: Props) {
  const { infoContainer, rule } = useStyles().programs.programDetail;
  return (
    <Each of={sections}>
      {({ bulletList, description, infoList, note, postDescription, title }, index) => (
        <>
          <Section description={description} size="small" title={title}>
            <Bullets texts={bulletList} />
            <Each of={infoList}>
              {({ header, infoItems }) => (
                <View style={infoContainer}>
                  <Section size="medium" title={header}>
                    <LinkRows links={infoItems} onPress={onPressLink} />
                  </Section>
                </View>
              )}
            </Each>
            {postDescription ? <BodyCopy>{postDescription}</BodyCopy> : null}
            {note ? <FootNote>{note}</FootNote> : null}
          </Section>
          {index === 0 && <HorizontalRule styleOverrides={{ horizontalRule: rule }} />}
        </>
      )}
    </Each>
  );
}
