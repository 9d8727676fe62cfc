/*
 * Assembles the content of a cancer resources screen through localized, which supplies the
 * translator t. The callback writes the introduction, the basics and the tips itself, and passes t
 * on to infoList for the sections of links and to cancerMenu for the list of cancer types. Most
 * addresses are made by libraryLinks from a serial number, often the position of a title in its
 * list, so the order of the titles decides where they lead. The various address forms are mixed on
 * purpose of coverage: a reader of this content meets each of them.
 */
import { localized, type Translate } from "../localized";
import { cancerMenu } from "./cancerMenu";
import { libraryLinks, topicPaths } from "./libraryLinks";

/**
 * For links that open a plain address. The toolkit entry below is written out instead, because it
 * needs the type "sso" and a fileIcon.
 */
const link = (title: string, url: string) => ({ title, ssoType: "static-link", url });

/**
 * Titles are translated first and numbered afterwards, so a title has the same address in both
 * languages. Surgery gets nci serial 100 and Clinical trials 105; adding a title in the middle
 * moves the ones after it to other pages. The four risk links take article serials 200 to 203 and
 * the family history link has 204 written out, so a fifth title in that list would land on the
 * same page. Serials here stay clear of those in cancerMenu, which run below 100. A detail may
 * lack a title, a description or both, so neither can be relied on.
 */
const infoList = (t: Translate) => [
  {
    sectionTitle: t("Treatment", "Tratamiento"),
    details: [
      {
        description: t(
          "Most people get more than one kind of treatment.",
          "La mayoría de las personas recibe más de un tipo de tratamiento.",
        ),
        links: [
          t("Surgery", "Cirugía"),
          t("Chemotherapy", "Quimioterapia"),
          t("Radiation", "Radiación"),
          t("Immunotherapy", "Inmunoterapia"),
          t("Hormone therapy", "Terapia hormonal"),
          t("Clinical trials", "Estudios clínicos"),
        ].map((title, index) => link(title, libraryLinks.withHeader(topicPaths.nci(100 + index)))),
      },
      {
        description: `\n${t("Side effects can be eased. Tell your care team about them.", "Los efectos secundarios se pueden aliviar. Hable de ellos con su equipo médico.")}`,
        links: [
          ...[
            t("Nausea", "Náuseas"),
            t("Tiredness", "Cansancio"),
            t("Hair loss", "Caída del cabello"),
            t("Mouth sores", "Llagas en la boca"),
          ].map((title, index) => link(title, libraryLinks.withAnchor(index))),
          ...[
            t("Pain", "Dolor"),
            t("Trouble sleeping", "Problemas para dormir"),
            t("Loss of appetite", "Falta de apetito"),
          ].map((title, index) => link(title, libraryLinks.withHeader(topicPaths.actionSet(index)))),
        ],
      },
    ],
  },
  {
    sectionTitle: t("Lower your risk", "Reduzca su riesgo"),
    details: [
      {
        links: [
          ...[
            t("Quit tobacco", "Deje el tabaco"),
            t("Protect your skin", "Proteja su piel"),
            t("Eat well and move", "Coma bien y muévase"),
            t("Get screened", "Hágase las pruebas"),
          ].map((title, index) => link(title, libraryLinks.articleWithStart(200 + index))),
          link(
            t("Know your family history", "Conozca su historia familiar"),
            libraryLinks.articleWithStart(204, "StartID"),
          ),
        ],
      },
    ],
  },
  {
    sectionTitle: t("Living with cancer", "Vivir con cáncer"),
    details: [
      {
        title: t("For you", "Para usted"),
        description: t(
          "Our Cancer Toolkit helps you keep track of visits, medicines and questions.",
          "Nuestra Guía del cáncer le ayuda a organizar citas, medicamentos y preguntas.",
        ),
        links: [
          {
            title: t("Cancer Toolkit (480 KB)", "Guía del cáncer (480 KB)"),
            ssoType: "sso",
            url: "{secure_host}/docs/10001TOOLKITS.pdf",
            fileIcon: "pdf",
          },
          link(t("Coping with your feelings", "Cómo manejar sus emociones"), libraryLinks.short(topicPaths.special(1))),
        ],
      },
      {
        title: t("For caregivers", "Para cuidadores"),
        description: t(
          "Caring for someone is hard work. You deserve support, too.",
          "Cuidar a alguien es mucho trabajo. Usted también merece apoyo.",
        ),
        links: [
          link(t("Help for caregivers", "Ayuda para cuidadores"), "https://caregivers.example.org/resources/cancer"),
        ],
      },
    ],
  },
  {
    sectionTitle: t("More support", "Más apoyo"),
    details: [
      {
        description: t(
          "These groups and guides help with rides, lodging and life after treatment.",
          "Estos grupos y guías ayudan con transporte, alojamiento y la vida después del tratamiento.",
        ),
        links: [
          link(t("Find a support group", "Busque un grupo de apoyo"), "https://groups.example.org/"),
          link(t("Rides and lodging", "Transporte y alojamiento"), "https://rides.example.org/"),
          link(
            t("Life after treatment", "La vida después del tratamiento"),
            libraryLinks.withHeader(topicPaths.special(2)),
          ),
          link(t("Comfort care", "Cuidados paliativos"), libraryLinks.short(topicPaths.special(3))),
        ],
      },
    ],
  },
];

export const cancerContent = localized((t) => {
  // Kept in a constant because it is used twice below, as a string and as the only element of a
  // list. The blank line inside it separates two paragraphs within one string.
  const introduction = t(
    "Hearing the word cancer can turn your life upside down. You may have many questions, and it can be hard to know which answers you can trust.\n\nHere you will find clear facts about tests and treatments, and people who are ready to help you and your family at each step. You do not have to go through it alone.",
    "Oír la palabra cáncer puede cambiarle la vida. Quizás tenga muchas preguntas y no sepa en qué respuestas confiar.\n\nAquí encontrará información clara sobre pruebas y tratamientos, y personas dispuestas a ayudarle a usted y a su familia en cada paso. No tiene que pasar por esto a solas.",
  );
  // The two articles on the basics use serials 300 and 301, outside the ranges of infoList and the
  // menu; 300 is written in hexadecimal, so its page name ends in 12c. In moreTips, "tag:1" in the
  // description refers to the entry of tagLinks whose tag is "1". The two must be changed
  // together, and the mark must survive in both translations. The first tip has no tagLinks at
  // all, so that member is optional.
  return {
    programId: "CAN",
    screenTitle: t("Program Detail", "Detalle del programa"),
    title: t("Cancer Resources", "Recursos sobre el cáncer"),
    img: "can.png",
    descriptions: introduction,
    details: [{ title: t("We are here for you", "Estamos con usted"), description: [introduction] }],
    comprehensionDetails: {
      title: t("What is cancer?", "¿Qué es el cáncer?"),
      description: t("Start with the basics.", "Empiece por lo básico."),
      links: [
        link(t("How Cancer Starts", "Cómo empieza el cáncer"), libraryLinks.article(300)),
        link(t("What the Stages Mean", "Qué significan las etapas"), libraryLinks.article(301)),
      ],
    },
    cancerMenu: cancerMenu(t),
    infoList: infoList(t),
    moreTips: [
      {
        header: t("Bring someone along", "Vaya con alguien"),
        details: [
          {
            description: t(
              "A friend can take notes and ask what you forget to ask.",
              "Una persona de confianza puede tomar notas y preguntar lo que a usted se le olvide.",
            ),
          },
        ],
      },
      {
        header: t("Choose good care", "Elija una buena atención"),
        details: [
          {
            description: t(
              "tag:1 lists the centers in our Cancer Care Quality Program.",
              "tag:1 muestra los centros de nuestro Programa de Calidad en Cáncer.",
            ),
            tagLinks: [
              {
                tag: "1",
                text: t("Our cancer site", "Nuestro sitio sobre el cáncer"),
                linkData: { ssoType: "static-link", url: "https://cancer.example.org/" },
              },
            ],
          },
        ],
      },
    ],
  };
});
