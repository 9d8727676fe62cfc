/*
 * Renders the drawer that stands between a partner's tile and the partner itself. The caller owns
 * which partner is selected and whether the drawer shows; the texts and the actions come from a
 * view model of its own, "programBottomDrawer". Opening hours, email and call appear when the
 * partner has them, while the button to continue is there for each partner.
 */
import { View } from "react-native";
import { BottomDrawer } from "../../../../components";
import { useNavFocusEffect, useStyles } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";
import type { VendorProgram } from "../../../model/programs/Program";
import { Paragraphs } from "../common/Paragraphs";
import { ProgramButton } from "../common/ProgramButton";
import { Section } from "../common/Section";
import { getVendorHourLines } from "./getVendorHourLines";

interface Props {
  closeBottomDrawer: () => void;
  /**
   * Undefined until a partner has been picked; the empty default then gives no hours and no email
   * or call button.
   */
  program?: VendorProgram;
  show: boolean;
}

/** Before a member leaves for a partner: its hours, and the ways to reach it. */
export function ProgramBottomDrawer({ closeBottomDrawer, program = {}, show }: Props) {
  const [viewModel, { cmsContent, error, loading }] = useViewModel("programBottomDrawer");
  const styles = useStyles().programs.programBottomDrawer;
  useNavFocusEffect(() => void viewModel.load());
  // The caller already has a status of its own, so a failed or running load here just leaves the
  // drawer out.
  if (error || loading) return null;

  const texts = cmsContent?.vendorProgramsDrawer;
  // Hours are gathered from the partner's whole contact list, whereas the call button further down
  // looks at the first contact alone.
  const hourLines = getVendorHourLines(program, texts);
  // Wraps a button's action so that the drawer closes after it. The action runs first, while the
  // partner is still selected; if it throws, the drawer stays open.
  const andClose = (action: () => void) => () => {
    action();
    closeBottomDrawer();
  };

  return (
    <BottomDrawer onClosePressed={closeBottomDrawer} showing={show} showPelora title={texts?.title}>
      <View style={styles.rootContainer}>
        <Section description={texts?.description} title={texts?.subTitle} />
        {hourLines.length > 0 && (
          <Section size="medium" styles={{ container: styles.hoursContainer }} title={texts?.operationHoursTitle}>
            <Paragraphs texts={hourLines} />
          </Section>
        )}
        <View style={styles.buttonContainer}>
          <ProgramButton
            lnkText={texts?.continue}
            onPress={andClose(() => viewModel.onPressContinue(program, cmsContent))}
          />
          {program.email ? (
            <ProgramButton
              isSecondary
              lnkText={texts?.email}
              onPress={andClose(() => viewModel.onPressEmail(program))}
              styles={{ button: styles.calloutButtons }}
            />
          ) : null}
          {program.contact?.[0]?.phone_num ? (
            <ProgramButton
              isSecondary
              lnkText={texts?.call}
              onPress={andClose(() => viewModel.onPressCall(program))}
              styles={{ button: styles.calloutButtons }}
            />
          ) : null}
        </View>
      </View>
    </BottomDrawer>
  );
}
