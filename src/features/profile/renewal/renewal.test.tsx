/*
 * Runs `ReneawlBenefits` from the choice of the state's page to the pressed links. `open` sets the
 * member's context, the renewal date and the date's feature flag. One table checks the links of
 * each state, the next the choice of the Alliance page, and another what is shown for each kind of
 * date; the last test covers a state without a page.
 */
import { fireEvent, screen, within } from "@testing-library/react-native";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { stateOffices } from "../../../labels/contacts";
import { ProfileActions } from "../../../navigation/actions";
import { dayjs } from "../../../platform/dates";
import { links } from "../../../platform/links";
import { openScreen } from "../../../testing/openScreen";
import type { MemberContext } from "../../../types";
import { ReneawlBenefits } from "./ReneawlBenefits";

/**
 * `memberContext` is typed loosely so that a test can give only the fields it is about.
 */
const open = (memberContext: object, renewalDate?: string, isDateShown = true) =>
  openScreen(<ReneawlBenefits />, {}, ({ features, state }) => {
    state.memberContext = memberContext as MemberContext;
    // Written even when undefined, so a date already in the prepared profile can't slip into a
    // test about a missing one.
    state.memberProfile = { ...state.memberProfile, renewalDate };
    features.setRendered(FeatureNames.RENEWAL_DATE, isDateShown);
  });

const { DC, GA, IA, MD, NJ, TX, WA } = stateOffices;
/**
 * Makes differently written numbers comparable by their last ten digits: "tel:18005550100" and
 * "(800) 555-0100" both become "8005550100".
 */
const digits = (text: string) => text.replace(/\D/g, "").slice(-10);

// Each row has a state, a sentence that must be on its page and the link targets in their order on
// the page. The last target belongs to the part about changed information; for DC the call, the
// fax and the website come before it.
test.each([
  ["DC", /^Mail back/, [DC.phone, DC.fax, DC.website, DC.phone]],
  ["GA", /^Fill out the paper form/, [GA.website, GA.phone, GA.phone]],
  ["IA", /^DHS will mail/, [IA.phone]],
  ["MD", /^Use the free/, [MD.website, MD.phone, MD.mobileApp, MD.phone]],
  ["NJ", /^Fill out the renewal form/, [NJ.phone, NJ.website, NJ.phone]],
  ["TX", /update it in your account/, [TX.website, TX.website]],
  ["WA", /call the DSHS/, [WA.website, WA.phone, WA.addressChangePhone]],
])("in %s the links lead to the state's offices", async (stateLob, sentence, targets) => {
  const dial = jest.spyOn(links, "open").mockResolvedValue();
  const { paramsOf } = open({ stateLob });
  // Picks the instructions by their first words, and `[^?]$` leaves out texts that end in a
  // question mark. Looking for buttons only inside these keeps the page's other buttons out.
  const sentences = screen.getAllByText(/^(Call|Fax|Visit a|Visit your|Online|Use the|If your address) .*[^?]$/);
  const reached = sentences.flatMap((text) =>
    within(text)
      .queryAllByRole("button")
      .map((link) => {
        // Cleared before each press, so `lastCall` is set only if this very press dialled. A
        // website navigates instead, and its address is then read from the parameters of that
        // move.
        dial.mockClear();
        fireEvent.press(link);
        const [address] = dial.mock.lastCall ?? [];
        return address ? digits(address) : paramsOf(ProfileActions.RENEWAL_WEBSITE_PRESSED)?.url;
      }),
  );
  // Websites are compared whole, numbers by their digits.
  expect(reached).toEqual(targets.map((target) => (target.startsWith("http") ? target : digits(target))));
  expect(screen.getByText(sentence)).toBeOnTheScreen();
  expect(screen.queryByText(/\d{3}-\d{3}-/)).toBeNull(); // all numbers are written as the last one, "(800) 555-0100"
});

// The letters count only in capitals and only for DC: "GAIA01" contains them too, but leaves
// Georgia's page as it is.
test.each([
  ["DC", "DCIA01", true],
  ["DC", "dcia01", false],
  ["DC", undefined, false],
  ["GA", "GAIA01", false],
])("%s with class id %s is in the Alliance: %s", (stateLob, classId, isAlliance) => {
  open({ classId, stateLob });
  expect(screen.getByText(isAlliance ? /DC Healthcare Alliance/ : /^Don’t lose your benefits/)).toBeOnTheScreen();
});

/**
 * Counted from today, so ten days stay "due" and sixty "far off" whenever the tests run.
 */
const inDays = (days: number) => dayjs().add(days, "day").format("YYYY-MM-DD");

test.each([
  ["due", inDays(10), true, ["card", "date", "help"]],
  ["far off", inDays(60), true, ["date", "help"]],
  ["due, with the date's feature flag off", inDays(10), false, ["help"]],
  ["missing", undefined, true, ["notice"]],
  ["unreadable", "soon", true, ["notice"]],
])("a renewal date that is %s", (_case, renewalDate, isDateShown, shown) => {
  open({ stateLob: "IA" }, renewalDate, isDateShown);
  // "soon" has no dashes, so the texts searched for contain "undefined" and can't be found, as the
  // row expects.
  const [year, month, day] = renewalDate?.split("-") ?? [];
  const texts = {
    card: `Renewal Due ${month}/${day}/${year}`,
    date: `${month}/${day}/${year}`,
    help: /^Renew by this date/,
    notice: /renewal notice in the mail/,
  };
  // The names come out in the order of the keys in `texts`, so the expected lists must keep that
  // order.
  expect(Object.entries(texts).flatMap(([name, text]) => (screen.queryByText(text) ? name : []))).toEqual(shown);
});

// The date lies in the past, which shows that an overdue renewal still counts as due.
test("a state without a page is reported, and its member gets the date and a number to call", () => {
  open({ stateLob: "TN" }, "2020-05-03");
  expect(screen.getByText("Renewal Due 05/03/2020")).toBeOnTheScreen();
  expect(screen.getByText(/steps for your state/)).toBeOnTheScreen();
  expect(screen.getByRole("button", { name: /CALL US$/ })).toBeOnTheScreen();
  // The component calls `logger.error`, but the message is expected in `console.warn`.
  expect(console.warn).toHaveBeenCalledWith(expect.stringContaining("Unknown state TN"));
});
