/*
 * Tests the live chat from the choice of a topic to the survey, and what its live region tells a
 * screen reader. `openChat` signs in, takes over the page's clock and opens the chat. From then on
 * `send` writes as the member, and `receive` moves the clock ahead to fetch the answer.
 */
import { expectAccessible, openApp, screenshot } from "./support/app";
import { visit } from "./support/visit";

async function openChat() {
  const page = await openApp();
  const { isAt, press, signIn } = visit(page);
  const shown = (text: string) => page.getByRole("main").getByText(text).last();
  const send = async (text: string) => {
    await page.getByRole("textbox", { name: "Type to chat with an agent" }).fill(text);
    await press("Send your message");
    // An empty field is the sign that the message has left. Without this wait a second message
    // could be typed over the first.
    await page.waitForFunction(() => !document.querySelector("textarea")?.value);
  };
  /** Skips the pause before the next poll. */
  const receive = async (text: string) => {
    await page.clock.fastForward(3000);
    await shown(text).waitFor();
  };
  await signIn();
  await press("Close onboarding");
  // Installed before the chat is opened, so that the timers of its polls run on the clock that the
  // tests move.
  await page.clock.install();
  await press(/^More,/, "tab");
  await press(/^Live Chat/);
  await isAt("Hi, Marisol");
  await page.locator("h1:focus", { hasText: "Hi, Marisol" }).waitFor();
  return { announced: page.locator("body > [aria-live]"), isAt, page, press, receive, send, shown };
}

test("a member chats with an agent through 500 messages, answers the survey and leaves", async () => {
  const { announced, isAt, page, press, receive, send, shown } = await openChat();
  await press(/Billing question$/);
  await shown("Billing question is available").waitFor();
  await press(/Benefits question$/);
  await page.locator(":focus", { hasText: "Privacy Policy" }).waitFor(); // the topic can't be pressed again
  await shown("Connecting...").waitFor();

  await receive("How can I help you?");
  // The region is there for screen readers and needn't be visible, so it is enough that the text
  // is attached.
  await announced.getByText("You are now chatting with Noor").waitFor({ state: "attached" });
  await page.goBack();
  await page.getByText("Would you like to end your session with Noor?").waitFor();
  await press("No");
  await expectAccessible(page);
  await screenshot(page, "chat");

  await send("500");
  await receive("Message 500 of 500");
  // Of 500 messages fewer than 150 may be in the document, so the list must not draw those far out
  // of sight.
  expect(await page.getByRole("group", { name: "Message from agent," }).count()).toBeLessThan(150);

  await send("No, thank you");
  await receive("Take care!");
  await receive("how helpful was Noor");
  await press(/^Rate,\s+5$/);
  await receive("Did you get the answer");
  await expectAccessible(page);
  await press("Yes");
  await receive("What could we do better?");
  await send("Nothing");
  await page.clock.fastForward(3000);
  await page.getByRole("button", { disabled: false, name: /Web Support$/ }).waitFor();
  await page.goBack();
  await isAt("SUPPORT");
});

test("what a screen reader was told of a chat is soon gone, and at once when the time runs out", async () => {
  const { announced, page, press, receive, send } = await openChat();
  await press(/Benefits question$/);
  await receive("How can I help you?");
  expect(await announced.textContent()).toMatch(/links to the privacy policy .+How can I help you?/s);
  await page.clock.fastForward(5000);
  // Five seconds on, the region is empty again, although the message itself stays in the chat.
  expect(await announced.textContent()).toBe("");

  await send("My result?");
  await page.clock.fastForward(3000); // the agent types
  await receive("Is there anything else?");
  // Ends the session as inactivity would, without waiting for it. The clock isn't moved again, so
  // the region must have been emptied by the logout and not by its timer.
  await page.evaluate(() => __bench.context.inactivityActionHandler(false));
  await page.getByRole("dialog", { name: "We logged you out." }).waitFor();
  expect(await announced.textContent()).toBe("");
});
