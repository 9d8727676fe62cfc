/*
 * Wraps a page's intro and its children in a scrolling body under a banner. The props left after
 * the three for content go to PageWithBanner as they are, so a new banner prop needs no change
 * here.
 */
import type { ReactNode } from "react";
import { HorizontalRule, PeloraScrollView } from "../../../ui";
import { type BannerProps, PageWithBanner } from "../editing/PageWithBanner";
import { PageIntro } from "../PageIntro";

interface Props extends BannerProps {
  children: ReactNode;
  subHeading: ReactNode;
  title: string;
}

/** The layout of the pages that list one kind of contact detail. */
export function ContactInfoPage({ children, subHeading, title, ...banner }: Props) {
  return (
    <PageWithBanner {...banner}>
      <PeloraScrollView contentContainerStyle={{ paddingBottom: 30 }}>
        <PageIntro subHeading={subHeading} title={title} />
        {children}
        <HorizontalRule />
      </PeloraScrollView>
    </PageWithBanner>
  );
}
