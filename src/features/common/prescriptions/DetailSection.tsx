import { View } from "react-native";
import { H5, P } from "../../../ui";

const spacing = { marginTop: 12, rowGap: 2 };

/** A small heading over a text; nothing without the text. */
export const DetailSection = ({ text, title }: { text?: string; title: string }) =>
  text ? (
    <View style={spacing}>
      <H5>{title}</H5>
      <P>{text}</P>
    </View>
  ) : null;
