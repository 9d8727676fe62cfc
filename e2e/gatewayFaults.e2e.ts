/*
 * Makes the gateway's requests fail once while a member signs in, orders, reads a claim and opens
 * the dashboard. failing sets up the faults and runs the action, and failsAloud also expects a
 * dialog. The four functions named DespiteFaults share one page and run in a fixed order, each
 * starting where the last one stopped. The map of failed requests grows along the way and is
 * compared at the end with what the gateway received.
 */
import { expectAccessible } from "./support/app";
import { type FaultName, faults } from "./support/gateway/faults";
import { devon, marisol } from "./support/gateway/members";
import {
  checkOut,
  chooseInterest,
  countOrders,
  gateway,
  logOut,
  NEW_ORDER,
  openLoginPage,
  page,
  press,
  recordPage,
  reportAllergy,
  saveInterest,
  see,
  seeDashboardCards,
  shown,
  signIn,
} from "./support/gateway/road";

const kinds = Object.keys(faults) as FaultName[];
/** The answer to a save holds nothing, so it does no harm when it is empty or cut short. */
const faultsOfSaving = kinds.filter((kind) => kind !== "empty answer" && kind !== "half an answer");
/** E2E_FIRST_FAULT=1, 2, … gives every request another kind of fault. */
let turn = Number(process.env.E2E_FIRST_FAULT ?? 0);
/**
 * Holds the latest fault by request. titleFor reads it, so it has to be asked after failing has
 * run, and the last test uses the keys to find requests that were never made to fail.
 */
const failed = new Map<string, FaultName>();

/** Does something while each of these requests fails once, with the next kind of fault. */
async function failing(names: string[], action: () => Promise<unknown>, among = kinds) {
  for (const name of names) {
    // turn runs on from call to call. With 7 kinds in among and turn at 9, this request gets
    // among[2] and the next one among[3]. An empty among would give undefined.
    failed.set(name, among[turn++ % among.length]);
    gateway.nextFaults.set(name, failed.get(name) as FaultName);
  }
  // The faults are set before this because the action is what sends the requests.
  await action();
  await gateway.faultsMet();
  // Playwright also takes hidden as met when there is no progress bar, so this holds for actions
  // that show none.
  await page.getByRole("progressbar").first().waitFor({ state: "hidden" });
}

function titleFor(name: string) {
  // Comes before the kind is looked up: whatever went wrong, an order may or may not have been
  // placed, and the title says so.
  if (name === "PLACE_ORDER") return "We couldn't confirm your order";
  const kind = failed.get(name);
  if (kind === "no connection" || kind === "lost answer") return "We can't reach our service";
  return "Sorry, looks like something isn't working";
}

/** Reads the dialog about one of these requests, and closes it. */
async function isToldOf(...names: string[]) {
  // Requests that fail together may have different titles, and either may come first, so the names
  // are joined as alternatives.
  await page.getByRole("dialog", { name: new RegExp(names.map(titleFor).join("|")) }).waitFor();
  await press("OK");
  // One press on OK must be enough. A second dialog for another request of the group would keep
  // this from passing.
  await page.getByRole("dialog").waitFor({ state: "hidden" });
}

async function failsAloud(names: string[], action: () => Promise<unknown>, among = kinds) {
  await failing(names, action, among);
  await isToldOf(...names);
}

const tryAgain = () => press("Try again");

/** The page says what it lacks, and doesn't pass that off as an empty list. */
async function seeMissing(what: string) {
  await see(`We couldn't load ${what}`);
  // Catches 0 orders and 0 pharmacy claims. The word boundary lets 10 orders pass, since there is
  // none between 1 and 0.
  expect(await shown(/\b0 (\w+ )?(claims|orders|prescriptions|total)/).count()).toBe(0);
}

async function signInDespiteFaults() {
  // Four requests fail while the login page opens, but the dialog is expected for the two APP_INIT
  // requests, not for the JSON files.
  await failing(["APP_INIT EN", "APP_INIT ES", "GET unresolved.json", "GET active_maintenance.json"], openLoginPage);
  await isToldOf("APP_INIT EN", "APP_INIT ES");
  await failsAloud(["MULTIFACTOR_LOGIN"], () => signIn(marisol));
  // A failed login must not cost the member what was typed.
  expect(await page.getByRole("textbox", { name: "Username" }).inputValue()).toBe(marisol.username);
  await failing(["POST_INIT EN", "POST_INIT ES"], () => signIn(marisol));
  await isToldOf("POST_INIT EN");
  expect(await page.getByRole("textbox", { name: "Username" }).inputValue()).toBe(marisol.username);
  // Neither failure stops the sign-in. The profile is lacking, which is why the Member ID is
  // absent below.
  await failing(["GET_MEMBER_PROFILE", "GET_PRESCRIPTIONS"], () => signIn(marisol));
  await see("Welcome Marisol,");
  expect(await shown("Member ID").count()).toBe(0);
}

async function orderDespiteFaults() {
  // These fail without being named in the dialog check. They are made to fail again at checkout,
  // where the member needs them and is told.
  const loadedAhead = ["GET_ADDRESSES", "GET_MEDICAL_PROFILES", "GET_PAYMENT_ACCOUNTS"];
  await failing([...loadedAhead, "GET_ORDERS", "GET_PRESCRIPTIONS"], () => press(/^Pharmacy,/, "tab"));
  await isToldOf("GET_ORDERS", "GET_PRESCRIPTIONS");
  expect(await shown("0 active orders").count()).toBe(0);
  await failsAloud(["GET_PRESCRIPTIONS"], () => press(/^All Prescriptions/));
  await seeMissing("your prescriptions");
  await tryAgain();

  await failsAloud(["GET_MEDICAL_PROFILES"], () => checkOut(marisol));
  // Each retry gets past the requests that failed before and runs into the next fault: first the
  // medical profile, then addresses and cards, then shipping options. The fourth load succeeds.
  await failsAloud(["GET_ADDRESSES", "GET_PAYMENT_ACCOUNTS"], tryAgain);
  await seeMissing("all the details");
  await failsAloud(["GET_SHIPPING_OPTIONS"], tryAgain);
  await tryAgain();
  await see("Regular Shipping");
  // Chosen before the failures that follow, so that the thank-you page can show whether the choice
  // outlived them.
  await press("Edit Delivery Date");
  await page.getByRole("radio", { name: /Two.Day/ }).click();
  await press("Apply");
  await press("Next");

  await reportAllergy();
  await failsAloud(["UPDATE_MEDICAL_PROFILE"], () => press("Next"), faultsOfSaving);
  // The allergy has to be still switched on after the failed save, so that the next press can save
  // it without new input.
  await page.getByRole("switch", { checked: true, name: "Penicillin" }).waitFor();
  await press("Next");

  const submit = () => press("Submit Order");
  // First the kinds of fault that leave no order behind. Pressing again later is then right, as
  // nothing has been placed.
  await failsAloud(
    ["PLACE_ORDER"],
    submit,
    kinds.filter((kind) => !faults[kind].isCarriedOut),
  );
  // Here just the list of orders fails, yet the dialog is the one about an unconfirmed order.
  await failing(["GET_ORDERS"], submit);
  await isToldOf("PLACE_ORDER");
  // Now the order is carried out but its answer goes wrong. The member sees the same dialog, while
  // the gateway counts one order.
  await failsAloud(
    ["PLACE_ORDER"],
    submit,
    kinds.filter((kind) => faults[kind].isCarriedOut),
  );
  expect(countOrders(marisol)).toBe(1);
  // Pressing once more must lead to the thank-you page with the count still at 1. The failed
  // reload of prescriptions stays quiet, so no dialog may be open afterwards.
  await failing(["GET_PRESCRIPTIONS"], submit);
  await see("Thank you for your order", "Two-Day Shipping", marisol.refill);
  expect(countOrders(marisol)).toBe(1);
  expect(await page.getByRole("dialog").count()).toBe(0);

  await failsAloud(["GET_ORDERS"], () => press("Return to Pharmacy"));
  await failsAloud(["GET_ORDERS"], () => press(/^Order Status/));
  await seeMissing("your orders");
  await tryAgain();
  await see(NEW_ORDER);
  await page.goBack();
}

async function readClaimDespiteFaults() {
  await failsAloud(["GET_CLAIMS_SUMMARY"], () => press(/^Pharmacy Claims/));
  await seeMissing("your claims");
  // Checked here because the page with the error and its retry button is seen at no other time.
  await expectAccessible(page);
  await tryAgain();
  await failsAloud(["GET_CLAIM_DETAILS"], () => press(/^ZOD Pharmacy/));
  await seeMissing("this claim");
  await tryAgain();
  await see(`Claim number: ${marisol.claim}`);
}

async function openDashboardDespiteFaults() {
  await press(/^Home,/, "tab");
  // The id was missing after signing in, when the profile had failed. By now it has been loaded.
  await see(marisol.memberId);
  // Each card tells of its own failure: plans, trackers, programs, news and interests, in this order.
  const reload = (card: number) => page.getByRole("link", { name: /^(Try Again|Reload)$/ }).nth(card);
  const planContent = "GET ENGAGE_ACTION-PLANS_RN_V1";
  const contents = [planContent, "GET ENGAGE_PROGRAMS_V1", "GET ENGAGE_MEMBER_INTERESTS_RN_V1"];
  await failing([...contents, "GET actionplans", "GET summary", "GET newcontent"], () => press(/^My Health Dashboard/));
  // The index counts from 0, so a fifth link means that all five cards have reported a failure.
  await reload(4).waitFor();
  for (const [card, name] of [
    [0, planContent],
    [2, "POST graphql"],
    [4, "GET interests"],
  ] as const) {
    await failing([name], () => reload(card).click());
    // A card's link may go while it loads, which would shift the numbers of those after it.
    // Waiting for the fifth restores the count before the next turn.
    await reload(4).waitFor();
  }
  // From the last to the first: a card that recovers loses its link, and that moves the later ones
  // down. Starting at 0 would make the higher numbers miss.
  for (const card of [4, 3, 2, 1, 0]) await reload(card).click();
  await seeDashboardCards();

  await chooseInterest();
  // Uses failing and not failsAloud, as this failure is told on the page itself and the choice
  // stays pressed.
  await failing(["PUT interests"], () => press("Save"), faultsOfSaving);
  await see("we encountered an error");
  await page.getByRole("button", { name: /Quit Smoking/, pressed: true }).waitFor();
  await saveInterest();
  await press("Back");
}

test("each request fails once: the member reads of it, keeps what was entered, goes on and orders once", async () => {
  await signInDespiteFaults();
  await orderDespiteFaults();
  await readClaimDespiteFaults();
  await openDashboardDespiteFaults();

  // A logout that fails must still bring back the login page, or the second member couldn't sign
  // in.
  await failing(["LOGOUT"], logOut);
  const findWordsOf = await recordPage();
  await signIn(devon);
  await see(devon.memberId);
  expect(await findWordsOf(marisol)).toEqual([]);

  // Every request that the gateway received must have been through failing. A new request in the
  // app shows up here by name until a step makes it fail.
  expect(gateway.received.filter((name) => !failed.has(name))).toEqual([]);
  expect(gateway.refused).toEqual([]);
});
