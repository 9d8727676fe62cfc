/*
 * Builds each face as one path of head, eyes and mouth, filled by the even-odd rule in the colour
 * that the caller gives, or grey.
 */
import { Path, Svg, type SvgProps } from "../../../platform/svg";
import { circleOutline } from "./outlines";

const disc = circleOutline(13, 13, 13);
/**
 * Inside the ring the eyes and mouth are the third outline and get filled; on the plain disc they
 * are the second and become holes.
 */
const ring = disc + circleOutline(13, 13, 11.3);
const eyes = circleOutline(8.8, 9.8, 1.7) + circleOutline(17.2, 9.8, 1.7);
const smile = "M7 14.6h12a6 5.8 0 0 1-12 0z";
const frown = "M7.3 18.3a7 7 0 0 1 11.4 0a.9 .9 0 0 1-1.5 1a5.2 5.2 0 0 0-8.4 0a.9 .9 0 0 1-1.5-1z";

const face =
  (head: string, mouth: string) =>
  ({ color = "#949494", ...props }: SvgProps) => (
    <Svg height={26} viewBox="0 0 26 26" width={26} {...props}>
      <Path d={head + eyes + mouth} fill={color} fillRule="evenodd" />
    </Svg>
  );

export const FaceSmile = face(ring, smile);
export const FaceFrown = face(ring, frown);
export const FaceSmileSelected = face(disc, smile);
export const FaceFrownSelected = face(disc, frown);
