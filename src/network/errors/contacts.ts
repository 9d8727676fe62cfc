/** Addresses and phone numbers of the brand that stand in error messages; settings of the build. */
const website = process.env.EXPO_PUBLIC_BRAND_WEBSITE ?? "https://www.example.com";

export const planLinks = [
  { text: "Medicare", action: `${website}/medicare` },
  { text: "MMP", action: `${website}/mmp` },
];

export const helpLine = process.env.EXPO_PUBLIC_HELP_LINE ?? "1-800-555-0100";

export const memberServices = [
  process.env.EXPO_PUBLIC_MEMBER_SERVICES ?? "1-800-555-0101",
  process.env.EXPO_PUBLIC_MEMBER_SERVICES_2 ?? "1-800-555-0102",
];
