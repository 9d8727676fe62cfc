import { EMAIL_ID_CARD, GET_ID_CARDS, MAIL_ID_CARD } from "../../network/endpoints";
import { createServiceError, type IdCards } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { pickTexts } from "../readers";

export class MedicaidIdCardService extends AbstractService {
  private readonly idCards = new ReadCache<IdCards>();

  /** An answer that lacks a side counts as a failure; kept, it would hide the card until the next sign-in. */
  getIdCards(): Promise<IdCards> {
    return this.idCards.read(async () => {
      const { back, front } = pickTexts(await this.askValue(GET_ID_CARDS), "back", "front");
      if (!back || !front) throw createServiceError("500");
      return { back, front };
    });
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
