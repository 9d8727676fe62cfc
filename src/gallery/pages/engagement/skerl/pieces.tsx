/*
 * Shows the small building blocks of the design system, such as texts, buttons, icons, links and
 * progress bars, side by side in their variants. Texts and icons are listed from the library's own
 * exports, so additions there appear here without an edit. Variants meant for a dark ground are
 * wrapped in Dark.
 */
import { View } from "react-native";
import {
  AnimatedText,
  Button,
  Circle,
  Dot,
  FloatingActionButton,
  Link,
  LoadingIndicator,
  NavigationLink,
  ProgressBar,
  Text,
} from "../../../../skerl-components";
import * as icons from "../../../../skerl-components/icons";
import { presetsList } from "../../../../skerl-components/text/presets";
import { colors, gradients } from "../../../../skerl-components/theme";
import type { Exhibits } from "../../../Exhibit";
import { say } from "../widgets/samples";
import { call, Dark, Row } from "./samples";

const { CheckIcon, InfoIcon, LinkIcon, PlusIcon } = icons;
/**
 * The icon takes the size of its parent. Without as const, "100%" would widen to string, which the
 * React Native style types do not accept.
 */
const filling = { height: "100%", width: "100%" } as const;
/**
 * One element serves several circles, which is fine because React elements are immutable. It is
 * white, so the inverted circle gets its own check in the primary color.
 */
const tick = <CheckIcon fill={colors.WHITE} style={filling} />;

/**
 * JSX has no syntax for a computed prop name, so the preset is spread in as an object: "h3"
 * becomes { h3: true }, the same as writing h3 on Text.
 */
export const pieces: Exhibits = {
  "Text, AnimatedText": () => (
    <>
      {presetsList.map((preset) => (
        <Text key={preset} {...{ [preset]: true }}>
          {preset}
        </Text>
      ))}
      <AnimatedText bodySmall>{call.body}</AnimatedText>
    </>
  ),
  // The transparent buttons sit on Dark, where they can be told apart from the background.
  Button: () => (
    <>
      <Button title={call.book} />
      <Button disabled title={call.book} />
      <Button loading title={call.book} />
      <Button inverted title={call.book} />
      <Button disabled inverted title={call.book} />
      <Button small title={call.book} />
      <Dark>
        <Button title={call.book} transparent />
        <Button disabled title={call.book} transparent />
      </Dark>
    </>
  ),
  "Circle, FloatingActionButton, Dot": () => (
    <>
      <Row>
        <Circle size="small">{tick}</Circle>
        <Circle dark>{tick}</Circle>
        <Circle inverted size="large">
          <CheckIcon fill={colors.PRIMARY} style={filling} />
        </Circle>
        <Circle accessibilityLabel={say("Done", "Listo")} color={colors.ACCENT_108808} size={48}>
          {tick}
        </Circle>
        <FloatingActionButton accessibilityLabel={call.book}>
          <PlusIcon fill={colors.WHITE} style={filling} />
        </FloatingActionButton>
      </Row>
      <Row>
        <Dot />
        <Dot selected />
        <Dot disabled selected />
      </Row>
    </>
  ),
  // Draws whatever the icons module exports, so an export there that is not a component would
  // break this exhibit.
  Icons: () => (
    <Row>
      {Object.entries(icons).map(([name, Icon]) => (
        <Icon key={name} style={{ color: colors.BLUE_2453A6, height: 32, width: 32 }} />
      ))}
    </Row>
  ),
  // The icon is passed as a component, not as an element, which leaves its size and color to Link.
  Link: () => (
    <>
      <Link label={call.book} />
      <Link icon={InfoIcon} label={call.book} />
      <Link icon={LinkIcon} iconEnd label={call.book} small />
      <Link icon={PlusIcon} label={call.book} large />
    </>
  ),
  NavigationLink: () => (
    <>
      <NavigationLink icon={InfoIcon} label={call.title} />
      <NavigationLink external label={call.title} subtitle={call.body} />
      <NavigationLink actionIcon={PlusIcon} icon={InfoIcon} label={call.title} linkText={say("Change", "Cambiar")} />
      <Dark>
        <NavigationLink actionIcon={PlusIcon} inverted label={call.title} subtitle={call.body} />
      </Dark>
    </>
  ),
  // The color prop takes a gradient as well as a plain color; the second and third bars show one
  // of each.
  ProgressBar: () => (
    <>
      <ProgressBar progress={0.7} />
      <ProgressBar color={gradients.GRADIENT_CB2A73_TO_F59A5F} progress={0.45} />
      <ProgressBar color={colors.ACCENT_108808} progress={0.2} size="small" />
    </>
  ),
  LoadingIndicator: () => (
    <View style={{ flexDirection: "row", gap: 20 }}>
      <LoadingIndicator size="small" />
      <LoadingIndicator />
      <LoadingIndicator size="large" />
      <Dark>
        <LoadingIndicator darkBackground />
      </Dark>
    </View>
  ),
};
