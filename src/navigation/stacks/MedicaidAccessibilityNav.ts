/*
 * Builds the accessibility stack: a landing page and four documents, which `documentPages` makes
 * from route names and the keys of their texts.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { createStack } from "../tree/createNavigators";
import { documentPages } from "./documentPages";
import { titleHeader } from "./headers";
import { help } from "./screens/help";

export const MedicaidAccessibilityNav = (context: AppContextInterface) =>
  createStack({
    first: "AccessibilityCold",
    routes: {
      AccessibilityCold: help.Accessibility,
      ...documentPages({
        GeneralAccessibility: "accessibility.generalAccessibility",
        MobileAccessibility: "accessibility.mobileAccessibility",
        OtherAccessibility: "accessibility.otherAccessibility",
        PdfAccessibility: "accessibility.pdfAccessibility",
      }),
    },
    // No page is exempt, so a new route here also needs an entry in `titles`.
    header: (header) => titleHeader(header),
    titles: () => {
      const { navigator, title } = context.labels.accessibility;
      // The keys must equal the route names above, because a title is found by name; renaming a
      // route means changing both places.
      return {
        AccessibilityCold: navigator.accessibility,
        GeneralAccessibility: navigator.generalAccessibility,
        MobileAccessibility: navigator.mobileAccessibility,
        OtherAccessibility: navigator.otherAccessibility,
        // The navigator's own title is too long for the header.
        PdfAccessibility: title.pdfAccessibility,
      };
    },
  });
