/*
 * Pins down how a `StyledComponent` arrives at the style it draws with, using a small `Box` that
 * has one slot. The first test layers the default style, the theme's entry for the name, the entry
 * for the `className` and the owner's `style`, in that order. The second changes the phone's font
 * scale between two renders and expects the default style to be worked out anew.
 */
import { PixelRatio, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { renderInApp } from "../../testing/renderInApp";

interface BoxStyle {
  box: ViewStyle;
}

/**
 * `flexDirection` shows which text size the style was computed for, and the two `transform` lists
 * show whether lists are joined or replaced.
 */
const defaultStyle: StyleFunction<BoxStyle> = ({ isTextLarge }) => ({
  box: { borderRadius: 15, flexDirection: isTextLarge ? "column" : "row", paddingTop: 8, transform: [{ scaleX: 1.1 }] },
});

class Box extends StyledComponent<object, BoxStyle> {
  name = "Box";
  defaultStyle = defaultStyle;

  render() {
    return <View style={this.style.box} testID="box" />;
  }
}

const styleOverrides = {
  Box: { box: { borderRadius: 0, transform: [{ scale: 1 }] } },
  "Page.Box": { box: { marginTop: 4 } },
};

test("a component's look is its own, then the theme's, then its owner's", () => {
  const screen = renderInApp(<Box />, { styleOverrides });
  const look = () => screen.getByTestId("box").props.style;
  // `borderRadius` 0 replaces 15, `paddingTop` 8 survives untouched, and the theme's transform is
  // added after the default one.
  expect(look()).toMatchObject({ borderRadius: 0, paddingTop: 8, transform: [{ scaleX: 1.1 }, { scale: 1 }] });

  screen.rerender(<Box className="Page.Box" style={{ box: { borderRadius: 3, paddingTop: null } }} />);
  const first = look();
  expect(first).toMatchObject({ borderRadius: 3, marginTop: 4 });
  // A null from the owner removes the default 8. Whether it ends up as null or as a missing key
  // doesn't matter.
  expect(first.paddingTop ?? undefined).toBeUndefined();

  // The `style` object is new but equal in content, and the resolved style must still be the
  // identical object.
  screen.rerender(<Box className="Page.Box" style={{ box: { borderRadius: 3, paddingTop: null } }} />);
  expect(look()).toBe(first);
  // Without the null the default 8 is back, so nothing of the earlier owner's style lingers.
  screen.rerender(<Box className="Page.Box" style={{ box: { borderRadius: 4 } }} />);
  expect(look()).toMatchObject({ borderRadius: 4, paddingTop: 8 });
});

test("a change of the phone's text size reaches what is drawn already", () => {
  const size = jest.spyOn(PixelRatio, "getFontScale").mockReturnValue(1);
  const screen = renderInApp(<Box />);
  expect(screen.getByTestId("box").props.style.flexDirection).toBe("row");
  size.mockReturnValue(2);
  screen.rerender(<Box className="Page.Box" />); // redrawn with the same style
  expect(screen.getByTestId("box").props.style.flexDirection).toBe("column");
  size.mockRestore();
});
