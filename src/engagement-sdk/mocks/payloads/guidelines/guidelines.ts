/*
 * Assembles preventive care guidelines by gender and age range, plus one for pregnancy, in the
 * wording that `t` returns. `step` pairs a time with what is due then, and a schedule holds the
 * screening steps followed by the vaccine steps. `guidelines` joins the child and adult schedules
 * into one list per gender and matches them to `ageRanges` by position alone. The order and number
 * of schedules must therefore stay in line with that array.
 */
import type { Translate } from "../localized";
import { screenings, vaccines } from "./recommendations";

/**
 * The first three ranges belong to `childSchedules` and the last four to `adultSchedules`. A new
 * range needs a schedule at the same position, or the later guidelines get the wrong label. The
 * strings also become part of the guideline codes.
 */
export const ageRanges = ["0-2", "2-10", "11-18", "19-34", "35-49", "50-65", "65 Plus"];

const step = (when: string, ...todo: string[]) => ({ when, todo });
type Steps = ReturnType<typeof step>[];
/**
 * Both halves have the same type, so the compiler would not notice if they were swapped.
 */
type Schedule = [screenings: Steps, vaccines: Steps];

const timings = (t: Translate) => ({
  // The count is a string so that it can be a range such as "12-15". The wording is plural in both
  // languages, so it does not suit a count of one.
  months: (count: string) => t(`${count} months`, `${count} meses`),
  years: (count: string) => t(`${count} years`, `${count} años`),
  every: (count: string) => t(`Every ${count} years`, `Cada ${count} años`),
  birth: t("At birth", "Al nacer"),
  eachVisit: t("At each visit", "En cada consulta"),
  yearly: t("Every year", "Cada año"),
  once: t("Once", "Una vez"),
  asNeeded: t("As needed", "Según sea necesario"),
  ask: t("Confirm with your doctor", "Confirme con su médico"),
});

/** One schedule per age range up to 18. */
function childSchedules(t: Translate): Schedule[] {
  const [s, v, at] = [screenings(t), vaccines(t), timings(t)];
  // The shots repeated at 2, 4 and 6 months; hepatitis B is added separately because the step at 4
  // months leaves it out.
  const infantShots = [v.dtap, v.hib, v.polio, v.pneumo, v.rotavirus];
  return [
    [
      [
        step(at.birth, s.newborn, s.hearing, s.jaundice),
        step(at.eachVisit, s.growth, s.head),
        step(t("At Each Visit", "En cada consulta"), s.development, s.feeding),
        step(t("at each visit", "En cada consulta"), s.vision, s.safety),
        step(at.months("6-9"), s.teeth, s.fluoride),
        step(at.months("12"), s.lead, s.anemia, s.fluoride),
        step(at.months("18"), s.autism, s.fluoride),
        step(at.months("24"), s.autism, s.lead, s.teeth),
      ],
      [
        step(at.birth, v.hepB),
        step(at.months("2"), v.hepB, ...infantShots),
        step(at.months("4"), ...infantShots),
        step(at.months("6"), v.hepB, ...infantShots),
        step(at.months("12-15"), v.mmr, v.chickenpox, v.hib, v.pneumo),
        step(at.months("12-23"), v.hepA),
        step(at.months("15-18"), v.dtap),
        step(at.ask, v.flu, v.covid),
      ],
    ],
    [
      [step(at.yearly, s.growth, s.development, s.pressure, s.vision, s.teeth), step(at.asNeeded, s.hearing, s.lead)],
      [
        step(at.yearly, v.flu),
        step(at.years("4-6"), v.dtap, v.polio, v.mmr, v.chickenpox),
        step(at.years("9-10"), v.hpv),
        step(
          t("If a dose was missed", "Si faltó una dosis"),
          v.hepA,
          v.hepB,
          v.dtap,
          v.hib,
          v.polio,
          v.pneumo,
          v.mmr,
          v.chickenpox,
        ),
        step(at.ask, v.covid, v.meningo, v.pneumo),
      ],
    ],
    [
      [
        step(at.yearly, s.growth, s.pressure, s.mood, s.substances),
        step(at.asNeeded, s.vision, s.cholesterol, s.infections),
      ],
      [step(at.yearly, v.flu), step(at.years("11-12"), v.tdap, v.hpv, v.meningo), step(at.years("16"), v.meningo)],
    ],
  ];
}

/** One schedule per age range from 19 on. The blank recommendations are as the content server has them. */
function adultSchedules(t: Translate, isFemale: boolean): Schedule[] {
  const [s, v, at] = [screenings(t), vaccines(t), timings(t)];
  // The extra screenings go after the five common ones, whereas `asNeeded` puts its extras first.
  const checkup = (...more: string[]) => step(at.yearly, s.growth, s.pressure, s.mood, s.substances, s.habits, ...more);
  // The list ends with an empty string, so whoever displays these steps has to cope with a blank
  // entry.
  const asNeeded = (...more: string[]) => step(at.asNeeded, ...more, s.infections, s.tuberculosis, "");
  const bloodTests = step(at.once, s.hiv, s.hepatitis);
  const routine = [step(at.yearly, v.flu), step(at.every("10"), v.tdap)];
  // Used for both of the oldest ranges, which therefore share one array: changing it in place for
  // one would change the other.
  const olderShots = [...routine, step(t("Two doses", "Dos dosis"), v.shingles), step(at.once, v.pneumo)];

  // Both branches hold four entries, from 19-34 up to 65 Plus, and `vaccinesByAge` must have its
  // entries in the same order.
  const screeningsByAge = isFemale
    ? [
        [
          checkup(s.safety, s.familyPlanning),
          step(at.every("3"), s.cervix),
          bloodTests,
          asNeeded(s.cholesterol, s.diabetes, s.vision),
        ],
        [
          checkup(s.safety),
          step(at.every("2"), s.breast),
          step(at.every("3-5"), s.cervix, s.diabetes, s.cholesterol),
          asNeeded(s.colon, s.hepatitis),
        ],
        [
          checkup(s.safety),
          step(at.every("2"), s.breast),
          step(at.every("3-5"), s.cervix, s.diabetes, s.cholesterol),
          step(at.ask, s.colon, s.lung, s.bones),
          asNeeded(s.hiv, s.hepatitis),
        ],
        [
          checkup(s.falls, s.medicines, s.vision, s.hearing),
          step(at.every("2"), s.breast),
          step(at.ask, s.bones, s.colon, s.lung),
          asNeeded(s.cholesterol, s.diabetes, s.hepatitis),
        ],
      ]
    : [
        [checkup(), asNeeded(s.cholesterol, s.hiv, s.hepatitis)],
        [checkup(), step(at.every("3-5"), s.diabetes, s.cholesterol), asNeeded(s.colon, s.hepatitis)],
        [
          checkup(s.medicines),
          step(at.every("3-5"), s.diabetes, s.cholesterol),
          bloodTests,
          step(at.ask, s.colon, s.lung, s.prostate),
          asNeeded(s.vision),
        ],
        [
          checkup(s.falls, s.medicines, s.vision),
          step(at.once, s.aorta),
          step(at.ask, s.colon, s.lung, s.prostate),
          asNeeded(s.cholesterol, s.diabetes),
        ],
      ];
  // Gender matters only in the first entry, where men also get `v.meningo`; for women the empty
  // array adds nothing.
  const vaccinesByAge = [
    [...routine, step(at.ask, v.hpv, v.hepB, ...(isFemale ? [] : [v.meningo]))],
    [...routine, step(at.ask, v.hepB)],
    olderShots,
    olderShots,
  ];
  return screeningsByAge.map((steps, index) => [steps, vaccinesByAge[index]]);
}

function pregnancySchedule(t: Translate): Schedule {
  const [s, v, at] = [screenings(t), vaccines(t), timings(t)];
  const weeks = (count: string) => t(`Weeks ${count}`, `Semanas ${count}`);
  return [
    [
      step(t("First visit", "Primera consulta"), s.bloodType, s.anemia, s.hiv, s.hepatitis, s.urine),
      step(at.eachVisit, s.pressure, s.growth, s.mood),
      step(weeks("18-28"), s.ultrasound, s.diabetes),
      step(weeks("36-37"), s.strep),
    ],
    [step(at.ask, v.tdap, v.flu), step(t("Avoid", "Evitar"), v.mmr)],
  ];
}

/** One guideline per gender and age range, one for pregnancy, and two blank ones that no choice leads to. */
export function guidelines(t: Translate) {
  const guideline = (code: string, summary: string, [screeningSteps, vaccineSteps]: Schedule) => ({
    code,
    summary,
    sections: [
      { title: t("Screenings", "Pruebas de detección"), subSections: screeningSteps },
      { title: t("Vaccines", "Vacunas"), subSections: vaccineSteps },
    ],
  });
  // The code is made from the untranslated gender and the summary from the translated word. Index
  // 3 is the first adult schedule, so for women it gives the code "Female19-34" and, in Spanish,
  // the summary "Mujer 19-34".
  const byAge = (gender: "Male" | "Female", word: string) =>
    [...childSchedules(t), ...adultSchedules(t, gender === "Female")].map((schedule, index) =>
      guideline(gender + ageRanges[index], `${word} ${ageRanges[index]}`, schedule),
    );
  const blank = guideline("", "", [[], []]);
  // Reverses the array in place, so the blank guideline lists vaccines before screenings, and
  // readers should find a section by its title instead of its position. The list below holds this
  // same object twice.
  blank.sections.reverse();

  return [
    ...byAge("Male", t("Male", "Hombre")),
    ...byAge("Female", t("Female", "Mujer")),
    guideline("Pregnant", t("Pregnant", "Embarazo"), pregnancySchedule(t)),
    blank,
    blank,
  ];
}
