import { EMAIL_ID_CARD, GET_ID_CARDS, MAIL_ID_CARD } from "../../network/endpoints";
import type { IdCards } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";

export class MedicaidIdCardService extends AbstractService {
  private readonly idCards = new ReadCache<IdCards>();

  getIdCards(): Promise<IdCards> {
    return this.idCards.read(() => this.ask(GET_ID_CARDS));
  }

  /** Medicaid members have no separate pharmacy card. */
  async getIdCardInformation(): Promise<[]> {
    return [];
  }

  async emailIdCard({ emailAddresses }: { emailAddresses: string[] }) {
    await this.send(EMAIL_ID_CARD, { emailAddresses });
  }

  async mailIdCard() {
    await this.send(MAIL_ID_CARD, {});
  }
}
