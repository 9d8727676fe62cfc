import type { BaseComponent } from "../../../../app/base/BaseComponent";
import { errorCodeOf } from "../../../../app/shared/errorCodeOf";
import { VALIDATE_USERNAME } from "../../../../network/endpoints";

const USERNAME_UNAVAILABLE = "reg.422.03";

/** The gateway either refuses a taken name or suggests others. Any other failure is passed on, the member told. */
export async function isUsernameTaken(screen: Pick<BaseComponent, "execute">, username: string) {
  try {
    const suggestions = await screen.execute(VALIDATE_USERNAME, {
      errorConfig: { showModal: (code) => code !== USERNAME_UNAVAILABLE },
      payload: { username },
    });
    return Array.isArray(suggestions) && suggestions.length > 0;
  } catch (failure) {
    if (errorCodeOf(failure) === USERNAME_UNAVAILABLE) return true;
    throw failure;
  }
}
