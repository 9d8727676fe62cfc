import { getFromStorage, saveToStorage } from "../../app/shared/storage";

/** An introduction is due on a device until a member there has closed it. */
const isDue = async (key: string) => (await getFromStorage(key)) !== false;

const remember = (key: string, required: boolean) => {
  saveToStorage(key, required).catch(() => {
    // The introduction shows once more: not worth a message.
  });
};

export const isMedicaidOnboardingRequired = () => isDue("SHOW_ONBOARD");
export const setMedicaidOnboardingRequired = (required: boolean) => remember("SHOW_ONBOARD", required);

export const isPharmacyOnboardingRequired = () => isDue("SHOW_PHARMACY_ONBOARDING");
export const setPharmacyOnboardingRequired = (required: boolean) => remember("SHOW_PHARMACY_ONBOARDING", required);
