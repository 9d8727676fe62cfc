/*
 * Builds a complete ColorSchema from two brand colours and the shared palette. The primary colour
 * goes to what a user acts on or reads first, such as links, action buttons, active states and the
 * larger headings. The secondary colour serves as a background, for page headers, page titles,
 * tooltips and the active top tab, and starts the banner's gradient. The remaining colours, the
 * sizes and the typefaces are the same for each brand. Both arguments are inserted as they come,
 * with no check of format or contrast, and each call returns a new object that can be handed to a
 * StyleOverrides function.
 */
import type { ColorSchema } from "./ColorSchema";
import {
  BADGE_BLUE,
  BLACK,
  BLUE_LIGHT,
  CHARCOAL,
  CHARCOAL_DARK,
  GREEN_DARK,
  GREEN_DARK_OPAQUE,
  GREY,
  GREY_DARK,
  GREY_LIGHT,
  GREY_MEDIUM,
  GREY_OVERLAY,
  GREY_OVERLAY_SOLID,
  OFFWHITE,
  RED,
  RED_DARK,
  RED_OPAQUE,
  SIENNA,
  TEAL_DARK,
  WHITE,
} from "./colors";

/** The colours of the Medicaid apps, around the two colours of a brand. */
export function medicaidColorSchema(primary: string, secondary: string): ColorSchema {
  // White text lies on primary in action buttons and contact cards, and on secondary in page
  // headers and tooltips, so both brand colours must be dark enough for it. Page titles set
  // primary on secondary, so the two also need contrast with each other. In the eight-digit alert
  // backgrounds the last pair is the alpha: hex 13 is 19 of 255, about 7 percent, over the digits
  // of RED and SIENNA, which must be changed along with them. The Lato faces have to be available
  // to the app under exactly these names.
  return {
    alerts: {
      confirmIcons: GREEN_DARK,
      defaultBackground: OFFWHITE,
      dismissIcon: CHARCOAL,
      errorBackground: "#bc273913",
      errorIcons: RED,
      infoIcons: TEAL_DARK,
      successBackground: GREEN_DARK_OPAQUE,
      warningBackground: "#A35C0013",
      warningIcons: SIENNA,
      warningText: RED_DARK,
    },
    badge: {
      badgeBackground: BADGE_BLUE,
    },
    bottomDrawer: {
      closeIconColor: GREY_DARK,
    },
    bottomNavigation: {
      active: primary,
      borderColor: GREY_MEDIUM,
      height: 56,
      inactive: CHARCOAL,
    },
    carousel: {
      pagination: {
        dotColor: CHARCOAL,
        inactiveDotColor: GREY,
        inactiveDotColorBorder: GREY_DARK,
      },
    },
    cart: {
      badgeBackground: RED,
    },
    contactCard: {
      backgroundColor: primary,
      color: WHITE,
    },
    chatBot: {
      backgroundColor: GREY_LIGHT,
      message: {
        agent: {
          backgroundColor: WHITE,
          foregroundColor: BLACK,
          typingAnimationDotColor1: RED,
          typingAnimationDotColor2: WHITE,
          typingAnimationDotColor3: SIENNA,
        },
        menu: {
          backgroundColor: GREY_LIGHT,
          disabledBackgroundColor: GREY_MEDIUM,
          disabledForegroundColor: BADGE_BLUE,
          foregroundColor: WHITE,
          outlinedBackgroundColor: "transparent",
        },
        user: {
          backgroundColor: GREY_LIGHT,
          foregroundColor: WHITE,
        },
      },
      userTextBox: {
        placeholderTextColor: CHARCOAL,
        sendMessageIconColor: GREY,
      },
    },
    checkbox: {
      activeColor: primary,
      inactiveColor: GREY_MEDIUM,
    },
    drawerMenu: {
      backgroundColor: OFFWHITE,
      iconColor: primary,
    },
    dropDown: {
      autocomplete: {
        containerBorder: CHARCOAL,
        itemSeparator: GREY,
        itemText: CHARCOAL,
      },
      iOS: {
        header: {
          backgroundColor: "#FAFAF8",
          borderColor: "#E1E0E0",
          textColor: "#3172E3",
        },
      },
    },
    headerGradient: {
      endColor: WHITE,
      iOSSafeAreaColor: OFFWHITE,
      startColor: WHITE,
    },
    iconSizes: {
      large: 32,
      medium: 24,
      small: 16,
    },
    list: {
      expandIcon: primary,
      listItem: {
        status: BLUE_LIGHT,
      },
    },
    listModal: {
      itemDescription: "",
    },
    loadingIndicatorColor: primary,
    map: {
      activeMarker: primary,
      defaultMarker: primary,
      dot: WHITE,
    },
    menus: {
      menuItems: {
        backgroundColor: WHITE,
        borders: GREY,
        categories: {
          backgroundColor: WHITE,
          foregroundColor: CHARCOAL_DARK,
        },
        foregroundColor: primary,
        helperIcons: CHARCOAL,
        navigationIcons: GREY_MEDIUM,
      },
    },
    modals: {
      backdrop: GREY_OVERLAY,
      backgroundColor: CHARCOAL_DARK,
      footerColor: WHITE,
      foregroundColor: WHITE,
      secondaryText: BLUE_LIGHT,
      solidBackgroundColor: GREY_OVERLAY_SOLID,
    },
    pageHeader: {
      backIcon: WHITE,
      background: secondary,
      title: WHITE,
    },
    pageHeaderLabel: {
      color: CHARCOAL,
    },
    pageTransparentHeader: {
      backIcon: primary,
      backgroundColor: GREY_LIGHT,
    },
    pages: {
      backgroundColor: WHITE,
      bannerHeading: {
        gradientEnd: primary,
        gradientStart: secondary,
        textColor: WHITE,
      },
      formColors: {
        actionButtons: {
          backgroundColor: primary,
          foregroundColor: WHITE,
          disabled: GREY_DARK,
        },
        actionIcons: primary,
        alertNotifications: {
          backgroundColor: BLACK,
          foregroundColor: BLACK,
        },
        box: {
          placeholder: GREY_DARK,
        },
        cancelButtons: {
          backgroundColor: WHITE,
          foregroundColor: primary,
        },
        cards: {
          backgroundColor: WHITE,
          foregroundColor: CHARCOAL_DARK,
        },
        descriptiveText: GREY_DARK,
        disableable: {
          disabledColor: GREY_LIGHT,
          disabledTitleColor: GREY_DARK,
          enabledColor: BLACK,
        },
        errorBanner: {
          textColor: CHARCOAL,
        },
        expandableIcons: primary,
        externalLinkIcons: GREY_DARK,
        filterButtons: {
          active: {
            backgroundColor: BLUE_LIGHT,
            borderColor: GREY,
            foregroundColor: WHITE,
          },
        },
        formField: {
          inputBorders: GREY_MEDIUM,
          inputBordersAlternative: TEAL_DARK,
          inputBordersFocused: primary,
          inputErrorBackground: RED_OPAQUE,
          inputErrorBorders: RED,
          inputIcons: primary,
          inputLabels: CHARCOAL,
          inputTexts: CHARCOAL,
          selectedBackground: GREY_LIGHT,
        },
        horizontalSeparators: GREY,
        links: primary,
        neutralButtons: {
          backgroundColor: WHITE,
          foregroundColor: primary,
        },
        paragraphs: CHARCOAL_DARK,
        sectionHeaders: primary,
        shadows: CHARCOAL_DARK,
        status: {
          approved: GREEN_DARK,
          denied: RED,
          pending: SIENNA,
        },
        subHeaders: CHARCOAL_DARK,
        toggleable: {
          active: {
            backgroundColor: primary,
            color: WHITE,
          },
          inactive: {
            backgroundColor: GREY_DARK,
            color: TEAL_DARK,
          },
        },
        validation: {
          invalid: RED,
          valid: GREEN_DARK,
        },
        warningIcons: RED,
        warningLabels: RED,
      },
      layout: {
        lineHeight: 26,
        paddingHorizontal: 20,
      },
      pageTitles: {
        backgroundColor: secondary,
        foregroundColor: primary,
      },
      text: {
        disabled: GREY_DARK,
        disclaimerCopy: CHARCOAL,
        finePrint: CHARCOAL,
        h1: primary,
        h2: primary,
        h3: primary,
        h4: CHARCOAL,
        h5: CHARCOAL,
        helper: CHARCOAL,
        paragraph: CHARCOAL,
        title: GREY,
        darkBackground: WHITE,
        failure: RED,
        success: GREEN_DARK,
      },
    },
    progressor: {
      active: {
        color: WHITE,
        container: primary,
      },
      backgroundColor: WHITE,
      inactive: {
        color: CHARCOAL,
        container: GREY,
      },
    },
    radioButton: {
      backgroundColor: WHITE,
      selectedInnerColor: primary,
      selectedOuterBorder: GREY,
      unselectedBorder: GREY,
      unselectedBorderAndroid: GREY,
    },
    renewalDateTitle: {
      color: CHARCOAL,
    },
    shadow: {
      elevation: 3,
      shadowColor: GREY_MEDIUM,
      shadowOffset: {
        width: 1,
        height: 1.5,
      },
      shadowOpacity: 0.4,
      shadowRadius: 2,
    },
    tabBars: {
      backgroundColor: WHITE,
      borderColor: GREY_DARK,
    },
    table: {
      row: {
        backgroundColor: WHITE,
        borderColor: GREY_LIGHT,
      },
      rowHeader: {
        backgroundColor: GREY_LIGHT,
        borderColor: GREY_DARK,
      },
      stripes: {
        backgroundColor: GREY_LIGHT,
      },
    },
    tabs: {
      backgroundColor: WHITE,
      foregroundColor: WHITE,
      selectedTab: primary,
      textColor: primary,
    },
    toggleSwitch: {
      active: primary,
      activeButton: primary,
      inactive: GREY_DARK,
      inactiveButton: GREY_DARK,
    },
    tooltips: {
      backgroundColor: secondary,
      foregroundColor: WHITE,
    },
    topTabs: {
      activeBackgroundColor: secondary,
      activeTextColor: WHITE,
      inactiveBackgroundColor: GREY,
      inactiveTextColor: GREY_LIGHT,
    },
    typeFace: "Lato-Regular",
    typeFaceBold: "Lato-Bold",
    typeFaceHelper: "ArialMT",
    typeFaceLight: "Lato-Light",
    typeFaceParagraph: "ArialMT",
    typeFaceParagraphBold: "Arial-BoldMT",
    typeFaceTitle: "Lato-Light",
    typeFaceParagraphSemiBold: "Arial-BoldMT",
  };
}
