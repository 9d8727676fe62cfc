/*
 * Builds the texts of the forms in which members report activities themselves. For each language,
 * forms looks up titles and descriptions in the activity catalog and wraps them in a basic form;
 * visits, daily logs and a few special cases spread that form and add fields of their own. The
 * tags beside the forms are looked up in a separate English catalog, so they don't follow the
 * language of the document.
 */
import { inEnglish, localized, type Translate } from "../localized";
import { type ActivityCode, exams, rewardActivities, telehealth } from "./rewardActivities";

/**
 * Sorted by the English label, and shown in that order in Spanish too. Only the label is
 * translated; the value stays the same in both languages, so a report doesn't depend on the
 * language it was made in.
 */
const sports: [value: string, english: string, spanish: string][] = [
  ["AEROBICDANCE", "Aerobic Dance", "Baile aeróbico"],
  ["AEROBICS", "Aerobics", "Aeróbicos"],
  ["BADMTN", "Badminton", "Bádminton"],
  ["BSKTBALL", "Basketball", "Baloncesto"],
  ["BICYCLE", "Bicycling", "Ciclismo"],
  ["DANCE", "Dancing", "Baile"],
  ["ELLIPTCLTRNR", "Elliptical Trainer", "Máquina elíptica"],
  ["FULLBODYWRKOT", "Full Body Workout", "Ejercicio de cuerpo completo"],
  ["GARDENING", "Gardening", "Jardinería"],
  ["GOLF", "Golf", "Golf"],
  ["HIGHIMPCTTRNING", "High Impact Training", "Entrenamiento de alto impacto"],
  ["HIKING", "Hiking", "Senderismo"],
  ["KICKBOXING", "Kick Boxing", "Kickboxing"],
  ["LAWNMVNG", "Lawn Mowing", "Cortar el césped"],
  ["MRTLARTS", "Martial Arts", "Artes marciales"],
  ["PILATES", "Pilates", "Pilates"],
  ["RUNNING", "Running", "Correr"],
  ["STNRYBICYCLNG", "Stationary Bicycling", "Bicicleta fija"],
  ["SWIMMING", "Swimming", "Natación"],
  ["WALKING", "Walking", "Caminar"],
  ["WGTLIFTING", "Weight Lifting", "Levantar pesas"],
  ["WHLCHAIR", "Wheelchair", "Silla de ruedas"],
  ["YARDWRK", "Yard Work", "Trabajo en el patio"],
  ["YOGA", "Yoga", "Yoga"],
];

/**
 * These get the plain form, after the telehealth codes.
 */
const partnerPrograms: ActivityCode[] = [
  "MYSTRENGTH_VNDR",
  "EXOS_VNDR",
  "WWCOMP",
  "NSCOMP",
  "EAP_VNDR",
  "VANGUARDCALC",
  "VANGUARDEM",
  "VANGUARDRR",
];
/**
 * The order here is the order of the tags. Every code in it also has a form, but not the reverse:
 * BIOMETRICS, SLEEP and the telehealth-free partner codes such as EAP_VNDR have a form and no tag.
 */
const tagged: ActivityCode[] = [
  ...exams,
  "WWCOMP",
  "NSCOMP",
  "MVKTF",
  "MVKWM",
  "MYSTRENGTH_VNDR",
  "MVKBP",
  "MVKLC",
  "MVKMPC",
];

function forms(t: Translate) {
  const activities = rewardActivities(t);
  // The default label is evaluated on each call, so it follows the current t. The description
  // joins two sentences, as in "Get screened for breast cancer. Then fill in this form to get your
  // reward."
  const form = (activityId: ActivityCode, activityDate = t("Date completed", "Fecha en que la completó")) => ({
    activityId,
    activity: activities[activityId].title,
    title: t("Tell us what you did", "Cuéntenos lo que hizo"),
    description: `${activities[activityId].description} ${t("Then fill in this form to get your reward.", "Luego llene este formulario para recibir su recompensa.")}`,
    activityDate,
    errorDateLabel: t("Choose a date.", "Elija una fecha."),
  });
  // Replaces the date label and adds the provider's fields, each with its own error text. It takes
  // a single parameter, so it can be handed to map directly.
  const visit = (activityId: ActivityCode) => ({
    ...form(activityId, t("Date of visit", "Fecha de la consulta")),
    providerDetails: {
      providerDetailsHeader: t("Who did you see?", "¿Quién le atendió?"),
      providerName: t("Provider's name", "Nombre del proveedor"),
      providerErrorLabel: t("Enter the provider's name.", "Escriba el nombre del proveedor."),
      providerPhoneNumber: t("Provider's phone number", "Teléfono del proveedor"),
      providerPhoneErrorLabel: t("Enter a phone number with 10 digits.", "Escriba un teléfono de 10 dígitos."),
      providerAddress: t("Provider's address", "Dirección del proveedor"),
      providerAddressErrorLabel: t("Enter the provider's address.", "Escriba la dirección del proveedor."),
    },
  });
  // Keeps the default date label. The range is a string, not a number.
  const dailyLog = (activityId: ActivityCode) => ({ ...form(activityId), activityDateRange: "29" });

  // Each activityId occurs once. The plain forms need the arrow function around form, since map
  // would otherwise pass the index as the date label.
  return [
    ...exams.map(visit),
    visit("WELLWOMANLEXAM"),
    ...[...telehealth, ...partnerPrograms].map((code) => form(code)),
    {
      ...visit("BIOMETRICS"),
      measurements: {
        measurementsHeader: t("Your results", "Sus resultados"),
        bloodPressure: t("Blood pressure", "Presión arterial"),
        bloodPressureErrorLabel: t("Enter your blood pressure.", "Escriba su presión arterial."),
        bmi: t("Body mass index (BMI)", "Índice de masa corporal (IMC)"),
        bmiErrorLabel: t("Enter your BMI.", "Escriba su IMC."),
        cholesterol: t("Total cholesterol", "Colesterol total"),
        cholesterolErrorLabel: t("Enter your cholesterol.", "Escriba su colesterol."),
      },
    },
    {
      ...form("PRE-DIABETES", t("Date you joined", "Fecha de inscripción")),
      programName: t("Name of the program", "Nombre del programa"),
      programNameErrorLabel: t("Enter the name of the program.", "Escriba el nombre del programa."),
    },
    {
      ...dailyLog("MNTLY_ACT"),
      activitySelector: {
        activityHeader: t("Activity", "Actividad"),
        selectorOptions: sports.map(([value, english, spanish]) => ({ label: t(english, spanish), value })),
        selectorValue: t("Minutes", "Minutos"),
        selectorErrorLabel: t("Enter the number of minutes.", "Escriba el número de minutos."),
      },
      smartRewardsActivity: t("Active Minutes", "Minutos activos"),
      smartRewardsTitle: t("Log your active minutes", "Registre sus minutos activos"),
    },
    {
      ...dailyLog("SLEEP"),
      activityHours: t("Hours of sleep", "Horas de sueño"),
      errorHoursLabel: t("Enter the number of hours.", "Escriba el número de horas."),
    },
    {
      ...dailyLog("NUTRITION"),
      activityCalories: t("Calories", "Calorías"),
      errorCaloriesLabel: t("Enter the number of calories.", "Escriba el número de calorías."),
    },
  ];
}

/**
 * Built once, when the module loads, and outside localized, so both languages share the same tags.
 */
const englishNames = rewardActivities(inEnglish);

export const selfReportingContent = localized((t) => ({
  activities: forms(t),
  tags: tagged.map((code) => ({ code, tag: englishNames[code].title })),
  footer: t(
    "By sending this form, I confirm that it is true.",
    "Al enviar este formulario, confirmo que los datos son ciertos.",
  ),
  submitBtn: t("Submit", "Enviar"),
  selectDate: t("Select Date", "Elegir fecha"),
  select: t("Select", "Elija:"),
  reportSuccess: t("Thank you. We got your report.", "Gracias. Recibimos su reporte."),
  datePlaceHolder: t("MM/DD/YYYY", "MM/DD/AAAA"),
}));
