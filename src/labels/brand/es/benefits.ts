/*
 * Gives the Spanish texts about covered benefits twice over: short ones for a carousel and fuller
 * ones for the main page, both split into dental, medical, pharmacy and vision. Each content table
 * is keyed by state, with extra keys for the Texas variants TX_VODU and TX_VODU_PERINATE. One
 * shared sentence is spread over a list of states through sameText, and wording for a variant is
 * added after it. The state lists come from a module outside this language's folder, so who gets a
 * text is not decided here.
 */
import { memberWebsite } from "../../contacts";
import { allStates, sameText, statesWithDental } from "../benefitTexts";
import type { benefits as en } from "../en/benefits";

/**
 * Where a table spreads sameText and then names TX_VODU, the order matters: in an object literal
 * the later key wins, so the child's wording would survive even if the list held that key too.
 * Pharmacy needs no special wording, so both Texas keys are appended to the list and get the
 * common sentence. TX_VODU_PERINATE has wording of its own under medical alone.
 */
export const benefits: typeof en = {
  carousel: {
    dental: {
      content: {
        ...sameText(statesWithDental, "Revisiones, limpiezas y otros servicios dentales"),
        TX_VODU: "Revisiones y limpiezas dentales para su hijo",
      },
      title: "Beneficios dentales",
    },
    medical: {
      content: {
        ...sameText(allStates, "Visitas al médico, atención en el hospital, análisis y más"),
        TX_VODU: "Revisiones, vacunas, visitas por enfermedad y atención en el hospital para su hijo",
        TX_VODU_PERINATE: "Atención para usted y su bebé antes y después del parto",
      },
      title: "Beneficios médicos",
    },
    pharmacy: {
      content: sameText(
        [...allStates, "TX_VODU", "TX_VODU_PERINATE"],
        "Medicamentos con receta en las farmacias de su plan",
      ),
      title: "Beneficios de farmacia",
    },
    vision: {
      content: {
        ...sameText(allStates, "Exámenes de la vista y lentes"),
        TX_VODU: "Exámenes de la vista y lentes para su hijo",
      },
      title: "Beneficios de la vista",
    },
  },
  headerSection: {
    header: "Lo que usted recibe con Zelbrona",
    subheaderLink: memberWebsite,
  },
  mainPage: {
    dental: {
      content: {
        ...sameText(
          statesWithDental,
          "Su plan cubre atención dental, como revisiones y limpiezas. Su manual para miembros dice lo que se cubre a su edad.",
        ),
        TX_VODU: "El plan de su hijo cubre atención dental, como revisiones, limpiezas y empastes.",
      },
      title: "Dental",
    },
    medical: {
      content: {
        ...sameText(
          allStates,
          "Su plan cubre visitas al médico, atención en el hospital, análisis, vacunas y más. Para algunos servicios necesita antes nuestra aprobación.",
        ),
        TX_VODU:
          "El plan de su hijo cubre revisiones, vacunas, visitas por enfermedad, atención en el hospital y más. Para algunos servicios necesita antes nuestra aprobación.",
        TX_VODU_PERINATE: "Su plan cubre las revisiones durante el embarazo, el parto y las visitas después del parto.",
      },
      title: "Médico",
    },
    pharmacy: {
      content: sameText(
        [...allStates, "TX_VODU", "TX_VODU_PERINATE"],
        "Su plan cubre los medicamentos con receta de nuestra lista. Use una farmacia de su plan y muestre su tarjeta de ID.",
      ),
      title: "Farmacia",
    },
    vision: {
      content: {
        ...sameText(
          allStates,
          "Su plan cubre atención de la vista, como exámenes y lentes. Su manual para miembros dice lo que se cubre a su edad.",
        ),
        TX_VODU: "El plan de su hijo cubre exámenes de la vista y lentes.",
      },
      title: "Vista",
    },
  },
};
