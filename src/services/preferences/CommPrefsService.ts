import { GET_COMM_PREFS } from "../../network/endpoints";
import { AbstractService } from "../AbstractService";
import type { GetCommPrefsResponse } from "./commPrefs";

export class CommPrefsService extends AbstractService {
  getCommPrefs(): Promise<GetCommPrefsResponse> {
    return this.ask(GET_COMM_PREFS);
  }
}
