/*
 * Shows the confirmation address, or a warning if there is none, and one link that leads to the
 * screen for changing it. The address comes from the parent and isn't edited here.
 */
import { View, type ViewStyle } from "react-native";
import type { Page } from "../../../../app/analytics/AnalyticsService";
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { ReviewOrderActions } from "../../../../navigation/actions";
import { InlineAlert, P, TextLink } from "../../../../ui";

type ReviewOrderEmailStyle = Record<"link" | "rootContainer", ViewStyle>;

const defaultStyle = (): ReviewOrderEmailStyle => ({
  link: { alignSelf: "flex-end" },
  rootContainer: { marginVertical: 20, rowGap: 12 },
});

interface Props {
  /**
   * Undefined and an empty string are treated the same: both lead to the warning and to the
   * wording for adding an address.
   */
  email?: string;
  /** The page that analytics name; the card itself unless given. */
  parentComponent?: Page;
}

/** Where the order's confirmation is sent, with a link to add or change the address. */
export class ReviewOrderEmail extends NavigableComponent<Props, object, ReviewOrderEmailStyle> {
  name = "ReviewOrderEmail";
  defaultStyle = defaultStyle;

  private onPressAddOrEditEmail = () => {
    // The default for parentComponent is this component itself, so the event has a page even if
    // the parent names none.
    const { email, parentComponent = this } = this.props;
    // Tracked before navigating. Whether the event says edit or add follows the same test as the
    // link's text, so analytics match what the member saw.
    this.trackEvent(parentComponent, email ? "Edit Email Link Pressed" : "Add Email Link Pressed");
    this.navigate(ReviewOrderActions.ADD_OR_EDIT_EMAIL_PRESSED);
  };

  render() {
    const { email } = this.props;
    const { addEmail, editEmail, emailConfirmationMessage, noEmailAlert } = this.labels.pharmacy.reviewOrderEmail;
    return (
      <View style={this.style.rootContainer}>
        <P>{emailConfirmationMessage}</P>
        {email ? <P isBold>{email}</P> : <InlineAlert alertType="warning">{noEmailAlert}</InlineAlert>}
        <View style={this.style.link}>
          <TextLink isUnderlined onPress={this.onPressAddOrEditEmail}>
            {email ? editEmail : addEmail}
          </TextLink>
        </View>
      </View>
    );
  }
}
