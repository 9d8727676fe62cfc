/** The colours that a host may replace, by feature. */
export const defaultSdkColors = {
  actionPlans: {
    challenge: {
      daySectionHeader: "#007ea8",
    },
    headerImage: {
      background: "#f7f7f7",
      headerIcon: "#fff",
      headerText: "#fff",
    },
    headerCard: {
      iconContainerBackgroundColor: "#007ea8",
    },
    progress: {
      backgroundColor: "#f7f7f7",
      stepCardBackgroundColor: "#fff",
      stepCardShadowColor: "#ccc",
      stepCardIconCompleted: "#08996b",
      stepCardIconInProgress: "#007ea8",
      stepCardIconLocked: "#ff4d61",
      yourDevicesIcon: "#007ea8",
    },
    rateActivity: {
      accomplishment: {
        header: "#007ea8",
      },
    },
    setup: {
      description: "#fff",
      title: "#fff",
    },
    step: {
      action: "#007ea8",
      border: "#dddddd",
    },
  },
  actionPlansCarousel: {
    activeDot: "#007ea8",
    inactiveDotBorderColor: "#007ea8",
    inactiveDot: "transparent",
    menuIcon: "#007ea8",
  },
  badges: {
    badgeCardBottom: {
      borderBottomColor: "#e4e4e4",
    },
    rootContainer: {
      backgroundColor: "#fafafa",
    },
    headSeperator: {
      borderBottomColor: "#e4e4e4",
    },
    badgeCard: {
      backgroundColor: "#fff",
    },
    badgeProg: {
      borderBottomColor: "#005DBF",
    },
    badgeProgRem: {
      borderBottomColor: "#e4e4e4",
    },
    footerProgres: {
      color: "#000000",
    },
  },
  common: {
    header: {
      title: "#fff",
    },
    links: "#007ea8",
    rootContainer: {
      backgroundColor: "#fafafa",
    },
    shadowColorSchema: {
      shadow: "#ccc",
    },
  },
  carePlan: {
    article: {
      background: "#FFFF",
      heading: "#003389",
      link: "#286ce2",
      subHeading: "#333333",
    },
    goal: {
      backgroundColor: "#fafafa",
      goalCompleted: "#286ce2",
      imageBackground: "#d0d0d0",
      inActive: "#BED2F6",
      questionTextColor: "#666666",
      interventionLink: "#286ce2",
    },
  },
  cpcc: {
    calendarBorderColor: "#fff",
    controlColor: "#286ce2",
    defaultBackgroundColor: "#fff",
    descriptionTextColor: "rgb(74,74,74)",
    highLightedBackgrounColor: "rgb(247,247,247)",
    moreTextColor: "rgb(40,108,226)",
    noteTextColor: "#4a4a4a",
    selectedSlotBackgroundColor: "#027afe",
    slotBorderColor: "#286ce2",
    slotTextColor: "#ffffff",
    subHeaderTextColor: "rgb(51,51,51)",
    textColor: "rgb(36,83,166)",
    titleTextColor: "#003389",
  },
  deviceIntegration: {
    addDevice: {
      itemBottomLine: "#cccccc",
      itemText: "#333333",
      tagLine: "#333333",
      updatingIndicatorBackground: "#00000022",
      linkText: "#286ce2",
    },
    healthTrackingCard: {
      card: {
        shadow: "#cccccc",
        border: "#000000",
        background: "#ffffff",
      },
      refreshIcon: "#949494",
    },
    landing: {
      pageBackground: "#ffffff",
      h6ContainerBackground: "#f7f7f7",
      updatingIndicatorBackground: "#00000022",
    },
    manageDevices: {
      activityIndicatorBackground: "#00000088",
    },
    primaryTracker: {
      activityIndicatorBackground: "#00000088",
    },
    progressGraphDarkMode: {
      linkDeviceBodyCopy: "#ffffff",
      metricHeader: "#ffffff",
      selector: {
        activeTab: {
          background: "#003359",
          border: "#003359",
        },
        tab: {
          background: "#22557b",
          border: "#22557b",
        },
        tabText: "#ffffff",
      },
    },
    snapshot: {
      valueCaption: "#333333",
    },
  },
  dashboard: {
    addDeviceTitle: "#007ea8",
    descriptionLink: "#007ea8",
    header: {
      backgroundColor: "#007ea8",
    },
    healthNews: {
      topicLandingPage: {
        mediaCardTitle: {
          color: "#007ea8",
        },
      },
      healthNewsRecipe: {
        nutritionInformationTitleIcon: {
          color: "#007ea8",
        },
      },
      healthNewsFeed: {
        whatsNewHeader: {
          color: "#007ea8",
        },
      },
    },
    scrollToTopBackgroundColor: "#007ea8",
  },
  dateRangeSelectorMode: {
    enabledCaret: {
      color: "#007ea8",
    },
  },
  programs: {
    programDashboard: {
      bottomContainerBackgroundColor: "#fff",
      topContainerBackgroundColor: "#fafafa",
    },
    programDetail: {
      phoneIcon: {
        backgroundColor: "#286ce2",
      },
      videoContent: {
        backgroundColor: "#286ce2",
        closeIcon: "#fafafa",
        videoIcon: "#949494",
      },
    },
    featuredPrograms: {
      rootContainer: {
        backgroundColor: "#fff",
      },
    },
    programBottomDrawer: {
      title: "#003389",
    },
    phgProgram: {
      titleBorder: {
        borderTopColor: "#007ea8",
      },
    },
  },
  rewards: {
    activityCard: {
      text: "#4a4a4a",
    },
    collectRewardsPoints: {
      allMilestoneCompleted: {
        backgroundColor: "#007ea8",
      },
      howToEarnContainer: {
        backgroundColor: "#fff",
      },
    },
    earnRewards: {
      backgroundColor: "#fafafa",
      benefitsRewardHub: {
        card: {
          backgroundColor: "#fff",
        },
      },
    },
    gatekeeperCard: {
      commonFontColor: "#fff",
      icon: {
        color: "#D5367E",
      },
      activityButton: {
        color: "#000",
      },
      activityButtonContainer: {
        backgroundColor: "#fff",
      },
      gatekeeperContainer: {
        backgroundColor: "#fff",
      },
      iconWrapper: {
        backgroundColor: "#fff",
      },
    },
    howToEarnRewadsPoints: {
      bottomContainer: {
        backgroundColor: "#fff",
      },
      sortContainer: {
        borderBottomColor: "#ebebeb",
      },
      topContainer: {
        backgroundColor: "#fafafa",
        borderBottomColor: "#ebebeb",
      },
    },
    milestoneCard: {
      completionNotice: {
        color: "#29a06a",
      },
      rootContainer: {
        backgroundColor: "#fff",
      },
    },
    rewardItem: {
      alreadyEarned: "#29a06a",
      amount: "#003389",
      completed: "#29a06a",
      footNote: "#003389",
      rewardDescription: "#003389",
      title: "#286ce2",
      header: "#003389",
      bottomSeparator: "#ebebeb",
    },
    disclaimer: {
      caption: "#000000",
    },
  },
  healthNews: {
    backgroundColor: "#286ce2",
    newsFeedHeaderCardTitle: {
      color: "#286ce2",
    },
  },
  questionnaire: {
    headerImage: {
      background: "#f7f7f7",
      shadowColor: "#cccccc",
      title: "#333333",
      headerIcon: "#fff",
      headerText: "#fff",
    },
    welcomeViewColors: {
      linkText: "#286ce2",
    },
    adaGinaColors: {
      textColor: "rgb(51,51,51)",
      titleColor: "#003389",
    },
    calendarViewColors: {
      questionTextColor: "#003389",
      textColor: "#4a4a4a",
      borderColor: "#cccccc",
    },
    inputUIColors: {
      textAreaColor: "#ffffff",
      errorLabelColor: "#FF0000",
      listColor: "#333333",
    },
    questionNavigationColors: {
      textColorUnselected: "#9e9e9e",
      drawerBodyColor: "#333333",
      drawerTitleColor: "#2454a6",
      textColorSelected: "#ffffff",
    },
    nurseLineViewColors: {
      textColor: "#2453a6",
      bodyTextColor: "#286ce2",
    },
    cmrColors: {
      textAreaColor: "#ffffff",
      listColor: "#333333",
    },
  },
};

/**
 * Derived from the object, so a key added above is at once part of the type. The object has no `as
 * const`, so each leaf is a plain `string` rather than its literal: `common.links` accepts "red"
 * as well as "#007ea8". That also means the compiler doesn't check that a value is a colour.
 * `createStyles.ts` makes each key optional at every depth from this type, which lets a host pass
 * just `{ common: { links: "red" } }`. Renaming a key here breaks the sheets that read it and the
 * hosts that override it, so treat the names as a public contract.
 */
export type SdkColors = typeof defaultSdkColors;
