/*
 * Renders a household's filtered claims between a header, with search, total and count, and a
 * footer. The count and the wording follow the claims in the props, whereas the total is worked
 * out by the parent from the unfiltered ones. Search, filter and sort go through the controls,
 * presses through the two callbacks.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { DisclaimerCopy, H4, HorizontalRule, P } from "../../../../ui";
import { type ListControls, PressableRow, RowList, SearchAndSheetsBar } from "../../../common/lists";
import { YearTotal } from "../../totals/YearTotal";
import type { ListedClaim } from "../ListedClaim";
import { ClaimStatusItemView } from "./ClaimStatusItemView";

interface MyClaimsStyle {
  block: ViewStyle;
  centered: TextStyle;
}

const defaultStyle: StyleFunction<MyClaimsStyle> = ({ colorSchema }) => ({
  block: { marginHorizontal: colorSchema.pages.layout.paddingHorizontal, marginVertical: 16, rowGap: 10 },
  centered: { textAlign: "center" },
});

interface Props {
  claims: ListedClaim[];
  controls: ListControls<ListedClaim>;
  onPressClaim: (claim: ListedClaim) => void;
  onPressTotalClaims: () => void;
  totalClaimValue: string;
}

export class MyClaimsView extends StyledComponent<Props, MyClaimsStyle> {
  name = "MyClaims";
  defaultStyle = defaultStyle;

  /**
   * The row with the total is itself the button to the totals. The count sits in a polite live
   * region, so Android's screen reader reads it out after a search.
   */
  private renderHeader() {
    const { claims, controls, onPressTotalClaims, totalClaimValue } = this.props;
    const { claimSearchBar, content, navigator, noClaims, numberOfClaims } = this.labels.claims;
    // The number is first put into its noun, then the phrase into the sentence with the date
    // range: two claims become "You have 2 claims in the last 12 months."
    const count = formatText(claims.length === 1 ? numberOfClaims.claimText : numberOfClaims.claimsText, claims.length);
    // Both label groups have a mainText and a subText, so an empty result swaps the wording and
    // keeps the layout.
    const { mainText, subText } = claims.length ? numberOfClaims : noClaims;
    return (
      <>
        <View style={this.style.block}>
          <SearchAndSheetsBar controls={controls} placeholder={claimSearchBar.search} />
        </View>
        <HorizontalRule />
        <PressableRow accessibilityHint={navigator.claimsCovered} onPress={onPressTotalClaims}>
          <YearTotal isInButton texts={content} total={totalClaimValue} />
        </PressableRow>
        <View accessibilityLiveRegion="polite" style={this.style.block}>
          <P>{formatText(numberOfClaims.text, count, controls.dateRange)}</P>
          <P>{`${mainText} ${subText}`}</P>
        </View>
        <HorizontalRule />
      </>
    );
  }

  /**
   * The disclaimer goes with listed claims; an empty result gets a centred hint in its place.
   */
  private renderFooter() {
    const { disclaimer, noClaims } = this.labels.claims;
    const { block, centered } = this.style;
    return (
      <View style={block}>
        {this.props.claims.length ? (
          <DisclaimerCopy>{disclaimer.content}</DisclaimerCopy>
        ) : (
          <>
            <H4 style={{ h4: centered }}>{noClaims.header}</H4>
            <P style={{ paragraph: centered }}>{noClaims.text}</P>
          </>
        )}
      </View>
    );
  }

  render() {
    return (
      <RowList
        footer={this.renderFooter()}
        header={this.renderHeader()}
        items={this.props.claims}
        renderItem={(item) => <ClaimStatusItemView item={item} onPress={this.props.onPressClaim} />}
      />
    );
  }
}
