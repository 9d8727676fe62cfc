import { useMemo } from "react";
import { Text, type TextStyle, View } from "react-native";
import { BodyCopy } from "../../../../components";
import type { Style } from "../../../../components/theme/sheet";
import type { HtmlElement } from "../../../../platform/html";
import { linkKeys } from "../../../../platform/interaction/linkKeys";
import { useEngagementSdk, useStyles } from "../../../core/hooks";
import { SsoType } from "../../../model/SsoPayload";
import { type Paragraph, type Run, toParagraphs } from "./toParagraphs";

type StylesByName = Readonly<Record<string, TextStyle | undefined>>;

export interface HtmlLink {
  attributes: HtmlElement["attributes"];
  /** Only a web page, a telephone number or an e-mail address. */
  href?: string;
}

interface Props {
  /** Of a list item with its bullet or number. */
  bulletStyle?: Style;
  /** Text styles by class name. `display: "none"` drops an element with all that is in it. */
  classStyles?: StylesByName;
  html?: string;
  /** An attribute that makes a link of an anchor, also without an address. */
  linkAttribute?: string;
  maxFontSizeMultiplier?: number;
  /** Without it a link opens outside the app. */
  onPressLink?: (link: HtmlLink) => void;
  /** Text styles by tag, laid over those of the slice `common.html`. */
  tagStyles?: StylesByName;
}

const SAFE_ADDRESS = /^(https?:\/\/|mailto:|tel:)/i;
const INDENT = 26;

const lookUp = (styles: StylesByName | undefined, name: string) =>
  styles && Object.hasOwn(styles, name) ? styles[name] : undefined;

const stylesOfClasses = ({ attributes }: HtmlElement, classStyles?: StylesByName) =>
  (attributes.class ?? "").split(/\s+/).map((name) => lookUp(classStyles, name));

/** A server's HTML as native text. No markup reaches a browser, and the document's own styles are ignored. */
export function Html({
  bulletStyle,
  classStyles,
  html = "",
  linkAttribute,
  maxFontSizeMultiplier = 2,
  onPressLink,
  tagStyles,
}: Props) {
  const { ssoNavigate } = useEngagementSdk();
  const styles = useStyles().common.html;
  const paragraphs = useMemo(
    () => toParagraphs(html, (each) => stylesOfClasses(each, classStyles).some((style) => style?.display === "none")),
    [classStyles, html],
  );
  const press = onPressLink ?? (({ href }: HtmlLink) => ssoNavigate({ ssoType: SsoType.ExternalLink, url: href }));

  const styleOf = (element: HtmlElement) => [
    lookUp(styles.tags, element.tag),
    lookUp(tagStyles, element.tag),
    stylesOfClasses(element, classStyles),
  ];

  function linkOf({ attributes, tag }: HtmlElement): HtmlLink | undefined {
    const address = attributes.href?.trim() ?? "";
    const href = SAFE_ADDRESS.test(address) ? address : undefined;
    return tag === "a" && (href || (linkAttribute && attributes[linkAttribute])) ? { attributes, href } : undefined;
  }

  function renderRun({ text, within }: Run, index: number) {
    if (!within.length) return text;
    const link = within.map(linkOf).find(Boolean);
    const linkProps = link && ({ ...linkKeys, accessibilityRole: "link", onPress: () => press(link) } as const);
    return (
      <Text {...linkProps} key={index} style={within.filter(({ tag }) => link || tag !== "a").map(styleOf)}>
        {text}
      </Text>
    );
  }

  function renderParagraph({ element = bareText, indent, marker, runs }: Paragraph, index: number) {
    const level = Number(/^h(\d)$/.exec(element.tag)?.[1]);
    const heading = level ? ({ accessibilityRole: "header", "aria-level": level } as const) : undefined;
    // Titles are large to begin with: at twice the size a narrow phone would break their words.
    const largest = level <= 2 ? Math.min(maxFontSizeMultiplier, 1.5) : maxFontSizeMultiplier;
    const depth = Math.max(indent - (marker ? 1 : 0), 0);
    return (
      <View key={index} style={[styles.layout.row, { marginLeft: depth * INDENT }, marker ? bulletStyle : null]}>
        {marker ? (
          <BodyCopy maxFontSizeMultiplier={maxFontSizeMultiplier} style={[styleOf(element), styles.layout.marker]}>
            {marker}
          </BodyCopy>
        ) : null}
        <View style={styles.layout.text}>
          <BodyCopy {...heading} maxFontSizeMultiplier={largest} style={styleOf(element)}>
            {runs.map(renderRun)}
          </BodyCopy>
        </View>
      </View>
    );
  }

  return <View>{paragraphs.map(renderParagraph)}</View>;
}

/** Text outside any paragraph looks like one. */
const bareText: HtmlElement = { attributes: {}, children: [], tag: "p" };
