import type { ReactNode } from "react";
import { View } from "react-native";
import { H1, HeaderImage } from "../../../../components";
import { useStyles } from "../../../core/hooks";

interface Props {
  children: ReactNode;
  /** The address of the picture across the top. */
  image?: string;
  title: string;
}

export function ProgramPage({ children, image, title }: Props) {
  const { page } = useStyles().programs.common;
  return (
    <>
      {image ? <HeaderImage accessible={false} image={{ uri: image }} /> : null}
      <View style={page}>
        <H1 maxFontSizeMultiplier={1.3}>{title}</H1>
        {children}
      </View>
    </>
  );
}
