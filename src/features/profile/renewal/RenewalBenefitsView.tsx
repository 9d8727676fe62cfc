/*
 * Draws the renewal page from the member's date, the shared texts and a `StatePage` with the
 * state's own wording. Instructions pass through `renderSentence`, which puts a phone or website
 * link where the text has its placeholder; `renderOptions` wraps such sentences in bullets. Where
 * a state has no subheader or date title of its own, the shared one is used. Website presses go
 * out through `onPressWebview`, so the caller decides how a page is opened.
 */
import { View } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { formatPhoneNumber } from "../../../app/shared/phoneNumbers";
import {
  AlertCard,
  BodyCopy,
  CallUsSection,
  H1,
  H2,
  H3,
  HorizontalRule,
  P,
  PeloraScrollView,
  PhoneLink,
  TextLink,
} from "../../../ui";
import { Icon } from "../../../ui/icons/Icon";
import { IconNames, ImageNames } from "../../../ui/theme";
import { HelperText } from "../../../ui/typography/HelperText";
import { defaultStyle, type RenewalBenefitsStyleSchema } from "./RenewalBenefits.style";
import type { Sentence, StatePage } from "./statePages";

interface Props {
  /** Empty when the member has none. */
  date: string;
  /**
   * Can be false although `date` is filled.
   */
  isDateShown: boolean;
  /**
   * Not enough for the alert card by itself, which needs `isDateShown` too.
   */
  isDue: boolean;
  onPressWebview: (url: string) => void;
  page: StatePage;
}

export class RenewalBenefitsView extends StyledComponent<Props, RenewalBenefitsStyleSchema> {
  name = "RenewalBenefits";
  defaultStyle = defaultStyle;

  private get texts() {
    return this.labels.profile.renewalBenefits;
  }

  /**
   * There are three outcomes. With a date that may be shown, the title, the date and the help text
   * appear; with a date that may not, only the help text; without a date, the notice alone,
   * whatever the flag says.
   */
  private renderDate() {
    const { date, isDateShown, page } = this.props;
    const { renewalDate, renewalDateContainer, renewalDateContent, renewalDateTitle } = this.style;
    const { title, titleWithoutDate } = this.texts.renewalDate;
    // Ternaries rather than `&&`, because an empty `date` would otherwise land as a bare string in
    // the `View`, and React Native wants strings inside a text element.
    return (
      <View style={renewalDateContainer}>
        {date && isDateShown ? (
          <>
            <H2 style={{ h2: renewalDateTitle }}>{page.renewalDate.title ?? title}</H2>
            <BodyCopy style={{ bodyCopy: renewalDate }}>{date}</BodyCopy>
          </>
        ) : null}
        {date ? (
          <HelperText style={{ helperText: renewalDateContent }}>{page.renewalDate.content}</HelperText>
        ) : (
          <P style={{ paragraph: renewalDateTitle }}>{titleWithoutDate}</P>
        )}
      </View>
    );
  }

  /**
   * `"url" in link` tells the two shapes apart. A website shows its name and opens `url`. A
   * sentence has at most one link, so the constant key can't clash.
   */
  private renderLink(link: NonNullable<Sentence["link"]>) {
    const style = { textLink: this.style.howToRenewOption };
    return "url" in link ? (
      <TextLink isUnderlined key="link" onPress={() => this.props.onPressWebview(link.url)} style={style}>
        {link.website}
      </TextLink>
    ) : (
      <PhoneLink isUnderlined key="link" style={style}>
        {formatPhoneNumber(link.phoneNumber)}
      </PhoneLink>
    );
  }

  /**
   * Without a link the second argument is undefined and only the text is drawn.
   */
  private renderSentence({ link, text }: Sentence) {
    return (
      <BodyCopy style={{ bodyCopy: this.style.contentText }}>
        {this.formatLabel(text, link && this.renderLink(link))}
      </BodyCopy>
    );
  }

  /**
   * The text serves as the key, so two options of one page must not read the same.
   */
  private renderOptions(options: Sentence[]) {
    const { howToRenewOptionContainer, howToRenewOptionIcon } = this.style;
    return (
      <View role="list">
        {options.map((option) => (
          <View key={option.text} role="listitem" style={howToRenewOptionContainer}>
            <Icon name={IconNames.BULLET_FILLED} style={{ rootItem: howToRenewOptionIcon }} />
            {this.renderSentence(option)}
          </View>
        ))}
      </View>
    );
  }

  render() {
    // The card's title contains the date, so the card has to disappear with it when the flag is
    // off, even if renewal is due.
    const { date, isDateShown, isDue, page } = this.props;
    // A string becomes one plain paragraph and an array becomes bullets. The generic page has no
    // `changedInfo`, and then the rule and title of that section go as well.
    const { content, title } = page.howToRenew;
    const { style, texts } = this;
    return (
      <PeloraScrollView contentContainerStyle={style.rootContainer}>
        {isDue && isDateShown && (
          <View style={style.cardContainer}>
            <AlertCard
              alertImage={ImageNames.RENEW_ID_CARD_ICON}
              content={[texts.renewalDueCard.content]}
              title={formatText(texts.renewalDueCard.title, date)}
            />
          </View>
        )}
        <H1 style={{ h1: style.header }}>{texts.header.content}</H1>
        <BodyCopy style={{ bodyCopy: style.subheader }}>{page.subheader ?? texts.subheader.content}</BodyCopy>
        {this.renderDate()}
        <HorizontalRule style={{ horizontalRule: style.horizontalRuleContainer }} />
        <H3 style={{ h3: style.howToRenewTitle }}>{title}</H3>
        {typeof content === "string" ? this.renderSentence({ text: content }) : this.renderOptions(content)}
        {page.changedInfo && (
          <>
            <HorizontalRule style={{ horizontalRule: style.horizontalRuleContainer }} />
            <H3 style={{ h3: style.changeInfoTitle }}>{texts.changedInfo.title}</H3>
            {this.renderSentence(page.changedInfo)}
          </>
        )}
        <View style={style.contactUsContainer}>
          <CallUsSection phoneNumber={texts.contactUs.phoneNumber} />
        </View>
      </PeloraScrollView>
    );
  }
}
