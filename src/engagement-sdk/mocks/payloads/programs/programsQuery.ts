/*
 * Wraps the display programs and two vendor programs in the nesting of a GraphQL answer,
 * `data.programs.programsResponse`.
 */
import { displayPrograms } from "./displayPrograms";

/**
 * The two entries differ in shape on purpose of coverage: the "sso" one has contacts and an
 * `image.hash`, the "redirect" one has a `link`, no contacts and an `image.url`. Code that reads
 * them has to accept either image key and an empty contact list.
 */
const vendorPrograms = [
  {
    vendorName: "Steady Steps",
    title: "Steady Steps",
    description: "Home exercises for better balance, with a coach to call.",
    hyperlink_text: "Visit Steady Steps",
    type: "sso",
    link: "",
    email: "hello@steadysteps.example.org",
    contact: [
      {
        phone_num: "5555555555",
        hours_of_operation: [{ days: "Monday-Sunday", opens: "08 AM- 05 PM (EST)", closes: "" }],
      },
      { phone_num: "2222222222", hours_of_operation: [{ days: "Saturday - Sunday", opens: "00 AM", closes: "01 AM" }] },
    ],
    image: { hash: "/uploads/steady_steps.png" },
  },
  {
    vendorName: "EAP",
    title: "Employee Assistance Program",
    description: "Private help with work, family and money matters.",
    hyperlink_text: "",
    type: "redirect",
    link: "https://assistance.example.org/pwfresult.php?company_username=sample&company_password=madeup&id_eap=4321&id_language=000001",
    email: "",
    contact: [],
    image: { url: "/uploads/eap.png" },
  },
];

/** The answer to the GraphQL query `programs`. */
export const programsQuery = { data: { programs: { programsResponse: { displayPrograms, vendorPrograms } } } };
