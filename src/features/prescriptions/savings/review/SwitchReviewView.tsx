/*
 * Lays out a review: the caller's introduction and cards scroll together with the shared details,
 * above a bar with the main button. The view keeps no state; the controller passes in values and
 * handlers, and `texts` brings the wording. The main button has two jobs: it submits the order
 * once the medical profile is completed, and before that it leads to the profile.
 */
import type { ReactNode } from "react";
import { ScrollView, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { formatPhoneNumber } from "../../../../app/shared/phoneNumbers";
import type { LabelTree } from "../../../../labels/types";
import type { PrescriptionInfo } from "../../../../types";
import { PrimaryButton, TextLink } from "../../../../ui";
import { BottomBar } from "../../list/BottomBar";
import { SwitchedPrescription } from "../SwitchedPrescription";
import { ContactDetail } from "./ContactDetail";
import { ReviewOrderDisclaimer } from "./ReviewOrderDisclaimer";

/**
 * Styles of the parts that this frame draws itself; the cards and details bring their own.
 */
type SwitchReviewStyle = Record<"cancel" | "content" | "rootContainer", ViewStyle>;

const defaultStyle: StyleFunction<SwitchReviewStyle> = ({ colorSchema: { pages } }) => ({
  cancel: { alignItems: "center" },
  content: { paddingHorizontal: pages.layout.paddingHorizontal, paddingVertical: 24, rowGap: 16 },
  rootContainer: { backgroundColor: pages.backgroundColor, flex: 1 },
});

/** What both controllers give their views. */
export interface SwitchReviewProps {
  emailAddress?: string;
  /**
   * Disables the button in both of its jobs, so a controller that sets it for a missing profile
   * would also block the way to that profile.
   */
  isPrimaryButtonDisabled: boolean;
  /**
   * Picks the handler and the title of the main button together, so that the two can't disagree.
   */
  isProfileCompleted: boolean;
  isRefillRenewEligible: boolean;
  /**
   * Passed on unformatted, since the disclaimer formats it for its link.
   */
  memberServicesNumber: string;
  onPressCancel: () => void;
  onPressDisclaimerLink: () => void;
  onPressEmailTextLink: () => void;
  onPressPhoneTextLink: () => void;
  onPressSubmit: () => void;
  /**
   * Called by the main button while the profile isn't completed.
   */
  onPressUpdateMedicalProfile: () => void;
  /**
   * Unformatted. The view formats it for display, and `ContactDetail` warns if the result is
   * empty.
   */
  phoneNumber?: string;
  prescription: PrescriptionInfo;
}

interface Props extends SwitchReviewProps {
  /**
   * Separate from `texts`, so each review can word its own link for cancelling.
   */
  cancelLabel: string;
  /** The introduction and the cards. */
  children: ReactNode;
  /**
   * The two omitted labels are not read here: the link's text comes in as `cancelLabel`, and the
   * introduction is part of `children`.
   */
  texts: Omit<LabelTree["pharmacy"]["retailReviewOrder"], "cancelButton" | "header">;
}

/** The frame of a review: under its cards the prescription, the contact details and the small print. */
export class SwitchReviewView extends StyledComponent<Props, SwitchReviewStyle> {
  name = "SwitchReviewView";
  defaultStyle = defaultStyle;

  render() {
    const { props, style } = this;
    const { isProfileCompleted, texts } = props;
    // The bar stands outside the `ScrollView`, so the button stays in view however long the review
    // is. The order of the elements is the reading order on the page.
    return (
      <View style={style.rootContainer}>
        <ScrollView contentContainerStyle={style.content}>
          {props.children}
          <SwitchedPrescription prescription={props.prescription} title={texts.prescription} />
          <ContactDetail
            onPress={props.onPressPhoneTextLink}
            texts={texts.phone}
            value={formatPhoneNumber(props.phoneNumber)}
          />
          <ContactDetail onPress={props.onPressEmailTextLink} texts={texts.email} value={props.emailAddress} />
          <View style={style.cancel}>
            <TextLink alternateColor isUnderlined onPress={props.onPressCancel}>
              {props.cancelLabel}
            </TextLink>
          </View>
          <ReviewOrderDisclaimer
            costDisclaimerText={texts.disclaimer}
            disclaimerLinkText={texts.disclaimerLink}
            isRefillRenewEligible={props.isRefillRenewEligible}
            medicareDisclaimerText={texts.disclaimer2}
            memberServicesNumber={props.memberServicesNumber}
            onPressDisclaimerLink={props.onPressDisclaimerLink}
            refillRenewEligibleContent={texts.refillRenewEligible}
          />
        </ScrollView>
        <BottomBar>
          <PrimaryButton
            isDisabled={props.isPrimaryButtonDisabled}
            onPress={isProfileCompleted ? props.onPressSubmit : props.onPressUpdateMedicalProfile}
            title={isProfileCompleted ? texts.primaryButton : texts.primaryButtonNoMedicalProfile}
          />
        </BottomBar>
      </View>
    );
  }
}
