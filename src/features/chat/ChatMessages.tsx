/*
 * Shows the conversation in a `FlatList`, between a header with the greeting and a footer for
 * passing states. After an update it compares the new props with the former ones to find what was
 * added, has that announced, and leaves the scrolling to an `EndFollower`, whose `listProps` carry
 * the ref and the handlers it needs. Press handlers come from the parent and go through to
 * `ConversationRow`. Entries are taken to be appended only: the comparison and the row keys both
 * rest on position.
 */
import { ActivityIndicator, FlatList, type ListRenderItemInfo, Platform, View } from "react-native";
import { formatText } from "../../app/base/formatLabel";
import { StyledComponent } from "../../app/base/StyledComponent";
import { accessibility } from "../../platform/accessibility";
import { H1, P, TextLink } from "../../ui";
import { ChatBlurb } from "./blurbs/ChatBlurb";
import { type ChatBotStyleSchema, defaultStyle } from "./ChatBot.style";
import { ConversationRow, type RowHandlers } from "./ConversationRow";
import { getCurrentTime } from "./chatTimes";
import { BlurbAlign, BlurbType, type ConversationEntry } from "./conversation/ConversationEntry";
import { getAnnouncement } from "./conversation/texts";
import { EndFollower } from "./EndFollower";

export interface ChatMessagesProps extends RowHandlers {
  conversation: ConversationEntry[];
  /**
   * Rows before this index are disabled: with 3, rows 0, 1 and 2 are closed and row 3 is open.
   */
  firstOpenIndex: number;
  isAgentTyping: boolean;
  isLiveChatAvailable: boolean;
  isSearchingForAgent: boolean;
  memberFirstName?: string;
  onPressSupportLink: () => void;
}

/**
 * The position can serve as a key as long as entries are only appended. One put in or taken out
 * further up would shift the keys of those after it.
 */
const byIndex = (_entry: ConversationEntry, index: number) => String(index);

/** The conversation as a virtualised list. What arrives is scrolled into sight and announced to a screen reader. */
export class ChatMessages extends StyledComponent<ChatMessagesProps, ChatBotStyleSchema> {
  name = "ChatBotView";
  defaultStyle = defaultStyle;
  /**
   * Read once, when the component is created, so the time under the greeting stays put when the
   * header renders again.
   */
  private readonly openedAt = getCurrentTime();
  private readonly follower = new EndFollower<ConversationEntry>();

  componentDidUpdate(before: ChatMessagesProps) {
    const { conversation, isLiveChatAvailable } = this.props;
    // Only the change from available to unavailable is spoken. A chat that is unavailable from the
    // start shows its notice without this announcement.
    if (before.isLiveChatAvailable && !isLiveChatAvailable) accessibility.announce(this.unavailableText);
    // With 4 entries before and 6 now, this holds the entries at 4 and 5. A conversation of the
    // same length, or a shorter one, gives an empty array.
    const added = conversation.slice(before.conversation.length);
    const announcement = getAnnouncement(this.labels.chatBot, added);
    if (announcement) accessibility.announce(announcement);

    // The welcome and the topics are read from the top.
    if (!added.length || !before.conversation.length) return;
    // The member's own message moves the list at once, even if they had scrolled up. Other entries
    // wait for the follower's delay, unless it is following already.
    if (added.some(({ type }) => type === BlurbType.USER)) this.follower.follow();
    else this.follower.followSoon();
  }

  componentWillUnmount() {
    // A timer that is still pending would otherwise start following a list that is gone.
    this.follower.stop();
  }

  /**
   * The notice of `renderUnavailable` with the link's words in place of the link itself. It serves
   * as the announcement and as the bubble's label, so both read the same.
   */
  private get unavailableText() {
    const { accessibilityLabels, chatUnavailable, supportSection } = this.labels.chatBot;
    return `${accessibilityLabels.agentMessage} ${formatText(chatUnavailable, supportSection)}`;
  }

  /**
   * As a property it stays the same function between renders, so it gives the list no reason of
   * its own to render the rows again.
   */
  private renderItem = ({ index, item }: ListRenderItemInfo<ConversationEntry>) => {
    const { firstOpenIndex, onPressButtonSurvey, onPressMenuItem, onPressPrivacyPolicy, onPressTermsOfUse } =
      this.props;
    return (
      <ConversationRow
        entry={item}
        isDisabled={index < firstOpenIndex}
        onPressButtonSurvey={onPressButtonSurvey}
        onPressMenuItem={onPressMenuItem}
        onPressPrivacyPolicy={onPressPrivacyPolicy}
        onPressTermsOfUse={onPressTermsOfUse}
      />
    );
  };

  private renderHeader() {
    return (
      <>
        <H1 style={{ h1: this.style.greeting }}>
          {formatText(this.labels.chatBot.welcomeMemberTitle, this.props.memberFirstName)}
        </H1>
        <ChatBlurb text={this.openedAt} type={BlurbType.TIME} />
      </>
    );
  }

  private renderUnavailable() {
    const { chatUnavailable, supportSection } = this.labels.chatBot;
    const link = (
      <TextLink isUnderlined key="link" onPress={this.props.onPressSupportLink} style={{ textLink: this.style.link }}>
        {supportSection}
      </TextLink>
    );
    return (
      <ChatBlurb
        accessibilityLabel={this.unavailableText}
        align={BlurbAlign.TOP}
        text={this.formatLabel(chatUnavailable, link)}
        type={BlurbType.AGENT}
      />
    );
  }

  /**
   * The three conditions are independent, so several parts can show at once, in this order from
   * top to bottom.
   */
  private renderFooter() {
    const { isAgentTyping, isLiveChatAvailable, isSearchingForAgent } = this.props;
    return (
      <>
        {!isLiveChatAvailable && this.renderUnavailable()}
        {isSearchingForAgent && (
          <View style={this.style.waiting}>
            <ActivityIndicator aria-hidden color={this.appContext.colorSchema.loadingIndicatorColor} size="large" />
            <P>{this.labels.chatBot.connecting}</P>
          </View>
        )}
        {isAgentTyping && <ChatBlurb align={BlurbAlign.BOTTOM} isAgentTyping type={BlurbType.AGENT} />}
      </>
    );
  }

  render() {
    // Without live chat the list gets no entries, which leaves the header and the footer with its
    // notice. `firstOpenIndex` is passed as `extraData` because it can change while `data` stays
    // the same array; the list would then see no change and its rows would stay enabled.
    const { conversation, firstOpenIndex, isLiveChatAvailable } = this.props;
    return (
      <FlatList
        {...this.follower.listProps}
        bounces={false}
        contentContainerStyle={this.style.list}
        data={isLiveChatAvailable ? conversation : []}
        extraData={firstOpenIndex}
        initialNumToRender={15}
        keyboardShouldPersistTaps="handled"
        keyExtractor={byIndex}
        ListFooterComponent={this.renderFooter()}
        ListHeaderComponent={this.renderHeader()}
        renderItem={this.renderItem}
        // Without it a keyboard can't scroll a stretch that has only text.
        tabIndex={Platform.OS === "web" ? 0 : undefined}
        windowSize={9}
      />
    );
  }
}
