/*
 * Produces the brand's colour schema by laying a table of brand values over the shared Medicaid
 * schema. The shared schema is itself built from two colours, #0071b4 and TEAL_DARK, so the brand
 * has a say in it even before the merge. The work is done once, when the module loads, and
 * importers share the one resulting object.
 */
import { merge } from "../../app/shared/merge";
import type { ColorSchema } from "../../ui/theme/ColorSchema";
import {
  BADGE_BLUE,
  BLACK,
  CHARCOAL,
  CHARCOAL_DARK,
  GREY,
  GREY_DARK,
  GREY_LIGHT,
  GREY_MEDIUM,
  OFFWHITE,
  TEAL_DARK,
  WHITE,
} from "../../ui/theme/colors";
import { medicaidColorSchema } from "../../ui/theme/medicaidColorSchema";

/**
 * A group here does not replace the shared group of the same name: the two are merged level by
 * level, and a key left out keeps its shared value. For example, formColors.toggleable.active sets
 * only backgroundColor, yet the merged entry also has the color #ffffff. Keys must follow the
 * nesting of ColorSchema, as the table carries no type annotation of its own.
 */
const brandColors = {
  chatBot: {
    backgroundColor: GREY_LIGHT,
    message: {
      agent: {
        backgroundColor: WHITE,
        foregroundColor: BLACK,
        typingAnimationDotColor1: "#58abdf",
        typingAnimationDotColor2: "#0071b4",
        typingAnimationDotColor3: "#37475a",
      },
      menu: {
        backgroundColor: BADGE_BLUE,
        foregroundColor: WHITE,
        outlinedBackgroundColor: "transparent",
      },
      user: {
        backgroundColor: "#0270b4",
        foregroundColor: WHITE,
      },
    },
    userTextBox: {
      placeholderTextColor: CHARCOAL,
      sendMessageIconColor: "#0071b4",
    },
  },
  checkbox: {
    inactiveColor: GREY_DARK,
  },
  list: {
    expandIcon: "#9b9b9b",
  },
  map: {
    activeMarker: BADGE_BLUE,
  },
  menus: {
    menuItems: {
      foregroundColor: TEAL_DARK,
      helperIcons: TEAL_DARK,
      navigationIcons: GREY_MEDIUM,
    },
  },
  modals: {
    footerColor: OFFWHITE,
  },
  pageHeader: {
    background: BADGE_BLUE,
  },
  pages: {
    bannerHeading: {
      gradientEnd: "#0071b4",
      gradientStart: "#00638d",
    },
    formColors: {
      actionIcons: "#005DBF",
      box: {
        placeholder: CHARCOAL,
      },
      cancelButtons: {
        foregroundColor: TEAL_DARK,
      },
      disableable: {
        disabledColor: GREY,
        disabledTitleColor: CHARCOAL,
        enabledColor: BLACK,
      },
      formField: {
        inputBorders: GREY_DARK,
        inputBordersAlternative: "#00638d",
      },
      neutralButtons: {
        foregroundColor: TEAL_DARK,
      },
      sectionHeaders: "#005DBF",
      toggleable: {
        active: {
          backgroundColor: TEAL_DARK,
        },
      },
    },
    layout: {
      lineHeight: 24,
    },
    pageTitles: {
      backgroundColor: "#408bc6",
      foregroundColor: "#005DBF",
    },
    text: {
      h2: CHARCOAL,
      title: "#4d4d4d",
    },
  },
  tabBars: {
    borderColor: CHARCOAL_DARK,
  },
  tabs: {
    selectedTab: "#005DBF",
    textColor: "#005DBF",
  },
  toggleSwitch: {
    active: BADGE_BLUE,
    activeButton: "#0071b4",
    inactiveButton: CHARCOAL_DARK,
  },
  tooltips: {
    backgroundColor: "#004085",
  },
  topTabs: {
    inactiveTextColor: GREY_DARK,
  },
};

/**
 * The order of the arguments matters, because values from the second win. The cast only tells the
 * compiler the merged type and does nothing at run time.
 */
export const colorSchema = merge(medicaidColorSchema("#0071b4", TEAL_DARK), brandColors) as ColorSchema;
