/*
 * Runs a live chat: it loads the topics, starts a chat for the chosen one, polls for the agent's
 * turns, sends messages and survey answers, and closes the chat. Every change goes through update,
 * which writes `chat` before the React state; handlers decide by `chat`, and render reads `state`.
 * The poller exists from the start of a chat until endChat, and its presence tells the other
 * methods that a chat runs. After a confirmed close the topics are loaded again below the old
 * conversation.
 */
import { formatText } from "../../app/base/formatLabel";
import { NavigableComponent } from "../../app/base/NavigableComponent";
import { GlobalModalHandler } from "../../app/shared/handlers/GlobalModalHandler";
import { contextSpecificLabels } from "../../app/shared/memberContext";
import type { VariantLabel } from "../../labels/types";
import { ChatBotActions } from "../../navigation/actions";
import { CLOSE_CHAT, GET_CHAT_HOURS, REFRESH_CHAT, SEND_CHAT, START_CHAT } from "../../network/endpoints";
import { type ChatDetail, ConversationStateType, SendConversationMetadataType } from "../../types";
import { ChatBotView } from "./ChatBotView";
import { getCurrentTime, getTopicHours } from "./chatTimes";
import { applyRefresh, endsChat } from "./conversation/applyRefresh";
import { type ChatState, initialChatState, withoutChat } from "./conversation/ChatState";
import {
  BlurbAlign,
  BlurbType,
  BotMessages,
  type ConversationEntry,
  type MenuEntry,
  type SurveyEntry,
  type UserEntry,
} from "./conversation/ConversationEntry";
import { agentEntry, getNextAlign, menuEntries } from "./conversation/entries";
import { findOption } from "./conversation/findOption";
import { getEndLine, getEndQuestion } from "./conversation/texts";
import { Poller } from "./Poller";

const PAGE = { name: "ChatBot" };
/**
 * For requests whose failure the member is not told about in a dialog.
 */
const withoutModal = { showModal: () => false };

/** The chat with an agent, from the choice of a topic to the survey. The conversation is gone with the screen. */
export class ChatBot extends NavigableComponent<object, ChatState> {
  state = initialChatState;
  /** The state with every change so far. `state` follows only at the next render, too late for a decision. */
  private chat = initialChatState;
  /** Set while a chat runs. */
  private poller?: Poller;
  /**
   * Raised at each confirmed close. A request notes the number before it waits and compares it
   * afterwards, to learn whether its chat is still the current one.
   */
  private closedChats = 0;
  /**
   * Responses can still arrive after the unmount; this keeps them from setting state.
   */
  private isGone = false;

  componentDidMount() {
    // Routes the back press through the handler here, which asks first while a chat runs.
    this.setNavigationParams({ onPressBack: this.onPressBackHandler });
    this.getHelpOptions();
  }

  componentWillUnmount() {
    // Must come before endChat, which picks its error handling by this flag.
    this.isGone = true;
    this.endChat();
  }

  private get texts() {
    return this.labels.chatBot;
  }

  private forMember(label: VariantLabel) {
    return contextSpecificLabels(label, this.appState.memberContext);
  }

  /**
   * Several calls in one handler build on each other, because `chat` changes at once. Built on
   * `state`, a second append could drop the entry of the first.
   */
  private update(changes: Partial<ChatState>) {
    this.chat = { ...this.chat, ...changes };
    if (!this.isGone) this.setState(this.chat);
  }

  private append(...entries: ConversationEntry[]) {
    // A new array with the same entry objects, so rows already shown can be recognized as
    // unchanged.
    this.update({ conversation: [...this.chat.conversation, ...entries] });
  }

  /** Disables all topics and survey answers so far, and enables them again if the request fails. */
  private async choose<Answer>(request: Promise<Answer>): Promise<Answer> {
    const { conversation, firstOpenIndex } = this.chat;
    const { closedChats } = this;
    // Entries before this index are disabled. With six entries and an index of 0 it becomes 6, and
    // goes back to 0 if the request fails.
    this.update({ firstOpenIndex: conversation.length });
    try {
      return await request;
    } catch (failure) {
      // After a close, startOver has moved the index to the end of the old conversation; the
      // earlier value would enable its choices again.
      if (closedChats === this.closedChats) this.update({ firstOpenIndex });
      // Passed on so that the caller stops: a failed start must not create a poller.
      throw failure;
    }
  }

  private async getHelpOptions() {
    // A failure ends up as an empty list and so takes the same path as a day without topics.
    const chatDetails = await this.execute(GET_CHAT_HOURS, { errorConfig: withoutModal }).catch(() => {
      this.logger.warn("unable to get live chat hours");
      return [];
    });
    const topics = menuEntries(chatDetails);
    if (!topics.length) return this.update({ isLiveChatAvailable: false });
    const { helpType, understandNeeds } = this.texts;
    this.append(
      agentEntry(this.forMember(understandNeeds)),
      agentEntry(this.forMember(helpType), { align: BlurbAlign.MIDDLE }),
      ...topics,
    );
  }

  private onPressMenuItem = this.guarded(async ({ chatDetail, text }: MenuEntry) => {
    this.trackEvent(PAGE, `${text}, Menu item Pressed`);
    this.append({ align: BlurbAlign.BOTTOM, text, type: BlurbType.USER });
    // Stored in the entry, so the line keeps this time however often it is rendered.
    const time = getCurrentTime();
    if (chatDetail.availableNow) {
      this.append(agentEntry("", { align: BlurbAlign.BOTTOM, marker: BotMessages.PRIVACY_POLICY, time }));
      await this.startChat(chatDetail);
    } else {
      // The topics stay enabled on this path, so the member can pick another one.
      const hours = getTopicHours(chatDetail.chatHours);
      this.append(agentEntry(formatText(this.texts.outsideTopicHours, text, hours), { time }));
    }
  });

  private async startChat({ topic }: ChatDetail) {
    const { conversationMetadata } = await this.choose(
      this.execute(START_CHAT, { payload: { liveChatInfo: { topic } } }),
    );
    // Set before the check for an unmounted screen, because endChat does nothing without a poller
    // and the chat just opened would stay open.
    this.poller = new Poller(this.refreshChat);
    if (this.isGone) return this.endChat();
    const { isAgentTyping = false, nextPosition } = conversationMetadata;
    // The position is sent back with the next poll, and each response then brings a new one.
    this.update({ isAgentTyping, isSearchingForAgent: true, queuePosition: nextPosition });
    this.append(
      agentEntry(this.forMember(this.texts.agentsAreBusy), {
        align: BlurbAlign.BOTTOM,
        marker: ConversationStateType.AGENTS_BUSY,
        time: getCurrentTime(),
      }),
    );
  }

  private refreshChat = async (showModal: () => boolean) => {
    const { closedChats } = this;
    // The poller decides through showModal whether a failure is told. No loading indicator, as
    // this repeats in the background.
    const turn = await this.execute(REFRESH_CHAT, {
      errorConfig: { showModal },
      payload: { nextPosition: this.chat.queuePosition },
      showLoadingIndicator: false,
    });
    // A response that comes after the close would open the field again, or disturb the next chat.
    if (closedChats !== this.closedChats) return;
    // Reads `chat` only after the response, so entries and text added during the wait are kept.
    this.update(applyRefresh(this.chat, turn));
    // Comes after the update, so the last turn is still shown.
    if (endsChat(turn)) this.endChat();
  };

  /** The member's bubble appears once the gateway has the message. */
  private async sendChat(text: string, data?: object, bubble?: Pick<UserEntry, "accessibilityLabel" | "text">) {
    const message = { metadata: data && { data }, text, value: text };
    await this.execute(SEND_CHAT, { payload: { messages: [message] }, showLoadingIndicator: false });
    // Worked out after the wait, since a poll may have added entries in the meantime.
    const align = getNextAlign(this.chat.conversation, BlurbType.USER);
    // The bubble's fields come last and replace the sent text: the member sees "Sí" where "Yes"
    // was sent.
    this.append({ align, text, type: BlurbType.USER, ...bubble });
  }

  private onChangeUserMessageText = (userMessage: string) => this.update({ userMessage });

  private onPressSubmitMessage = this.guarded(async () => {
    const { isSurveyVisible, userMessage } = this.chat;
    if (!userMessage) return;
    this.trackEvent(PAGE, isSurveyVisible ? "user Survey Answer submitted" : "user Message submitted");
    // If this fails, the lines below are skipped and the text stays in the field for another try.
    await this.sendChat(userMessage, isSurveyVisible ? { type: SendConversationMetadataType.SURVEY } : undefined);
    // Clears the field only if it still holds what was sent; text typed during the request stays.
    if (this.chat.userMessage === userMessage) this.update({ userMessage: "" });
  });

  private onPressButtonSurvey = this.guarded(async (entry: SurveyEntry, caption: string) => {
    this.trackEvent(PAGE, "user Survey Selection submitted");
    // May find no option; then the caption is sent, and the data holds only the type.
    const option = findOption(entry, caption);
    const data = { type: SendConversationMetadataType.SURVEY, ...option?.metadata };
    const accessibilityLabel = `${this.texts.accessibilityLabels.userSelection} ${caption}`;
    await this.choose(this.sendChat(option?.text ?? caption, data, { accessibilityLabel, text: caption }));
  });

  private onPressBackHandler = () => {
    if (!this.poller) return void this.navigateBack();
    const { body, title } = getEndQuestion(this.texts, this.chat, this.appState.memberContext);
    const dismiss = (event: string) => () => {
      this.trackEvent(PAGE, event);
      GlobalModalHandler.hide();
    };
    GlobalModalHandler.show({
      bodyText: body,
      onPressBackdrop: dismiss("Modal Backdrop Pressed, this will just dismiss the modal"),
      onPressPrimaryButton: this.onPressPrimaryButton,
      onPressSecondaryButton: dismiss("Modal Secondary Button pressed, this will just dismiss the modal"),
      primaryButtonTitle: this.texts.primaryButtonTitle,
      secondaryButtonTitle: this.texts.secondaryButtonTitle,
      title,
    });
  };

  private onPressPrimaryButton = () => {
    this.trackEvent(
      PAGE,
      this.chat.isSearchingForAgent
        ? "Searching for agent modal Primary Button Pressed, agent search will be stopped."
        : "Disconnect Chat modal Primary Button Pressed, LiveChat will be disconnected and Survey will be started.",
    );
    GlobalModalHandler.hide();
    if (!this.poller) return; // the agent was quicker
    // Written before the survey flag is cleared and before the close resets the chat, as the
    // wording is chosen from the chat's state.
    this.append(agentEntry(getEndLine(this.texts, this.chat, getCurrentTime())));
    if (this.chat.isSurveyVisible) this.update({ isChatInputAvailable: false, isSurveyVisible: false });
    this.endChat();
  };

  /** Does nothing unless a chat runs, so the gateway hears of each end once. */
  private endChat() {
    if (!this.poller) return;
    this.poller.stop();
    // Cleared before the request goes out, so an unmount during the close does not send another.
    this.poller = undefined;
    // A member who has left must not be held up, or sent back, on another screen.
    const options = this.isGone
      ? { errorConfig: withoutModal, showLoadingIndicator: false }
      : { errorConfig: { primaryButtonAction: () => this.navigateBack() } };
    this.executeService(
      CLOSE_CHAT,
      ({ conversationMetadata }) => {
        // Only a confirmed close starts over; with any other state the conversation stays as it
        // is.
        if (!this.isGone && conversationMetadata.conversationState === ConversationStateType.CLOSE) this.startOver();
      },
      options,
    );
  }

  private startOver() {
    this.closedChats += 1;
    // Keeps the old choices disabled. With 12 entries the index is 12, and the new topics are
    // appended behind it, enabled.
    this.update({ ...withoutChat, firstOpenIndex: this.chat.conversation.length });
    this.getHelpOptions();
  }

  private onPressPrivacyPolicy = () => this.navigate(ChatBotActions.PRIVACY_POLICY_PRESSED);
  private onPressTermsOfUse = () => this.navigate(ChatBotActions.TERMS_OF_USE_PRESSED);
  private onPressSupportLink = () => this.navigate(ChatBotActions.SUPPORT_SECTION_PRESSED);

  render() {
    // The handlers passed below are fields with a fixed identity, so a render for typed text gives
    // the view no new callbacks.
    const { state } = this;
    return (
      <ChatBotView
        conversation={state.conversation}
        firstOpenIndex={state.firstOpenIndex}
        isAgentTyping={state.isAgentTyping}
        isChatInputAvailable={state.isChatInputAvailable}
        isLiveChatAvailable={state.isLiveChatAvailable}
        isSearchingForAgent={state.isSearchingForAgent}
        memberFirstName={this.appState.memberContext.memberInfo?.firstName}
        onChangeUserMessageText={this.onChangeUserMessageText}
        onPressButtonSurvey={this.onPressButtonSurvey}
        onPressMenuItem={this.onPressMenuItem}
        onPressPrivacyPolicy={this.onPressPrivacyPolicy}
        onPressSubmitMessage={this.onPressSubmitMessage}
        onPressSupportLink={this.onPressSupportLink}
        onPressTermsOfUse={this.onPressTermsOfUse}
        userMessage={state.userMessage}
      />
    );
  }
}
