/*
 * Shows the search bar, plain and with suggestions, and a collapsible section, plain and opened by
 * its props. `Search` holds the bar's text in state, so that typing and choosing a suggestion both
 * end in the same value.
 */
import { useState } from "react";
import { AnimatedCollapsible, P, SearchBar } from "../../ui";
import { Icon } from "../../ui/icons/Icon";
import { IconNames } from "../../ui/theme/IconNames";
import type { Exhibits } from "../Exhibit";

/**
 * Each suggestion is an object because the press handler reads `display` from it.
 */
const places = ["Atlanta, GA 30303", "Athens, GA 30601", "Augusta, GA 30901"].map((display) => ({ display }));

/**
 * `hasPlaces` switches both the map marker and the suggestions. The places aren't narrowed by the
 * typed text: the same three are passed whatever it is.
 */
function Search({ hasCancelButton, hasPlaces }: { hasCancelButton?: boolean; hasPlaces?: boolean }) {
  const [text, setText] = useState("");
  return (
    <SearchBar
      hasCancelButton={hasCancelButton}
      leftIcon={
        hasPlaces ? <Icon name={IconNames.MAP_MARKER_ICON} style={{ rootItem: { fontSize: 16 } }} /> : undefined
      }
      onChangeText={setText}
      onPressPredictedSearchResult={({ display }) => setText(display)}
      predictedSearchResults={hasPlaces ? places : []}
      textInputValue={text}
      textPlaceholder="Search"
    />
  );
}

/**
 * Every `<Search />` has its own state, so text typed in one exhibit doesn't show in the other.
 */
export const search: Exhibits = {
  SearchBar: () => <Search />,
  "SearchBar, suggestions and cancel": () => <Search hasCancelButton hasPlaces />,
  AnimatedCollapsible: () => (
    <AnimatedCollapsible title="Where do I find my member ID?">
      <P>It is on the front of your ID card, below your name.</P>
    </AnimatedCollapsible>
  ),
  "AnimatedCollapsible, subtitles, open": () => (
    <AnimatedCollapsible
      controlled
      expanded
      isIconPositionLeft={false}
      subtitleCollapsed={["Asthma", "Diabetes"]}
      subtitleExpanded={["Choose all that apply"]}
      title="Medical conditions"
    >
      <P>Asthma, diabetes, high blood pressure</P>
    </AnimatedCollapsible>
  ),
};
