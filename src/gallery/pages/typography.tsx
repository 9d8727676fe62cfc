/*
 * Shows the text components with the same two samples, so that their sizes and styles can be
 * compared on equal words. Headings and helper texts are stacked in one exhibit each; the others
 * stand alone.
 */
import { BodyCopy, DisclaimerCopy, FinePrint, H1, H2, H3, H4, H5, H6, P, PageTitle } from "../../ui";
import { HelperText, LabelCopy } from "../../ui/typography";
import type { Exhibits } from "../Exhibit";

/**
 * The short sample goes to headings, the page title, labels and helper texts.
 */
const words = "Your ID card is always with you";
/**
 * Two sentences, for the components that carry running text and may wrap.
 */
const text = "Show it at the doctor's office or the pharmacy. You can also print a copy or send it by e-mail.";

export const typography: Exhibits = {
  Headings: () => (
    <>
      <H1>{words}</H1>
      <H2>{words}</H2>
      <H3>{words}</H3>
      <H4>{words}</H4>
      <H5>{words}</H5>
      <H6>{words}</H6>
    </>
  ),
  PageTitle: () => <PageTitle text={words} />,
  P: () => <P>{text}</P>,
  "P, bold": () => <P isBold>{text}</P>,
  BodyCopy: () => <BodyCopy>{text}</BodyCopy>,
  FinePrint: () => <FinePrint>{text}</FinePrint>,
  DisclaimerCopy: () => <DisclaimerCopy>{text}</DisclaimerCopy>,
  LabelCopy: () => <LabelCopy>{words}</LabelCopy>,
  // The same words three times: neutral, as a failure and as a success.
  HelperText: () => (
    <>
      <HelperText>{words}</HelperText>
      <HelperText isFailureText>{words}</HelperText>
      <HelperText isSuccessText>{words}</HelperText>
    </>
  ),
};
