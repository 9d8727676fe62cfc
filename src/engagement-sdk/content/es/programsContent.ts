import type { programsContent as en } from "../en/programsContent";

export const programsContent: typeof en = {
  ajaxPendingText: "Cargando programas...",
  programsDashboard: {
    bottomContainerTitle: "Otros programas",
    topContainerTitle: "Programa destacado",
    topContainerTitleV2: "Programas destacados",
  },
  programDetail: {
    hoursOperationLabel: "Horario de atención",
    chatHours: "Horario del chat",
    chat: "Chatear con nosotros",
    na: "No disponible",
  },
  featuredPrograms: {
    title: "Programas destacados",
    viewAllButton: "Ver todo",
  },
  programBottomDrawer: {
    notAvailable: "NA",
  },
};
