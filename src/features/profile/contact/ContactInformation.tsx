/*
 * Draws the menu that leads to the addresses, e-mail, voice, text and recovery pages, and asks for
 * the member's preferences on mount. The two don't depend on each other: the rows are built from
 * labels and features, so the menu doesn't wait for the answer.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { ProfileActions } from "../../../navigation/actions";
import { GET_MEMBER_PREFERENCES } from "../../../network/endpoints";
import { MenuPages } from "../../../ui/menuPages";
import { renderedItems } from "../../common/renderedItems";
import { PageIntro } from "../PageIntro";

/** The menu of the member's contact details. */
export class ContactInformation extends NavigableComponent<{ makeGetPreferencesCall?: boolean }> {
  static defaultProps = { makeGetPreferencesCall: true };

  /**
   * The answer goes to the app state through the setter and not to this component, so other pages
   * can read it from there.
   */
  componentDidMount() {
    // An owner that passes false gets the same menu without the request.
    if (!this.props.makeGetPreferencesCall) return;
    this.executeService(GET_MEMBER_PREFERENCES, this.appStateActions.memberCommunications.setMemberPreferences);
  }

  render() {
    const { menuItems, screenTitle, subHeading } = this.labels.contactInformation;
    // Each row names the feature that it belongs to, for renderedItems to hold against
    // `this.features`. The recovery number goes by TWO_FACTOR_AUTHENTICATION and not by a profile
    // feature.
    const items = renderedItems(this.features, [
      {
        action: ProfileActions.PHYSICAL_ADDRESSES_PRESSED,
        feature: FeatureNames.PROFILE_PHYSICAL_ADDRESSES,
        text: menuItems.physicalAddresses,
      },
      {
        action: ProfileActions.EMAIL_ADDRESSES_PRESSED,
        feature: FeatureNames.PROFILE_EMAIL_ADDRESSES,
        text: menuItems.emailAddresses,
      },
      {
        action: ProfileActions.VOICE_NUMBERS_PRESSED,
        feature: FeatureNames.PROFILE_VOICE_NUMBERS,
        text: menuItems.voiceNumbers,
      },
      {
        action: ProfileActions.TEXT_NUMBERS_PRESSED,
        feature: FeatureNames.PROFILE_TEXT_NUMBERS,
        text: menuItems.textNumbers,
      },
      {
        action: ProfileActions.ACCOUNT_RECOVERY_NUMBER_PRESSED,
        feature: FeatureNames.TWO_FACTOR_AUTHENTICATION,
        text: menuItems.accountRecoveryNumber,
      },
    ]);
    return (
      <MenuPages>
        {({ Menu }) => (
          <>
            <PageIntro subHeading={subHeading} title={screenTitle} />
            <Menu hasHeader={false} menuItems={items} />
          </>
        )}
      </MenuPages>
    );
  }
}
