import { BodyLink } from "../../../../components";
import { useStyles } from "../../../core/hooks";

/** A link on a line of its own, within the page's gutters. */
export function PageLink({ onPress, text }: { onPress: () => void; text: string }) {
  const { bodyLink, linkContainer } = useStyles().devices.landing;
  return (
    <BodyLink onPress={onPress} styleOverrides={{ bodyLink, rootContainer: linkContainer }}>
      {text}
    </BodyLink>
  );
}
