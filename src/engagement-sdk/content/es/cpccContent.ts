/*
 * Provides the Spanish texts for booking, changing and cancelling a call with a pharmacy
 * specialist. Two card groups, cpccCardContent and cpccGitContent, offer the same scheduled,
 * unscheduled and deferred states with mostly different wording. The appointment group then
 * supplies the buttons, messages, errors and time zone names for the booking screen itself. Its
 * descriptions again come in git and cmr variants, each with an unscheduled and a scheduled form
 * plus a short version, so the caller has to pick by both kind and state.
 */
import type { cpccContent as en } from "../en/cpccContent";

/**
 * Messages use named placeholders in braces, unlike the percent style of actionPlansContent:
 * bookedTime with 9:00, 9:30 and "5 de marzo" gives "9:00 - 9:30 el 5 de marzo". scheduleNoteTitle
 * stops at "se muestran en" so that a timeZones name can follow, with a space added by the caller;
 * an abbreviation outside the eight keys there yields undefined. The limit of 5 days is fixed in
 * that same text. In the cancel popup, "Sí" confirms the cancellation and "No" keeps the
 * appointment. The deferred states have no getStartedAccessibilityText, so code shared between
 * states can't count on it.
 */
export const cpccContent: typeof en = {
  cpccCardContent: {
    defaultGet:
      "Lo sentimos, parece que algo no funciona. Denos un poco de tiempo para arreglarlo. Luego vuelva a intentarlo.",
    loading: "Cargando la información de su cita...",
    scheduled: {
      description: "",
      getStarted: "Ver la cita",
      getStartedAccessibilityText: "Ver la cita",
      title: "Su revisión completa de medicamentos está programada",
    },
    tryAgain: "Volver a intentarlo",
    unscheduled: {
      description:
        "Programe una cita con un especialista de farmacia para hacer su revisión completa de medicamentos. Este valioso servicio es gratis y podría ayudarle a ahorrar en sus recetas.",
      getStarted: "Programar una llamada",
      getStartedAccessibilityText: "Programar una llamada con un farmacéutico para revisar su receta",
      title: "Es hora de revisar sus recetas",
    },
    deferred: {
      description: "No lo olvide: falta completar el cuestionario para su revisión completa de medicamentos.",
      getStarted: "Completar ahora",
      title: "Responda el cuestionario de su revisión completa de medicamentos",
    },
  },
  cpccGitContent: {
    defaultGet:
      "Lo sentimos, parece que algo no funciona. Denos un poco de tiempo para arreglarlo. Luego vuelva a intentarlo.",
    loading: "Cargando la información de su cita...",
    scheduled: {
      description: "",
      getStarted: "Ver la cita",
      getStartedAccessibilityText: "Ver la cita",
      title: "Su llamada con el especialista de farmacia está programada.",
    },
    tryAgain: "Volver a intentarlo",
    unscheduled: {
      description:
        "Queremos hablar con usted sobre detalles importantes de sus recetas. Programe una hora para hablar con uno de nuestros especialistas de farmacia.",
      getStarted: "Programar una llamada",
      getStartedAccessibilityText: "Programar una llamada con un farmacéutico ahora",
      title: "Queremos comunicarnos con usted",
    },
    deferred: {
      description: "No lo olvide: falta completar el cuestionario para su revisión completa de medicamentos.",
      getStarted: "Completar ahora",
      title: "Responda el cuestionario de su revisión completa de medicamentos",
    },
  },
  cpccAppointmentContent: {
    buttons: {
      rescheduleButton: "Reprogramar",
      cancelAppointment: "Cancelar la cita",
      cancelButton: "Cancelar",
      cancelPopupMessageDismiss: "No",
      cancelPopupMessageConfirm: "Sí",
      doneButton: "Hecho",
      noRescheduleButton: "No reprogramar",
      setApptButton: "Programar la cita",
      showLess: "Mostrar menos",
      readMore: "Leer más",
      rescheduleLink: "Reprogramar ahora.",
      showMonth: "Mostrar todo el mes",
    },
    errors: {
      cancel: "No pudimos cancelar su cita. Vuelva a intentarlo.",
      notFound: "No encontramos su cita.",
      nothingToBook: "Por ahora no hay ninguna llamada que programar.",
      save: "No pudimos guardar su cita. Inténtelo de nuevo o vuelva a cargar para ver qué horarios siguen libres.",
    },
    messages: {
      between: "Entre {from} y {to}",
      bookedTime: "{from} - {to} el {date}",
      appointmentInfoTitle: "Un especialista de farmacia le llamará en este horario:",
      scheduleNoteTitle: "Puede programar hasta con 5 días de anticipación. Las horas se muestran en",
      scheduleNoteHeader: "Nota sobre las citas",
      findCommunity: "Buscar una comunidad",
      requestCallbackTitle: "Pedir una llamada",
      medicationReviewTitle: "Revisión completa de medicamentos",
      pharmacyTitle: "Farmacia",
      cancelMessageTitle: "¿Seguro que quiere cancelar su cita?",
      pharmacyMessage: "Un farmacéutico le llamará el",
      pharmacyCancelResponse: "Su cita está cancelada",
      rescheduleMessage: "¿Cambió de opinión y quiere programar otra cita?",
      noSlots: "No hay horarios disponibles",
      gitUnscheduledDescription:
        "Queremos hablar con usted sobre detalles importantes de sus recetas. Elija una fecha y una hora para que le llame uno de nuestros especialistas de farmacia.",
      gitScheduledDescription:
        "Para reprogramar su llamada con el especialista de farmacia, seleccione otra fecha y hora.",
      cmrUnscheduledDescription:
        "¡Es hora de revisar sus recetas! Un farmacéutico repasará con usted todo lo que toma: todas sus recetas, sus medicamentos de venta libre y sus vitaminas y suplementos. Puede hacer todas las preguntas que tenga, como la forma de tomarlos o los efectos secundarios que debe vigilar.\n        Este valioso servicio es gratis y podría ayudarle a ahorrar en sus recetas.\n        Elija abajo la fecha y la hora que le convengan, y uno de nuestros farmacéuticos le llamará para hacer su revisión completa de medicamentos.",
      cmrScheduledDescription: "Para reprogramar su llamada con el farmacéutico, seleccione otra fecha y hora.",
      gitUnscheduledShortDescription: "Queremos hablar con usted sobre detalles importantes de sus recetas",
      gitScheduledShortDescription: "Para reprogramar su llamada con el especialista de farmacia",
      cmrUnscheduledShortDescription: "¡Es hora de revisar sus recetas!",
      cmrScheduledShortDescription: "Para reprogramar su llamada con el farmacéutico",
    },
    timeZones: {
      EST: "hora estándar del Este",
      EDT: "hora de verano del Este",
      CST: "hora estándar del Centro",
      CDT: "hora de verano del Centro",
      MST: "hora estándar de la Montaña",
      MDT: "hora de verano de la Montaña",
      PST: "hora estándar del Pacífico",
      PDT: "hora de verano del Pacífico",
    },
  },
};
