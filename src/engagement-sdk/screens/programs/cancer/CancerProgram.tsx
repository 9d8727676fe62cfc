/*
 * Shows the cancer program page from content that the view model loads. Until that content is
 * there, and whenever a load is running or has failed, a status takes the place of the whole page.
 * Its sections follow the order of the markup, and the chosen cancer option lives in the view
 * model, not here. Links from buttons, rows and running text all leave through the one open
 * function.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { BodyCopyWithLinks, SelectList } from "../../../../components";
import { useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useViewModel } from "../../../core/useViewModel";
import type { CancerTipDetail } from "../../../model/programs/CancerContent";
import type { SsoPayload } from "../../../model/SsoPayload";
import { recordsOf, textOf } from "../../../utils/answers";
import { toSsoPayload } from "../../../view-models/programs/ssoPayloads";
import { Each } from "../common/Each";
import { LinkRows } from "../common/LinkRows";
import { Paragraphs } from "../common/Paragraphs";
import { ProgramButton } from "../common/ProgramButton";
import { ProgramPage } from "../common/ProgramPage";
import { ProgramsStatus } from "../common/ProgramsStatus";
import { Section } from "../common/Section";

export function CancerProgram({ programId }: { programId?: string }) {
  const [viewModel, state] = useViewModel("cancerProgram");
  const { cancerOptions, cmsContent, error, loading, program, selectedCancerOption } = state;
  const styles = useStyles().programs.cancerProgram;
  // Tracks the view and starts the load on mounting, and again when programId changes. Tracking
  // doesn't wait for the load, so a visit counts even if the load fails.
  useEffect(() => {
    viewModel.track(EngagementRoutes.CANCER_PROGRAM, "view");
    void viewModel.load(programId);
  }, [programId, viewModel]);

  // The effect runs only after the first render, when neither error nor loading need be set yet;
  // the test for cmsContent covers that moment. It also lets the code below read the content
  // without null checks. A reload uses the same programId as the effect.
  if (error || loading || !cmsContent)
    return <ProgramsStatus error={error} onReload={() => viewModel.load(programId)} />;

  // Stands after the early return, as cmsContent may be missing before it. No hook may be added
  // from here on, since it would be skipped while the status is shown.
  const { cancerMenu, comprehensionDetails, details, infoList, moreTips, title } = cmsContent;
  // Turns a link of the content into a sign-on payload and hands it over together with the current
  // program. The link may be undefined, so the callers needn't check for it.
  const open = (link?: SsoPayload) => viewModel.handleSsoLinks(toSsoPayload(link), program);

  // Tag links are reduced to the three fields that the text component is given. Its press handler
  // is open, so a link inside a tip takes the same way as a button.
  const renderTip = ({ description, tagLinks }: CancerTipDetail) => (
    <BodyCopyWithLinks
      links={recordsOf(tagLinks).map(({ linkData, tag, text }) => ({ linkData, tag, text }))}
      onPressLink={open}
      text={textOf(description)}
    />
  );

  // The comprehension and menu sections are left out when the content lacks them, while the lists
  // are handed to Each as they come. In the menu, selecting an option only reports it to the view
  // model. The button below then passes the selected option along with the menu's filterList, so
  // the choice and the opening are two separate steps.
  return (
    <ProgramPage image={program?.content?.largeImage} styles={styles} title={title}>
      <Each of={details}>
        {(section) => (
          <Section size="small" styles={{ container: styles.subSectionsContainer }} title={section.title}>
            <Paragraphs texts={section.description} />
          </Section>
        )}
      </Each>
      {comprehensionDetails && (
        <Section description={comprehensionDetails.description} title={comprehensionDetails.title}>
          <View style={styles.comprehensionDetailLinksContainer}>
            <Each of={comprehensionDetails.links}>
              {(link) => (
                <ProgramButton
                  isSecondary
                  lnkText={link.title}
                  onPress={() => open(link)}
                  styles={{ button: styles.comprehensionDetailLink }}
                />
              )}
            </Each>
          </View>
        </Section>
      )}
      {cancerMenu && (
        <Section styles={{ container: styles.cancerOptionContainer }} title={cancerMenu.headerTitle}>
          <SelectList
            items={cancerOptions}
            onSelectItem={(option) => viewModel.onPressCancerOption(option)}
            selectedItem={selectedCancerOption}
            styleOverrides={{ rootContainer: styles.cancerOptionSelectList }}
          />
          <ProgramButton
            lnkText={cancerMenu.buttonText}
            onPress={() => viewModel.onPressViewCancerOption(selectedCancerOption, cancerMenu.filterList)}
            styles={{ button: styles.cancerOptionButton }}
          />
        </Section>
      )}
      <Each of={infoList}>
        {(group) => (
          <Section styles={{ title: styles.infoListTitle }} title={group.sectionTitle}>
            <Each of={group.details}>
              {(entry) => (
                <Section
                  description={entry.description}
                  size="small"
                  styles={{ description: styles.infoListDescription, title: styles.infoListSubTitle }}
                  title={entry.title}
                >
                  <LinkRows links={entry.links} onPress={open} styles={{ title: styles.infoListLink }} />
                </Section>
              )}
            </Each>
          </Section>
        )}
      </Each>
      <Each of={moreTips}>
        {(group) => (
          <Section styles={{ title: styles.moreTipTitle }} title={group.header}>
            <Each of={group.details}>{renderTip}</Each>
          </Section>
        )}
      </Each>
    </ProgramPage>
  );
}
