import { type ReactNode, useContext } from "react";
import { Image, StyleSheet, Text, View } from "react-native";
import type { Style } from "../../../components/theme/sheet";
import { ScreenHeading } from "../../../platform/accessibility/ScreenHeading";
import { Touchable } from "../../../platform/interaction/Touchable";
import type { pictureHeader } from "../../styles/mixins";
import { useImages, useStyles } from "../hooks";
import { useWords } from "../words";

interface Props {
  /** Without it there is no arrow. */
  onPressBack?: () => void;
  right?: ReactNode;
  /** Laid over the slice `common.header`. */
  styles?: Partial<Record<keyof ReturnType<typeof pictureHeader>, Style>>;
  title?: string;
}

/** Back arrow and title in white, for a dark ground. The screen reader goes to the title when the screen opens. */
export function HeaderBar({ onPressBack, right, styles: given = {}, title }: Props) {
  const styles = useStyles().common.header;
  const { backArrow } = useImages().png;
  const { back } = useWords();
  const offerHeading = useContext(ScreenHeading);
  return (
    <View onAccessibilityEscape={() => onPressBack?.()} style={[styles.contentContainer, given.headerContainer]}>
      <View style={[styles.buttonContainer, given.headerContainerLeft]}>
        {onPressBack && (
          <Touchable
            accessibilityLabel={back}
            accessibilityRole="button"
            onPress={onPressBack}
            style={styles.leftButton}
          >
            <Image source={backArrow} style={own.arrow} tintColor={given.headerIcon?.color} />
          </Touchable>
        )}
      </View>
      {title ? (
        <Text
          accessibilityRole="header"
          aria-level={1}
          key={title} // a new title is a new place for the screen reader
          maxFontSizeMultiplier={title.length > 24 ? 1 : 1.5} // a long one would push the page out of sight
          ref={offerHeading}
          style={[styles.title, given.headerContainerCenter, given.headerText]}
        >
          {title}
        </Text>
      ) : (
        <View style={own.gap} />
      )}
      <View style={[styles.buttonContainer, given.headerContainerRight]}>{right}</View>
    </View>
  );
}

const own = StyleSheet.create({ arrow: { height: 20, width: 20 }, gap: { flex: 1 } });
