import type { ReactNode } from "react";
import { View } from "react-native";
import { FormView } from "../../ui";

const atBottom = { flexGrow: 1, justifyContent: "flex-end", marginTop: 20, rowGap: 10 } as const;
const formStyle = { rootContainer: { flex: null } };

/** The buttons at the bottom of a `FormPage`, under an optional note. */
export const PageEnd = ({ note, ...buttons }: Partial<FormView["props"]> & { note?: ReactNode }) => (
  <View style={atBottom}>
    {note}
    <FormView {...buttons} style={formStyle} />
  </View>
);
