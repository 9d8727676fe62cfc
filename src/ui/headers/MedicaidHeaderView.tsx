import { createRef, type ReactNode } from "react";
import { Pressable, Text, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { StyledComponent } from "../../app/base/StyledComponent";
import { setAccessibilityFocus } from "../../app/shared/setAccessibilityFocus";
import type { HeaderProps } from "../../navigation/tree/createNavigators";
import { IconNames } from "../theme/IconNames";
import { HeaderIcon, type HeaderIconProps } from "./HeaderIcon";
import { defaultStyle, type MedicaidHeaderStyleSchema } from "./MedicaidHeader.style";
import { ScreenFocus } from "./ScreenFocus";
import { StatusBar } from "./StatusBar";

export interface RightIcon extends Pick<HeaderIconProps, "icon" | "iconAccessibilityLabel" | "isDisabled"> {
  count?: number;
  label?: string;
  onPress?: () => void;
  style?: HeaderIcon["props"]["style"];
}

export interface ViewProps {
  children?: (view: MedicaidHeaderView) => ReactNode;
  headerProps: HeaderProps;
  isBackButtonVisible?: boolean;
  onPressBackButton?: () => void;
  rightIcons?: RightIcon[];
}

export class MedicaidHeaderView extends StyledComponent<ViewProps, MedicaidHeaderStyleSchema> {
  static defaultProps = {
    children: ({ BackButton, Container, RightIcon, Title }: MedicaidHeaderView) => (
      <>
        <StatusBar />
        <Container>
          <BackButton />
          <Title />
          <RightIcon />
        </Container>
      </>
    ),
    isBackButtonVisible: true,
    rightIcons: [],
  };
  name = "MedicaidHeader";
  defaultStyle = defaultStyle;
  titleText = createRef<Text>();
  private hasMovedFocus = false;

  get title() {
    return this.props.headerProps.scene.descriptor.options.title;
  }

  componentDidUpdate(before: ViewProps) {
    if (before.headerProps.scene.descriptor.options.title === this.title) return;
    this.hasMovedFocus = false;
    this.focusTitle();
  }

  private focusTitle = () => {
    if (this.hasMovedFocus || !this.appState.isScreenReaderEnabled) return;
    this.hasMovedFocus = true;
    setAccessibilityFocus(this.titleText.current);
  };

  BackButton = () => {
    const { isBackButtonVisible, onPressBackButton } = this.props;
    if (!isBackButtonVisible) return null;
    return (
      <Pressable
        accessibilityLabel={this.labels.header.accessibilityLabels.back}
        accessibilityRole="button"
        hitSlop={4}
        onPress={onPressBackButton}
        style={this.style.backButton}
      >
        {this.getIcon(IconNames.APP_SUB_NAVIGATE_BACKWARD_ICON, { style: this.style.backIcon })}
      </Pressable>
    );
  };

  Title = () => (
    <Text
      accessibilityRole="header"
      adjustsFontSizeToFit
      aria-level={1}
      maxFontSizeMultiplier={1.5}
      numberOfLines={1}
      ref={this.titleText}
      style={[this.style.title, !this.props.isBackButtonVisible && this.style.titleWithoutBackButton]}
    >
      {this.title}
    </Text>
  );

  RightIcon = () => (
    <View style={this.style.rightIconContainer}>
      {this.props.rightIcons?.map(({ count, icon, iconAccessibilityLabel, isDisabled, label, onPress, style }) => (
        <HeaderIcon
          darkBackground
          icon={icon}
          iconAccessibilityLabel={iconAccessibilityLabel}
          isDisabled={isDisabled}
          itemCount={count}
          key={icon}
          onPressIcon={onPress}
          style={style}
          title={label}
        />
      ))}
    </View>
  );

  Container = ({ children }: { children?: ReactNode }) => <View style={this.style.container}>{children}</View>;

  render() {
    return (
      <SafeAreaView
        accessibilityActions={[{ label: "escape", name: "escape" }]}
        edges={["left", "right"]}
        onAccessibilityAction={() => this.props.onPressBackButton?.()}
        style={this.style.rootContainer}
      >
        <ScreenFocus onFocus={this.focusTitle} />
        {this.props.children?.(this)}
      </SafeAreaView>
    );
  }
}
