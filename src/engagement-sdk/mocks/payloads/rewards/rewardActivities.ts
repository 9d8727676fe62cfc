/*
 * Builds a catalog of activity titles and descriptions in two languages, keyed by activity code,
 * and groups some of the codes into ordered lists. The caller passes in its translate function, so
 * one call gives one set of texts and nothing is kept between calls. The keys of the catalog
 * define the code type, and the typed lists accept only those keys, so a misspelled code there
 * fails to compile. The digital coach's check-ins stand apart: their codes are plain strings, and
 * their titles come from a second list in the same order.
 */
import type { Translate } from "../localized";

/**
 * Takes texts that have already gone through t, and gives every entry the same two fields. Code
 * that looks up an entry by a variable code can therefore read title and description without first
 * checking which activity it has.
 */
const activity = (title: string, description: string) => ({ title, description });

/** What each activity that earns a reward is called and what it takes, by activity code. */
export const rewardActivities = (t: Translate) => ({
  CMPLT_WMD_HLTH_ASMT: activity(
    t("Health Assessment", "Evaluación de salud"),
    t("Answer a few questions about your health and habits.", "Responda unas preguntas sobre su salud y sus hábitos."),
  ),
  ADLTWELNS: activity(
    t("Yearly Checkup", "Chequeo anual"),
    t("See your doctor for a wellness visit.", "Vaya a una consulta preventiva con su médico."),
  ),
  FLUSHOT: activity(
    t("Flu Shot", "Vacuna contra la gripe"),
    t("Get your flu shot at a clinic or pharmacy.", "Vacúnese contra la gripe en una clínica o farmacia."),
  ),
  MMOGRM: activity(
    t("Mammogram", "Mamografía"),
    t("Get screened for breast cancer.", "Hágase la prueba de detección de cáncer de seno."),
  ),
  COLO_CANCER_SCRN: activity(
    t("Colon Cancer Screening", "Prueba de cáncer de colon"),
    t("Do a home test or have a colonoscopy.", "Hágase una prueba en casa o una colonoscopia."),
  ),
  EYEEXAM: activity(t("Eye Exam", "Examen de la vista"), t("Have your eyes checked.", "Hágase revisar la vista.")),
  DENTALEXAM: activity(
    t("Dental Exam", "Examen dental"),
    t("See a dentist for an exam and a cleaning.", "Vaya al dentista para un examen y una limpieza."),
  ),
  CHOLESTRLEXAM: activity(
    t("Cholesterol Test", "Prueba de colesterol"),
    t("Have a blood test for cholesterol.", "Hágase un análisis de colesterol."),
  ),
  WELLWOMANLEXAM: activity(
    t("Well-Woman Exam", "Examen de la mujer"),
    t("See your doctor for a well-woman visit.", "Vaya a su consulta de salud de la mujer."),
  ),
  MVKTF: activity(
    t("Quit Tobacco Online", "Dejar el tabaco en línea"),
    t("Finish the video visits with a quit coach.", "Complete las consultas por video para dejar el tabaco."),
  ),
  MVKWM: activity(
    t("Weight Coaching Online", "Control de peso en línea"),
    t("Finish the video visits with a weight coach.", "Complete las consultas por video sobre el peso."),
  ),
  MVKBP: activity(
    t("Blood Pressure Coaching", "Control de la presión"),
    t("Finish the video visits on blood pressure.", "Complete las consultas por video sobre la presión arterial."),
  ),
  MVKMPC: activity(
    t("Back and Joint Care", "Cuidado de espalda y articulaciones"),
    t("Finish the video visits on easing pain.", "Complete las consultas por video para aliviar el dolor."),
  ),
  MVKLC: activity(
    t("Breastfeeding Support", "Apoyo para la lactancia"),
    t("Have a video visit with a lactation consultant.", "Tenga una consulta por video sobre lactancia."),
  ),
  VANGUARDEM: activity(
    t("Money Lessons", "Lecciones de finanzas"),
    t("Finish an online lesson on saving.", "Complete una lección en línea sobre el ahorro."),
  ),
  VANGUARDRR: activity(
    t("Retirement Review", "Revisión de la jubilación"),
    t("Go over your retirement plan.", "Revise su plan de jubilación."),
  ),
  VANGUARDCALC: activity(
    t("Savings Calculator", "Calculadora de ahorros"),
    t("Work out how much to save each month.", "Calcule cuánto ahorrar cada mes."),
  ),
  MYSTRENGTH_VNDR: activity(
    t("Emotional Health Course", "Curso de salud emocional"),
    t("Finish an online course on stress or mood.", "Complete un curso en línea sobre el estrés o el ánimo."),
  ),
  EXOS_VNDR: activity(
    t("Fitness Course", "Curso de ejercicio"),
    t("Finish a series of guided workouts.", "Complete una serie de ejercicios guiados."),
  ),
  EAP_VNDR: activity(
    t("Work and Life Seminar", "Seminario de trabajo y vida"),
    t("Attend a seminar of the assistance program.", "Asista a un seminario del programa de asistencia."),
  ),
  QOL_VEN_INI_ASMT: activity(
    t("First Pregnancy Check-In", "Primera consulta del embarazo"),
    t(
      "Talk with a maternity nurse early in your pregnancy.",
      "Hable con enfermería de maternidad al inicio del embarazo.",
    ),
  ),
  QOL_VEN_INT_ASMT: activity(
    t("Mid-Pregnancy Check-In", "Consulta a mitad del embarazo"),
    t("Talk with a maternity nurse around week 28.", "Hable con enfermería de maternidad cerca de la semana 28."),
  ),
  QOL_VEN_POS_PAR_ASMT: activity(
    t("Check-In After Birth", "Consulta después del parto"),
    t("Talk with a maternity nurse after your baby is born.", "Hable con enfermería de maternidad después del parto."),
  ),
  MNTLY_ACT: activity(
    t("Track Your Steps", "Registre sus pasos"),
    t("Log 50,000 steps with a tracker or by hand.", "Registre 50,000 pasos con un monitor o a mano."),
  ),
  NUTRITION: activity(
    t("Track Your Meals", "Registre sus comidas"),
    t("Log the calories that you eat in a day.", "Registre las calorías que come en un día."),
  ),
  SLEEP: activity(
    t("Track Your Sleep", "Registre su sueño"),
    t("Log the hours that you sleep.", "Registre las horas que duerme."),
  ),
  WWCOMP: activity(
    t("Weight Workshop", "Taller de control de peso"),
    t("Attend the weekly workshops for three months.", "Asista a los talleres semanales durante tres meses."),
  ),
  NSCOMP: activity(
    t("Mindful Eating Course", "Curso de alimentación consciente"),
    t("Finish the ten-week online course.", "Complete el curso en línea de diez semanas."),
  ),
  BIOMETRICS: activity(
    t("Health Screening", "Examen biométrico"),
    t(
      "Have your blood pressure, weight and cholesterol measured.",
      "Hágase medir la presión, el peso y el colesterol.",
    ),
  ),
  "PRE-DIABETES": activity(
    t("Diabetes Prevention", "Prevención de la diabetes"),
    t("Join a diabetes prevention program.", "Inscríbase en un programa de prevención de la diabetes."),
  ),
  FRST_LGN: activity(
    t("First Sign-In", "Primer inicio de sesión"),
    t("Sign in to the app for the first time.", "Inicie sesión en la app por primera vez."),
  ),
  VW_CNT: activity(
    t("Read or Watch", "Lea o vea"),
    t("Read an article or watch a video.", "Lea un artículo o vea un video."),
  ),
  ENRL_PLN: activity(
    t("Start an Action Plan", "Empiece un plan de acción"),
    t("Choose a goal and start its plan.", "Elija una meta y empiece su plan."),
  ),
  CMPLTD_PLN: activity(
    t("Complete an Action Plan", "Complete un plan de acción"),
    t("Finish all five steps of a plan.", "Termine los cinco pasos de un plan."),
  ),
  DVC_CNCTD: activity(
    t("Link a Device", "Vincule un dispositivo"),
    t("Link a tracker or a health app.", "Vincule un monitor o una app de salud."),
  ),
  FINCLFITNSNOVICE: activity(
    t("Money Skills: Beginner", "Finanzas: principiante"),
    t("Earn 100 points in the money course.", "Gane 100 puntos en el curso de finanzas."),
  ),
  FINCLFITNSENTHUSIAST: activity(
    t("Money Skills: Skilled", "Finanzas: intermedio"),
    t("Earn 200 points in the money course.", "Gane 200 puntos en el curso de finanzas."),
  ),
  FINCLFITNSSPECIALIST: activity(
    t("Money Skills: Expert", "Finanzas: experto"),
    t("Earn 300 points in the money course.", "Gane 300 puntos en el curso de finanzas."),
  ),
});

/**
 * Derived from the catalog's keys, so a new entry extends the type by itself, and renaming a key
 * breaks each typed list that still uses the old name. Reward programs take their codes as plain
 * strings instead: MEDICTNADHERENCE and STDSOFCARE are programs there but have no entry here, so a
 * program code can't be used for a lookup without a check.
 */
export type ActivityCode = keyof ReturnType<typeof rewardActivities>;

/**
 * The self-reporting content reads this list twice: each code gets a form with provider details,
 * and each gets a tag. A code added here therefore gains both at once. WELLWOMANLEXAM is left out
 * because it gets its provider form separately and has no tag; adding it here as well would
 * produce two forms with the same activityId.
 */
export const exams: ActivityCode[] = [
  "ADLTWELNS",
  "FLUSHOT",
  "MMOGRM",
  "COLO_CANCER_SCRN",
  "EYEEXAM",
  "DENTALEXAM",
  "CHOLESTRLEXAM",
];
/**
 * In self-reporting these get the plain form, without the provider fields that the exams have. The
 * list of tags there names the five codes again one by one, so a code added here gains a form but
 * no tag until it is added there too.
 */
export const telehealth: ActivityCode[] = ["MVKTF", "MVKWM", "MVKBP", "MVKMPC", "MVKLC"];
/**
 * In the order of a pregnancy: early on, around week 28, after the birth. The self-reporting
 * content builds no form for these codes.
 */
export const maternity: ActivityCode[] = ["QOL_VEN_INI_ASMT", "QOL_VEN_INT_ASMT", "QOL_VEN_POS_PAR_ASMT"];
/**
 * In rising order of the points that the descriptions ask for: 100, 200, then 300. A new level
 * belongs at the place that its threshold gives it. These codes have no self-reporting form
 * either.
 */
export const moneySkills: ActivityCode[] = ["FINCLFITNSNOVICE", "FINCLFITNSENTHUSIAST", "FINCLFITNSSPECIALIST"];

/** The check-ins with the digital coach: the very first, then one series per quarter. */
export const checkIns = [
  "FRST_LRK_CHKIN",
  "FRST_THREE_MNTHS_CHKIN",
  "SCND_QRTR_LRK_CHCKN",
  "THRD_QRTR_LRK_CHCKN",
  "FRTH_QRTR_LRK_CHCKN",
];

/**
 * Gives one title for each entry of checkIns, matched by position: index 0 is the first check-in,
 * and index 2, SCND_QRTR_LRK_CHCKN, is "Check-Ins of Quarter 2". The types don't compare the two
 * lengths, so a code that is added, removed or moved in checkIns needs the same change here. The
 * quarter number is put into both texts before t chooses, so the two languages can't differ in it.
 */
export const checkInTitles = (t: Translate) => [
  t("First Check-In", "Primer registro"),
  ...[1, 2, 3, 4].map((quarter) => t(`Check-Ins of Quarter ${quarter}`, `Registros del trimestre ${quarter}`)),
];
