import { type ReactNode, useLayoutEffect, useRef, useState } from "react";
import { Image, StatusBar, StyleSheet, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { Icon, type IconNames } from "../../../components";
import { accessibility } from "../../../platform/accessibility";
import { Touchable } from "../../../platform/interaction/Touchable";
import { EngagementFeatures } from "../../model/EngagementFeatures";
import { colorNames } from "../../styles";
import { useColorScheme, useEngagementSdk, useFeatures, useImages, useStyles } from "../hooks";
import type { EngagementRoutes } from "./EngagementRoutes";
import { HeaderBar } from "./HeaderBar";

export interface RightButton {
  accessibilityLabel: string;
  /** Tracked under the name of `screen` before the move. */
  analyticTag?: string;
  name: IconNames;
  screen: EngagementRoutes;
}

interface Props {
  isBackButtonHidden?: boolean;
  /** A header beneath another screen leaves published titles to that one. */
  isOnTop?: () => boolean;
  onPressBackButton?: () => void;
  rightButton?: RightButton;
  /** Shown until a view-model publishes one on the SDK's `headerListener`. */
  title: string;
}

export function EngagementHeader({ isBackButtonHidden, isOnTop, onPressBackButton, rightButton, title }: Props) {
  const published = usePublishedTitle(isOnTop);
  const { imageContainer } = useStyles().common.header;
  const { headerBackground } = useImages().png;
  return (
    <StatusBarStrip>
      <Image accessibilityIgnoresInvertColors aria-hidden source={headerBackground} style={imageContainer} />
      <HeaderBar
        onPressBack={isBackButtonHidden ? undefined : onPressBackButton}
        right={rightButton && <HeaderButton {...rightButton} />}
        title={published || title}
      />
    </StatusBarStrip>
  );
}

/** The brand's colour under the phone's status bar, and under what follows it. */
export function StatusBarStrip({ children }: { children?: ReactNode }) {
  const { backgroundColor } = useColorScheme().dashboard.header;
  const isTranslucent = useFeatures(EngagementFeatures.SUPPORT_STATUS_BAR);
  return (
    <SafeAreaView edges={["top", "left", "right"]} style={{ backgroundColor }}>
      <StatusBar barStyle="light-content" {...(isTranslucent && translucent)} />
      <View style={styles.strip}>{children}</View>
    </SafeAreaView>
  );
}

function HeaderButton({ accessibilityLabel, analyticTag, name, screen }: RightButton) {
  const sdk = useEngagementSdk();
  const { rightButton } = useStyles().common.header;
  const open = () => {
    if (analyticTag) sdk.track(screen, analyticTag);
    sdk.config.navigation.navigate({ routeName: screen });
  };
  return (
    <Touchable accessibilityLabel={accessibilityLabel} accessibilityRole="button" onPress={open} style={rightButton}>
      <Icon color={colorNames.white} name={name} size={24} />
    </Touchable>
  );
}

/** The last title that was published while this header's screen was on top. It stays when another screen opens. */
function usePublishedTitle(isOnTop = () => true) {
  const { headerListener } = useEngagementSdk();
  const [title, setTitle] = useState("");
  const latest = useRef(isOnTop);
  latest.current = isOnTop;

  // Listens before the screen's effects run, since they may publish at once.
  useLayoutEffect(() => {
    let last: string | undefined;
    const subscription = headerListener.subscribe((text) => {
      // The first value is what an earlier screen has left behind.
      if (last === undefined) last = "";
      else if (latest.current() && text !== last) {
        last = text;
        setTitle(text);
        if (text) announce(text);
      }
    });
    return () => subscription.unsubscribe();
  }, [headerListener]);
  return title;
}

const announce = async (text: string) => {
  if (await accessibility.isScreenReaderEnabled()) accessibility.announce(text);
};

const translucent = { backgroundColor: "rgba(0,0,0,0.0)", translucent: true };

const styles = StyleSheet.create({ strip: { overflow: "hidden" } });
