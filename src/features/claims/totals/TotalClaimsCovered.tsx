/*
 * Shows a year's claim total as a heading, with the two amounts it consists of in rows below. The
 * amounts arrive already formatted as navigation parameters, so the screen calculates nothing, and
 * whoever navigates here has to pass them.
 */
import type { ViewStyle } from "react-native";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import type { StyleFunction } from "../../../app/base/StyledComponent";
import type { MyClaimsActions } from "../../../navigation/actions";
import { TextScrollView } from "../../../platform/accessibility/TextScrollView";
import { HorizontalRule, StripesFlatList } from "../../../ui";
import { YearTotal } from "./YearTotal";

interface TotalClaimsCoveredStyle {
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<TotalClaimsCoveredStyle> = ({ colorSchema }) => ({
  rootContainer: { paddingHorizontal: colorSchema.pages.layout.paddingHorizontal, paddingVertical: 30, rowGap: 20 },
});

/** Shows its parameters, the result of `totalClaimsDetails`. */
export class TotalClaimsCovered extends NavigableComponent<object, object, TotalClaimsCoveredStyle> {
  name = "TotalClaimsCovered";
  defaultStyle = defaultStyle;

  render() {
    const { clientPayAmount, payAmount, totalClaims } = this.labels.claims.totalClaimsCovered;
    // The label `payAmount` belongs to the value `userPayAmount`, which is summed from the claims'
    // field `payAmount`. With 80 in `clientPayAmount` and 20 in `payAmount`, the heading shows the
    // formatted 100 and the rows the formatted 80 and 20.
    const totals = this.getNavigationParams<MyClaimsActions.TOTAL_CLAIMS_COVERED>();
    return (
      <TextScrollView contentContainerStyle={this.style.rootContainer}>
        <YearTotal texts={totalClaims} total={totals.totalClaimValue} />
        <StripesFlatList
          data={[
            { title: clientPayAmount, value: totals.clientPayAmount },
            { title: payAmount, value: totals.userPayAmount },
          ]}
        />
        <HorizontalRule />
      </TextScrollView>
    );
  }
}
