import { GET_DEFAULT_PHARMACY, GET_PHARMACIES, RETAIL_PICKUP, SET_DEFAULT_PHARMACY } from "../../network/endpoints";
import type { ServiceAnswer } from "../../network/MiddlewareService";
import type {
  Address,
  GetStorePickupDateAndTimeResponse,
  PharmacyInfo,
  RetailDateTime,
  RetailPickupRequest,
  ServerRecord,
} from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { asFlag, asRecords, asText, ifList, ifRecord, ifRecords, pickTexts } from "../readers";
import { PharmacyAdapter } from "./PharmacyAdapter";

export interface FindPharmaciesRequest {
  address?: Address;
  /** Miles. */
  distance?: number | string;
  /** "true" finds the stores of the one chain alone. */
  isZOD?: string;
  /** A name or a store number. */
  pharmacyName?: string;
}

const readPickupDay = (dto: ServerRecord): RetailDateTime => ({
  ...pickTexts(dto, "date", "dayOfWeek"),
  isHoliday: asFlag(dto.isHoliday),
  pharmacyTime: ifList(dto.pharmacyTime, asText),
});

/** Retail pharmacies: search, the member's favourite, pickup hours. */
export class PharmacyService extends AbstractService {
  private readonly searches = new ReadCache<PharmacyInfo[]>();
  private readonly defaultPharmacy = new ReadCache<PharmacyInfo>();

  findPharmacies(request: FindPharmaciesRequest): Promise<PharmacyInfo[]> {
    const ask = async () => (await this.search(request)).map(PharmacyAdapter.fromFindPharmaciesDTO);
    return this.searches.read(ask, this.getFindPharmaciesKey(request));
  }

  /** The same search in the general form, which no screen uses. */
  async getPharmacies(request: FindPharmaciesRequest): Promise<PharmacyInfo[]> {
    return (await this.search(request)).map(PharmacyAdapter.fromDTO);
  }

  getDefaultPharmacy(): Promise<PharmacyInfo> {
    return this.defaultPharmacy.read(async () => PharmacyAdapter.fromOwnForm(await this.ask(GET_DEFAULT_PHARMACY)));
  }

  setDefaultPharmacy(pharmacy: PharmacyInfo): Promise<ServiceAnswer> {
    return this.write(this.send(SET_DEFAULT_PHARMACY, pharmacy), () => this.defaultPharmacy.markStale());
  }

  async getRetailPickupDateTime(request: RetailPickupRequest): Promise<GetStorePickupDateAndTimeResponse> {
    const { pickUpDetails } = await this.ask(RETAIL_PICKUP, request);
    return {
      pickUpDetails: ifRecord(pickUpDetails, ({ pharmacyDayInfo }) => ({
        pharmacyDayInfo: ifRecords(pharmacyDayInfo, readPickupDay),
      })),
    };
  }

  private async search(request: FindPharmaciesRequest): Promise<ServerRecord[]> {
    const [found] = await this.askList(GET_PHARMACIES, request);
    return asRecords(found?.pharmacyDetailsList);
  }

  private getFindPharmaciesKey({ address = {}, distance, pharmacyName }: FindPharmaciesRequest): string {
    const { city, latitude, longitude, state, streetAddress1, zipCode } = address;
    return [pharmacyName, distance, latitude, longitude, streetAddress1, city, state, zipCode].join("\n");
  }
}
