/*
 * Checks how texts of the server combine with built-in ones: which are dropped, what repeated ones
 * do, and what outlasts a rebuilt tree. The first three tests use tiny trees of their own; the
 * last needs the real labels, because it is about texts that vary by plan and state.
 */
import { buildLabelTree } from "../../labels";
import { Languages, StateLob, ZelbronaPlanType } from "../../types";
import { contextSpecificLabels } from "../shared/memberContext";
import { LabelTrees } from "./LabelTrees";

test("texts of the server lie over the built-in ones, whenever they come; what is no text is left out", () => {
  const trees = new LabelTrees(() => ({ login: { help: "Help", title: "Log in", wait: "Wait" } }) as never);
  const update = (login: object | null) => trees.update({ login } as never, Languages.EN);
  // An empty string is a text and replaces "Help"; the null is dropped, so "Log in" stays.
  update({ help: "", title: null });
  update(null);
  trees.update({ login: "Log in" } as never, Languages.EN);
  expect(trees.get(Languages.EN)).toEqual({ login: { help: "", title: "Log in", wait: "Wait" } });
  // The tree has been read by now, so this is laid directly over it. A record can't stand in for
  // the string `wait`, which keeps its value.
  update({ title: "Sign in", wait: { text: "Wait" } });
  expect(trees.get(Languages.EN)).toEqual({ login: { help: "", title: "Sign in", wait: "Wait" } });
});

test("texts that come again with each sign-in are laid over the built-in ones once", () => {
  const trees = new LabelTrees(() => ({ days: ["Monday"], title: "Days" }) as never);
  // The third and fourth updates repeat earlier ones. Lists are joined in merging, so laying each
  // update on top would leave five days instead of three.
  for (const title of ["Week", "Your week", "Week", "Your week"]) {
    trees.update({ days: [title], title } as never, Languages.EN);
    trees.get(Languages.EN);
  }
  expect(trees.get(Languages.EN)).toEqual({ days: ["Monday", "Week", "Your week"], title: "Your week" });
});

test("texts of the server outlast the arrival of the other built-in ones, and are checked against them", () => {
  let builtIn: object = { login: { title: "Log in" } };
  const trees = new LabelTrees(() => builtIn as never);
  // Reading first puts a tree in place, which `refresh` then has to discard.
  trees.get(Languages.EN);
  // `claims` has no built-in counterpart yet, so nothing can be checked against it. After the
  // refresh the list `empty` meets a string and is dropped, while `title` still applies.
  trees.update({ claims: { empty: ["None"], title: "Bills" }, login: { title: "Sign in" } } as never, Languages.EN);
  builtIn = { ...builtIn, claims: { empty: "No claims", title: "Claims" } };
  trees.refresh();
  expect(trees.get(Languages.EN)).toEqual({
    claims: { empty: "No claims", title: "Bills" },
    login: { title: "Sign in" },
  });
});

test.each(["memberServicesNumber", "memberServicesPharmacyNumber"] as const)(
  "a text of the server replaces %s for every plan and state",
  (name) => {
    // The real labels hold variants here; a plain string from the server has to take the place of
    // all of them.
    const trees = new LabelTrees(buildLabelTree);
    trees.update({ [name]: "800-555-0199" }, Languages.EN);
    const starKids = { stateSpecificContext: { zelbronaPlanType: ZelbronaPlanType.STAR_KIDS } };
    for (const member of [{}, { stateLob: StateLob.TX }, starKids]) {
      expect(contextSpecificLabels(trees.get(Languages.EN)[name], member)).toBe("800-555-0199");
    }
  },
);
