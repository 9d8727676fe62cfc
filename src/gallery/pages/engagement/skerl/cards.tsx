/*
 * Shows the card, swiper and header components with sample texts and pictures. Texts are read
 * inside the exhibit functions, so say runs while the page renders instead of once at import.
 */
import { Image, View } from "react-native";
import {
  Card,
  CardContent,
  Circle,
  InternalScreenHeader,
  LandingScreenHeader,
  SubsectionHeader,
  Swiper,
  Text,
} from "../../../../skerl-components";
import { colors } from "../../../../skerl-components/theme";
import type { Exhibits } from "../../../Exhibit";
import { landscape, medal, say } from "../widgets/samples";
import { call, getTimesOfDay } from "./samples";

export const cards: Exhibits = {
  "Card, CardContent": () => (
    <View style={{ gap: 16 }}>
      <Card>
        <CardContent>
          <Image aria-hidden source={landscape} style={{ height: 80 }} />
        </CardContent>
        <Text h3>{call.title}</Text>
        <Text>{call.body}</Text>
        <CardContent mode="footer" style={{ backgroundColor: colors.BLUE_E6EFFF, padding: 12 }}>
          <Text caption>{say("Free of charge", "Sin costo")}</Text>
        </CardContent>
      </Card>
      <View style={{ flexDirection: "row", gap: 12 }}>
        <Card inverted row size="medium">
          <Circle />
          <Text h4>{say("Today", "Hoy")}</Text>
        </Card>
        <Card row size="small">
          <Text dataLarge>3</Text>
          <Text caption>{say("days", "días")}</Text>
        </Card>
      </View>
    </View>
  ),
  // The label is the React key, so the three times of day must have different labels in both
  // languages.
  Swiper: () => (
    <Swiper cardInset={30} cardSpacing={30} showButtons>
      {getTimesOfDay().map(({ label }) => (
        <Card key={label} styles={{ container: { marginHorizontal: 6, marginTop: 6 } }}>
          <Text h3>{label}</Text>
          <Text dataNormal>9:30</Text>
        </Card>
      ))}
    </Swiper>
  ),
  SubsectionHeader: () => <SubsectionHeader title={call.title} />,
  // The logo is 40 by 40 with a margin of 10, so it takes up 60 by 60 in the header. It is hidden
  // from assistive technology because the title already names the screen.
  LandingScreenHeader: () => (
    <LandingScreenHeader
      brandLogo={<Image aria-hidden source={medal} style={{ height: 40, margin: 10, width: 40 }} />}
      title={say("Medicines", "Medicamentos")}
    />
  ),
  // The wrapper gives the header a fixed height of 90, so the picture has a definite space to sit
  // in.
  InternalScreenHeader: () => (
    <View style={{ height: 90 }}>
      <InternalScreenHeader source={landscape} />
    </View>
  ),
};
