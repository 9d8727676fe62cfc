import { GET_DEFAULT_PHARMACY, GET_PHARMACIES, RETAIL_PICKUP, SET_DEFAULT_PHARMACY } from "../../network/endpoints";
import type { ServiceAnswer } from "../../network/MiddlewareService";
import type { Address, GetStorePickupDateAndTimeResponse, PharmacyInfo, RetailPickupRequest } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { PharmacyAdapter, type PharmacyDto } from "./PharmacyAdapter";

export interface FindPharmaciesRequest {
  address?: Address;
  /** Miles. */
  distance?: number | string;
  /** "true" finds the stores of the one chain alone. */
  isZOD?: string;
  /** A name or a store number. */
  pharmacyName?: string;
}

/** Retail pharmacies: search, the member's favourite, pickup hours. */
export class PharmacyService extends AbstractService {
  private readonly searches = new ReadCache<PharmacyInfo[]>();
  private readonly defaultPharmacy = new ReadCache<PharmacyInfo>();

  findPharmacies(request: FindPharmaciesRequest): Promise<PharmacyInfo[]> {
    return this.searches.read(async () => {
      const [found] = await this.ask<{ pharmacyDetailsList?: PharmacyDto[] }[]>(GET_PHARMACIES, request);
      return (found?.pharmacyDetailsList ?? []).map((dto) => PharmacyAdapter.fromFindPharmaciesDTO(dto));
    }, this.getFindPharmaciesKey(request));
  }

  getDefaultPharmacy(): Promise<PharmacyInfo> {
    return this.defaultPharmacy.read(() => this.ask(GET_DEFAULT_PHARMACY));
  }

  async setDefaultPharmacy(pharmacy: PharmacyInfo): Promise<ServiceAnswer> {
    const answer = await this.send(SET_DEFAULT_PHARMACY, pharmacy);
    this.defaultPharmacy.markStale();
    return answer;
  }

  getRetailPickupDateTime(request: RetailPickupRequest): Promise<GetStorePickupDateAndTimeResponse> {
    return this.ask(RETAIL_PICKUP, request);
  }

  private getFindPharmaciesKey({ address = {}, distance, pharmacyName }: FindPharmaciesRequest): string {
    const { city, latitude, longitude, state, streetAddress1, zipCode } = address;
    return [pharmacyName, distance, latitude, longitude, streetAddress1, city, state, zipCode].join("\n");
  }
}
