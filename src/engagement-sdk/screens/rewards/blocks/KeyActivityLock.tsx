/*
 * Draws the lock picture at 35 by 35 and hides it from screen readers.
 */
import { View } from "react-native";
import { useSvgs } from "../../../core/hooks";

export function KeyActivityLock() {
  const { GatekeeperLock } = useSvgs();
  return (
    <View aria-hidden>
      <GatekeeperLock height={35} width={35} />
    </View>
  );
}
