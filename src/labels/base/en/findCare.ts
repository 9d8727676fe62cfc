/**
 * Supplies the English text for the care search screen: a heading that asks for a choice, then a
 * menu in which each entry pairs a title with a one-line subtitle. The menu entries share that
 * shape, so one component can render them alike. No string here has a slot to fill.
 */
export const findCare = {
  headerSection: {
    header: "What kind of care do you need?",
    subheader: "Choose an option below.",
  },
  menu: {
    changePcp: {
      subtitle: "Pick a new doctor for your regular care",
      title: "Change Primary Care Physician",
    },
    communityResources: {
      subtitle: "Get help with food, housing, rides and more",
      title: "Community Resources",
    },
    doctorsHospitals: {
      subtitle: "Search for care in your plan",
      title: "Find Doctors and Hospitals",
    },
    findPharmacy: {
      subtitle: "Search for a pharmacy near you",
      title: "Find a Pharmacy",
    },
    healthScreener: {
      subtitle: "Answer a few questions about your health",
      title: "Take your Health Risk Screener",
    },
    nurse: {
      subtitle: "24-hour Nurse HelpLine",
      title: "Talk to a Nurse",
    },
    symptomChecker: {
      subtitle: "Learn what your symptoms may mean",
      title: "Check My Symptoms",
    },
  },
  talkToNurse: {
    title: "Talk to a Nurse",
  },
  title: "Find Care",
};
