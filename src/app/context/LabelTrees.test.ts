import { Languages } from "../../types";
import { LabelTrees } from "./LabelTrees";

test("texts of the server lie over the built-in ones, whenever they come; a null is no text", () => {
  const trees = new LabelTrees(() => ({ login: { help: "Help", title: "Log in", wait: "Wait" } }) as never);
  const update = (login: object | null) => trees.update({ login } as never, Languages.EN);
  update({ help: "", title: null });
  update(null);
  expect(trees.get(Languages.EN)).toEqual({ login: { help: "", title: "Log in", wait: "Wait" } });
  update({ title: "Sign in", wait: null });
  expect(trees.get(Languages.EN)).toEqual({ login: { help: "", title: "Sign in", wait: "Wait" } });
});
