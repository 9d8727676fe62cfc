/*
 * Renders the claims that the parent has loaded and filtered, as one list with a header and a
 * footer. It keeps no state: filter, sort and row presses go back through callbacks, and changed
 * claims arrive as props. The isLoading flag matters throughout, since an empty array means no
 * claims only once the answer is there. Until then the title carries no number and the footer is
 * absent.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { BodyCopy, H1 } from "../../../ui";
import { GradientHeader } from "../../../ui/headers";
import { Line } from "../../common/Line";
import { RowList, SearchSortFilterBar } from "../../common/lists";
import { HaveQuestionsSection } from "../HaveQuestionsSection";
import type { ListedClaim } from "./ListedClaim";
import { MedicaidMyClaimsMenuItem } from "./MedicaidMyClaimsMenuItem";

interface MedicaidMyClaimsStyle {
  bold: TextStyle;
  textContainer: ViewStyle;
  titleContainer: ViewStyle;
}

const defaultStyle: StyleFunction<MedicaidMyClaimsStyle> = ({ colorSchema }) => {
  const marginHorizontal = colorSchema.pages.layout.paddingHorizontal;
  return {
    bold: { fontFamily: colorSchema.typeFaceParagraphBold, marginTop: 0 },
    textContainer: { marginHorizontal, marginTop: 24 },
    titleContainer: { marginBottom: 15, marginHorizontal, marginTop: 30, rowGap: 10 },
  };
};

interface Props {
  claims: ListedClaim[];
  /** Names the chosen date filter. */
  dateRange?: string;
  /** The answer is still to come, so there is nothing to count. */
  isLoading: boolean;
  isPharmacy: boolean;
  onPressClaim: (claim: ListedClaim) => void;
  onPressFilter: () => void;
  onPressSort: () => void;
}

export class MedicaidMyClaimsView extends StyledComponent<Props, MedicaidMyClaimsStyle> {
  name = "MedicaidMyClaimsView";
  defaultStyle = defaultStyle;

  private get title() {
    const { claims, isLoading, isPharmacy } = this.props;
    const { medicalClaimsLength: counts, navigator } = this.labels.claims;
    // Otherwise the empty array would be announced as zero claims before the answer arrives.
    if (isLoading) return isPharmacy ? navigator.pharmacyClaims : navigator.medicalClaims;
    // Singular and plural are separate labels; zero takes the plural one, as two does.
    const [one, several] = isPharmacy
      ? [counts.pharmacyClaim, counts.pharmacyClaims]
      : [counts.medicalClaim, counts.medicalClaims];
    return formatText(claims.length === 1 ? one : several, claims.length);
  }

  /**
   * The title sits in a polite live region, so Android's screen reader announces the new count
   * after a filter changes it. The line about zero claims needs both a finished load and an empty
   * list.
   */
  private renderHeader() {
    const { defaultText, inTheLast, navigator, noClaims } = this.labels.claims;
    // The default text stands in when dateRange is undefined, so the sentence under the title
    // still has a range to name.
    const { claims, dateRange = defaultText, isLoading, onPressFilter, onPressSort } = this.props;
    const { style } = this;
    return (
      <>
        {/* Without pharmacy claims this page comes first, and the stack's header has no title. */}
        {!this.features.isRendered(FeatureNames.PHARMACY) && <GradientHeader title={navigator.medicalClaims} />}
        <View accessibilityLiveRegion="polite" style={style.titleContainer}>
          <H1>{this.title}</H1>
          <BodyCopy style={{ bodyCopy: style.bold }}>{formatText(inTheLast, dateRange)}</BodyCopy>
        </View>
        <SearchSortFilterBar hideSearch onPressFilter={onPressFilter} onPressSort={onPressSort} />
        {!isLoading && !claims.length && (
          <View style={style.textContainer}>
            <Line>{formatText(noClaims.zeroClaims, dateRange)}</Line>
          </View>
        )}
      </>
    );
  }

  /**
   * Shown under the rows whether or not there are claims; render leaves it out during loading.
   */
  private renderFooter() {
    const { noClaimsHeader, noClaimsText } = this.labels.claims.noClaims;
    return (
      <>
        <View style={this.style.textContainer}>
          <BodyCopy style={{ bodyCopy: this.style.bold }}>{noClaimsHeader}</BodyCopy>
          <Line>{noClaimsText}</Line>
        </View>
        <HaveQuestionsSection isPharmacy={this.props.isPharmacy} />
      </>
    );
  }

  /**
   * The arrow is new on each render, but the props it gives a row are not: while item, type and
   * callback stay the same, a row can skip rendering. Wrapping onPressClaim in a closure here
   * would end that.
   */
  render() {
    const { claims, isLoading, isPharmacy, onPressClaim } = this.props;
    return (
      <RowList
        footer={isLoading ? undefined : this.renderFooter()}
        header={this.renderHeader()}
        items={claims}
        renderItem={(item) => <MedicaidMyClaimsMenuItem isPharmacy={isPharmacy} item={item} onPress={onPressClaim} />}
      />
    );
  }
}
