import { Platform } from "react-native";

const steps: Record<string, number | undefined> = { ArrowDown: 1, ArrowLeft: -1, ArrowRight: 1, ArrowUp: -1 };

/** The next radio mark among those that stand together, round and round. */
function findNext(mark: Element, step: number) {
  let group = mark.parentElement;
  let marks: HTMLElement[] = [];
  while (group && marks.length < 2) {
    marks = [...group.querySelectorAll<HTMLElement>("[role=radio]:not([aria-disabled=true])")];
    group = group.parentElement;
  }
  return marks[(marks.indexOf(mark as HTMLElement) + step + marks.length) % marks.length];
}

function onKeyDown(event: KeyboardEvent) {
  const mark = event.currentTarget as HTMLElement;
  const step = mark.getAttribute("role") === "radio" && steps[event.key];
  if (!step && event.key !== " ") return;
  event.preventDefault(); // the page would scroll
  if (event.repeat && !step) return; // a held Space is one press
  const target = step ? findNext(mark, step) : mark;
  target?.focus();
  target?.click();
}

/** The keys that members of a browser expect of ticks, tabs and radio marks: Space, and arrows among radio marks. */
export const choiceKeys = Platform.OS === "web" ? { onKeyDown } : {};
