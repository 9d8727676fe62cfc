/*
 * Sends two members down the same road in one browser page against the test gateway, to show that
 * nothing of the first is left for the second. The page and the gateway come from the road module
 * and are shared, so the order matters: log in, walk, log out, start recording, walk again. The
 * gateway's own records then confirm what the pages showed.
 */
import { devon, type Member, marisol } from "./support/gateway/members";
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

/** From the login page through a refill and a claim to the dashboard. It finds no entry that was made before. */
async function walk(member: Member) {
  await signIn(member);
  await see(`Welcome ${member.firstName},`, member.memberId);
  await press(/^Pharmacy, 5 /, "tab");
  await press(/^All Prescriptions/);
  await checkOut(member);
  await see(member.street, `****${member.card}`, "This 1 prescription");
  await press("Next");
  await reportAllergy();
  await press("Next");
  await press("Submit Order");
  await see("Thank you for your order", member.refill);
  await press("Return to Pharmacy");
  await press(/^Order Status/);
  await see(NEW_ORDER);
  // see has already waited for the number, so count() reads a finished list and would reveal a
  // double order.
  expect(await shown(NEW_ORDER).count()).toBe(1);
  await page.goBack();
  await press(/^All Prescriptions/);
  await press(new RegExp(`^Request .*${member.renewal}`, "i")); // stays in the cart
  await page.goBack();

  await press(/^Pharmacy Claims/);
  await press(new RegExp(`^ZOD Pharmacy.*${member.lastName}`));
  await see(`Claim number: ${member.claim}`);

  await press(/^Home,/, "tab");
  await press(/^My Health Dashboard/);
  await seeDashboardCards();
  await chooseInterest();
  await saveInterest();
  await press("Back");
}

test("two members order, read a claim and open the dashboard, and the second sees nothing of the first", async () => {
  await openLoginPage();
  await walk(marisol);
  await logOut();

  // Recording starts after the logout, so the first member's own pages don't count as a leak.
  const findWordsOf = await recordPage();
  await walk(devon);
  expect(await findWordsOf(marisol)).toEqual([]);
  // Proves that the recording works: if it had caught nothing, the empty result for the first
  // member would mean nothing.
  expect(await findWordsOf(devon)).toContain(devon.street);
  expect([countOrders(marisol), countOrders(devon)]).toEqual([1, 1]);
  expect(gateway.carriedOut).toContain(`${marisol.username} LOGOUT`);
  expect(gateway.refused).toEqual([]);

  // A request without a session has to be refused and noted. This shows that the empty list of
  // refusals above isn't empty for want of noting.
  await page.evaluate(() => fetch("https://gateway.example.com/secure/idcard", { headers: { "x-kwex-appid": "any" } }));
  expect(gateway.refused).toEqual(["GET_ID_CARDS: no session"]);
});
