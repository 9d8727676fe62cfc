/*
 * Catches what its children throw while React draws them and shows a small page in their place. A
 * throw first sets `hasFailed`, which makes `render` choose `Undrawable`, and is then logged.
 * Nothing here sets the flag back: the children return only when the guard itself is mounted anew.
 */
import { Component, type ReactNode } from "react";
import { View } from "react-native";
import { Button, ButtonType } from "../../../../components";
import { Engagement } from "../../../core/Engagement";
import { useEngagementSdk, useStyles } from "../../../core/hooks";
import { useWords } from "../../../core/words";
import { describeFailure } from "../../../utils/describeFailure";
import { LoadError } from "./LoadError";

interface Props {
  children: ReactNode;
}

/** Shows an error with a way back in place of a screen that can't be drawn, so that the rest of the app stays. */
export class ScreenGuard extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  /**
   * React calls this while it draws, so it may only derive state. The logging waits for
   * `componentDidCatch`.
   */
  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  /**
   * A class can't use hooks, hence the static instance, which may be absent.
   */
  componentDidCatch(error: Error) {
    Engagement.instance?.logger.warn("unable to draw a dashboard screen", describeFailure(error));
  }

  render() {
    return this.state.hasFailed ? <Undrawable /> : this.props.children;
  }
}

/**
 * A function of its own, because it needs hooks that the class can't call.
 */
function Undrawable() {
  const sdk = useEngagementSdk();
  const styles = useStyles().common.status;
  const { back } = useWords();
  return (
    <View style={styles.page}>
      <LoadError onReload={sdk.startOver} />
      <View style={styles.error}>
        <Button buttonText={back} onPress={() => sdk.navigateBack()} type={ButtonType.LARGE_SECONDARY_ACTIVE} />
      </View>
    </View>
  );
}
