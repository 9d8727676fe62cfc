/*
 * Shows the card components of the shared library in their sizes and themes. The small cards keep
 * their selection in a Holder and can be toggled; the others are static samples built from the
 * same few texts and pictures.
 */
import { View } from "react-native";
import {
  ActivityCard,
  Card,
  CardLargeHorizontal,
  CardSmall,
  CardType,
  DataBlock,
  IconNames,
  InformationCard,
} from "../../../../components";
import { InformationCardTheme, InformationCardType } from "../../../../components/pictureCards/InformationCard";
import type { Exhibits } from "../../../Exhibit";
import { Holder, medal, Sneaker, say, walk } from "./samples";

const { LARGE_HORIZONTAL, LARGE_SCROLL, MEDIUM, SMALL } = InformationCardType;
/**
 * The as const keeps "row" and "wrap" as literals, which the style types require.
 */
const row = { flexDirection: "row", flexWrap: "wrap", gap: 10 } as const;

/**
 * The first exhibit starts one card selected and one not, each with its own Holder, so toggling
 * one leaves the other alone. The boolean is turned into a string because React keys are typed as
 * strings or numbers.
 */
export const cards: Exhibits = {
  "Card, CardSmall": () => (
    <View style={row}>
      {[true, false].map((initial) => (
        <Holder initial={initial} key={String(initial)}>
          {(selected, select) => (
            <Card
              cardType={CardType.SMALL}
              editMode
              icon={IconNames.SALAD}
              onPress={() => select(!selected)}
              selected={selected}
              title={say("Nutrition", "Alimentación")}
            />
          )}
        </Holder>
      ))}
      <CardSmall Icon={Sneaker} text={walk.category} />
    </View>
  ),
  "Card, other kinds": () =>
    [CardType.MEDIUM, CardType.LARGE, CardType.LARGE_HORIZONTAL].map((kind) => (
      <Card cardType={kind} key={kind} title={walk.title} />
    )),
  CardLargeHorizontal: () => <CardLargeHorizontal body={walk.body} headline={walk.title} image={medal} />,
  // The two icons are passed differently: icon takes an image source, while keyActivityIcon takes
  // a function that returns an element.
  ActivityCard: () => (
    <ActivityCard
      buttonText={say("Redeem", "Canjear")}
      currentValue="$50"
      goalValue="$400"
      icon={medal}
      keyActivityDescription={walk.title}
      keyActivityIcon={() => <Sneaker />}
      keyActivityTitle={say("Key activity:", "Actividad clave:")}
      linkIcon={IconNames.CIRCLED_RIGHT}
      linkText={say("See all rewards", "Ver todas las recompensas")}
      metric={say("Dollars Collected", "Dólares acumulados")}
      showKeyActivity
    />
  ),
  // The values are strings that already contain their thousands separators.
  DataBlock: () => <DataBlock label={say("Steps", "Pasos")} values={["8,250", "9,100"]} />,
  // Sets the dark theme on the two large types and leaves the medium and small ones on the
  // default. The small card gets the category as its title instead of the walk's own title.
  InformationCard: () => (
    <View style={{ gap: 10 }}>
      <InformationCard
        content={walk.body}
        icon={medal}
        theme={InformationCardTheme.DARK}
        title={walk.title}
        type={LARGE_HORIZONTAL}
      />
      <View style={row}>
        <InformationCard icon={medal} theme={InformationCardTheme.DARK} title={walk.title} type={LARGE_SCROLL} />
        <InformationCard icon={medal} title={walk.title} type={MEDIUM} />
        <InformationCard icon={medal} title={walk.category} type={SMALL} />
      </View>
    </View>
  ),
};
