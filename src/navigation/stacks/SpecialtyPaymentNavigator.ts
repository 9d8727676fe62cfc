import { createStack } from "../tree/createNavigators";
import { titleHeader } from "./headers";
import { payments } from "./screens/payments";

export const SpecialtyPaymentNavigator = () =>
  createStack({
    first: "ChangeSpecialtyPaymentMethods",
    routes: {
      AddSpecialtyPaymentMethod: payments.AddSpecialtyPaymentMethod,
      ChangeSpecialtyPaymentMethods: payments.ChangeSpecialtyPaymentMethods,
      EditSpecialtyPaymentMethod: payments.EditSpecialtyPaymentMethod,
    },
    header: (header) => titleHeader(header),
  });
