import type { ReactNode } from "react";
import { View } from "react-native";
import { useAppContext } from "../../app/base/AppContext";
import { BodyCopy, H1 } from "../../ui";

interface Props {
  subHeading?: ReactNode;
  title: string;
}

/** The heading and the paragraph above rows that run from edge to edge. */
export function PageIntro({ subHeading, title }: Props) {
  const { paddingHorizontal } = useAppContext().colorSchema.pages.layout;
  return (
    <View style={{ paddingBottom: 20, paddingHorizontal, paddingTop: 30 }}>
      <H1>{title}</H1>
      {subHeading ? <BodyCopy>{subHeading}</BodyCopy> : null}
    </View>
  );
}
