import type { ReactNode } from "react";
import { View } from "react-native";
import { useAppContext } from "../../../app/base/AppContext";
import { ScreenLevelSuccess } from "../../../ui";

export interface BannerProps {
  onDismissSuccess?: () => void;
  /** The banner shows while there is one. */
  successMessage?: string;
  successTitle?: string;
}

/** A page whose success banner stays in sight above its scrolling content. */
export function PageWithBanner(props: BannerProps & { children: ReactNode }) {
  const { children, onDismissSuccess, successMessage, successTitle } = props;
  const { backgroundColor } = useAppContext().colorSchema.pages;
  return (
    <View style={{ backgroundColor, flex: 1 }}>
      <ScreenLevelSuccess
        isVisible={Boolean(successMessage)}
        message={successMessage}
        onDismissAlert={onDismissSuccess}
        title={successTitle}
      />
      {children}
    </View>
  );
}
