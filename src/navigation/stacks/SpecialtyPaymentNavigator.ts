/*
 * Builds the stack for specialty payment methods, which opens on the page for changing them and
 * leads to adding or editing one. It passes no titles.
 */
import { createStack } from "../tree/createNavigators";
import { titleHeader } from "./headers";
import { billPay } from "./screens/billPay";

export const SpecialtyPaymentNavigator = () =>
  createStack({
    first: "ChangeSpecialtyPaymentMethods",
    routes: {
      AddSpecialtyPaymentMethod: billPay.AddSpecialtyPaymentMethod,
      ChangeSpecialtyPaymentMethods: billPay.ChangeSpecialtyPaymentMethods,
      EditSpecialtyPaymentMethod: billPay.EditSpecialtyPaymentMethod,
    },
    header: (header) => titleHeader(header),
  });
