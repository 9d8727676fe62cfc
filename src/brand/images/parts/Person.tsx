/*
 * Draws a person from simple shapes around the origin and then moves and scales the whole group
 * into place.
 */
import { Circle, Ellipse, G, Path, Rect } from "../../../platform/svg";

interface Props {
  hair: string;
  /**
   * Changes only the hair behind the head; the hair over the forehead is the same for each style.
   */
  hairStyle?: "bun" | "curly" | "long" | "short";
  scale?: number;
  shirt: string;
  skin: string;
  /**
   * The scale does not affect this position. With y 100 and scale 0.5, the shirt's lower edge at
   * 104 lands at 152.
   */
  x: number;
  y: number;
}

/**
 * Drawn first, so the shirt and face cover its inner part.
 */
const backOfHair = {
  bun: <Circle cy={-27} r={9} />,
  curly: (
    <>
      <Circle cx={-17} cy={-8} r={11} />
      <Circle cx={17} cy={-8} r={11} />
      <Circle cx={-9} cy={-19} r={11} />
      <Circle cx={9} cy={-19} r={11} />
      <Circle cx={-19} cy={4} r={8} />
      <Circle cx={19} cy={4} r={8} />
    </>
  ),
  long: <Path d="M-23 34c-4-18-3-58 23-58s27 40 23 58z" />,
  short: null,
};

/** A smiling person down to the waist. The place is the middle of the face. */
export const Person = ({ hair, hairStyle = "short", scale = 1, shirt, skin, x, y }: Props) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    <G fill={hair}>{backOfHair[hairStyle]}</G>
    <Path d="M-42 104c0-47 8-78 42-78s42 31 42 78z" fill={shirt} />
    <Rect fill={skin} height={16} rx={8} width={16} x={-8} y={14} />
    <Path d="M-11 27a11 8 0 0 0 22 0z" fill={skin} />
    <Ellipse fill={skin} rx={19} ry={21} />
    <Path d="M-20 0c-4-32 44-32 40 0-4-9-10-12-16-12-8 0-18 2-24 12z" fill={hair} />
    <Circle cx={-7} cy={2} fill="#2b2b2b" r={1.8} />
    <Circle cx={7} cy={2} fill="#2b2b2b" r={1.8} />
    <Path d="M-6 9a7 6 0 0 0 12 0" fill="none" stroke="#2b2b2b" strokeLinecap="round" strokeWidth={1.8} />
  </G>
);
