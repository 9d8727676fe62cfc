/** biome-ignore-all lint/suspicious/noArrayIndexKey: the lines have no ids, and never change their order. */
import { View } from "react-native";
import {
  Accordion,
  AccordionBody,
  AccordionHeader,
  AccordionSection,
  BodyCopy,
  BulletItem,
} from "../../../../components";
import { useStyles } from "../../../core/hooks";
import type { RewardBreakdown } from "../../../model/rewards/incentives";
import { isCompleted } from "../../../view-models/rewards/incentiveRules";
import { CompletedLine } from "./CompletedLine";

const joined = (...parts: unknown[]) => parts.filter(Boolean).join(" - ");

/** The steps of a program. Where the member chooses between them, each is a section to open. */
export function Breakdown({ accordionMode, lines }: { accordionMode?: boolean; lines: RewardBreakdown[] }) {
  const styles = useStyles().earnRewards.rewardItem;
  if (!accordionMode) {
    return (
      <View style={styles.stepContainer}>
        {lines.map((line, position) => (
          <Bullets key={position} level={0} line={{ ...line, showAmount: false }} />
        ))}
      </View>
    );
  }
  return (
    <View style={styles.accordionSection}>
      <Accordion>
        {lines.map(({ amount, breakdowns, showAmount, title }, position) => (
          <AccordionSection key={position}>
            <AccordionHeader>
              <BodyCopy>{joined(title, showAmount && amount)}</BodyCopy>
            </AccordionHeader>
            <AccordionBody styleOverrides={{ body: styles.accordionBody }}>
              {breakdowns?.map((task, index) => (
                <Bullets key={index} level={0} line={task} />
              ))}
            </AccordionBody>
          </AccordionSection>
        ))}
      </Accordion>
    </View>
  );
}

/** A line and all beneath it. One without a text leaves its level to those. */
function Bullets({ level, line }: { level: number; line: RewardBreakdown }) {
  const text = joined(line.showAmount && line.amount, line.title);
  return (
    <>
      {text ? <BulletItem level={level}>{text}</BulletItem> : null}
      {isCompleted(line) && <CompletedLine level={level} text={line.statusText} />}
      {line.breakdowns?.map((inner, position) => (
        <Bullets key={position} level={text ? level + 1 : level} line={inner} />
      ))}
    </>
  );
}
