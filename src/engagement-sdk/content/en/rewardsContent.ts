/**
 * Holds the English wording for earning, tracking and redeeming rewards. Two kinds of template
 * occur: badgeTitle has numbered markers, so sprintf with "Gold" and "Steps" gives "Gold Steps
 * Badge", while others have named ones such as {points}, {renewalDate} and {resetDate}. A
 * translation must keep the kind and the names. One point has its own text, onePoint, because
 * "{points} points" would read "1 points". Line breaks count too: myRewardsBody has six, two
 * between paragraphs. It also names program years in plain wording, and footNote a fixed reset
 * day, so these do not follow any data.
 */
export const rewardsContent = {
  aboutIncentives: {
    completed: "Completed",
    description:
      "As you work your way toward better health, you’ll earn pay-outs along the way. Below is a dollar value breakdown for all available activities, along with your status for each.",
    sortHighLow: "Sort by highest dollar value",
    sortLowHigh: "Sort by lowest dollar value",
    title: "How to Earn Incentives",
  },
  benefitsHub: {
    viewActivityButton: "View Activity",
    cardContent:
      "As a member, you can get extra benefits, called value-added services, at no cost. Some of them can be redeemed online and mailed to you.\nFollow the link below to manage your benefits and rewards, and we'll sign you in to your Zelbrona Rewards Hub account automatically. See what you may be eligible for!",
    manageRewardsButton: "Go to the Zelbrona Rewards Hub",
    redeemTitle: "Extra Benefits",
    mainTitle: "Zelbrona Rewards Hub",
  },
  cashIncentives: {
    complete: "Complete",
  },
  collectRewardsPoints: {
    title: "Collect Rewards Points",
    howToEarnPoints: "How to Earn Points",
    howToEarnPointsDescription: "The full breakdown of points per activity",
    allCompletionMessage:
      "Nice job! You completed all the milestones for this year. Your milestones will renew on {renewalDate}.",
    viewActivity: "View Activity",
    locked: "Locked:",
    manageRewardsLink: "Go to the Zelbrona Rewards Hub",
    activityPoints: "{points} points",
    ajaxRewardPoints: "Loading milestones...",
    errors: {
      apiErrors: {
        uknGet:
          "We’re sorry, but we encountered an error while retrieving rewards points info. Please try again or contact us for support.",
      },
    },
  },
  earnRewards: {
    badgeTitle: "%1$s %2$s Badge",
    badgeSubtitle: "Unlocked",
    preview: {
      frequency: "per year",
      lifestyles: {
        buttonText: "More info",
        description:
          "Find online tools, recipes and articles, a program to stop smoking, forums, coaching and discounts.",
        goal: "Achieve {points} points on Healthy Lifestyles",
        title: "Healthy Lifestyles",
      },
      metric: "Dollars Collected",
      tobaccoFree: {
        description:
          "Your employer rewards you for confirming that you don’t use tobacco. The reward is for the current program year. Confirm again each year.",
        title: "Confirm you are Tobacco Free",
      },
    },
    benefitsRewardsHub: {
      card: {
        buttonText: "View Activity",
        content1:
          "As a member, you can get extra benefits, called value-added services, at no cost! Some of these benefits can be redeemed online and mailed to you.",
        content2:
          "When you follow the link below to manage your benefits and rewards, we'll sign you in to your Zelbrona Rewards Hub account automatically. See what you may be eligible for!",
        linkText: "Go to the Zelbrona Rewards Hub",
        title: "Extra Benefits",
      },
      title: "Zelbrona Rewards Hub",
    },
    earnRewardsDollars: {
      content:
        "The effort you put in to boosting your health pays off in more ways than one! The more activities you complete, the more rewards you’ll earn.",
      footNote: "If you hit your annual dollar limit, you’ll have a chance to start fresh beginning Jan 1",
      title: "Earn Rewards Dollars",
    },
  },
  earnRewardsDollars: {
    title: "Earn Rewards Dollars",
    description:
      "The effort you put in to boosting your health pays off in more ways than one! The more activities you complete, the more rewards you'll earn.",
    creditResetMessage:
      "If you hit your annual dollar limit, you'll have a chance to start fresh beginning {resetDate}.",
    manageRewardsLink: "Manage My Rewards",
    viewActivity: "View Activity",
    dollarCollected: "Collected",
    waysToEarn: "Ways to Earn",
    ajaxRewardDollars: "Loading rewards...",
    errors: {
      apiErrors: {
        uknGet:
          "We’re sorry, but we encountered an error while retrieving rewards dollars info. Please try again or contact us for support.",
      },
    },
    sortOptions: {
      descending: "Sort by highest point value",
      ascending: "Sort by lowest point value",
    },
  },
  myRewards: {
    title: "My Rewards",
    description:
      "With incentives, you receive real pay-outs for the effort you put into boosting your health. The more activities you complete, the more credits you earn toward incentives.",
    myRewardsTitle: "Coming Soon - Your New 2021 Rewards Experience",
    myRewardsBody:
      "Your new 2021 rewards program is on its way.\n \nGet a head start by completing activities such as the Health Risk Assessment (under My Health Dashboard, Programs). It is required to earn rewards for other activities.\n \nEligible activities that you complete in 2021 will count once the new experience launches.\n \nIn the meantime, medical members can view their 2020 rewards in Zelbrona Wellness Rewards (under My Health Dashboard, Programs).",
    comingSoonButton: "View 2020 Rewards",
    creditResetMessage: "",
    manageRewardsLink: "Go to the Zelbrona Rewards Hub",
    viewActivity: "View Activity",
    dollarCollected: "Collected",
    pointsCollected: "Points Collected",
    waysToEarn: "Ways to Earn",
    ajaxRewardDollars: "Loading rewards...",
    errors: {
      apiErrors: {
        uknGet:
          "We’re sorry, but we encountered an error while retrieving rewards dollars/points info. Please try again or contact us for support.",
      },
    },
    sortOptions: {
      descending: "Sort by highest point value",
      ascending: "Sort by lowest point value",
    },
  },
  gatekeeperCard: {
    title: "Your Key Activity",
    description: "You can complete your activities in any order, but this one unlocks the door to your rewards.",
    milestoneDescription: "is required to redeeem your dollars.",
    myRewardsMileStoneDescription: "is required as part of this reward",
    activityStartButtonText: "Start Now",
  },
  noRewards: "There are no rewards for you at this time.",
  howToEarnRewardsPoints: {
    upTo: "Up to {points}",
    title: "How to Earn Rewards",
    description:
      "Make the most of your Pelora experience by racking up points from activities like syncing your fitness device to participating in wellness programs. Here's the breakdown:",
    viewActivity: "View Activity",
    ajaxRewardPoints: "Loading milestones...",
    errors: {
      apiErrors: {
        uknGet:
          "We’re sorry, but we encountered an error while retrieving rewards points info. Please try again or contact us for support.",
      },
    },
  },
  rewardPointsActivities: {
    onePoint: "1 point",
    activityPoints: "{points} points",
    ajaxRewardPointsActivities: "Loading activities...",
    errors: {
      apiErrors: {
        uknGet:
          "We’re sorry, but we encountered an error while retrieving activities. Please try again or contact us for support.",
        err404: "No activities available",
      },
    },
  },
  rewardsDollarsActivities: {
    ajaxRewardPointsActivities: "Loading activities...",
    disclaimer: "IMPORTANT : Activities can take up to 60 days to be displayed below.",
    errors: {
      apiErrors: {
        uknGet:
          "We’re sorry, but we encountered an error while retrieving activities. Please try again or contact us for support.",
        err404: "No activities available",
      },
    },
  },
};
