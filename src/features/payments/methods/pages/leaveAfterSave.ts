import type { NavigableComponent } from "../../../../app/base/NavigableComponent";
import type { NavigationActionName } from "../../../../navigation/actions";

export interface SaveRouteProps {
  /** Raised after a save, in place of going back. */
  onSaveRoute?: NavigationActionName;
}

export function leaveAfterSave(screen: NavigableComponent<SaveRouteProps>) {
  const { onSaveRoute } = screen.props;
  if (onSaveRoute) screen.navigate(onSaveRoute);
  else screen.navigateBack();
}
