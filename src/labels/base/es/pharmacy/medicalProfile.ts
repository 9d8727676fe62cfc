/*
 * Supplies Spanish text for medical profiles: a list showing whose profile is complete, and the
 * form for allergies and health conditions. Several sentences quote a button or option by its
 * label, so those words must stay the same in both places.
 */
import type * as en from "../../en/pharmacy/medicalProfile";

/**
 * listDisclaimerText is repeated word for word in medicalProfileList, so change both together.
 */
export const medicalProfiles: typeof en.medicalProfiles = {
  medicalProfileList: {
    listDisclaimerText:
      "Por su seguridad, necesitamos información sobre sus problemas de salud antes de surtir sus recetas.",
  },
  title: "Perfil médico",
};

/**
 * Link and status share the same two states: a completed profile pairs "Revisar" with "Completo",
 * an incomplete one pairs "Agregar el perfil" with a notice that it is required before the order
 * can be finished.
 */
export const medicalProfileList: typeof en.medicalProfileList = {
  listElement: {
    completionLink: {
      completed: "Revisar",
      incomplete: "Agregar el perfil",
    },
    completionStatus: {
      completed: "Completo",
      incomplete: "Obligatorio antes de finalizar el pedido",
    },
    navigationAccessibilityLabel: "Ver el perfil de %1",
  },
  medicalProfileListHeader: {
    alerts: {
      allPrescriptionsRemoved:
        "Quitó todas sus recetas de farmacia del carrito, así que puede continuar al siguiente paso.",
    },
    listDisclaimerText:
      "Por su seguridad, necesitamos información sobre sus problemas de salud antes de surtir sus recetas.",
    title: "Perfil médico",
  },
};

/**
 * In the disclaimer, %1 fits save, %2 a phone number and %3 tty.text. The tty accessibility label
 * spaces out its letters and digits so that a screen reader reads them one by one.
 */
export const medicalProfile: typeof en.medicalProfile = {
  dropDownDisclaimer: {
    dropDownDisclaimer:
      "Actualice sus alergias y problemas de salud. Cuando termine, seleccione %1. Si tiene una alergia o problema de salud que no está en la lista, llame a Servicios para Miembros al %2 %3 para actualizar su perfil médico.",
    save: "Guardar",
    tty: {
      accessibilityLabel: "T T Y T D D 7 1 1",
      text: "(TTY/TDD: 711)",
    },
  },
  header: {
    title: "Revise su pedido",
  },
};

/**
 * The lower-case words in listContent complete conditionHeader, as in "Mis alergias", while the
 * capitalized titles under conditions stand alone. "Ninguna" is quoted in dropDownDisclaimer and
 * allergiesRequired, so renaming that option means editing all three texts. memberNumber with 1
 * and 3 reads "Miembro 1 de 3".
 */
export const medicalConditionsList: typeof en.medicalConditionsList = {
  bottomControls: {
    primaryButtonTitle: "Guardar",
    saveButtonDisclaimer:
      "Miembros con medicamentos de especialidad: si cambia la información sobre sus alergias o problemas de salud, es posible que le llamemos para hablar de si eso afecta su plan de tratamiento o si hay que cambiar su perfil médico de especialidad.",
    secondaryButtonTitle: "Cancelar",
  },
  conditions: {
    allergies: {
      title: "Alergias",
    },
    healthConditions: {
      title: "Problemas de salud",
    },
  },
  listContent: {
    allergies: "alergias",
    conditionHeader: "Mis %1",
    healthConditions: "problemas de salud",
    none: "Ninguna",
  },
  memberNumber: "Miembro %1 de %2",
  memberSelectDropDown: {
    accessibilityLabel: "Seleccione un miembro",
    dropDownDisclaimer:
      "Si no tiene alergias ni problemas de salud, seleccione Ninguna. Si tiene alergias o problemas de salud que no están en la lista de abajo, llámenos al %1.",
  },
  title: "Perfil médico",
  allergiesRequired: "Para guardar, seleccione sus alergias o Ninguna.",
  notLoaded: "No pudimos cargar su perfil médico.",
  tryAgain: "Volver a intentar",
};
