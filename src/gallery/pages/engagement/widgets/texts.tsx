/*
 * Exhibits of headings, copy, links and buttons, and a separate page of glyphs. Variants are
 * mostly gathered from objects or enums and mapped to elements, so a new button type or glyph
 * appears without an edit here. Pictures aside, the content comes from walk and say.
 */
import { Text, View } from "react-native";
import {
  BodyCopy,
  BodyCopyWithLinks,
  BodyLink,
  BulletItem,
  Button,
  ButtonType,
  Caption,
  DisplayText2,
  FootNote,
  H1,
  H2,
  H3,
  H4,
  H5,
  H6,
  Icon,
  IconNames,
  NavigationLink,
} from "../../../../components";
import { glyphMap } from "../../../../components/icon/glyphMap";
import type { Exhibits } from "../../../Exhibit";
import { nothing, say, walk } from "./samples";

/**
 * A numeric TypeScript enum also maps its numbers back to names, so Object.values yields both. The
 * filter keeps the numbers; without it each type would turn up twice, once as a name that is no
 * valid type.
 */
const buttonKinds = Object.values(ButtonType).filter((kind) => typeof kind === "number");

export const texts: Exhibits = {
  "H1 to H6": () =>
    Object.entries({ H1, H2, H3, H4, H5, H6 }).map(([name, Heading]) => <Heading key={name}>{walk.title}</Heading>),
  DisplayText2: () => <DisplayText2>8,250</DisplayText2>,
  "BodyCopy, FootNote, Caption": () =>
    Object.entries({ BodyCopy, FootNote, Caption }).map(([name, Copy]) => <Copy key={name}>{walk.body}</Copy>),
  // The tag "terms" of the link matches the marker tag:terms in the text. Both translations must
  // keep that marker unchanged, while the visible words come from the link's own text.
  BodyCopyWithLinks: () => (
    <BodyCopyWithLinks
      links={[{ linkData: "terms", tag: "terms", text: say("terms of use", "términos de uso") }]}
      text={say(
        "By going on you accept the tag:terms, as amended.",
        "Al continuar, acepta los tag:terms, con sus cambios.",
      )}
    />
  ),
  BulletItem: () => (
    <>
      <BulletItem>{walk.body}</BulletItem>
      <BulletItem level={1}>{walk.title}</BulletItem>
    </>
  ),
  // ButtonType[type] looks up the name of the number. A name that ends in WHITE, such as
  // LARGE_SECONDARY_WHITE, gets a dark ground, as a white button would hardly show on a light
  // page.
  Button: () =>
    buttonKinds.map((type) => (
      <View
        key={type}
        style={{ backgroundColor: ButtonType[type].endsWith("WHITE") ? "#113966" : undefined, padding: 6 }}
      >
        <Button buttonText={walk.start} type={type} />
      </View>
    )),
  BodyLink: () => <BodyLink iconName={IconNames.EXTERNAL_LINK}>{say("Learn more", "Más información")}</BodyLink>,
  NavigationLink: () => (
    <>
      <NavigationLink description={walk.body} iconName={IconNames.SNEAKER} onPress={nothing} title={walk.title} />
      <NavigationLink description={walk.body} onPress={nothing} title={walk.title} />
    </>
  ),
};

/**
 * Object.keys returns plain strings, hence the cast to IconNames. Hyphens and underscores in a
 * name become spaces, which lets a long name wrap within the 70 wide cell.
 */
export const glyphs: Exhibits = {
  Icon: () => (
    <View style={{ flexDirection: "row", flexWrap: "wrap" }}>
      {Object.keys(glyphMap).map((name) => (
        <View key={name} style={{ alignItems: "center", padding: 4, width: 70 }}>
          <Icon color="#113966" name={name as IconNames} size={30} />
          <Text style={{ fontSize: 8, textAlign: "center" }}>{name.replace(/[-_]/g, " ")}</Text>
        </View>
      ))}
    </View>
  ),
};
