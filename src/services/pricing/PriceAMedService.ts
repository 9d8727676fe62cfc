/*
 * Asks the gateway for drugs by name, for their prices and for their alternatives. Each method
 * lists its parameters once; for prices and alternatives the same list fills in the endpoint and,
 * joined line by line, becomes the key under which the answer is kept. Drugs found by name are
 * asked for each time. A completed request for a new prescription makes the kept prices stale, but
 * not the alternatives.
 */
import { GET_DRUG_ALTERNATIVES, GET_DRUG_DETAILS, GET_DRUGS } from "../../network/endpoints";
import type { MiddlewareService } from "../../network/MiddlewareService";
import type { DrugAlternative, DrugDetailRequest, DrugInfo, DrugOptions, ServerRecord } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { asText, pickTexts, requireRecords } from "../readers";
import { type EventBus, listen, ServiceActions } from "../ServiceActions";
import { readDrugAlternative } from "./readDrugAlternative";

export interface PricedDrug extends ServerRecord {
  drugInfo: DrugInfo;
}

/** "90.0" as "90"; the empty text for what is no number. */
function formatSupplyInfo(text?: string): string {
  // parseFloat reads a leading number and ignores what follows, so "30 tablets" gives "30".
  const amount = Number.parseFloat(text ?? "");
  return Number.isNaN(amount) ? "" : String(amount);
}

/** What drugs cost, and what could replace them. */
export class PriceAMedService extends AbstractService {
  private readonly drugAlternatives = new ReadCache<DrugAlternative[]>();
  private readonly drugDetails = new ReadCache<PricedDrug[]>();

  constructor(middlewareService: MiddlewareService, eventBus: EventBus) {
    super(middlewareService);
    listen(eventBus, [ServiceActions.REQUEST_A_NEW_PRESCRIPTION_COMPLETE], () => this.drugDetails.markStale());
  }

  getDrugs({ drugName, selectedMember }: { drugName: string; selectedMember?: string }): Promise<ServerRecord[]> {
    // The member is passed on as `selectedMemberId` here, while the other two requests use
    // `selectedMemberUid`.
    const params = [
      ["drugName", drugName],
      ["selectedMemberId", selectedMember],
    ] as const;
    return this.askList(GET_DRUGS.applyParams(params));
  }

  getDrugDetails({ supplyInfo = {}, ...request }: DrugDetailRequest) {
    // Defaults are filled in before the key is made, so questions that mean the same share one
    // entry: a missing `retailPrice` equals true, and "90.0" days equal "90". An explicit false is
    // kept.
    const params = [
      ["frequency", supplyInfo.frequency ?? ""],
      ["ndcId", request.ndcId],
      ["pharmacyId", request.pharmacyId],
      ["retailPrice", request.retailPrice ?? true],
      ["daysSupply", formatSupplyInfo(supplyInfo.duration)],
      ["quantity", formatSupplyInfo(supplyInfo.quantity)],
      ["selectedMemberUid", request.selectedMemberUid ?? ""],
      ["contractUid", request.contractUid ?? ""],
    ] as const;
    // An answer that is no list fails the read, while an empty list is a valid answer. Each drug
    // keeps its own fields and gains a `drugInfo`, whose dosage is taken from `strength`.
    return this.drugDetails.read(async () => {
      const answer = await this.askValue(GET_DRUG_DETAILS.applyParams(params));
      // The gateway may wrap the drugs in a second list.
      return requireRecords(Array.isArray(answer) && answer.flat()).map((drug) => ({
        ...drug,
        drugInfo: { ...pickTexts(drug, "form", "name"), dosage: asText(drug.strength) },
      }));
    }, params.join("\n"));
  }

  getDrugAlternatives({ drugInfo, supplyInfo = {}, ...request }: DrugOptions): Promise<DrugAlternative[]> {
    const params = [
      ["contractUid", request.contractUid],
      ["drugDaysSupply", formatSupplyInfo(supplyInfo.duration)],
      ["drugName", drugInfo.name],
      ["frequency", supplyInfo.frequency ?? ""],
      ["ndcId", drugInfo.ndcNumber],
      ["pharmacyNPI", request.pharmacyIdentifier],
      ["quantity", formatSupplyInfo(supplyInfo.quantity)],
      ["selectedMemberUid", request.selectedMemberUid],
      ["unitOfMeasureCode", ""],
    ] as const;
    // The kept value is the converted list, so the conversion runs only when the gateway is asked.
    return this.drugAlternatives.read(
      async () => (await this.askList(GET_DRUG_ALTERNATIVES.applyParams(params))).map(readDrugAlternative),
      params.join("\n"),
    );
  }
}
