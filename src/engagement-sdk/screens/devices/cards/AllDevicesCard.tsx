/*
 * Shows the connected trackers as a row of tiles that scrolls sideways. Connections that aren't
 * linked are filtered out, so without a linked one the row is empty. A press on any tile leads to
 * the same screen, the one for adding devices, and is tracked first.
 */
import { Image, ScrollView, View } from "react-native";
import { CardSmall } from "../../../../components";
import { useEngagementSdk, useStyles, useSvgs } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import type { DeviceConnectionsData } from "../../../model/devices/DeviceConnectionsData";
import { square } from "../../../styles/mixins";

/**
 * Shared by the logo and the watch that replaces it, so a tile keeps its size either way.
 */
const logoSize = square(44);

/** A tile for each linked tracker. */
export function AllDevicesCard({ connectionsData }: { connectionsData: DeviceConnectionsData }) {
  const { navigate, track } = useEngagementSdk();
  const styles = useStyles().devices.allDevicesCard;
  const { WatchBlack } = useSvgs();

  const open = () => {
    track(EngagementRoutes.MANAGE_DEVICE_ADD, "view");
    navigate(EngagementRoutes.MANAGE_DEVICE_ADD);
  };

  // `type` is the key, so it must be unique among the linked trackers. A missing or empty
  // `logoUrl` gives the watch. The picture is hidden from screen readers because the tile already
  // carries the tracker's name.
  return (
    <ScrollView contentContainerStyle={styles.scrollView} horizontal style={styles.container}>
      {connectionsData.connections
        .filter(({ isConnected }) => isConnected)
        .map(({ displayName, logoUrl, type }) => (
          <CardSmall
            accessibilityLabel={displayName}
            Icon={({ style }) => (
              <View aria-hidden style={style}>
                {logoUrl ? (
                  <Image resizeMode="contain" source={{ uri: logoUrl }} style={logoSize} />
                ) : (
                  <WatchBlack {...logoSize} />
                )}
              </View>
            )}
            key={type}
            onPress={open}
            text={displayName}
          />
        ))}
    </ScrollView>
  );
}
