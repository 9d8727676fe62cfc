/*
 * Supplies the Spanish banners for a pharmacy email address that was added or changed, and the
 * address-page introduction for DC.
 */
import type { contactInformation as en } from "../en/contactInformation";

/**
 * The DC text calls the service "Servicios para Inscritos", as memberServicesLabel does; its %1
 * takes a phone number, and TTY 711 is fixed text.
 */
export const contactInformation: typeof en = {
  emailAddress: {
    addEmailAddress: {
      addBannerPharmacyEmail: "Agregó una dirección de correo electrónico para la farmacia.",
    },
    editEmailAddress: {
      editBannerPharmacyEmail: "Actualizó su dirección de correo electrónico para la farmacia.",
    },
  },
  physicalAddresses: {
    header: {
      pharmacySubheading: {
        stateSpecificContent: {
          DC: "Puede agregar o actualizar sus direcciones abajo. Para cambiar la dirección de su casa o su dirección postal, llame a Servicios para Inscritos al %1 (TTY 711).",
        },
      },
    },
  },
};
