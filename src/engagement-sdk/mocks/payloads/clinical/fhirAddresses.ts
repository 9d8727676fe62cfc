// Names of code systems and extensions; nothing is fetched from them.
export const FHIR = "http://hl7.org/fhir";
export const LOINC = "http://loinc.org";
export const PLAN_CODES = "https://www.example.org/codes";

export const customExtension = (name: string) => `${FHIR}/CustomExtension/${name}`;
