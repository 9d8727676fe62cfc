/*
 * Draws a titled notice as a card with an image at its left, tinted with the warning colour. The
 * generic Card supplies the building blocks through its render function, and this class arranges
 * them inside its own shadow and background. With a press handler the frame becomes one button;
 * without one it is a plain view.
 */
import { Pressable, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { Card, type CardProps } from "../cards/Card";
import { ImageNames } from "../theme/ImageNames";

interface AlertCardStyle {
  card: ViewStyle;
  cardShadows: ViewStyle;
}

const defaultStyle: StyleFunction<AlertCardStyle> = ({ colorSchema }) => ({
  card: { backgroundColor: colorSchema.alerts.warningBackground },
  cardShadows: {
    shadowColor: colorSchema.pages.formColors.formField.inputBorders,
    shadowOffset: { height: 2, width: 0 },
    shadowOpacity: 0.1,
    shadowRadius: 2,
  },
});

interface Props extends Pick<CardProps, "content" | "onCardPressLabel" | "title"> {
  alertImage?: ImageNames;
  /**
   * Its presence decides whether the card is a button at all, so leave it out for a notice that
   * leads nowhere.
   */
  onPressCard?: () => void;
}

/** A notice that needs the member's attention, as a card. */
export class AlertCard extends StyledComponent<Props, AlertCardStyle> {
  static defaultProps = { alertImage: ImageNames.RENEW_ID_CARD_ICON };
  name = "AlertCard";
  defaultStyle = defaultStyle;

  /**
   * Takes the parts from the Card instance that `render` receives, so they carry that card's image
   * and styles while the tint comes from this class.
   */
  private drawFrame({ CardText, LeftContent, MainContent, style }: Card) {
    const { content, onCardPressLabel, onPressCard, title } = this.props;
    const body = (
      <View style={this.style.card}>
        <MainContent>
          <LeftContent />
          <CardText content={content} title={title} />
        </MainContent>
      </View>
    );
    // Without a handler there must be no button role, or a screen reader would offer an action
    // that does nothing.
    if (!onPressCard) return <View style={style.rootContainer}>{body}</View>;
    return (
      <Pressable
        accessibilityLabel={onCardPressLabel}
        accessibilityRole="button"
        accessible
        onPress={() => onPressCard()}
        style={style.rootContainer}
      >
        {body}
      </Pressable>
    );
  }

  render() {
    const { alertImage, content, title } = this.props;
    return (
      <Card content={content} leftImageName={alertImage} title={title}>
        {(card) => <View style={this.style.cardShadows}>{this.drawFrame(card)}</View>}
      </Card>
    );
  }
}
