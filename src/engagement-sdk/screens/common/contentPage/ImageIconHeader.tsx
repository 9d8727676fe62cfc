import { type ReactNode, useState } from "react";
import { Image, type ImageSourcePropType, View } from "react-native";
import { H1, H6, VideoMask } from "../../../../components";
import type { Overrides } from "../../../../components/theme/sheet";
import { merge } from "../../../../platform/merge";
import { Video } from "../../../../platform/video";
import { useStyles } from "../../../core/hooks";
import { fixedImages } from "../../../images/png";
import type { SdkStyles } from "../../../styles";
import { ItemToggles, type ItemTogglesProps } from "./ItemToggles";
import { RibbonIcon } from "./RibbonIcon";

const PICTURE_HEIGHT = 228;

type Styles = SdkStyles["common"]["imageIconHeader"];

export interface IconPanelProps extends ItemTogglesProps {
  /** In place of the ribbon; `null` leaves the place empty. */
  leftIconOverrides?: ReactNode;
  onPressRibbon?: () => void;
  /** In place of the thumbs and the bookmark; `null` leaves the place empty. */
  rightIconOverrides?: ReactNode;
}

interface Props {
  category?: string;
  /** Under the title, within the page's gutters. */
  children?: ReactNode;
  iconPanelProps?: IconPanelProps;
  image?: ImageSourcePropType;
  onPressMask?: () => void;
  showVideoMask?: boolean;
  styles?: Overrides<Styles>;
  title?: string;
  /** The address of a video whose first frame is the picture. */
  video?: string;
}

/** The top of an article or an activity: a picture, a row of round buttons on its edge, category and title. */
export function ImageIconHeader(props: Props) {
  const { category, children, iconPanelProps = {}, image, onPressMask, showVideoMask, title, video } = props;
  const { leftIconOverrides: left, onPressRibbon, rightIconOverrides: right, ...toggles } = iconPanelProps;
  const styles = merge<Styles>(useStyles().common.imageIconHeader, props.styles);
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <View style={styles.rootContainer}>
      <View style={[styles.pictureArea, { height: PICTURE_HEIGHT }]}>
        {image ? (
          <Image
            onError={() => setHasFailed(true)}
            resizeMode="cover"
            source={hasFailed ? fixedImages.missingImagebackground : image}
            style={styles.image}
            testID="contentPicture"
          />
        ) : null}
        {video ? <Video isPoster uri={video} /> : null}
        {showVideoMask && <VideoMask height={PICTURE_HEIGHT} onPress={onPressMask} />}
      </View>
      <View style={styles.iconPanelContainer}>
        <View style={styles.leftIconContainer}>
          {left === undefined ? <RibbonIcon onPress={onPressRibbon} /> : left}
        </View>
        <View style={styles.rightIconContainer}>{right === undefined ? <ItemToggles {...toggles} /> : right}</View>
      </View>
      <View style={styles.contentContainer}>
        <View style={styles.contentHeader}>
          {category ? (
            <H6 maxFontSizeMultiplier={1.5} styleOverrides={{ h6: styles.categoryText }} testID={category}>
              {category}
            </H6>
          ) : null}
          {title ? (
            <H1 maxFontSizeMultiplier={1.4} testID={title}>
              {title}
            </H1>
          ) : null}
        </View>
        {children}
      </View>
    </View>
  );
}
