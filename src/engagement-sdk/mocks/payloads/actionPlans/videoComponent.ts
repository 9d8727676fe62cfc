/*
 * Assembles the English content for the video page and for the feedback that follows an activity.
 * The videos come from the catalog, and both feedback sets build on the same labels and buttons.
 */
import { videoCatalog } from "./videoCatalog";

/**
 * Shared by both feedback sets, where a key written after the spread wins: the backup set says
 * "level" and the main one "Level". In the main set, challenge comes before the spread, so adding
 * that key here would replace it. Leave placeholders such as [[badge]] as they are when rewording.
 */
const labels = {
  rewardsTxt: "Reward points",
  levelTxt: "Level",
  badgeTxt: "You earned the [[badge]] badge.",
  loaderMsg: "Saving your answer",
  ajaxError: "We couldn't save your answer. Please try again.",
  header: "How did it go?",
  wowTxt: "Wow!",
  earnedRewardsTxt: "You earned rewards.",
  newBadgeTxt: "New badge",
  badgeLevel: "Badge level",
  badgeType: "Badge type",
  badgeText: "Keep going to reach the next level.",
  modalHeader: "Congratulations!",
  helpTxt: "Was this helpful?",
  nextStepBtn: "Next Step",
  good: "Yes",
  bad: "No",
  planFeedbackHeader: "You did it!",
  planFeedbackSubheader: "You finished the [[actionplantype]] plan.",
  planFeedbackTxt: "One last thing:<br/>Please rate this plan.",
  planfeedbackHelpTxt: "How helpful was this plan?",
  activityHeader: "[[activityHeader]]",
  feedbackHeader: "You're on a roll!",
  feedbackSubheader: "You finished step [[stepNo]].",
  feedbackTxt: "Before you go on,<br/>tell us what you thought.",
  feedbackHelpTxt: "Was this [[type]] helpful?",
  feedBackValidationTxt: "Please choose an answer.",
  viewVideo: "View Video",
};

const buttons = {
  complete: "Complete",
  pick: "Pick a New Plan",
  dashboard: "Go to Dashboard",
  continue: "Continue",
  nextStepBtn: "Next Step",
  skipBtn: "Skip",
};

/**
 * JavaScript lists whole-number keys in ascending order, so the reversed ratings start at 5, with
 * value "5", text "5 star", title "Excellent" and id "star5".
 */
const rating = { 1: "Poor", 2: "Fair", 3: "Good", 4: "Very good", 5: "Excellent" };

/**
 * Under videos, each topicId becomes the key and the other fields the value, so the first exercise
 * video is found under CL0035100.
 */
export const videoComponent = {
  default: {
    labels: {
      copyright: "© Goodwell Media. All rights reserved.",
      videotitle: "Build a Healthy Plate",
      badgeimg: "ribbon.svg",
      loaderMsg: "Loading your video",
    },
    videos: Object.fromEntries(videoCatalog.map(({ topicId, ...video }) => [topicId, video])),
    buttons: { nextStep: "Next Step", other: "Try Something Else", backbtn: "Back" },
    "feedback-backup": {
      labels: {
        ...labels,
        levelTxt: "level",
        planFeedbackHeader: "You Did It!",
        planFeedbackSubheader: "You finished the [[actionplantype]] Plan",
        planFeedbackTxt: "One last thing: <br/>please rate this plan.",
        feedbackTxt: "Before you go on, <br/>tell us what you think.",
        feedBackValidationTxt: "Please choose an answer",
      },
      buttons,
    },
    feedback: {
      labels: {
        challenge: "-Day Challenge",
        ...labels,
        days: "-Days",
        day: "-Day",
        mealplan: "-Day Meal Plan",
        readTxt: " minute read",
        ratings: Object.entries(rating)
          .reverse()
          .map(([value, title]) => ({ value, text: `${value} star`, title, id: `star${value}` })),
        rating,
      },
      buttons,
      modals: {
        pageExit: {
          headerText: "Leave this page?",
          bodyText: "Your answer has not been sent yet.",
          buttons: { yes: "Leave", no: "Stay" },
        },
      },
    },
  },
};
