/*
 * Supplies the English wording for scheduling, moving and cancelling a pharmacist's call. The card
 * and git branches repeat the same set of states, scheduled, unscheduled and deferred, with
 * loading and failure texts beside them, but word some of them differently. The appointment branch
 * serves the booking itself, with its buttons, errors and messages. The names of the time zones
 * come from the appointment model, so they are kept in one place and become part of this tree by
 * reference.
 */
import { timeZoneNames } from "../../model/clinical/appointments";

/**
 * Texts with {from}, {to} and {date} are templates, and the Spanish ones must hold the same names,
 * though in any order. The line breaks in cmrUnscheduledDescription count as well: it has two, so
 * its translation needs two. scheduleNoteTitle stops at "are in" and reads as a sentence only with
 * a time zone after it. It also states the limit of 5 days as plain wording, so a different
 * booking window means editing this text. The git and cmr descriptions come in a long and a short
 * form that should keep saying the same.
 */
export const cpccContent = {
  cpccCardContent: {
    defaultGet: "Sorry, looks like something is not working. Please give us some time to fix it. Then, try again.",
    loading: "Retrieving the cpcc info..",
    scheduled: {
      description: "",
      getStarted: "View appointment",
      getStartedAccessibilityText: "View appointment",
      title: "Your Comprehensive Medication Review has been scheduled",
    },
    tryAgain: "Try Again",
    unscheduled: {
      description:
        "Schedule a time with a pharmacy specialist to complete your Comprehensive Medication Review. This valuable service is free and might help you save money on your prescriptions.",
      getStarted: "Schedule a call now",
      getStartedAccessibilityText: "Schedule a call with a Pharmacist to review your prescription",
      title: "Your Prescriptions Are Due for a Review",
    },
    deferred: {
      description: "Don’t forget – the questionnaire for your Comprehensive Medication Review needs to be completed.",
      getStarted: "Complete now",
      title: "Complete your Comprehensive Medication Review Questionnaire",
    },
  },
  cpccGitContent: {
    defaultGet: "Sorry, looks like something is not working. Please give us some time to fix it. Then, try again.",
    loading: "Retrieving the cpcc info..",
    scheduled: {
      description: "",
      getStarted: "View appointment",
      getStartedAccessibilityText: "View appointment",
      title: "Your call with the pharmacy specialist has been scheduled.",
    },
    tryAgain: "Try Again",
    unscheduled: {
      description:
        "There are important details about your prescription(s) that we'd like to discuss with you. Please schedule a time to speak with one of our pharmacy specialists.",
      getStarted: "Schedule a call now",
      getStartedAccessibilityText: "Schedule a call with a Pharmacist now",
      title: "We’re Trying to Contact You",
    },
    deferred: {
      description: "Don’t forget – the questionnaire for your Comprehensive Medication Review needs to be completed.",
      getStarted: "Complete now",
      title: "Complete your Comprehensive Medication Review Questionnaire",
    },
  },
  cpccAppointmentContent: {
    buttons: {
      rescheduleButton: "Reschedule",
      cancelAppointment: "Cancel Appointment",
      cancelButton: "Cancel",
      cancelPopupMessageDismiss: "No",
      cancelPopupMessageConfirm: "Yes",
      doneButton: "Done",
      noRescheduleButton: "Don't Reschedule",
      setApptButton: "Set Appointment",
      showLess: "Show less",
      readMore: "Read more",
      rescheduleLink: "Reschedule now.",
      showMonth: "Show the whole month",
    },
    errors: {
      cancel: "We couldn't cancel your appointment. Please try again.",
      notFound: "We couldn't find your appointment.",
      nothingToBook: "There is no call to schedule right now.",
      save: "We couldn't save your appointment. Please try again, or reload to see which times are still free.",
    },
    messages: {
      between: "Between {from}-{to}",
      bookedTime: "{from} - {to} on {date}",
      appointmentInfoTitle: "A Pharmacy Specialist Will Call You Between:",
      scheduleNoteTitle: "You can schedule up to 5 days ahead. Time listed are in",
      scheduleNoteHeader: "Scheduling Note",
      findCommunity: "Find Community",
      requestCallbackTitle: "Request a callback",
      medicationReviewTitle: "Comprehensive Medication Review",
      pharmacyTitle: "Pharmacy",
      cancelMessageTitle: "Are you sure you want to cancel your appointment?",
      pharmacyMessage: "A pharmacist will call you on",
      pharmacyCancelResponse: "Your appointment is cancelled",
      rescheduleMessage: "Changed your mind and want to schedule another appointment?",
      noSlots: "No slots available",
      gitUnscheduledDescription:
        "There are important details about your prescription(s) that we'd like to discuss with you. Please schedule a date and time for one of our pharmacy specialists to call you.",
      gitScheduledDescription:
        "To reschedule your call with the pharmacy specialist, please select a new date and time.",
      cmrUnscheduledDescription:
        "Your prescriptions are due for a review! A pharmacist will go over everything you take with you: all of your prescriptions, your over-the-counter medicines, and your vitamins and supplements. You can ask any questions you have about them, such as how to take them or what side effects to watch for.\n            This valuable service is free, and it might help you save money on your prescriptions.\n            Please pick a date and time below that works for you, and one of our pharmacists will call you then to complete your Comprehensive Medication Review.",
      cmrScheduledDescription: "To reschedule your call with the pharmacist, please select a new date and time.",
      gitUnscheduledShortDescription: "There are important details about your prescription(s)",
      gitScheduledShortDescription: "To reschedule your call with the pharmacy specialist",
      cmrUnscheduledShortDescription: "Your prescriptions are due for a review!",
      cmrScheduledShortDescription: "To reschedule your call with the pharmacist",
    },
    timeZones: timeZoneNames,
  },
};
