import type { ReactNode } from "react";
import { View } from "react-native";
import { H4, H5 } from "../../../../../ui";

const spacing = { paddingVertical: 16, rowGap: 8 };

interface Props {
  children: ReactNode;
  hasSmallTitle?: boolean;
  title?: string;
}

/** The text of a question above the control that answers it. */
export const QuestionBlock = ({ children, hasSmallTitle, title }: Props) => (
  <View style={spacing}>
    {hasSmallTitle ? <H5>{title}</H5> : <H4 isBold>{title}</H4>}
    {children}
  </View>
);
