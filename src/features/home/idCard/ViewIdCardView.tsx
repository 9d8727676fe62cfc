/*
 * Shows the two sides of an ID card one under the other and, when one is pressed, the same picture
 * in a modal over the page. The addresses of the pictures come in through the props, so this class
 * neither loads nor keeps them. What it does keep is which side is open: a press reports an action
 * through `onOpen` and stores the side, and the modal's close button clears it again.
 */
import { Image, Pressable, View } from "react-native";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { H5, PeloraScrollView, TextLink } from "../../../ui";
import { GradientHeader } from "../../../ui/headers";
import { readAspectRatio } from "./readAspectRatio";
import { defaultStyle, type ViewIdCardStyle } from "./ViewIdCard.style";
import { ViewIdCardModal } from "./ViewIdCardModal";

type Side = "back" | "front";

interface Props {
  backUri?: string;
  frontUri?: string;
  onOpen: (action: string) => void;
}

interface State {
  /** The side shown full screen. */
  openSide?: Side;
}

/**
 * The texts handed to `onOpen`, keyed by `Side` so that `open` can look one up without a branch.
 */
const openActions = { back: "View Back of Card", front: "View Front of Card" };

export class ViewIdCardView extends StyledComponent<Props, ViewIdCardStyle, State> {
  name = "ViewIdCard";
  defaultStyle = defaultStyle;
  state: State = {};

  private open(openSide: Side) {
    this.props.onOpen(openActions[openSide]);
    this.setState({ openSide });
  }

  /**
   * An arrow function, because the modal calls it without its `this`.
   */
  private close = () => this.setState({ openSide: undefined });

  private uriOf = (side: Side) => (side === "front" ? this.props.frontUri : this.props.backUri);

  /**
   * Kept as a field so that `render` gets the same component type each time; one created inside
   * `render` would be remounted whenever the state changes. A side without an address keeps its
   * header and loses its picture.
   */
  IdCardViewer = ({ side }: { side: Side }) => {
    const { headerContainer, picture, side: container } = this.style;
    const { viewFullScreen, ...texts } = this.labels.idCard;
    const uri = this.uriOf(side);
    const open = () => this.open(side);
    return (
      <View style={container}>
        <View style={headerContainer}>
          <H5>{texts[side].header}</H5>
          <TextLink isUnderlined onPress={open}>
            {viewFullScreen}
          </TextLink>
        </View>
        {uri ? (
          <Pressable accessibilityLabel={texts[side].accessibilityLabel} accessibilityRole="button" onPress={open}>
            <Image source={{ uri }} style={[picture, { aspectRatio: readAspectRatio(uri) }]} />
          </Pressable>
        ) : null}
      </View>
    );
  };

  render() {
    const { IdCardViewer } = this;
    const { contentContainer, rootContainer } = this.style;
    const { openSide } = this.state;
    return (
      <View style={rootContainer}>
        <GradientHeader title={this.labels.idCard.title} />
        <PeloraScrollView contentContainerStyle={contentContainer}>
          <IdCardViewer side="front" />
          <IdCardViewer side="back" />
        </PeloraScrollView>
        {openSide && <ViewIdCardModal onPressClose={this.close} uri={this.uriOf(openSide)} />}
      </View>
    );
  }
}
