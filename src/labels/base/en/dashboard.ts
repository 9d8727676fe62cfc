/**
 * Supplies the English text for the home screen: benefit tiles, ID card, care search, pharmacy and
 * renewal notices. It is constant data with no logic; %1 and %2 mark slots that must be filled
 * before the text is shown, as in "Member ID: %1". The refill messages come in plural and singular
 * forms for pharmacy only, specialty only or both. In the combined pair the noun follows the
 * specialty count, so 2 pharmacy and 1 specialty reads correctly with refillContentBothSingular:
 * "You have 2 pharmacy and 1 specialty prescription ready for refill."
 */
export const dashboard = {
  benefitsCarousel: {
    dentalCare: {
      content: "Checkups, cleanings and other dental care.",
      title: "Dental Benefits",
    },
    medicalCare: {
      content: "Doctor visits, hospital care, lab tests and more.",
      title: "Medical Benefits",
    },
    pharmacyCare: {
      content: "Prescription drugs from pharmacies in your plan.",
      title: "Pharmacy Benefits",
    },
    visionCare: {
      content: "Eye exams and glasses.",
      title: "Vision Benefits",
    },
  },
  benefitsHeader: "Your Benefits",
  findCare: {
    content: "Find doctors, hospitals and more",
    title: "Find Care",
  },
  idCard: {
    content: "View your ID card",
    title: "ID Card",
  },
  memberInfo: {
    memberId: "Member ID: %1",
    renewalDate: "Renewal Date: %1",
  },
  pharmacy: {
    content: "View your prescriptions and orders",
    deeplinkedContent: "Check your available prescriptions on our website",
    manageTitle: "Manage Your Prescriptions ",
    refillTitle: "Refill Your Prescriptions",
    refillContentBothPlural: "You have %1 pharmacy and %2 specialty prescriptions ready for refill.",
    refillContentBothSingular: "You have %1 pharmacy and %2 specialty prescription ready for refill.",
    refillContentPharmacyPlural: "You have %1 pharmacy prescriptions ready for refill.",
    refillContentPharmacySingular: "You have %1 pharmacy prescription ready for refill.",
    refillContentSpecialtyPlural: "You have %1 specialty prescriptions ready for refill.",
    refillContentSpecialtySingular: "You have %1 specialty prescription ready for refill.",
    title: "Pharmacy",
  },
  renewalSoon: {
    content: "Renew now so you don't lose your benefits",
    title: "Renewal Due Soon",
  },
  welcomeBanner: {
    subtext: "What would you like to do today?",
    title: "Welcome %1,",
  },
};
