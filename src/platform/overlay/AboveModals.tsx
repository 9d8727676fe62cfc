import { createContext, type ReactNode, useContext, useEffect } from "react";
import { Keyboard, Modal, type ModalProps, Platform } from "react-native";

const IsAboveModals = createContext(false);

/**
 * Around the overlays that may open at any moment or from within a modal, and hold no field. An iPhone refuses a modal
 * while another one shows or closes, and never tries again. Of two that close together it leaves the outer one, empty
 * and in the way of every touch. So there these are a layer of the window instead.
 */
export const AboveModals = ({ children }: { children: ReactNode }) => <IsAboveModals value>{children}</IsAboveModals>;

function WindowLayer({ children }: ModalProps) {
  // Other platforms leave this out of their bundle.
  const { FullWindowOverlay } = (
    Platform.OS === "ios" ? require("react-native-screens") : {}
  ) as typeof import("react-native-screens");
  useEffect(() => Keyboard.dismiss(), []); // as a modal does: the keyboard would cover the buttons
  return <FullWindowOverlay>{children}</FullWindowOverlay>;
}

/** What holds an overlay in this place. */
export const useOverlayHost = () => (useContext(IsAboveModals) && Platform.OS === "ios" ? WindowLayer : Modal);
