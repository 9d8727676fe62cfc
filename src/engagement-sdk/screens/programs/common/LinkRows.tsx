/*
 * Lists links as pressable rows with a rule below each one, the last included. A press hands the
 * whole link to the caller, which decides how to open it.
 */
import { View } from "react-native";
import { HorizontalRule, type IconNames, NavigationLink } from "../../../../components";
import type { Style } from "../../../../components/theme/sheet";
import { useStyles } from "../../../core/hooks";
import type { SsoLink } from "../../../model/SsoPayload";
import { Each } from "./Each";

interface Props<Link> {
  links: Link[] | undefined;
  onPress: (link: Link) => void;
  styles: { row?: Style; title?: Style };
}

/**
 * The type parameter lets onPress receive the caller's own link type, not just an SsoLink.
 */
export function LinkRows<Link extends SsoLink>({ links, onPress, styles }: Props<Link>) {
  // The caller's row style is spread after linkRow, so it wins where both set the same property.
  const { linkRow, linkRule } = useStyles().programs.common;
  return (
    <View>
      <Each of={links}>
        {(link) => (
          <>
            <NavigationLink
              description={link.description}
              iconName={link.fileIcon as IconNames | undefined}
              onPress={() => onPress(link)}
              styleOverrides={{ rootContainer: { ...linkRow, ...styles.row }, title: styles.title ?? {} }}
              title={link.title ?? ""}
            />
            <HorizontalRule styleOverrides={{ horizontalRule: linkRule }} />
          </>
        )}
      </Each>
    </View>
  );
}
