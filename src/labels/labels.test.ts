/*
 * Checks the label trees as the app builds them from layers, in both languages. One group of tests
 * covers the layering: the small login tree against the full one, no text in two general layers,
 * and the state layer on top. Another covers what a given member reads, and a third compares
 * English with Spanish key by key. Most work on a flat list of dotted paths and texts, which makes
 * a failure name the paths at fault. The last test reloads the modules to see which tables a start
 * touches.
 */
import { contextSpecificLabels } from "../app/shared/memberContext";
import { type MemberContext, StateLob, ZelbronaPlanType } from "../types";
import { buildFirstLabelTree } from "./first";
import { buildLabelTree } from "./index";
import type { LabelTree } from "./types";

/**
 * Built without a state, so the state layer is missing from both shared trees.
 */
const english = buildLabelTree("EN");
const spanish = buildLabelTree("ES");

/**
 * Without a plan type the key is present but undefined, which stands for a member whose plan
 * doesn't matter.
 */
const member = (stateLob: StateLob, zelbronaPlanType?: ZelbronaPlanType): MemberContext => ({
  stateLob,
  stateSpecificContext: { zelbronaPlanType },
});

/** Every text of a tree under its path. */
const texts = (tree: object, path = ""): [string, string][] =>
  Object.entries(tree).flatMap(([key, value]) =>
    typeof value === "object" ? texts(value, `${path}${key}.`) : [[path + key, value] as [string, string]],
  );

test.each(["EN", "ES"])("in %s the login page's areas are whole before the other texts have come", (language) => {
  const first = buildFirstLabelTree(language);
  // Keeps a path if its top-level area occurs in the small tree: login.username stays when that
  // tree has login.
  const isFirst = ([path]: [string, string]) => path.split(".")[0] in first;
  // Compared as maps, so order doesn't matter, but a text that is missing, extra or worded
  // differently in one of these areas fails.
  expect(new Map(texts(first))).toEqual(new Map(texts(buildLabelTree(language)).filter(isFirst)));
});

test("the layers grow together into one tree", () => {
  // Title and body of the update dialog come from different layers, so this fails if a later layer
  // replaces a whole branch instead of merging into it.
  expect(english.login).toMatchObject({
    username: "Username",
    findADoctorButton: "Find a Doctor",
    mandatoryUpdateModal: {
      title: "We've updated the app",
      body: "To continue please download the latest version of the Zelbrona app.",
    },
  });
  expect(english.registration.usernamePassword.usernameValidators.isValidLength).toBe("Use 6 - 19 characters");
  expect(spanish.header.cart).toBe("Carrito");
  expect(english.securityCode.wrongCode).toBe("Security code entered was incorrect");
});

test.each(["en", "es"])("every text (%s) stands in one layer only, but for those of a state", (language) => {
  // The state layer is left out because overriding general texts is its purpose.
  const layers = ["base", "medicaid", "brand"].map((layer) => texts(require(`./${layer}/${language}`)));
  const paths = layers.flat().map(([path]) => path);
  // Keeps second and later occurrences: for the paths a, b, a the last has index 2 but is first
  // found at 0, so a is reported.
  expect(paths.filter((path, index) => paths.indexOf(path) < index)).toEqual([]);
});

// GA changes the title but keeps the general card, WA and NJ change both, and DC reads the same as
// somebody who is signed out.
test.each([
  ["EN", "GA", "YOUR REWARDS", "Zelbrona members can get"],
  ["EN", "WA", "YOUR REWARDS", "You can get extra benefits"],
  ["ES", "NJ", "SUS RECOMPENSAS", "Puede recibir beneficios"],
  ["EN", "DC", undefined, "Zelbrona members can get"],
  ["EN", undefined, undefined, "Zelbrona members can get"],
])("%s, %s: the member's state words the rewards texts", (language, state, title, card) => {
  // The cast adds an optional dashboard, since without a fitting state layer that branch is absent
  // and the title is undefined.
  const { engagement } = buildLabelTree(language, state) as LabelTree & {
    engagement: { dashboard?: { yourHealth: { earnRewards: { labels: { title: string } } } } };
  };
  expect(engagement.dashboard?.yourHealth.earnRewards.labels.title).toBe(title);
  expect(engagement.rewards.benefitsHub.cardContent).toContain(card);
});

test("a member reads the name and number of their own member services", () => {
  const read = (label: Parameters<typeof contextSpecificLabels>[0], context: MemberContext) =>
    contextSpecificLabels(label, context);
  expect(read(english.memberServicesLabel, member(StateLob.DC))).toBe("Enrollee Services");
  expect(read(spanish.memberServicesLabel, member(StateLob.DC))).toBe("Servicios para Inscritos");
  expect(read(english.memberServicesLabel, member(StateLob.GA))).toBe("Member Services");

  const { memberServicesNumber, memberServicesPharmacyNumber } = english;
  const starKids = member(StateLob.TX, ZelbronaPlanType.STAR_KIDS);
  // Compared with the table rather than a written number, so filling in other numbers doesn't
  // break the test.
  expect(read(memberServicesNumber, starKids)).toBe(memberServicesNumber.planSpecificContent.STAR_KIDS);
  expect(read(memberServicesPharmacyNumber, starKids)).toBe(memberServicesPharmacyNumber.planSpecificContent.STAR_KIDS);
  // TN has no pharmacy number, so the lookup answers with this dummy text instead of undefined.
  expect(read(memberServicesPharmacyNumber, member(StateLob.TN))).toBe("XXX-XXX-XXXX");
});

describe("the two languages", () => {
  const spanishTexts = new Map(texts(spanish));
  // Sorted, because a translation may use the slots in another order; a text without slots gives
  // an empty list. Only one digit is read, so %10 would count as %1.
  const placeholders = (text: string) => (text.match(/%\d/g) ?? []).sort();

  test("hold the same keys", () => {
    // Enrollees of DC need a wording of their own in Spanish only.
    const spanishOnly = ["chatBot.helpType.stateSpecificContent.DC"];
    // The Spanish-only path is added to the English side. Should English gain that key, it would
    // be listed twice and the test would fail until the exception goes.
    expect([...texts(english).map(([path]) => path), ...spanishOnly].sort()).toEqual([...spanishTexts.keys()].sort());
  });

  test("hold the same placeholders", () => {
    // The lists are compared as strings such as "%1,%2". A missing Spanish text counts as empty
    // and so shows up here if the English one has slots.
    const different = texts(english)
      .filter(([path, text]) => `${placeholders(text)}` !== `${placeholders(spanishTexts.get(path) ?? "")}`)
      .map(([path]) => path);
    expect(different).toEqual([]);
  });

  test("have a blank between n.º and the number", () => {
    // Finds "n.º5" but not "n.º 5"; an "n.º" at the very end of a text is reported too.
    expect([...spanishTexts.values()].filter((text) => /n\.º(?! )/i.test(text))).toEqual([]);
  });

  test("are both finished", () => {
    const unfinished = [...texts(english), ...spanishTexts].filter(([, text]) =>
      /In Spanish|ADD SPANISH|TODO/.test(text),
    );
    expect(unfinished).toEqual([]);
  });

  test.each([english, spanish])("label the fields of the address form as the form finds them", ({ addresses }) => {
    const { addressField, addressFieldOptional, cityAndState, inputField } = addresses.addressInformation;
    expect([addressField.primaryLabel, addressFieldOptional.primaryLabel, cityAndState.city]).toEqual([
      inputField.address,
      inputField.addressLine2,
      inputField.city,
    ]);
    // Five different labels are expected, so two fields with the same label fail, and so does a
    // sixth field until the count is raised.
    expect(new Set(Object.values(inputField)).size).toBe(5);
  });
});

test("a start in English loads no Spanish table", () => {
  // The tables were already loaded at the top, so a fresh module registry is needed to see what a
  // start really requires.
  jest.isolateModules(() => {
    for (const layer of ["base", "medicaid", "brand", "state"]) {
      // doMock isn't hoisted as jest.mock is, so it can use the loop variable. The factory runs,
      // and throws, only when the table is required.
      jest.doMock(`./${layer}/es`, () => {
        throw new Error("loaded");
      });
    }
    const isolated: typeof import("./index") = require("./index");
    expect(isolated.buildLabelTree("EN", "GA").login.username).toBe("Username");
    // Proves that the mocks work; without this the English check could pass for the wrong reason.
    expect(() => isolated.buildLabelTree("ES")).toThrow("loaded");
  });
});
