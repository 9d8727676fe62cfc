/*
 * Shows the delivery address card and the address form, the form once empty and once filled with
 * an address to edit.
 */
import { AddressInformation, PharmacyDeliveryAddress } from "../../../features/common/addresses";
import type { Exhibits } from "../../Exhibit";

const ignore = () => {};

/**
 * Exported because the order cards page shows the same address; a change here alters both pages.
 */
export const sampleAddress = {
  city: "Atlanta",
  state: "GA",
  streetAddress1: "100 Peachtree Street",
  streetAddress2: "Apt 4",
  zipCode: "30303",
};

export const addresses: Exhibits = {
  PharmacyDeliveryAddress: () => (
    <PharmacyDeliveryAddress address={sampleAddress} editAddressCallback={ignore} onPressCancel={ignore} />
  ),
  "AddressInformation, new": () => <AddressInformation />,
  "AddressInformation, on file": () => <AddressInformation addressToEdit={sampleAddress} screenTitle="Edit address" />,
};
