import { Children, type ComponentProps, createRef, type ReactNode } from "react";
import { Animated, Platform, Pressable, type ScrollView, View, type ViewStyle } from "react-native";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { accessibility } from "../../../platform/accessibility";
import { useColumnWidth } from "../../../platform/column";
import { TextLink } from "../../../ui";
import { type CardCarouselStyle, defaultStyle } from "./CardCarousel.style";

const isWeb = Platform.OS === "web";

// Browsers snap by style, phones by `snapToInterval`.
const snappingStrip = isWeb && ({ scrollSnapType: "x mandatory" } as ViewStyle);
const snapAt = { center: "center", end: "end", start: "start" };

interface Props {
  /** Where the slide in front sits; its neighbours show beside it. */
  activeSlideAlignment: "center" | "end" | "start";
  applyInactivePaginationStyle: boolean;
  /** The texts of the links under the carousel, by slide. A slide without a text has no link on that side. */
  footerTextLeft?: (string | undefined)[];
  footerTextRight?: (string | undefined)[];
  inactiveSlideOpacity: number;
  inactiveSlideScale: number;
  items: ReactNode;
  /** What the right link of the last slide does. */
  lastIndexAction?: () => void;
  showPagination: boolean;
  slideWidth: number;
  sliderWidth: number;
  /** What a screen reader says, by slide, when a link under the carousel leads there: the focus stays on the link. */
  spokenSlides?: string[];
}

interface State {
  activeIndex: number;
}

interface CarouselProps extends Partial<ComponentProps<typeof Slides>> {
  items: ReactNode;
  /** The room on each side of the slide in front, where its neighbours show. */
  margin?: number;
}

/**
 * A strip that stops at one slide at a time, and scrolls to the slide that gets the focus. Unless told otherwise it is as
 * wide as the app, also once the window turns.
 */
export function CardCarousel({ margin, ...props }: CarouselProps) {
  const width = useColumnWidth();
  const slideWidth = margin === undefined ? 0.9 * width : width - 2 * margin;
  return <Slides slideWidth={slideWidth} sliderWidth={width} {...props} />;
}

class Slides extends StyledComponent<Props, CardCarouselStyle, State> {
  static defaultProps = {
    activeSlideAlignment: "center",
    applyInactivePaginationStyle: false,
    inactiveSlideOpacity: 1,
    inactiveSlideScale: 0.95,
    showPagination: true,
  };
  name = "CardCarousel";
  defaultStyle = defaultStyle;
  state = { activeIndex: 0 };
  private strip = createRef<ScrollView>();
  private offset = new Animated.Value(0);
  private stopping?: ReturnType<typeof setTimeout>;

  private get slides() {
    return Children.toArray(this.props.items);
  }

  componentDidUpdate({ slideWidth }: Props) {
    if (slideWidth === this.props.slideWidth) return;
    this.strip.current?.scrollTo({ animated: false, x: this.state.activeIndex * this.props.slideWidth });
  }

  componentWillUnmount() {
    clearTimeout(this.stopping);
  }

  onPressFooterTextLeft = () => {
    const { activeIndex } = this.state;
    if (activeIndex > 0) this.leafTo(activeIndex - 1);
  };

  onPressFooterTextRight = () => {
    const next = this.state.activeIndex + 1;
    if (next < this.slides.length) this.leafTo(next);
    else this.props.lastIndexAction?.();
  };

  private leafTo(index: number) {
    const text = this.props.spokenSlides?.[index];
    if (text) accessibility.announce(text);
    this.snapTo(index);
  }

  private snapTo(activeIndex: number) {
    this.setState({ activeIndex });
    this.strip.current?.scrollTo({ animated: true, x: activeIndex * this.props.slideWidth });
  }

  private follow = Animated.event([{ nativeEvent: { contentOffset: { x: this.offset } } }], {
    listener: ({ nativeEvent }: { nativeEvent: { contentOffset: { x: number } } }) => {
      const activeIndex = Math.round(nativeEvent.contentOffset.x / this.props.slideWidth);
      clearTimeout(this.stopping);
      this.stopping = setTimeout(() => this.setState({ activeIndex }), 120);
    },
    useNativeDriver: !isWeb,
  });

  private getSlideStyle(index: number) {
    const { activeSlideAlignment, inactiveSlideOpacity, inactiveSlideScale, slideWidth } = this.props;
    const fromActive = (inactive: number) =>
      this.offset.interpolate({
        extrapolate: "clamp",
        inputRange: [index - 1, index, index + 1].map((place) => place * slideWidth),
        outputRange: [inactive, 1, inactive],
      });
    return [
      { width: slideWidth },
      isWeb && ({ scrollSnapAlign: snapAt[activeSlideAlignment] } as ViewStyle),
      inactiveSlideOpacity !== 1 && { opacity: fromActive(inactiveSlideOpacity) },
      inactiveSlideScale !== 1 && { transform: [{ scale: fromActive(inactiveSlideScale) }] },
    ];
  }

  Carousel = () => {
    const { activeSlideAlignment, slideWidth, sliderWidth } = this.props;
    const room = sliderWidth - slideWidth;
    const paddingLeft = { center: room / 2, end: room, start: 0 }[activeSlideAlignment];
    return (
      <Animated.ScrollView
        contentContainerStyle={{ paddingLeft, paddingRight: room - paddingLeft }}
        decelerationRate="fast"
        horizontal
        onScroll={this.follow}
        ref={this.strip}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        snapToInterval={slideWidth}
        style={[this.style.strip, { width: sliderWidth }, snappingStrip]}
        tabIndex={0}
      >
        {this.slides.map((slide, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place in the strip.
          <Animated.View key={index} onFocus={() => this.snapTo(index)} style={this.getSlideStyle(index)}>
            {slide}
          </Animated.View>
        ))}
      </Animated.ScrollView>
    );
  };

  /** A mouse has no other way through the slides; everybody else reaches them without the dots. */
  Pagination = () => {
    const { activeDot, dots, inactiveDot, inactiveDotBorder } = this.style;
    const { applyInactivePaginationStyle, showPagination } = this.props;
    return (
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={dots}>
        {showPagination &&
          this.slides.map((_, index) => (
            <Pressable
              tabIndex={-1}
              // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place in the row.
              key={index}
              onPress={() => this.snapTo(index)}
            >
              <View
                style={
                  index === this.state.activeIndex
                    ? activeDot
                    : [inactiveDot, applyInactivePaginationStyle && inactiveDotBorder]
                }
              />
            </Pressable>
          ))}
      </View>
    );
  };

  private FooterLink = ({ onPress, text }: { onPress: () => void; text?: string }) =>
    text ? (
      <TextLink isUnderlined onPress={onPress} style={{ textLink: this.style.footerText }}>
        {text}
      </TextLink>
    ) : null;

  Footer = () => {
    const { FooterLink, Pagination } = this;
    const { activeIndex } = this.state;
    const { footer, leftLink, rightLink } = this.style;
    const { footerTextLeft, footerTextRight, showPagination } = this.props;
    const asWideAsText = !showPagination && ({ flexBasis: "auto" } as const);
    return (
      <View style={footer}>
        <View style={[leftLink, asWideAsText]}>
          <FooterLink onPress={this.onPressFooterTextLeft} text={footerTextLeft?.[activeIndex]} />
        </View>
        <Pagination />
        <View style={[rightLink, asWideAsText]}>
          <FooterLink onPress={this.onPressFooterTextRight} text={footerTextRight?.[activeIndex]} />
        </View>
      </View>
    );
  };

  render() {
    const { Carousel, Footer } = this;
    return (
      <View style={this.style.rootContainer}>
        <Carousel />
        <Footer />
      </View>
    );
  }
}
