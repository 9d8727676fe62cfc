/**
 * English texts for the benefits overview, with a title and a short description for each kind of
 * care. `subheaderLinkText` is the word for `%1` in `subheader`, kept apart so that it can be a
 * link: "please visit our website to view your member handbook".
 */
export const benefits = {
  headerSection: {
    subheader:
      "This is just an overview of your benefits. For complete benefit information, please visit our %1 to view your member handbook.",
    subheaderLinkText: "website",
  },
  dentalCare: {
    content: "Checkups, cleanings and other dental care.",
    title: "Dental Care",
  },
  pharmacyCare: {
    content: "Prescription drugs from pharmacies in your plan.",
    title: "Pharmacy",
  },
  medicalCare: {
    content: "Doctor visits, hospital care, lab tests and more.",
    title: "Medical Care",
  },
  visionCare: {
    content: "Eye exams and glasses.",
    title: "Vision Care",
  },
  titleContainer: {
    title: "Benefits",
  },
};
