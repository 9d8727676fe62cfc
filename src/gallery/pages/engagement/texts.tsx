/*
 * Prints the English strings of the content tree with their Spanish counterparts beneath, one
 * exhibit per top-level feature.
 */
import { Text, View } from "react-native";
import { defaultContent } from "../../../engagement-sdk/content";
import { getStringByPath, mapObjectValues } from "../../../engagement-sdk/utils/records";
import type { Exhibits } from "../../Exhibit";

function Translations({ path }: { path: string[] }) {
  const english = getStringByPath(defaultContent.EN, path) as object | string;
  // An object yields one child per key, with the key added to the path, until a string is reached:
  // { a: { b: "x" } } ends at "a.b".
  if (typeof english !== "string")
    return Object.keys(english).map((key) => <Translations key={key} path={[...path, key]} />);
  return (
    <View style={{ marginBottom: 12 }}>
      <Text style={{ color: "#666666", fontSize: 11 }}>{path.join(".")}</Text>
      <Text>{english}</Text>
      <Text style={{ color: "#01496e" }}>{String(getStringByPath(defaultContent.ES, path))}</Text>
    </View>
  );
}

/** Both languages side by side, for proofreading. */
export const engagementTexts: Exhibits = mapObjectValues(defaultContent.EN, (feature) => () => (
  <Translations path={[feature]} />
));
