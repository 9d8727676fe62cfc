/*
 * Lays out a picture with a row of two equally wide captions below it. The row's indent and width
 * are percentages of the box, so the captions follow the picture on a narrow screen.
 */
import { StyleSheet, View } from "react-native";
import { useAppContext } from "../../../../app/base/AppContext";
import { FinePrint, Image } from "../../../../ui";
import { ImageNames } from "../../../../ui/theme";

/** The foot of a check, with a caption under each of its two numbers. */
export function ExampleCheck() {
  // The routing number stands on the left. Each caption is also its React key, so the two texts
  // must differ.
  const { accountNumber, routingNumber } = useAppContext().labels.pharmacy.bankAccountForm.exampleCheck;
  return (
    <View style={styles.check}>
      <Image name={ImageNames.EXAMPLE_CHECK} style={styles.picture} />
      <View style={styles.captions}>
        {[routingNumber, accountNumber].map((caption) => (
          <View key={caption} style={styles.caption}>
            <FinePrint>{caption}</FinePrint>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * At the full 340, the row starts at 13.6 and is 238 wide, which leaves (238 - 6) / 2 = 116 for
 * each caption.
 */
const styles = StyleSheet.create({
  caption: { flex: 1 },
  captions: { columnGap: 6, flexDirection: "row", marginLeft: "4%", marginTop: 4, width: "70%" },
  check: { marginTop: 10, maxWidth: 340 },
  picture: { width: "100%" },
});
