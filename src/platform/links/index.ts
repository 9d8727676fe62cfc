import { Linking, Platform } from "react-native";

export interface Links {
  /** Hands a link to the system (web page, "tel:", "mailto:", "geo:" and so on); rejects when nothing takes it. */
  open(url: string): Promise<void>;
  canOpen(url: string): Promise<boolean>;
  /** The link that started the app. A browser forgets what it asked for: a reload must not do that again. */
  getInitial(): Promise<string | null>;
  /** Calls back for each link that reaches the running app; returns the function that ends it. */
  onIncoming(listener: (url: string) => void): () => void;
}

export const links: Links = {
  open: async (url) => void (await Linking.openURL(url)),
  canOpen: (url) => Linking.canOpenURL(url),
  async getInitial() {
    const link = await Linking.getInitialURL();
    if (Platform.OS === "web") window.history.replaceState(window.history.state, "", window.location.pathname);
    return link;
  },
  onIncoming(listener) {
    const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
