/*
 * Shows an icon with a title, either in a row with a text or in a column with the title on top.
 * `type` decides both the layout and, through `slices`, the styles. `theme` changes colours alone:
 * the dark ones are merged into the overrides before `useStyles` gets them.
 */
import { type ImageSourcePropType, View } from "react-native";
import { merge } from "../../platform/merge";
import { FillImage } from "../shared/FillImage";
import { growing } from "../shared/growing";
import { Spacer } from "../shared/Spacer";
import { useStyles } from "../theme/hooks";
import type { Overrides } from "../theme/sheet";
import { BodyCopy } from "../typography/BodyCopy";
import { H4, H5 } from "../typography/headings";
import { darkStyles, type InformationCardStyles } from "./InformationCard.style";

export enum InformationCardType {
  LARGE_HORIZONTAL,
  LARGE_SCROLL,
  MEDIUM,
  SMALL,
}

/**
 * A missing theme looks like `LIGHT`, since the card compares with `DARK` alone.
 */
export enum InformationCardTheme {
  LIGHT,
  DARK,
}

/**
 * Names of the slices in `informationCards`. A new type needs an entry here and a slice of the
 * same name in `informationCardStyles`.
 */
const slices = {
  [InformationCardType.LARGE_HORIZONTAL]: "largeHorizontal",
  [InformationCardType.LARGE_SCROLL]: "largeScroll",
  [InformationCardType.MEDIUM]: "medium",
  [InformationCardType.SMALL]: "small",
} as const;

interface Props {
  /** Only `LARGE_HORIZONTAL` shows it. */
  content?: string;
  icon?: ImageSourcePropType;
  styleOverrides?: Overrides<InformationCardStyles>;
  /** The colours of `DARK` win over `styleOverrides`. */
  theme?: InformationCardTheme;
  title: string;
  type: InformationCardType;
}

export function InformationCard({ content, icon, styleOverrides, theme, title, type }: Props) {
  // Without `DARK` the caller's overrides are passed on unchanged, as the same object.
  const overrides =
    theme === InformationCardTheme.DARK ? merge<Props["styleOverrides"]>(styleOverrides, darkStyles) : styleOverrides;
  const styles = useStyles(({ informationCards }) => informationCards[slices[type]], overrides);
  // Tests the slice name and not `type` itself, because `LARGE_HORIZONTAL` is 0 and would count as
  // missing.
  if (!slices[type]) throw new Error(`cannot create information card for type ${type}`);

  // Made once for both layouts: the row puts it before the texts, the column after the title and
  // the `Spacer`.
  const picture = (
    <View style={styles.iconContainer}>
      <FillImage resizeMode="contain" source={icon} style={styles.icon} />
    </View>
  );
  // Used in the column alone, as the row has its own `H4`. There `styles.title` follows the fixed
  // margin and centring, so an override can replace them.
  const Title = type === InformationCardType.SMALL ? BodyCopy : H5;

  return (
    <View style={growing(styles.rootContainer)}>
      {type === InformationCardType.LARGE_HORIZONTAL ? (
        <View style={{ alignItems: "center", columnGap: 15, flexDirection: "row" }}>
          {picture}
          <View style={{ flex: 1 }}>
            <H4 style={styles.title} testID={title}>
              {title}
            </H4>
            <BodyCopy style={styles.content}>{content}</BodyCopy>
          </View>
        </View>
      ) : (
        <>
          <Title style={[{ marginBottom: 8, textAlign: "center" }, styles.title]}>{title}</Title>
          <Spacer />
          {picture}
        </>
      )}
    </View>
  );
}
