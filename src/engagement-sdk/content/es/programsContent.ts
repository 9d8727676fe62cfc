/*
 * Supplies the Spanish texts for the program list, program details, contact options and featured
 * programs.
 */
import type { programsContent as en } from "../en/programsContent";

/**
 * call stops at "Llamar al" so that a phone number can follow, with the space added by the caller.
 * The singular and plural headings are separate keys, topContainerTitle and topContainerTitleV2.
 */
export const programsContent: typeof en = {
  ajaxPendingText: "Cargando programas...",
  programsDashboard: {
    bottomContainerTitle: "Otros programas",
    noPrograms: "Por ahora no tiene otros programas.",
    topContainerTitle: "Programa destacado",
    topContainerTitleV2: "Programas destacados",
  },
  programDetail: {
    hoursOperationLabel: "Horario de atención",
    call: "Llamar al",
    chatHours: "Horario del chat",
    chat: "Chatear con nosotros",
    na: "No disponible",
  },
  featuredPrograms: {
    title: "Programas destacados",
    viewAllAccessibilityLabel: "Ver todo: Programas destacados",
    viewAllButton: "Ver todo",
  },
  programBottomDrawer: {
    notAvailable: "NA",
  },
};
