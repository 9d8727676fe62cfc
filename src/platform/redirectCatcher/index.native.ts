import Constants from "expo-constants";
import { dismissBrowser, openBrowserAsync } from "expo-web-browser";
import { AppState, Platform } from "react-native";
import TcpSocket from "react-native-tcp-socket";
import type { RedirectCatcher } from "./types";

export type * from "./types";

/** In the app's own task, Android closes the tab whenever the app comes to the front. */
const browserOptions = { createTask: false, dismissButtonStyle: "close", showTitle: false } as const;

/** Android can't close the browser; a link to the app does it. */
function sendBackToApp(socket: TcpSocket.Socket) {
  const [scheme] = [Constants.expoConfig?.scheme].flat();
  const lines = ["HTTP/1.1 302 Found", `Location: ${scheme}://return`, "Content-Length: 0", "Connection: close"];
  // Closing before the request has come would reset the connection, and the browser would lose the answer.
  socket.once("data", () => socket.destroyed || socket.end(`${lines.join("\r\n")}\r\n\r\n`));
}

let endVisit: ((isBack: boolean) => void) | undefined;

/** Catches the redirect with a server that only this phone can reach, for as long as the browser is open. */
export const redirectCatcher: RedirectCatcher = {
  visit: (getUrl) =>
    new Promise((resolve, reject) => {
      endVisit?.(false);
      let isOver = false;
      let appState: { remove(): void } | undefined;

      const stop = () => {
        isOver = true;
        appState?.remove();
        // Closing a server a second time crashes the app on Android.
        if (server.listening) server.close();
      };
      const end = (isBack: boolean) => {
        stop();
        resolve(isBack);
      };
      const fail = () => {
        stop();
        reject(new Error("The page could not be opened")); // the browser's own error may quote the address
      };
      endVisit = end;

      const openPage = async () => {
        if (isOver) return stop();
        const url = getUrl(`http://localhost:${server.address()?.port}`);
        if (Platform.OS === "android") {
          appState = AppState.addEventListener("change", (state) => state === "active" && end(true));
        }
        // Android answers as soon as the page is open, iOS once it is closed.
        const { type } = await openBrowserAsync(url, browserOptions);
        if (type !== "opened") end(true);
      };

      const server = TcpSocket.createServer((socket) => {
        socket.on("error", () => {}); // the browser has hung up
        if (Platform.OS === "android") sendBackToApp(socket);
        else {
          socket.destroy();
          if (!isOver) dismissBrowser().catch(() => {}); // the member was quicker
        }
        end(true);
      });
      // With the page open, the member can still finish and come back by themselves.
      let hasListened = false;
      server.on("error", () => hasListened || fail());
      server.listen({ host: "127.0.0.1", port: 0 });
      // After `listen`, whose own listener sets `listening`.
      server.once("listening", () => {
        hasListened = true;
        openPage().catch(fail);
      });
    }),
};
