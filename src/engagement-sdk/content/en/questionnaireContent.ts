/**
 * Holds the English wording around the questionnaires: consent notice, answering, welcome pages
 * and dashboard cards. Texts for one questionnaire sit under a key ending in its number, such as
 * Questionnaire_18, whereas clinicalContent uses PDQ and HRA. The welcome branches differ in
 * shape: Questionnaire_18 has four bullets and no drawer texts, Questionnaire_8 has two bullets
 * and a drawer, so shared code must allow for absent keys. Blanks at the edges matter for joining,
 * as in " Max char limit" and "Please enter valid ". The bullet and payload entries are codes and
 * must match the Spanish ones exactly, spaces included.
 */
export const questionnaireContent = {
  adaGinaScreenContent: {
    title: "Wellness Program Notice and Authorization",
    bullet: "•   ",
    firstPara:
      "Your employer sponsors wellness programs, and taking part in them is voluntary. If you choose to take part, you may be asked to answer questions or to have screenings. These can involve health information such as your height and weight, your blood pressure and cholesterol, your daily habits, and conditions like diabetes or heart disease. This notice tells you how that information is used and how it is protected.",
    secondPara:
      "You may also give genetic information, in the form of past or present medical conditions. We can collect that information only with your voluntary and knowing authorization.",
    thirdPara:
      "Your information is used to run the wellness program, and it is shared only with the following parties:",
    bulletText1: "You, to understand your health risks",
    bulletText2: "Those who run the wellness programs",
    bulletText3: "Your health plan, to offer you education on programs that may benefit you",
    bulletText4:
      "Your health plan or employer, only in aggregate form that identifies nobody, to design programs that address health risks",
    fourthPara:
      "Nobody else will see your information. We follow privacy and security procedures to keep it confidential, and we comply with the privacy laws that apply to it. Your information is stored securely, and it is encrypted when it is kept electronically. We also take precautions to protect it against data breaches.",
    fifthPara:
      'By choosing "I Accept", you authorize us to collect the genetic information described in this notice. If you choose "Decline and exit", you will return to the previous page and will not go on to the questions.',
    acceptButton: "I Accept",
    declineButton: "Decline and exit",
  },
  digitalQuestionnaireContent: {
    alert: {
      text: "We noticed you provided a different email address than what we previously had for you. Need to make an update?",
      message: "to update your information",
      clickButton: "Click here",
      payload: "/menu/profile",
    },
    drawer: {
      desc: {
        submit:
          "You are exiting this questionnaire. Would you like to submit the answers you've completed or discard them and start over?",
        tryAgain: "We ran into a problem while processing your request. Please try again.",
      },
      discard: "Discard",
      submit: "Submit",
      title: {
        submit: "Questionnaire Incomplete",
        tryAgain: "Something went wrong",
      },
      tryAgain: "Try Again",
    },
    inputUI: {
      calendarButton: "Done",
      calendarTitle: "Select Date",
      dischargeDate: "Discharge date",
      maxChar: " Max char limit",
      validation: "Please enter valid ",
    },
    navHeaderTitle: {
      Questionnaire_8: "Post-Discharge Questionnaire",
      Questionnaire_18: "Health Risk Assessment",
      Questionnaire_22: "Comprehensive Medication Review",
    },
    navigationButton: {
      cancel: "Cancel",
      doThisLater: "I'll do this later",
      next: "Next",
      prev: "Previous",
      submit: "Submit",
    },
    questionnaireErrorState: {
      apiErrors: {
        fetchError: "Something went wrong. Please try again later.",
        questionnaireEligibility: "This questionnaire is not available for completion.",
      },
      buttonReload: "Reload",
    },
  },
  welcomeContent: {
    Questionnaire_8: {
      bulletContent: {
        first: "First, answer a few questions about your most recent hospital visit. It only takes a couple mins.",
        second: "Then, we’ll generate a plan to offset the risk of going back to the hospital.",
      },
      buttonNegative: "Cancel",
      buttonPositive: "Yes, don’t show me this again",
      buttonReload: "Reload",
      content: "",
      continue: "Start Now",
      continueAccessibilityText: "start Post discharge questionnaire now.",
      drawerDescription: "This questionnaire will not be accessible again.",
      drawerTitle: "Are you sure?",
      errors: {
        apiErrors: {
          qusGet: "Something went wrong.Please try again later.",
          questionnaireEligibility: "This questionnaire is not available for completion.",
        },
      },
      loading: "Retrieving questionnaire...",
      needHelpLink: "Need help? Talk to a nurse",
      return: "Don’t show me this again",
      returnAccessibilityText: "Don’t show me Post Discharge Check in card again.",
      title: "Let’s keep you out of the hospital. ",
    },
    Questionnaire_18: {
      bulletContent: {
        first: "Get a comprehensive picture of your health and lifestyle habits.",
        second: "Learn your individualized health score.",
        third: "See recommendations that will help you take positive steps toward ",
        fourth: "Your information is safe with us",
      },
      buttonReload: "Reload",
      content: "Learn about yourself by completing the questionnaire.",
      continue: "Start Now",
      continueAccessibilityText: "Start Now, Health Risk Assessment",
      errors: {
        apiErrors: {
          qusGet: "Something went wrong.Please try again later.",
          questionnaireEligibility: "This questionnaire is not available for completion.",
        },
      },
      loading: "Retrieving HRA questionnaire...",
      return: "Don’t show me this again",
      returnAccessibilityText: "Don’t show me Health Risk Assessment card again.",
      title: "Health Assessment",
    },
    Questionnaire_22: {
      bulletContent: {
        first: "",
        second: "",
      },
      buttonNegative: "",
      buttonPositive: "",
      buttonReload: "",
      content: "",
      continue: "",
      continueAccessibilityText: "",
      drawerDescription: "",
      drawerTitle: "",
      errors: {
        apiErrors: {
          qusGet: "",
          questionnaireEligibility: "",
        },
      },
      loading: "",
      needHelpLink: "",
      return: "",
      returnAccessibilityText: "",
      title: "",
    },
  },
  dashboardContent: {
    Questionnaire_8: {
      defaultGet: "Sorry, we couldn't load your questionnaire card. Please try again later",
      description:
        "It's been a few days since you were discharged from the hospital. Let's make a plan to help you stay healthy. ",
      getStarted: "Get Started",
      getStartedAccessibilityText: "started with post Discharge check in.",
      header: "Manage My Health",
      loading: "Retrieving the questionnaire info..",
      title: "Post Discharge Check-in",
      tryAgain: "Try Again",
    },
    Questionnaire_18: {
      defaultGet: "Sorry, looks like something is not working. Please give us some time to fix it. Then, try again.",
      loading: "Retrieving the hra info..",
      description: "Want to be more energetic? Happier? More balanced? Your assessment is here to help create a plan.",
      getStarted: "Get Started",
      header: "Manage My Health",
      getStartedAccessibilityText: "Stared with Health Risk Assessment",
      title: "Health Risk Assessment",
      tryAgain: "Try Again",
    },
    Questionnaire_22: {
      defaultGet: "Sorry, looks like something is not working. Please give us some time to fix it. Then, try again.",
      description: "",
      getStarted: "Schedule a call now",
      getStartedAccessibilityText: "Schedule a call with a Pharmacist to review your prescription",
      header: "Manage My Health",
      loading: "Retrieving the cmr info..",
      title: "Your Prescriptions Are Due for a Review",
      tryAgain: "Try Again",
    },
  },
  clinicalContent: {
    buttonReload: "Reload",
    header: "Manage My Health",
    loading: {
      PDQ: "Retrieving the questionnaire info..",
      HRA: "Retrieving the hra info..",
    },
    defaultGet: {
      PDQ: "Sorry, we couldn't load your questionnaire card. Please try again later",
      HRA: "Sorry, looks like something is not working. Please give us some time to fix it. Then, try again.",
    },
  },
  talkToNurseViewContent: {
    title: "Talk to a nurse",
  },
  nurseHelpLineLinkContent: {
    needHelpLink: "Need help? Talk to a nurse",
  },
};
