/*
 * Draws its heading from shared state: `setHeaderVisibilityFor` on the view model records for each
 * kind of card whether it shows.
 */
import { View } from "react-native";
import { H3 } from "../../../components";
import { useContent, useStyles } from "../../core/hooks";
import { useViewModel } from "../../core/useViewModel";

/** The heading over the clinical cards, while one of them shows. */
export function ManageMyHealthHeader() {
  const [, { showHeader }] = useViewModel("manageMyHealthHeader");
  const { header } = useContent().questionnaire.clinicalContent;
  const styles = useStyles().manageMyHealthHeader;
  // One true entry is enough: with PDQ true and CMR false the heading stays. An empty record shows
  // nothing.
  if (!Object.values(showHeader).includes(true)) return null;
  return (
    <View style={styles.headerContainer}>
      <H3 styleOverrides={{ h3: styles.title }} testID={header}>
        {header}
      </H3>
    </View>
  );
}
