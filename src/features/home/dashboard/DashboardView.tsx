/*
 * Draws the dashboard as one scrolling column: a greeting, member data, a renewal alert, a set of
 * cards and a carousel of benefits. Each block is a small component kept as a field of the class,
 * and it decides for itself from features and app state whether it draws anything. Most cards go
 * through `drawCard`, which gives them the same margins. Presses leave through the callbacks in
 * the props, so the parent decides where they lead.
 */
import { View } from "react-native";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { AlertCard, BodyCopy, Card, H1, H4, HorizontalRule, Image, P, PeloraScrollView } from "../../../ui";
import { GradientHeader } from "../../../ui/headers";
import { IconNames } from "../../../ui/theme/IconNames";
import { ImageNames } from "../../../ui/theme/ImageNames";
import type { BenefitText } from "../../benefits";
import { CardCarousel } from "../../common/cardCarousel/CardCarousel";
import { getOrderablePrescriptions } from "../../common/prescriptions/orderablePrescriptions";
import { formatRenewalDate, isRenewalDue } from "../../common/renewal/renewalDate";
import { CARD_GAP, type DashboardStyle, defaultStyle } from "./Dashboard.style";
import { getRefillText } from "./getRefillText";

interface Props {
  /** None when the member may not see them. */
  benefits?: BenefitText[];
  onPressBenefitsCard: () => void;
  onPressEngagement: () => void;
  onPressFindCareCard: () => void;
  onPressIdCard: () => void;
  onPressPharmacyDeeplink: () => void;
  onPressPrescriptions: () => void;
  onPressRenewalSoon: () => void;
}

export class DashboardView extends StyledComponent<Props, DashboardStyle> {
  name = "Dashboard";
  defaultStyle = defaultStyle;

  private get texts() {
    return this.labels.dashboard;
  }

  /**
   * `MemberInfo` and `RenewalCard` both read the date here, so one feature check governs the date
   * line and the alert. Reading `memberProfile.renewalDate` directly would bypass it.
   */
  private get renewalDate() {
    const isShown = this.features.isRendered([FeatureNames.RENEWAL_BENEFITS, FeatureNames.RENEWAL_DATE]);
    return isShown ? this.appState.memberProfile.renewalDate : undefined;
  }

  /**
   * `look` is spread last, so a caller can add images, icons and styles, and would also override
   * the title or content by passing them there.
   */
  private drawCard(texts: BenefitText, onCardPress: () => void, look: Partial<Card["props"]>) {
    const { content, title } = texts;
    return (
      <View style={this.style.card}>
        <Card content={[content]} onCardPress={onCardPress} title={title} {...look} />
      </View>
    );
  }

  /**
   * The blocks are arrow functions in fields, which keeps `this` bound when React calls them as
   * components. It also keeps each function the same from render to render; if they were created
   * inside `render`, React would see new component types and remount them each time.
   */
  WelcomeBanner = () => {
    const { bannerText, bannerTitle, gradientHeader } = this.style;
    const { subtext, title } = this.texts.welcomeBanner;
    return (
      <GradientHeader style={{ rootContainer: gradientHeader, shadowContainer: { elevation: 0, shadowOpacity: 0 } }}>
        <H1 style={{ h1: bannerTitle }}>
          {this.formatLabel(title, this.appState.memberContext.memberInfo?.firstName)}
        </H1>
        <BodyCopy style={{ bodyCopy: bannerText }}>{subtext}</BodyCopy>
      </GradientHeader>
    );
  };

  /**
   * The ternaries turn an empty value into null. With `&&` an empty string would itself become a
   * child of `View`, and React Native accepts strings only inside `Text`.
   */
  MemberInfo = () => {
    const { memberId, renewalDate } = this.texts.memberInfo;
    const { hcId } = this.appState.memberProfile;
    const date = formatRenewalDate(this.renewalDate);
    return (
      <View style={this.style.memberInfo}>
        {hcId ? <P>{this.formatLabel(memberId, hcId)}</P> : null}
        {date ? <P>{this.formatLabel(renewalDate, date)}</P> : null}
      </View>
    );
  };

  /**
   * Returns null before the wrapping `View` is made, so a renewal that isn't due leaves no empty
   * margin between the cards around it.
   */
  RenewalCard = () => {
    if (!isRenewalDue(this.renewalDate)) return null;
    const { content, title } = this.texts.renewalSoon;
    return (
      <View style={this.style.card}>
        <AlertCard content={[content]} onPressCard={this.props.onPressRenewalSoon} title={title} />
      </View>
    );
  };

  IdCard = () => this.drawCard(this.texts.idCard, this.props.onPressIdCard, { leftImageName: ImageNames.CARD_ID_CARD });

  FindCare = () =>
    this.drawCard(this.texts.findCare, this.props.onPressFindCareCard, { leftImageName: ImageNames.CARD_FIND_CARE });

  /**
   * The deeplink feature is checked first and wins if both pharmacy features are on: the card then
   * shows an external-link icon and calls `onPressPharmacyDeeplink`. With only `PHARMACY` on it
   * calls `onPressPrescriptions`, and with neither there is no card.
   */
  PharmacyCard = () => {
    const { onPressPharmacyDeeplink, onPressPrescriptions } = this.props;
    const { pharmacy } = this.texts;
    const look = { leftImageName: ImageNames.PHARMACY_RX_ICON };
    if (this.features.isRendered(FeatureNames.PHARMACY_DEEPLINKED)) {
      const texts = { content: pharmacy.deeplinkedContent, title: pharmacy.title };
      return this.drawCard(texts, onPressPharmacyDeeplink, { ...look, rightIconName: IconNames.EXTERNAL_LINK });
    }
    if (!this.features.isRendered(FeatureNames.PHARMACY)) return null;
    // The prescriptions that can be ordered choose the wording: two of them give a length of 2, so
    // the refill title and a text made from both appear; none gives 0 and the general manage
    // title. The press leads to the same callback in both cases.
    const ready = getOrderablePrescriptions(this.appState);
    const texts = ready.length
      ? { content: getRefillText(pharmacy, ready), title: pharmacy.refillTitle }
      : { content: pharmacy.content, title: pharmacy.manageTitle };
    return this.drawCard(texts, onPressPrescriptions, look);
  };

  /**
   * Either feature is enough: with `ENGAGEMENT` off and `ENGAGEMENT_DEEPLINK_MHD` on, the first
   * test is true, the second false, and the card is drawn.
   */
  Engagement = () => {
    const { ENGAGEMENT, ENGAGEMENT_DEEPLINK_MHD } = FeatureNames;
    if (!this.features.isRendered(ENGAGEMENT) && !this.features.isRendered(ENGAGEMENT_DEEPLINK_MHD)) return null;
    return this.drawCard(this.texts.engagement, this.props.onPressEngagement, {
      leftIconName: IconNames.ENGAGEMENT_DASHBOARD_ICON,
      style: { leftIcon: this.style.healthDashboardIcon },
    });
  };

  BenefitsHeader = () => {
    const { benefitsHeader, benefitsHeaderContainer, benefitsIcon, rule } = this.style;
    return (
      <>
        <View style={rule}>
          <HorizontalRule />
        </View>
        <View style={benefitsHeaderContainer}>
          <Image name={ImageNames.BENEFITS_ICON} style={benefitsIcon} />
          <H4 style={{ h4: benefitsHeader }}>{this.texts.benefitsHeader}</H4>
        </View>
      </>
    );
  };

  /**
   * The title is the React key, so two benefits shouldn't share one. A benefit without content
   * gets an empty list, not a list with an empty entry. The margin leaves out what the card adds
   * itself: with a page padding of 20 it is 20 - 5 = 15, and the card's own 5 brings its edge back
   * to 20.
   */
  BenefitsCarousel = ({ benefits }: { benefits: BenefitText[] }) => (
    <CardCarousel
      inactiveSlideScale={1}
      items={benefits.map(({ content, title }) => (
        <Card
          content={content ? [content] : []}
          key={title}
          onCardPress={this.props.onPressBenefitsCard}
          style={{ rootContainer: this.style.benefitCard }}
          title={title}
        />
      ))}
      // the card in front lines up with the cards above it
      margin={this.appContext.colorSchema.pages.layout.paddingHorizontal - CARD_GAP}
    />
  );

  /**
   * The blocks are taken into capitalized local names, which JSX reads as components and not as
   * host elements. The header and the carousel depend on `benefits` together, and only an absent
   * list hides them: an empty array is truthy, so the header would still be drawn.
   */
  render() {
    const { BenefitsCarousel, BenefitsHeader, Engagement, FindCare, IdCard, MemberInfo, PharmacyCard, RenewalCard } =
      this;
    const { WelcomeBanner } = this;
    const { benefits } = this.props;
    const { contentContainer, rootContainer } = this.style;
    return (
      <View style={rootContainer}>
        <PeloraScrollView contentContainerStyle={contentContainer}>
          <WelcomeBanner />
          <MemberInfo />
          <RenewalCard />
          <IdCard />
          <FindCare />
          <PharmacyCard />
          <Engagement />
          {benefits && (
            <>
              <BenefitsHeader />
              <BenefitsCarousel benefits={benefits} />
            </>
          )}
        </PeloraScrollView>
      </View>
    );
  }
}
