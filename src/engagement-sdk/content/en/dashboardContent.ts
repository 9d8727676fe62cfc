/**
 * Holds the English wording of the health dashboard: activity messages, the choice of interests
 * and the reward tiles under yourHealth. Each tile mixes wording in labels with codes, and the
 * codes imageKey and path must be identical in Spanish. Only myRewards, challenges and
 * redeemRewards have a path, so code that walks over the tiles cannot count on one. The badges and
 * myRewards tiles carry a second image key and a second content text beside the normal ones; for
 * badges these name a Diamond Level instead of an Elite Level, so the two variants cannot be
 * swapped freely.
 */
export const dashboardContent = {
  activity: {
    activity: "activity",
    errors: {
      apiErrors: {
        errUnknownGet:
          "Sorry, we're having issues retrieving your activity. Please try again later or contact Member Services.",
        errUnknownUpdate:
          "We're sorry, but there was an issue updating your activity. Please try again later or contact Member Services.",
        emptyUnknownGet: "No Activity found. Please try again later.",
      },
    },
    content: {
      rate: {
        yes: "Yes",
        no: "No",
        rewardDrawer: {
          badge: "Unlocked",
          button: "Continue",
          points: "Reward Points Earned",
          title: "Congratulations!",
        },
      },
    },
    tryAgain: "Try Again",
    loading: "Loading..",
  },
  interestsSelection: {
    cancel: "Cancel",
    next: "Next",
    appName: "Interests",
    title: "Which areas would you like to focus on",
    eatHealthy: "Eat Healthy",
    getActive: "Get Active",
    increaseEnergy: "Increase Energy",
    lessStress: "Less Stress",
    manageChronicPain: "Manage Chronic Pain",
    manageHealthcareCosts: "Manage Healthcare Costs",
    quitSmoking: "Quit Smoking",
    sleepBetter: "Sleep Better",
  },
  labels: {
    header: "My Health Dashboard",
  },
  yourHealth: {
    badges: {
      imageKey: "achieve",
      imageKeyForSRBadges: "badges",
      labels: {
        content: 'Strive for a "Elite Level" in each category through Action Plans and other activities.',
        title: "BADGES",
        contentForSRBadges: 'Strive for a "Diamond Level" in each category through Action Plans and other activities.',
      },
    },
    collectRewards: {
      imageKey: "collectRewardsPoints",
      labels: {
        content: "Hit special milestones by earning points. Each milestone comes with a reward.",
        title: "COLLECT REWARDS POINTS",
      },
    },
    earnRewards: {
      imageKey: "group39",
      labels: {
        content: "Earn pay-outs by completing health-promoting activities through Pelora.",
        title: "EARN REWARDS DOLLARS",
      },
    },
    myRewards: {
      imageKey: "collectRewardsPoints",
      imageKeyForSRRewards: "myRewards",
      labels: {
        content: "The more activities you complete, the greater your reward.",
        title: "MY REWARDS",
        contentForSRRewards: "The more target goals you complete, the greater your reward.",
      },
      path: "MY_REWARDS",
    },
    challenges: {
      imageKey: "challenges",
      labels: {
        content: "Engage in Team or Peer-to-Peer challenges creating a fun, social and rewarding work environment.",
        title: "CHALLENGES",
      },
      path: "CHALLENGES",
    },
    redeemRewards: {
      imageKey: "redeemRewards",
      labels: {
        content: "Your hard work paid off!  Visit the store to select your gifts.",
        title: "REDEEM REWARDS",
      },
      path: "REEDEM_REWARDS",
    },
    subTitle: "Improved health is its own achievement, but we're offering bonuses.",
    title: "Level up your health.",
    titleForSmartRewards: "Incentives",
  },
};
