/*
 * Exhibits of cards and headers built around a picture. They share one landscape drawing and the
 * texts of walk, so the differences on view come from the type and from optional props. The media
 * cards go through Article, which adds the saved state; the other components are drawn without
 * state.
 */
import { View } from "react-native";
import {
  HeaderImage,
  IllustrationCard,
  IllustrationCardType,
  MediaCard,
  MediaCardType,
  ProgramHeader,
  VideoMask,
} from "../../../../components";
import type { Exhibits } from "../../../Exhibit";
import { Holder, landscape, nothing, say, walk } from "./samples";

/**
 * Short names for the four card types shown below; the first three share one set of props, the
 * last gets fewer.
 */
const { LARGE_HORIZONTAL, LARGE_HORIZONTAL_CENTER, LARGE_HORIZONTAL2, SMALL_VERTICAL } = IllustrationCardType;

/**
 * A media card with its own saved state. The start value is !hasImage, so a card with a picture
 * begins unselected and the one without begins selected, which shows both looks. onIconPress
 * passes its argument straight to the setter, so that argument becomes the new state; it is not a
 * toggle made here.
 */
const Article = ({ hasImage = true, type }: { hasImage?: boolean; type: MediaCardType }) => (
  <Holder initial={!hasImage}>
    {(saved, save) => (
      <MediaCard
        category={walk.category}
        image={hasImage ? landscape : undefined}
        onIconPress={save}
        onPress={nothing}
        selected={saved}
        title={walk.title}
        type={type}
      />
    )}
  </Holder>
);

export const pictureCards: Exhibits = {
  // The type is the React key, so the three types must have different values. The small vertical
  // card stands outside the loop because it gets no button, progress or top text.
  IllustrationCard: () => (
    <View style={{ gap: 12 }}>
      {[LARGE_HORIZONTAL, LARGE_HORIZONTAL_CENTER, LARGE_HORIZONTAL2].map((type) => (
        <IllustrationCard
          backgroundImage={landscape}
          buttonText={walk.start}
          content={walk.body}
          key={type}
          percentComplete={40}
          title={walk.title}
          topText={say("Your plan", "Su plan de acción")}
          type={type}
        />
      ))}
      <IllustrationCard backgroundImage={landscape} content={walk.category} title={walk.title} type={SMALL_VERTICAL} />
    </View>
  ),
  "MediaCard, horizontal": () => <Article type={MediaCardType.HORIZONTAL} />,
  "MediaCard, small, and without a picture": () => (
    <View style={{ flexDirection: "row", gap: 8 }}>
      <Article type={MediaCardType.SMALL} />
      <Article hasImage={false} type={MediaCardType.SMALL} />
    </View>
  ),
  "MediaCard, vertical": () => <Article type={MediaCardType.VERTICAL} />,
  ProgramHeader: () => <ProgramHeader backgroundImage={landscape} buttonText={walk.start} />,
  "HeaderImage, VideoMask": () => (
    <View style={{ height: 180, overflow: "hidden" }}>
      <HeaderImage image={landscape} />
      <VideoMask height={180} />
    </View>
  ),
};
