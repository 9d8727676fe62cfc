/*
 * Draws a summary and then an accordion with one section for each category of badge. A section's
 * header shows the category's image and title, and its body lists the levels with their status.
 * The component keeps no state of its own: the categories and the section to open come from the
 * caller.
 */
import { Image, View } from "react-native";
import {
  Accordion,
  AccordionBody,
  AccordionHeader,
  AccordionSection,
  Badge,
  BadgeType,
  H3,
} from "../../../../components";
import { useContent, useStyles } from "../../../core/hooks";
import type { BadgeLevels } from "../../../view-models/rewards/toBadgeCategories";
import { PageSummary } from "../blocks/PageSummary";

interface Props {
  /**
   * `openIndex` counts in the order of this list, so sorting or filtering it here would open the
   * wrong section. The codes serve as React keys and must differ.
   */
  categories: BadgeLevels[];
  /** The section that is open at first; -1 for none. */
  openIndex: number;
}

/**
 * All levels but the last get the `badgeCardBottom` style: of three, positions 0 and 1 have it,
 * and position 2 gets `false`, which React Native ignores as a style. The levels are given no
 * `onPress`, so they are not buttons. The heading inside a section's header has the role of plain
 * text, because the header carries the title as its own label.
 */
export function AboutBadgesView({ categories, openIndex }: Props) {
  const texts = useContent().badges.aboutBadges;
  const styles = useStyles().aboutBadges;
  return (
    <View style={styles.rootContainerContent}>
      <View style={styles.headSection}>
        <PageSummary description={texts.description} styles={styles} title={texts.title} />
      </View>
      <View style={styles.badgeSection}>
        <Accordion defaultIndex={openIndex}>
          {categories.map(({ badges, code, imageUrl, title }) => (
            <AccordionSection key={code}>
              <AccordionHeader accessibilityLabel={title}>
                <View style={styles.badgeLeftSection}>
                  <Image aria-hidden source={{ uri: imageUrl }} style={styles.badgeImage} />
                  <View style={styles.badgeTitle}>
                    <H3
                      accessibilityRole="text"
                      maxFontSizeMultiplier={1.5}
                      styleOverrides={{ h3: styles.badgeCardDesc }}
                    >
                      {title}
                    </H3>
                  </View>
                </View>
              </AccordionHeader>
              <AccordionBody styleOverrides={{ body: styles.levels }}>
                {badges.map((level, position) => (
                  <View key={level.code} style={position < badges.length - 1 && styles.badgeCardBottom}>
                    <Badge
                      description={level.description}
                      icon={{ uri: level.imageUrl }}
                      status={level.status}
                      styleOverrides={{
                        icon: styles.badgeCardImage,
                        status: level.inProgress ? styles.inProgress : {},
                        title: styles.badgeCardTitle,
                      }}
                      title={level.title}
                      type={BadgeType.BADGE_2}
                    />
                  </View>
                ))}
              </AccordionBody>
            </AccordionSection>
          ))}
        </Accordion>
      </View>
    </View>
  );
}
