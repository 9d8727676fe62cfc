/*
 * Turns one entry of the conversation into what is drawn for it, by the entry's type. Agent
 * entries branch once more on their marker, which can make them a contact card, the privacy
 * statement or a plain bubble. It keeps no state of its own: whether a row still takes answers is
 * decided outside and arrives as `isDisabled`, and presses go up through the `RowHandlers`.
 */
import { View } from "react-native";
import { formatText } from "../../app/base/formatLabel";
import { StyledComponent } from "../../app/base/StyledComponent";
import { contextSpecificLabels } from "../../app/shared/memberContext";
import { ConversationStateType, SurveyType } from "../../types";
import { ContactCard, TextLink } from "../../ui";
import { ChatBlurb } from "./blurbs/ChatBlurb";
import { CirclesBlurb } from "./blurbs/CirclesBlurb";
import { YesNoBlurb } from "./blurbs/YesNoBlurb";
import { type ChatBotStyleSchema, defaultStyle } from "./ChatBot.style";
import {
  type AgentEntry,
  BlurbAlign,
  BlurbType,
  BlurbVariant,
  BotMessages,
  type ConversationEntry,
  type MenuEntry,
  type SurveyEntry,
} from "./conversation/ConversationEntry";

export interface RowHandlers {
  /**
   * `text` is the caption of the chosen answer, not its position.
   */
  onPressButtonSurvey: (entry: SurveyEntry, text: string) => void;
  onPressMenuItem: (entry: MenuEntry) => void;
  onPressPrivacyPolicy: () => void;
  onPressTermsOfUse: () => void;
}

interface Props extends RowHandlers {
  entry: ConversationEntry;
  isDisabled: boolean;
}

/** One entry of the conversation. */
export class ConversationRow extends StyledComponent<Props, ChatBotStyleSchema> {
  name = "ChatBotView";
  defaultStyle = defaultStyle;

  /**
   * The policy's link is passed before that of the terms, and the explanation has to expect them
   * in that order. The bubble gets a label of its own, which replaces the one that would be built
   * from the text. The links don't look at `isDisabled`, so they still work in older rows.
   */
  private renderPrivacyStatement() {
    const { accessibilityLabels, privacyExplanation, privacyPolicy, termsOfUse } = this.labels.chatBot;
    // The caption doubles as the React key, so the two links need different captions.
    const link = (text: string, onPress: () => void) => (
      <TextLink isUnderlined key={text} onPress={onPress} style={{ textLink: this.style.link }}>
        {text}
      </TextLink>
    );
    return (
      <ChatBlurb
        accessibilityLabel={`${accessibilityLabels.agentMessage} ${accessibilityLabels.disclaimer}`}
        align={BlurbAlign.TOP}
        style={{ text: { fontStyle: "italic" } }}
        text={this.formatLabel(
          contextSpecificLabels(privacyExplanation, this.appState.memberContext),
          link(privacyPolicy, this.props.onPressPrivacyPolicy),
          link(termsOfUse, this.props.onPressTermsOfUse),
        )}
        type={BlurbType.AGENT}
      />
    );
  }

  /**
   * The marker is checked first. For an agent who has joined, `text` is the name and the time goes
   * inside the card. Otherwise the time, if there is one, becomes a line above the bubble or the
   * statement.
   */
  private renderAgentEntry({ align, marker, text, time, type }: AgentEntry) {
    if (marker === ConversationStateType.AGENTJOINED) {
      const { departmentText, greeting } = this.labels.chatBot;
      return (
        <View style={this.style.contactCard}>
          <ContactCard
            contactName={text}
            department={formatText(departmentText, text)}
            greeting={greeting}
            time={time}
          />
        </View>
      );
    }
    // The busy notice is drawn as `MIDDLE` whatever its own `align` says, so it has no fully
    // rounded corner on the sender's side and doesn't get the wider margin of a last bubble.
    const isBusyNotice = marker === ConversationStateType.AGENTS_BUSY;
    return (
      <>
        {time ? <ChatBlurb text={time} type={BlurbType.TIME} /> : null}
        {marker === BotMessages.PRIVACY_POLICY ? (
          this.renderPrivacyStatement()
        ) : (
          <ChatBlurb align={isBusyNotice ? BlurbAlign.MIDDLE : align} text={text} type={type} />
        )}
      </>
    );
  }

  /**
   * The question is a bubble of its own with the answers under it: two buttons for a boolean
   * survey, circles for every other type.
   */
  private renderSurveyStep(entry: SurveyEntry) {
    const { isDisabled, onPressButtonSurvey } = this.props;
    // The answer components report only a caption. The entry is added here, so that the parent can
    // tell which question was answered.
    const onPress = (text: string) => onPressButtonSurvey(entry, text);
    // An option without text becomes an empty array, which `flatMap` drops: "1", undefined and "3"
    // give ["1", "3"].
    const answers = entry.options.flatMap(({ text }) => text || []);
    return (
      <>
        <ChatBlurb align={BlurbAlign.TOP} text={entry.text} type={entry.type} />
        {entry.surveyType === SurveyType.BOOLEAN ? (
          <YesNoBlurb isDisabled={isDisabled} onPressAnswer={onPress} />
        ) : (
          <CirclesBlurb answerText={answers} isDisabled={isDisabled} onClick={onPress} />
        )}
      </>
    );
  }

  render() {
    const { entry, isDisabled, onPressMenuItem } = this.props;
    switch (entry.type) {
      case BlurbType.AGENT:
        return this.renderAgentEntry(entry);
      case BlurbType.MENU:
        // A topic that isn't available now is outlined but can still be pressed; only `isDisabled`
        // stops the press.
        return (
          <ChatBlurb
            isDisabled={isDisabled}
            onClick={() => onPressMenuItem(entry)}
            text={entry.text}
            type={entry.type}
            variant={entry.chatDetail.availableNow ? BlurbVariant.NONE : BlurbVariant.OUTLINED}
          />
        );
      case BlurbType.SURVEY:
        return this.renderSurveyStep(entry);
      case BlurbType.USER:
        // The entry is spread whole, so its fields must keep the names of the props of
        // `ChatBlurb`.
        return <ChatBlurb {...entry} />;
    }
  }
}
