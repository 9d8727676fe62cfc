/*
 * Lays out the benefits page from texts that its owner has already chosen and ordered. The
 * sections scroll under a fixed gradient header, between an introduction with a link and a block
 * for calling support. The view keeps no state: a press on the link goes straight to the callback
 * in the props.
 */
import { View } from "react-native";
import { StyledComponent } from "../../app/base/StyledComponent";
import { BodyCopy, CallUsSection, H1, H2, HorizontalRule, PeloraScrollView, TextLink } from "../../ui";
import { GradientHeader } from "../../ui/headers";
import { type BenefitsStyleSchema, defaultStyle } from "./Benefits.style";
import type { BenefitText } from "./benefitTexts";

interface Props {
  /**
   * Shown in the given order. Titles must differ, since they serve as React keys.
   */
  benefits: BenefitText[];
  onPressBenefitsWebview: () => void;
}

export class BenefitsView extends StyledComponent<Props, BenefitsStyleSchema> {
  name = "Benefits";
  defaultStyle = defaultStyle;

  /**
   * This and the next section are fields, so each keeps one identity for the life of the view.
   * Created inside render, they would be new component types each time, and React would remount
   * their content.
   */
  HeaderSection = () => {
    const { header, subheader, subheaderLinkText } = this.labels.benefits.headerSection;
    return (
      <View style={this.style.headerContainer}>
        <H1>{header}</H1>
        <BodyCopy>
          {this.formatLabel(
            subheader,
            <TextLink
              isUnderlined
              key="website"
              onPress={this.props.onPressBenefitsWebview}
              style={{ textLink: this.style.subheader }}
            >
              {subheaderLinkText}
            </TextLink>,
          )}
        </BodyCopy>
      </View>
    );
  };

  /**
   * A benefit without content still gets its title and rule.
   */
  BenefitsSection = ({ content, title }: BenefitText) => {
    const { benefitsSection, benefitsSectionContent, benefitsSectionHeader } = this.style;
    return (
      <View style={benefitsSection}>
        <H2 style={{ h2: benefitsSectionHeader }}>{title}</H2>
        <BodyCopy style={{ bodyCopy: benefitsSectionContent }}>{content}</BodyCopy>
        <HorizontalRule />
      </View>
    );
  };

  render() {
    const { BenefitsSection, HeaderSection } = this;
    const { contactUsContainer, contentContainer, rootContainer } = this.style;
    return (
      <View style={rootContainer}>
        <GradientHeader title={this.labels.benefits.titleContainer.title} />
        <PeloraScrollView contentContainerStyle={contentContainer}>
          <HeaderSection />
          {this.props.benefits.map((benefit) => (
            <BenefitsSection key={benefit.title} {...benefit} />
          ))}
          <View style={contactUsContainer}>
            <CallUsSection />
          </View>
        </PeloraScrollView>
      </View>
    );
  }
}
