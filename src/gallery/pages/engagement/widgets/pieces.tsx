/*
 * Exhibits of small display components: badges, progress bars, headings, empty states and an
 * accordion. Texts come from walk and say, pictures from the shared samples, and none of the
 * exhibits holds state of its own. Where variants differ by type or number, a short array is
 * mapped to elements.
 */
import { View } from "react-native";
import {
  Accordion,
  AccordionBody,
  AccordionHeader,
  AccordionSection,
  Badge,
  BadgeType,
  BodyCopy,
  EmptyStateBlock,
  H5,
  HorizontalRule,
  MoveToTop,
  ProgressBar,
  ProgressBarType,
  ShowPercentage,
  SubsectionHeader,
  ZeroDataBlock,
} from "../../../../components";
import type { Exhibits } from "../../../Exhibit";
import { medal, nothing, Sneaker, say, walk } from "./samples";

/**
 * Passed as a style override to both badges, so that the medal is drawn 56 by 56 in each.
 */
const badgeSize = { icon: { height: 56, width: 56 } };

export const pieces: Exhibits = {
  // Returns a bare array without a wrapper, which is why each badge needs a key.
  Badge: () =>
    [BadgeType.BADGE_1, BadgeType.BADGE_2].map((type) => (
      <Badge
        description={walk.body}
        icon={medal}
        key={type}
        onPress={nothing}
        status={say("Earned", "Obtenida")}
        styleOverrides={badgeSize}
        title={walk.title}
        type={type}
      />
    )),
  // The dark ground belongs to the exhibit, not to the bars. The values 40, 65 and 100 cover a
  // partial and a full bar, with the percentage unset, at the left and at the right.
  ProgressBar: () => (
    <View style={{ backgroundColor: "#113966", padding: 12, rowGap: 12 }}>
      <ProgressBar percentageComplete={40} type={ProgressBarType.SMALL} />
      <ProgressBar percentageComplete={65} showPercentage={ShowPercentage.LEFT} type={ProgressBarType.LARGE} />
      <ProgressBar percentageComplete={100} showPercentage={ShowPercentage.RIGHT} type={ProgressBarType.LARGE} />
    </View>
  ),
  "SubsectionHeader, HorizontalRule, MoveToTop": () => (
    <>
      <SubsectionHeader>{walk.category}</SubsectionHeader>
      <HorizontalRule />
      <MoveToTop label={say("Move to top", "Ir al principio")} />
    </>
  ),
  EmptyStateBlock: () => (
    <EmptyStateBlock
      buttonText={walk.start}
      image={medal}
      text={say("You have no badges yet.", "Todavía no tiene insignias.")}
    />
  ),
  // Icon takes the component Sneaker itself, not an element, so the block decides when and with
  // what props to render it. The bullets are one string, with a line break between the two.
  ZeroDataBlock: () => (
    <ZeroDataBlock
      bullets={say("• Check the spelling\n• Try fewer words", "• Revise la ortografía\n• Pruebe con menos palabras")}
      Icon={Sneaker}
      title={say("No results", "No hay resultados")}
    />
  ),
  // defaultIndex counts sections from their position, so 0 means the one labelled Day 1.
  Accordion: () => (
    <Accordion defaultIndex={0}>
      {[1, 2].map((day) => (
        <AccordionSection key={day}>
          <AccordionHeader>
            <H5>{`${say("Day", "Día")} ${day}`}</H5>
          </AccordionHeader>
          <AccordionBody>
            <BodyCopy>{walk.body}</BodyCopy>
          </AccordionBody>
        </AccordionSection>
      ))}
    </Accordion>
  ),
};
