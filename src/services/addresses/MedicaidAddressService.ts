/*
 * Reads the member's addresses once and keeps the list until a save succeeds. The default address
 * is picked from that same list, so asking for it after the list sends nothing more.
 */
import { GET_ADDRESSES, UPDATE_MEDICAID_ADDRESS } from "../../network/endpoints";
import type { MiddlewareService } from "../../network/MiddlewareService";
import { type Address, createServiceError } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { type EventBus, ServiceActions } from "../ServiceActions";
import { AddressAdapter } from "./AddressAdapter";

/** The member's own addresses, as the pharmacy delivers to them. */
export class MedicaidAddressService extends AbstractService {
  private readonly addresses = new ReadCache<Address[]>();

  constructor(
    middlewareService: MiddlewareService,
    private readonly eventBus: EventBus,
  ) {
    super(middlewareService);
  }

  getAddresses(): Promise<Address[]> {
    return this.addresses.read(async () => {
      const dtos = await this.askList(GET_ADDRESSES);
      return dtos.map((dto) => AddressAdapter.fromDTO(dto));
    });
  }

  /**
   * Gives undefined when no address is flagged, and the first in the gateway's order when several
   * are.
   */
  async getDefaultAddress(): Promise<Address | undefined> {
    return (await this.getAddresses()).find(({ isDefaultAddress }) => isDefaultAddress);
  }

  async addOrUpdateAddress(address: Address) {
    const dto = AddressAdapter.toDTO(address);
    // The gateway files an address by its type alone.
    if (!dto.addressType) throw createServiceError("500");
    const saving = this.send(UPDATE_MEDICAID_ADDRESS.applyParams([["addressType", dto.addressType]]), dto);
    await this.write(saving, () => {
      // Must come before the message: listeners run before `next` returns, and one that reads the
      // addresses at once would otherwise get the old list.
      this.addresses.markStale();
      this.eventBus.next({ action: ServiceActions.UPDATE_MEDICAID_ADDRESS });
    });
  }
}
