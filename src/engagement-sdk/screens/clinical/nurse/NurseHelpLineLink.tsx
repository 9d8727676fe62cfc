/*
 * Shows the link to the nurse line, or nothing while `showLink` is false. What a press does is
 * left to the caller.
 */
import { View } from "react-native";
import { BodyLink } from "../../../../components";
import { useContent, useStyles } from "../../../core/hooks";

interface Props {
  /** White, for the welcome page's picture. */
  isWelcomeView?: boolean;
  onPress: () => void;
  showLink: boolean;
}

export function NurseHelpLineLink({ isWelcomeView, onPress, showLink }: Props) {
  const { needHelpLink } = useContent().questionnaire.nurseHelpLineLinkContent;
  const styles = useStyles().nurseHelpLineLink;
  // Must stay below the hooks. React needs the same hooks in each render, and `showLink` can
  // change between two of them.
  if (!showLink) return null;
  return (
    <View style={styles.helplineView}>
      <BodyLink
        accessibilityLabel={needHelpLink}
        onPress={onPress}
        styleOverrides={{ bodyLink: isWelcomeView ? styles.welcomeLinkContainer : styles.linkContainer }}
      >
        {needHelpLink}
      </BodyLink>
    </View>
  );
}
