/**
 * Builds the URL path prefixes from one another, so changing a shorter one moves the longer ones
 * derived from it.
 */
export const TCP = "/member/secure/api/tcp";
/**
 * Without the const assertion a template string has the plain type string, and the literal path
 * would be lost to the types built on it.
 */
export const ENGAGE = `${TCP}/engage` as const;
/**
 * The braces have no dollar sign, so {mbrUid} stays in the string as a literal placeholder:
 * /member/secure/api/tcp/engage/member/{mbrUid}.
 */
export const MEMBER = `${ENGAGE}/member/{mbrUid}` as const;
export const MEMBER_V1 = `${ENGAGE}/v1/member/{mbrUid}` as const;
export const CLINICAL = "/fed/clinical/v1";
