/*
 * Turns a list of cancer names into the entries of a menu, each with a label and a page address.
 * The position of a name in the list yields the serial of its page, while three small exceptions,
 * looked up by the English name, add second entries or make two names share a page. The translator
 * affects only titles and labels; addresses and order are the same in either language.
 */
import type { Translate } from "../localized";
import { libraryLinks, topicPaths } from "./libraryLinks";

/**
 * In alphabetical order of the English names, which the Spanish menu follows too. A new name
 * shifts the serials of all names after it. The English text is also the key for the exceptions
 * below, so a changed spelling has to be changed there as well.
 */
const types: [english: string, spanish: string][] = [
  ["Acute lymphoblastic leukemia", "Leucemia linfoblástica aguda"],
  ["Acute myeloid leukemia", "Leucemia mieloide aguda"],
  ["Adrenal gland cancer", "Cáncer de glándula suprarrenal"],
  ["Anal cancer", "Cáncer de ano"],
  ["Appendix cancer", "Cáncer de apéndice"],
  ["Basal cell skin cancer", "Cáncer de piel de células basales"],
  ["Bile duct cancer", "Cáncer de vías biliares"],
  ["Bladder cancer", "Cáncer de vejiga"],
  ["Bone cancer", "Cáncer de hueso"],
  ["Brain tumors", "Tumores cerebrales"],
  ["Breast cancer", "Cáncer de seno"],
  ["Breast cancer in men", "Cáncer de seno en hombres"],
  ["Cancer of unknown origin", "Cáncer de origen desconocido"],
  ["Carcinoid tumors", "Tumores carcinoides"],
  ["Cervical cancer", "Cáncer de cuello uterino"],
  ["Chronic lymphocytic leukemia", "Leucemia linfocítica crónica"],
  ["Chronic myeloid leukemia", "Leucemia mieloide crónica"],
  ["Colon cancer", "Cáncer de colon"],
  ["Colorectal cancer", "Cáncer colorrectal"],
  ["Endometrial cancer", "Cáncer de endometrio"],
  ["Esophageal cancer", "Cáncer de esófago"],
  ["Ewing sarcoma", "Sarcoma de Ewing"],
  ["Eye cancer", "Cáncer de ojo"],
  ["Gallbladder cancer", "Cáncer de vesícula"],
  ["Hairy cell leukemia", "Leucemia de células pilosas"],
  ["Hodgkin lymphoma", "Linfoma de Hodgkin"],
  ["Kaposi sarcoma", "Sarcoma de Kaposi"],
  ["Kidney cancer", "Cáncer de riñón"],
  ["Laryngeal cancer", "Cáncer de laringe"],
  ["Liver cancer", "Cáncer de hígado"],
  ["Lung cancer", "Cáncer de pulmón"],
  ["Melanoma", "Melanoma"],
  ["Merkel cell cancer", "Cáncer de células de Merkel"],
  ["Mesothelioma", "Mesotelioma"],
  ["Mouth cancer", "Cáncer de boca"],
  ["Multiple myeloma", "Mieloma múltiple"],
  ["Nasal and sinus cancer", "Cáncer de nariz y senos paranasales"],
  ["Neuroblastoma", "Neuroblastoma"],
  ["Non-Hodgkin lymphoma", "Linfoma no Hodgkin"],
  ["Ovarian cancer", "Cáncer de ovario"],
  ["Pancreatic cancer", "Cáncer de páncreas"],
  ["Parathyroid cancer", "Cáncer de paratiroides"],
  ["Penile cancer", "Cáncer de pene"],
  ["Pituitary tumors", "Tumores de la hipófisis"],
  ["Prostate cancer", "Cáncer de próstata"],
  ["Rectal cancer", "Cáncer de recto"],
  ["Retinoblastoma", "Retinoblastoma"],
  ["Salivary gland cancer", "Cáncer de glándulas salivales"],
  ["Small intestine cancer", "Cáncer de intestino delgado"],
  ["Soft tissue sarcoma", "Sarcoma de tejido blando"],
  ["Squamous cell skin cancer", "Cáncer de piel de células escamosas"],
  ["Stomach cancer", "Cáncer de estómago"],
  ["Testicular cancer", "Cáncer de testículo"],
  ["Throat cancer", "Cáncer de garganta"],
  ["Thymus cancer", "Cáncer de timo"],
  ["Thyroid cancer", "Cáncer de tiroides"],
  ["Vaginal cancer", "Cáncer de vagina"],
  ["Vulvar cancer", "Cáncer de vulva"],
  ["Wilms tumor", "Tumor de Wilms"],
];

// Like the content server's, the menu lists six names twice, and two names lead to one page.
const repeated = ["Bladder cancer", "Kidney cancer", "Melanoma"];
/**
 * For these the second entry has the same label but a different address, whereas the names in
 * repeated get the same address twice.
 */
const repeatedInShortForm = ["Breast cancer", "Lung cancer", "Prostate cancer"];
/**
 * Works only while Colon cancer stands directly before it in the list.
 */
const sharesThePageBefore = "Colorectal cancer";

/**
 * flatMap lets one name yield one or two entries, and the two stand next to each other. The 59
 * names become 65 entries, so neither label nor url is a unique key.
 */
export const cancerMenu = (t: Translate) => ({
  headerTitle: t("Learn about one type of cancer", "Infórmese sobre un tipo de cáncer"),
  selectorTitle: { header: t("Choose a type", "Elija un tipo") },
  buttonText: t("Go", "Ir"),
  filterList: types.flatMap(([english, spanish], index) => {
    // Serials normally start at 1. Colon cancer, at index 17, gets 18; Colorectal cancer, at index
    // 18, gets 18 as well instead of 19. The first three names carry a start id of their own.
    const page = libraryLinks.full(
      english === sharesThePageBefore ? index : index + 1,
      index < 3 ? 10000002 : 10000001,
    );
    const urls = [page];
    // includes compares whole strings, so "Breast cancer in men" is not caught by "Breast cancer"
    // in the next test.
    if (repeated.includes(english)) urls.push(page);
    // Uses the bare index and plain http: Breast cancer, at index 10, leads to
    // ncicdr0000000010.htm.
    if (repeatedInShortForm.includes(english)) urls.push(libraryLinks.short(topicPaths.nci(index), "http"));
    return urls.map((url) => ({ label: t(english, spanish), ssoType: "static-link", url }));
  }),
});
