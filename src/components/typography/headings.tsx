/*
 * Draws the six levels of heading through one component, which uses the level to find the theme
 * slice and to tell assistive technology the rank.
 */
import type { Ref } from "react";
import { Text, type TextProps } from "react-native";
import { useStyles } from "../theme/hooks";
import type { Overrides, Style } from "../theme/sheet";

type Level = 1 | 2 | 3 | 4 | 5 | 6;
type Slice<L extends Level> = Record<`h${L}`, Style>;

interface HeadingProps<L extends Level> extends TextProps {
  ref?: Ref<Text>;
  styleOverrides?: Overrides<Slice<L>>;
}

export type H6Props = HeadingProps<6>;

function Heading<L extends Level>({
  accessibilityRole = "header",
  level,
  style,
  styleOverrides,
  ...props
}: HeadingProps<L> & { level: L }) {
  // Level 3 gives "h3", which names both the slice in `typography` and the one style inside it.
  const key = `h${level}` as const;
  const styles = useStyles(({ typography }) => typography[key] as Slice<L>, styleOverrides);
  // The rank is told only while the role is "header". The caller's props come later, so an
  // `aria-level` among them wins.
  return (
    <Text
      accessibilityRole={accessibilityRole}
      aria-level={accessibilityRole === "header" ? level : undefined}
      {...props}
      style={[styles[key], style]}
    />
  );
}

// Only H4 and H5 heed a `style`; the others change by `styleOverrides`.
export const H1 = (props: HeadingProps<1>) => <Heading {...props} level={1} style={undefined} />;
export const H2 = (props: HeadingProps<2>) => <Heading {...props} level={2} style={undefined} />;
/**
 * Shrinking to fit stands before the props, so a caller can switch it off; level and style stand
 * after them and can't be changed.
 */
export const H3 = (props: HeadingProps<3>) => <Heading adjustsFontSizeToFit {...props} level={3} style={undefined} />;
export const H4 = (props: HeadingProps<4>) => <Heading {...props} level={4} />;
export const H5 = (props: HeadingProps<5>) => <Heading {...props} level={5} />;
export const H6 = (props: H6Props) => <Heading {...props} level={6} style={undefined} />;
