import { View } from "react-native";
import { HorizontalRule, type IconNames, NavigationLink } from "../../../../components";
import { useStyles } from "../../../core/hooks";
import type { SsoLink } from "../../../model/SsoPayload";
import { Each } from "./Each";

interface Props<Link> {
  links: Link[] | undefined;
  onPress: (link: Link) => void;
}

export function LinkRows<Link extends SsoLink>({ links, onPress }: Props<Link>) {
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
              styleOverrides={{ rootContainer: linkRow }}
              title={link.title ?? ""}
            />
            <HorizontalRule styleOverrides={{ horizontalRule: linkRule }} />
          </>
        )}
      </Each>
    </View>
  );
}
