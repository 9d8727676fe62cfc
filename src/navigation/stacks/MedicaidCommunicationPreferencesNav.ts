/*
 * Builds the stack for communication preferences: an overview page and one page for each kind of
 * message. All have a titled header, and each route has its entry in `titles`.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { createStack } from "../tree/createNavigators";
import { titleHeader } from "./headers";
import { profile } from "./screens/profile";

export const MedicaidCommunicationPreferencesNav = (context: AppContextInterface) =>
  createStack({
    first: "CommunicationPreferences",
    routes: {
      CommunicationPreferences: profile.CommunicationPreferences,
      ExplanationOfBenefits: profile.ExplanationOfBenefits,
      MemberMaterials: profile.MemberMaterials,
      OrderStatus: profile.OrderStatus,
      PaymentNotifications: profile.PaymentNotifications,
      RefillsAvailable: profile.RefillsAvailable,
      RefillsAvailableReminder: profile.RefillsAvailableReminder,
    },
    header: (header) => titleHeader(header),
    // Runs when a title is needed, so a change of language reaches the header.
    titles: () => {
      // Renamed to `member` because `profile` is already the imported set of screens.
      const { pharmacy, profile: member } = context.labels;
      const { explanationOfBenefits, memberMaterials, title } = member.communicationPreferences;
      // The texts come from two groups of labels: materials and benefits from the member's
      // profile, orders, payments and refills from the pharmacy.
      const { orderStatus, paymentNotifications, refillsAvailable, refillsAvailableReminder } =
        pharmacy.communicationPreferences;
      return {
        CommunicationPreferences: title,
        ExplanationOfBenefits: explanationOfBenefits.title,
        MemberMaterials: memberMaterials.title,
        OrderStatus: orderStatus.title,
        PaymentNotifications: paymentNotifications.title,
        RefillsAvailable: refillsAvailable.title,
        RefillsAvailableReminder: refillsAvailableReminder.title,
      };
    },
  });
