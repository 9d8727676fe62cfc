/*
 * Exhibits of the two charts and the tab view, each entry a function that returns what to draw
 * under its caption. Both charts take the same twelve values and the same axis formatters, so they
 * can be compared on one screen, on white or on a dark ground. The tab view is controlled: Holder
 * keeps its index.
 */
import { View } from "react-native";
import { BodyCopy, SkerlBarChart, SkerlLineChart, SkerlTabView } from "../../../../components";
import type { Exhibits } from "../../../Exhibit";
import { Holder, say, walk } from "./samples";

/**
 * One value per month. The seventh is undefined, a month without a value, and the eighth is a real
 * 0, so both cases are on view. The largest, 4234, stays under the yMax of 5000.
 */
const data = [3000, 2550, 1010, 940, 2095, 2185, undefined, 0, 535, 2200, 1100, 4234];

/**
 * The month indexes a string of initials from zero: 0 gives J in English and E (enero) in Spanish,
 * 11 gives D, and 12 would give undefined. Since say runs inside the formatter, the language is
 * read at each call.
 */
const axes = {
  xAxisProps: { formatLabel: (month: number) => say("JFMAMJJASOND", "EFMAMJJASOND")[month] },
  yAxisProps: { formatLabel: (value: number) => value.toLocaleString("en-US") },
};

/**
 * Any background but the exact string "white" counts as dark, so "#ffffff" would switch on the
 * dark variant too.
 */
const Both = ({ background }: { background: string }) => (
  <View style={{ backgroundColor: background, gap: 20, padding: 10 }}>
    <SkerlLineChart
      {...axes}
      backgroundColor={background}
      lineChartProps={{ data, yMax: 5000 }}
      onDarkBackground={background !== "white"}
    />
    <SkerlBarChart {...axes} barChartProps={{ data, yMax: 5000 }} onDarkBackground={background !== "white"} />
  </View>
);

export const charts: Exhibits = {
  SkerlTabView: () => (
    <Holder initial={0}>
      {(index, setIndex) => (
        <SkerlTabView
          lazy
          navigationState={{
            index,
            routes: [
              { key: "foryou", title: say("For You", "Para usted") },
              { key: "saved", title: say("Saved", "Guardados") },
            ],
          }}
          onIndexChange={setIndex}
          renderScene={({ title }) => <BodyCopy style={{ margin: 15 }}>{`${title}: ${walk.body}`}</BodyCopy>}
        />
      )}
    </Holder>
  ),
  "SkerlLineChart, SkerlBarChart": () => <Both background="white" />,
  "On a dark background": () => <Both background="#113966" />,
  "Nothing measured": () => (
    <SkerlBarChart {...axes} barChartProps={{ data: [0, 0, 0, 0, 0], yMax: 0 }} style={{ height: 100 }} />
  ),
};
