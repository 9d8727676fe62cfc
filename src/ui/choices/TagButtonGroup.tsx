/*
 * Draws an optional title and one button for each entry of `buttons`, in a wrapping row or a
 * column. A press calls the entry's own onPress with its value and changes nothing here, so a tag
 * goes away when the parent passes a list without it. Title and Buttons are fields that `children`
 * can rearrange, with the title first by default.
 */
import type { ReactNode } from "react";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { chosen } from "../../platform/interaction/chosen";
import { Button } from "../elements/Button";
import type { IconNames } from "../theme/IconNames";

/**
 * T ties the value to the handler within one entry. A group takes entries of unknown, so tags with
 * values of different types can stand in one list.
 */
export interface TagButton<T = unknown> {
  iconName: IconNames;
  /** Tells the tag from its siblings, too. */
  label: string;
  /**
   * The method form makes that mixing possible: TypeScript would refuse a function property that
   * takes a string where one taking unknown is wanted.
   */
  onPress(value: T): void;
  value: T;
}

interface TagButtonGroupStyle {
  allButtons: ViewStyle;
  /**
   * The maximum width holds a long label within the group, and the right and bottom margins space
   * the tags both along a row and between wrapped rows.
   */
  buttonDimensions: ViewStyle;
  buttonText: TextStyle;
  horizontalOptionsContainer: ViewStyle;
  icon: TextStyle;
  rootContainer: ViewStyle;
  title: TextStyle;
  verticalOptionsContainer: ViewStyle;
}

const defaultStyle: StyleFunction<TagButtonGroupStyle> = ({ colorSchema }) => {
  const { actionButtons, filterButtons, subHeaders } = colorSchema.pages.formColors;
  // Shared by the label and the icon, so the two match on the button.
  const { foregroundColor } = filterButtons.active;
  return {
    // small white text can't be read on the filters' own light blue
    allButtons: { backgroundColor: actionButtons.backgroundColor, borderRadius: 10, paddingHorizontal: 12 },
    buttonDimensions: { alignSelf: "flex-start", marginBottom: 10, marginRight: 10, maxWidth: "100%" },
    buttonText: { color: foregroundColor, fontSize: 13 },
    horizontalOptionsContainer: { alignItems: "center", flexDirection: "row", flexWrap: "wrap", width: "100%" },
    icon: { color: foregroundColor, fontSize: 13, marginHorizontal: 4 },
    rootContainer: { justifyContent: "center" },
    title: { color: subHeaders, fontSize: 16, fontWeight: "600", marginBottom: 10 },
    verticalOptionsContainer: { flexDirection: "column" },
  };
};

interface Props {
  areIconsJustifiedRight?: boolean;
  buttons: TagButton[];
  children?: (view: TagButtonGroup) => ReactNode;
  isVertical?: boolean;
  title?: string;
}

/** The filters that are on, each a button that takes itself off. */
export class TagButtonGroup extends StyledComponent<Props, TagButtonGroupStyle> {
  /**
   * A caller's own `children` replaces this arrangement entirely, so it must place Title itself if
   * a title is to show.
   */
  static defaultProps = {
    children: ({ Buttons, Title }: TagButtonGroup) => (
      <>
        <Title />
        <Buttons />
      </>
    ),
    isVertical: false,
  };
  name = "TagButtonGroup";
  defaultStyle = defaultStyle;

  /**
   * Without a title nothing is drawn, which also saves the margin of 10 beneath it.
   */
  Title = () => (this.props.title ? <Text style={this.style.title}>{this.props.title}</Text> : null);

  Buttons = () => {
    // areIconsJustifiedRight is handed to the buttons as iconRight, while isVertical concerns only
    // the View around them.
    const { areIconsJustifiedRight, buttons, isVertical } = this.props;
    const { allButtons, buttonDimensions, buttonText, horizontalOptionsContainer, icon, verticalOptionsContainer } =
      this.style;
    // The buttons are marked as chosen because a listed filter is on. The spoken name adds a
    // shared text to the label, so with a text "remove" the tag "Nearby" is spoken as "Nearby
    // remove". onPress is wrapped to pass the entry's value in place of the press event.
    return (
      <View style={isVertical ? verticalOptionsContainer : horizontalOptionsContainer}>
        {buttons.map(({ iconName, label, onPress, value }) => (
          <Button
            {...chosen(true)}
            accessibilityLabel={`${label} ${this.labels.tagButtonGroup.accessibilityLabel}`}
            buttonStyle={allButtons}
            containerStyle={buttonDimensions}
            icon={this.getIcon(iconName, { style: icon })}
            iconRight={areIconsJustifiedRight}
            key={label}
            onPress={() => onPress(value)}
            title={label}
            titleStyle={buttonText}
          />
        ))}
      </View>
    );
  };

  render() {
    return <View style={this.style.rootContainer}>{this.props.children?.(this)}</View>;
  }
}
