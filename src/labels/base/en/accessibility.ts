/**
 * English texts for the accessibility pages and the default spoken label of a drawer's close icon.
 * `navigator` and `title` have separate entries, so wording can differ: the PDF page has a longer
 * name in the first.
 */
export const accessibility = {
  drawer: {
    closeIconDefault: "Close Drawer",
  },
  navigator: {
    accessibility: "Accessibility",
    generalAccessibility: "General Accessibility",
    mobileAccessibility: "Mobile Accessibility",
    otherAccessibility: "Other Formats",
    pdfAccessibility: "PDF (Portable Document Format) Accessibility",
  },
  subtitle: "Learn how we make our app and our information easy to use for everyone.",
  title: {
    accessibility: "Accessibility",
    pdfAccessibility: "PDF Accessibility",
  },
};
