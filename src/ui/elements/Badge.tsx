import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from "react-native";

interface Props {
  badgeStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  value: number | string;
}

/** A small count on a round ground. What it counts is for the control around it to say. */
export const Badge = ({ badgeStyle, containerStyle, textStyle, value }: Props) => (
  <View importantForAccessibility="no-hide-descendants" style={containerStyle}>
    <View style={[styles.badge, badgeStyle]}>
      <Text allowFontScaling={false} aria-hidden style={[styles.text, textStyle]}>
        {value}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  badge: { alignItems: "center", borderRadius: 9, height: 18, justifyContent: "center", minWidth: 18 },
  text: { color: "#ffffff", fontSize: 12, paddingHorizontal: 4 },
});
