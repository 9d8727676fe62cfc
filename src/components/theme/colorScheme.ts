/*
 * Turns a small palette of generic colours into the full tree of colours that the widgets' styles
 * are built from. Style factories such as `sliderStyles` take the tree and read their own branch.
 * Palette colours are read once, when the function runs, so leaves with the same source are
 * independent afterwards: replacing the top-level `primary` in a finished tree leaves
 * `slider.thumb` as it was. Other leaves are fixed here, such as "#e6efff" for
 * `slider.unfilledTrack`, and a different palette doesn't change them. `PeloraComponents` merges a
 * host's overrides into the default tree and passes the result on to `createStyles`.
 */
import { type GenericColors, skerlNativeGenericColors } from "./genericColors";

/** Every colour of the library by widget and role. The key paths, odd spellings included, are what hosts override. */
export const makeColorScheme = (colors: GenericColors) => ({
  accordion: {
    iconColor: colors.primary,
  },
  activityCard: {
    background: colors.lightBackground,
    currentValue: colors.currentValue,
    goalValue: colors.grayMediumDarkDark,
    metric: colors.grayMediumDarkDark,
  },
  barChart: {
    onDark: {
      axisLabel: "white",
      backgroundBar: "#2453a6",
      barGradientEnd: "#00e5fb",
      barGradientStart: "#00e5fb",
    },
    onLight: {
      axisLabel: "black",
      backgroundBar: "#e6efff",
      barGradientEnd: "#114181",
      barGradientStart: "#459dff",
    },
  },
  button: {
    primary: {
      active: {
        background: colors.primary,
        text: colors.textOnPrimary,
        border: colors.primary,
      },
      inactive: {
        background: colors.inactive,
        text: colors.textOnInactive,
        border: colors.inactive,
      },
    },
    secondary: {
      active: {
        background: colors.lightBackground,
        text: colors.primary,
        border: colors.primary,
      },
      inactive: {
        background: colors.lightBackground,
        text: colors.secondary,
        border: colors.secondary,
      },
    },
  },
  card: {
    small: {
      selected: {
        title: colors.textOnPrimary,
        content: colors.text,
        background: colors.primary,
        border: colors.primary,
        icon: "white",
        iconContainerBackground: "#2453a6",
      },
      unSelected: {
        title: colors.text,
        content: colors.text,
        background: colors.lightBackground,
        border: colors.grayMediumLight,
        icon: "white",
        iconContainerBackground: colors.primary,
      },
    },
    medium: {
      selected: {
        title: colors.text,
        content: colors.text,
        background: colors.primary,
        border: colors.primary,
      },
      unSelected: {
        title: colors.text,
        content: colors.text,
        background: colors.lightBackground,
        border: colors.lightBackground,
      },
    },
    large: {
      selected: {
        title: colors.text,
        content: colors.text,
        background: colors.primary,
        border: colors.primary,
      },
      unSelected: {
        title: colors.text,
        content: colors.textOnPrimary,
        background: colors.lightBackground,
        border: colors.lightBackground,
      },
    },
    largeHorzontal: {
      common: {
        background: colors.blackBackground,
        content: colors.textOnPrimary,
        title: colors.textOnInactive,
      },
      selected: {
        title: colors.text,
        content: colors.text,
        background: colors.primary,
        border: colors.primary,
      },
      unSelected: {
        title: colors.text,
        content: colors.text,
        background: colors.lightBackground,
        border: colors.lightBackground,
      },
    },
  },
  checkBox: {
    backgroundSelected: colors.primary,
    backgroundUnselected: colors.grayLight,
    borderSelected: colors.primary,
    borderUnselected: colors.primary,
  },
  header: {
    subsection: {
      background: colors.grayMediumLightLight,
      text: colors.grayMediumDark,
    },
  },
  heroImage: {
    headerIcon: "white",
    headerText: "white",
  },
  horizontalSeparators: "#dcdcdc",
  loadingIndicator: {
    color: colors.primary,
  },
  lineChart: {
    onDark: {
      line: "#00e5fb",
      axisLabel: "white",
    },
    onLight: {
      line: "#2453a6",
      axisLabel: "black",
    },
  },
  links: {
    bodyLink: {
      icon: colors.primary,
      text: colors.primary,
    },
  },
  mediaCard: {
    iconUnSelectedBackground: "white",
    iconUnSelectedBorder: colors.primary,
    iconUnselectedColor: colors.primary,
    iconSelectedBackground: colors.primary,
    iconSelectedBorder: colors.primary,
    iconSelectedColor: "white",
  },
  pageAlert: {
    error: {
      background: "#FDEEF4",
      icon: "#cb0042",
    },
    info: {
      background: "#F1F5FA",
      icon: "#2453a6",
    },
    success: {
      background: "#F2FDF9",
      icon: "#108808",
    },
  },
  primary: colors.primary,
  progressBar: {
    filledGradient: {
      dark: "#114181",
      light: "#459dff",
    },
    unfilled: "#e6efff",
  },
  radioButton: {
    backgroundSelected: colors.primary,
    backgroundUnselected: colors.grayLight,
    borderSelected: colors.primary,
    borderUnselected: colors.primary,
  },
  selector: {
    activeTab: {
      background: colors.primary,
      border: colors.primary,
    },
    inactiveTab: {
      background: colors.inactive,
      border: colors.inactive,
    },
    activeTabText: colors.textOnPrimary,
    inactiveTabText: colors.textOnInactive,
  },
  shadow: "#ccc",
  slider: {
    filledTrack: colors.primary,
    thumb: colors.primary,
    thumbLabel: colors.lightBackground,
    tick: colors.primary,
    unfilledTrack: "#e6efff",
  },
  specialToggle: {
    iconBackgroundSelected: "#003389",
    iconBackgroundUnselected: "#eeeeee",
    iconBorderSelected: "#003389",
    iconBorderUnselected: "#eeeeee",
    buttonBackgroundUnSelected: colors.lightBackground,
    buttonBackgroundSelected: colors.primary,
    buttonContentUnSelected: "#ffffff",
    buttonContentSelected: "#949494",
  },
  textInput: {
    borderBottomColor: colors.grayMedium,
    color: colors.mutedText,
    focusText: colors.text,
    errorBorderBottomColor: "#cb0042",
    focusBorderBottomColor: colors.utilitySkyBlue,
    textTitle: colors.grayMediumDarkDark,
    text: colors.grayMediumDark,
    errorText: "#FDEEF4",
    icon: colors.primary,
  },
  tab: {
    primary: colors.primary,
  },
  toggles: {
    switch: {
      activeBorder: colors.primary,
      activeDisabledBorder: colors.inactive,
      activeDisabledThumb: colors.grayLight,
      activeDisabledTrack: colors.inactive,
      activeThumb: colors.grayLight,
      activeTrack: colors.primary,
      inactiveBorder: "#949494",
      inactiveDisabledBorder: colors.grayLight,
      inactiveDisabledThumb: colors.grayMediumLight,
      inactiveDisabledTrack: colors.grayLight,
      inactiveThumb: "#949494",
      inactiveTrack: "#ffffff",
    },
  },
  toggleableIcon: {
    selected: {
      background: colors.primary,
      icon: "white",
    },
    unselected: {
      background: "white",
      icon: colors.primary,
    },
    rewardDecorator: "#44e2ff",
  },
  tooltip: {
    close: colors.primary,
    title: colors.primary,
  },
  typography: {
    bodyCopy: colors.text,
    caption: colors.text,
    displayText1: colors.text,
    displayText2: colors.text,
    displayText3: colors.text,
    footnote: colors.text,
    h1: colors.text,
    h2: colors.text,
    h3: colors.text,
    h4: colors.text,
    h5: colors.text,
    h6: colors.text,
    headerEmphasized: colors.emphasizedText,
    mutedText: colors.mutedText,
  },
  datepicker: {
    titleText: colors.grayMediumDark,
    background: colors.grayLight,
    monthText: colors.grayMediumDark,
    closeIcon: colors.primary,
    selectedDay: colors.primary,
    todayText: colors.grayMediumDark,
    textDay: colors.grayMediumDark,
    selectedText: colors.textOnPrimary,
  },
});

/**
 * Derived from the function's result, so adding or renaming a leaf above changes at once what the
 * style factories can read and what `colorOverrides` accepts; a rename therefore concerns each
 * host that overrides the old path. Literals such as "white" widen to `string` here, since the
 * object isn't `as const`, and that lets an override put another colour in their place. Some keys
 * are read by composed names: `defaultSwitchStyles` joins "active" and "Thumb" to reach
 * `toggles.switch.activeThumb`, so a text search for the full key won't find that use.
 */
export type ColorScheme = ReturnType<typeof makeColorScheme>;

/**
 * The colours that apply wherever a host overrides nothing. `PeloraComponents` starts its scheme
 * and styles from this object, and at each change of configuration it applies the collected
 * overrides to this object again, not to the previous scheme. Overriding `slider.thumb` alone, for
 * instance, leaves `slider.filledTrack` at the generic primary. It is built once, when the module
 * loads, and shared by all who import it, so treat it as read-only: a write here would shift the
 * base of each later merge.
 */
export const defaultComponentsColors: ColorScheme = makeColorScheme(skerlNativeGenericColors);
