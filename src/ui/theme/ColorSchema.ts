/** Colours, typefaces and a few sizes by role: what every style function receives. Sizes are in points. */
export interface ColorSchema {
  /**
   * Every role in the schema is required, and colours are plain strings. The compiler therefore
   * reports a role that a schema leaves out, but not a misspelt colour value.
   */
  alerts: {
    confirmIcons: string;
    defaultBackground: string;
    dismissIcon: string;
    errorBackground: string;
    errorIcons: string;
    infoIcons: string;
    successBackground: string;
    warningBackground: string;
    warningIcons: string;
    warningText: string;
  };
  badge: {
    badgeBackground: string;
  };
  bottomDrawer: {
    closeIconColor: string;
  };
  bottomNavigation: {
    active: string;
    borderColor: string;
    height: number;
    inactive: string;
  };
  carousel: {
    pagination: {
      dotColor: string;
      inactiveDotColor: string;
      inactiveDotColorBorder: string;
    };
  };
  cart: {
    badgeBackground: string;
  };
  contactCard: {
    backgroundColor: string;
    color: string;
  };
  chatBot: {
    backgroundColor: string;
    message: {
      agent: {
        backgroundColor: string;
        foregroundColor: string;
        typingAnimationDotColor1: string;
        typingAnimationDotColor2: string;
        typingAnimationDotColor3: string;
      };
      menu: {
        backgroundColor: string;
        disabledBackgroundColor: string;
        disabledForegroundColor: string;
        foregroundColor: string;
        outlinedBackgroundColor: string;
      };
      user: {
        backgroundColor: string;
        foregroundColor: string;
      };
    };
    userTextBox: {
      placeholderTextColor: string;
      sendMessageIconColor: string;
    };
  };
  checkbox: {
    activeColor: string;
    inactiveColor: string;
  };
  drawerMenu: {
    backgroundColor: string;
    iconColor: string;
  };
  dropDown: {
    autocomplete: {
      containerBorder: string;
      itemSeparator: string;
      itemText: string;
    };
    iOS: {
      header: {
        backgroundColor: string;
        borderColor: string;
        textColor: string;
      };
    };
  };
  /**
   * Equal start and end colours give a flat header, as in the Medicaid schema, where both are
   * white.
   */
  headerGradient: {
    endColor: string;
    iOSSafeAreaColor: string;
    startColor: string;
  };
  /**
   * The kit's icon styles pass these to fontSize. The Medicaid schema climbs in steps of 8: 16, 24
   * and 32.
   */
  iconSizes: {
    large: number;
    medium: number;
    small: number;
  };
  list: {
    expandIcon: string;
    listItem: {
      status: string;
    };
  };
  listModal: {
    itemDescription: string;
  };
  loadingIndicatorColor: string;
  map: {
    activeMarker: string;
    defaultMarker: string;
    dot: string;
  };
  menus: {
    menuItems: {
      backgroundColor: string;
      borders: string;
      categories: {
        backgroundColor: string;
        foregroundColor: string;
      };
      /**
       * Titles of the kit's MenuItem do not follow this role: kitStyleOverrides gives them
       * pages.formColors.links.
       */
      foregroundColor: string;
      helperIcons: string;
      /**
       * Colours the right-hand icon of the kit's MenuItem.
       */
      navigationIcons: string;
    };
  };
  modals: {
    /**
     * The Medicaid schema uses an alpha of 0.9 here, so the page still shows faintly through,
     * while its solidBackgroundColor is opaque.
     */
    backdrop: string;
    backgroundColor: string;
    footerColor: string;
    foregroundColor: string;
    secondaryText: string;
    solidBackgroundColor: string;
  };
  pageHeader: {
    backIcon: string;
    background: string;
    title: string;
  };
  /**
   * Also colours the text of the kit's MenuSectionHeader, so a change here reaches the headings
   * inside menus.
   */
  pageHeaderLabel: {
    color: string;
  };
  pageTransparentHeader: {
    backIcon: string;
    backgroundColor: string;
  };
  pages: {
    /**
     * The kit's overrides also put this behind form inputs, the calendar's days of the current
     * month and modal titles, so it has to suit the text of each.
     */
    backgroundColor: string;
    /**
     * The text runs across the whole gradient, so textColor must be readable on the start colour
     * as well as on the end colour.
     */
    bannerHeading: {
      gradientEnd: string;
      gradientStart: string;
      textColor: string;
    };
    formColors: {
      /**
       * The background also marks the selected day in the kit's calendar, so it must stand out
       * from pages.backgroundColor.
       */
      actionButtons: {
        backgroundColor: string;
        foregroundColor: string;
        disabled: string;
      };
      actionIcons: string;
      alertNotifications: {
        backgroundColor: string;
        foregroundColor: string;
      };
      box: {
        placeholder: string;
      };
      cancelButtons: {
        backgroundColor: string;
        foregroundColor: string;
      };
      cards: {
        backgroundColor: string;
        foregroundColor: string;
      };
      /**
       * SearchBar falls back to this for its placeholder when no placeholderTextColor is passed.
       */
      descriptiveText: string;
      disableable: {
        disabledColor: string;
        disabledTitleColor: string;
        enabledColor: string;
      };
      errorBanner: {
        textColor: string;
      };
      expandableIcons: string;
      externalLinkIcons: string;
      filterButtons: {
        active: {
          backgroundColor: string;
          borderColor: string;
          foregroundColor: string;
        };
      };
      formField: {
        /**
         * Draws the calendar's grid as well as the edges of form inputs, so both change together.
         */
        inputBorders: string;
        inputBordersAlternative: string;
        inputBordersFocused: string;
        inputErrorBackground: string;
        inputErrorBorders: string;
        inputIcons: string;
        inputLabels: string;
        /**
         * The kit's Input uses this for its placeholder text too.
         */
        inputTexts: string;
        selectedBackground: string;
      };
      horizontalSeparators: string;
      /**
       * Used for the words and the underline of text links, and for menu item titles, which have
       * no underline.
       */
      links: string;
      neutralButtons: {
        backgroundColor: string;
        foregroundColor: string;
      };
      /**
       * In the kit's overrides this colours the calendar's days of the current month. Cards and
       * alerts take pages.text.paragraph instead, so a new body colour has to be set in both
       * places.
       */
      paragraphs: string;
      sectionHeaders: string;
      shadows: string;
      status: {
        approved: string;
        denied: string;
        pending: string;
      };
      subHeaders: string;
      /**
       * Each state pairs a background with the colour that lies on it, so change the two together.
       */
      toggleable: {
        active: {
          backgroundColor: string;
          color: string;
        };
        inactive: {
          backgroundColor: string;
          color: string;
        };
      };
      validation: {
        /**
         * The kit's InlineAlert writes its error message in this colour.
         */
        invalid: string;
        valid: string;
      };
      warningIcons: string;
      warningLabels: string;
    };
    layout: {
      lineHeight: number;
      paddingHorizontal: number;
    };
    pageTitles: {
      backgroundColor: string;
      foregroundColor: string;
    };
    text: {
      disabled: string;
      disclaimerCopy: string;
      finePrint: string;
      /**
       * Also the colour of card and modal titles in the kit, not just of the largest heading.
       */
      h1: string;
      h2: string;
      h3: string;
      h4: string;
      /**
       * The kit's H5 does not read this: kitStyleOverrides colours that heading with paragraph.
       */
      h5: string;
      helper: string;
      /**
       * Shared by card text, the H5 heading, screen-level alerts and the left icons of menu items
       * in the kit's overrides.
       */
      paragraph: string;
      title: string;
      darkBackground: string;
      failure: string;
      success: string;
    };
  };
  /**
   * In each state color lies on container, so the two need contrast; backgroundColor stands apart
   * from both states.
   */
  progressor: {
    active: {
      color: string;
      container: string;
    };
    backgroundColor: string;
    inactive: {
      color: string;
      container: string;
    };
  };
  radioButton: {
    backgroundColor: string;
    selectedInnerColor: string;
    selectedOuterBorder: string;
    unselectedBorder: string;
    unselectedBorderAndroid: string;
  };
  renewalDateTitle: {
    color: string;
  };
  /**
   * React Native draws shadows differently by platform: iOS reads the offset, opacity and radius,
   * while Android works from elevation. A change to the depth has to be made in both sets of
   * values to look alike.
   */
  shadow: {
    elevation: number;
    shadowColor: string;
    shadowOffset: {
      width: number;
      height: number;
    };
    /**
     * A fraction from 0, no shadow, to 1, the full strength of shadowColor.
     */
    shadowOpacity: number;
    shadowRadius: number;
  };
  tabBars: {
    backgroundColor: string;
    borderColor: string;
  };
  table: {
    row: {
      backgroundColor: string;
      borderColor: string;
    };
    rowHeader: {
      backgroundColor: string;
      borderColor: string;
    };
    /**
     * The background also lies behind the kit's menu section headers, so pageHeaderLabel.color
     * must be readable on it.
     */
    stripes: {
      backgroundColor: string;
    };
  };
  tabs: {
    backgroundColor: string;
    foregroundColor: string;
    selectedTab: string;
    textColor: string;
  };
  toggleSwitch: {
    active: string;
    activeButton: string;
    inactive: string;
    inactiveButton: string;
  };
  tooltips: {
    backgroundColor: string;
    foregroundColor: string;
  };
  topTabs: {
    activeBackgroundColor: string;
    activeTextColor: string;
    inactiveBackgroundColor: string;
    inactiveTextColor: string;
  };
  /**
   * The typefaces are family names handed to fontFamily, so each must match a font that the device
   * or the app provides. The kit's H4 and menu titles use this one.
   */
  typeFace: string;
  /**
   * The weight belongs to the family itself, which is why several overrides that choose this face
   * also clear fontWeight.
   */
  typeFaceBold: string;
  typeFaceHelper: string;
  typeFaceLight: string;
  /**
   * Body text, links and the text in inputs take this face in the kit's overrides.
   */
  typeFaceParagraph: string;
  /**
   * Used for the month and year above the kit's calendar.
   */
  typeFaceParagraphBold: string;
  /**
   * The kit's H1, H2 and H3 share this face; H4 uses typeFace and H5 typeFaceBold.
   */
  typeFaceTitle: string;
  typeFaceParagraphSemiBold: string;
}
