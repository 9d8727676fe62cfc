/** How the forms that find a member treat the member id: its length varies by state, and it may hold letters. */
export const memberIdRules = {
  isMemberIdAlphaNumeric: true,
  memberIdValidator: (memberId: string) => memberId.length >= 1 && memberId.length <= 12,
};
