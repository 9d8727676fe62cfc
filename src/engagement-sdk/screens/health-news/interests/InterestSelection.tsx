/*
 * Shows the health areas as checkboxes, with a button below to go on and one to cancel. The choice
 * lives in this component's state alone and is gone once it unmounts.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { Button, ButtonType, H2, SpecialToggle } from "../../../../components";
import { useContent, useNavigate, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";

/**
 * Each entry is both the key of a text in the content and the key of the choice. The const
 * assertion keeps the literal names, so the compiler can check them against the texts.
 */
const areas = [
  "eatHealthy",
  "getActive",
  "increaseEnergy",
  "lessStress",
  "manageChronicPain",
  "manageHealthcareCosts",
  "quitSmoking",
  "sleepBetter",
] as const;

/** A page for a host to place: no route leads here, and the choice is neither stored nor sent. */
export function InterestSelection() {
  const navigate = useNavigate();
  const texts = useContent().dashboard.interestsSelection;
  const styles = useStyles().interestSelection;
  // An area that was never pressed has no entry and counts as not chosen. The first press turns
  // undefined into true, the second turns that into false, and the spread keeps the other areas as
  // they were.
  const [selected, setSelected] = useState<Record<string, boolean>>({});

  const renderButton = (text: string, type: ButtonType) => (
    <Button
      buttonText={text}
      onPress={() => navigate(EngagementRoutes.REWARDS_DOLLARS_EARN)}
      styleOverrides={{ stretchGuard: styles.button }}
      type={type}
    />
  );

  return (
    <ScrollView style={styles.rootContainer}>
      <View style={styles.internalImageContainer}>
        <H2 maxFontSizeMultiplier={1.5}>{texts.title}</H2>
        {areas.map((area) => (
          <SpecialToggle
            accessibilityRole="checkbox"
            content={texts[area]}
            key={area}
            onPress={() => setSelected({ ...selected, [area]: !selected[area] })}
            selected={selected[area]}
          />
        ))}
        {renderButton(texts.next, ButtonType.LARGE_PRIMARY_INACTIVE)}
        {renderButton(texts.cancel, ButtonType.LARGE_SECONDARY_ACTIVE)}
      </View>
    </ScrollView>
  );
}
