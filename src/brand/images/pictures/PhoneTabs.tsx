/*
 * Makes two close-up pictures from one function that takes the tab names and returns a component.
 * That function is called at module load and not during a render, so each picture keeps one
 * component identity and React does not remount it.
 */
import type { ComponentProps } from "react";
import { Circle, Path, Rect } from "../../../platform/svg";
import { Picture, type PictureProps } from "../../../platform/svg/Picture";
import { palette } from "../../../ui/images/palette";
import { TabBar } from "../parts/TabBar";

/** The lower half of a phone, close up, with a finger on the tab bar. */
const phoneTabs = (tabs: ComponentProps<typeof TabBar>["tabs"]) => (props: PictureProps) => (
  <Picture {...props} size={[340, 320]}>
    <Path d="M20 0h300v262a44 44 0 0 1-44 44H64a44 44 0 0 1-44-44z" fill={palette.navy} />
    <Path d="M34 0h272v262a30 30 0 0 1-30 30H64a30 30 0 0 1-30-30z" fill={palette.white} />
    <Rect fill={palette.mist} height={214} width={272} x={34} />
    {[14, 80, 146].map((y) => (
      <Rect fill={palette.white} height={54} key={y} rx={10} stroke={palette.line} width={240} x={50} y={y} />
    ))}
    {[41, 107, 173].map((y, index) => (
      <Circle cx={80} cy={y} fill={[palette.sky, palette.mint, palette.cream][index]} key={y} r={16} />
    ))}
    <Path
      d="M112 34h96M112 48h150M112 100h80M112 114h150M112 166h104M112 180h150"
      stroke={palette.line}
      strokeLinecap="round"
      strokeWidth={6}
    />
    <TabBar active="findCare" tabs={tabs} width={272} x={34} y={212} />
  </Picture>
);

/**
 * Four tabs get 68 of the bar's 272 units each, so findCare is centred at 2.5 * 68 + 34 = 204 in
 * the picture.
 */
export const PhoneTabs = phoneTabs(["home", "idCard", "findCare", "more"]);
/**
 * Five tabs get 54.4 each, which moves findCare to 170, the picture's middle. Both lists need
 * findCare, since phoneTabs marks that tab.
 */
export const PhonePharmacyTabs = phoneTabs(["home", "idCard", "findCare", "pharmacy", "more"]);
