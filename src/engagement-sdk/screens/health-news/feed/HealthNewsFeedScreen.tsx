/*
 * Puts the For You page and the saved items in two lazy tabs and keeps the index of the open one.
 * The saved tab gets a callback that jumps to the other by its key, so the keys in the routes and
 * those in renderScene must agree.
 */
import { useState } from "react";
import { SkerlTabView } from "../../../../components";
import { useContent } from "../../../core/hooks";
import { ForYouPage } from "./ForYouPage";
import { HealthNewsSaved } from "./HealthNewsSaved";

export function HealthNewsFeedScreen() {
  const { forYou, saved } = useContent().healthNews.healthNews;
  const [index, setIndex] = useState(0);
  const routes = [
    { key: "foryou", title: forYou },
    { key: "saved", title: saved },
  ];
  return (
    <SkerlTabView
      lazy
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderScene={({ key }, jumpTo) =>
        key === "saved" ? <HealthNewsSaved onDismiss={() => jumpTo("foryou")} /> : <ForYouPage />
      }
    />
  );
}
