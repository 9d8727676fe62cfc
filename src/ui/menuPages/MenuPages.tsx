import { NavigableComponent } from "../../app/base/NavigableComponent";
import { MoreMenuHotActions, type NavigationActionName, type ParamsOf, ProfileActions } from "../../navigation/actions";
import { LOGOUT } from "../../network/endpoints";
import { defaultProps, type MenuPagesItem, MenuPagesView, type Props as ViewProps } from "./MenuPagesView";

interface Props extends Partial<ViewProps> {
  /** The page's name in analytics. */
  adobeFeatureName?: string;
}

const LOGOUT_ACTIONS: NavigationActionName[] = [MoreMenuHotActions.LOGOUT_PRESSED, ProfileActions.LOGOUT_PRESSED];

/** A page of links. A press raises the item's navigation action; the log-out items log the member out first. */
export class MenuPages extends NavigableComponent<Props> {
  static defaultProps = defaultProps;

  onMenuItemPress = async (action?: NavigationActionName, param?: MenuPagesItem["param"]) => {
    if (!action) return;
    if (!LOGOUT_ACTIONS.includes(action)) return this.handleNavigation(action, param);
    try {
      await this.execute(LOGOUT, { errorConfig: { showModal: () => false } });
    } catch {
      // the member leaves all the same
    }
    this.navigate(action);
  };

  handleNavigation(action: NavigationActionName, param?: MenuPagesItem["param"]) {
    const { adobeFeatureName } = this.props;
    if (adobeFeatureName) this.trackEvent({ name: adobeFeatureName }, `menu item pressed: ${action}`);
    // The item's type has made sure that they belong together.
    this.navigate(action, param && Object.keys(param).length ? (param as ParamsOf<NavigationActionName>) : undefined);
  }

  render() {
    return <MenuPagesView onMenuItemPress={this.onMenuItemPress} {...this.props} />;
  }
}
