export interface User {
  /** Shown as it comes. */
  dateOfBirth?: string;
  firstName?: string | null;
  /** Stands for the whole family: an icon in place of initials. */
  isFamily?: boolean;
  lastName?: string | null;
  userId: string | number;
}

export const getInitials = ({ firstName, lastName }: User) =>
  [firstName, lastName].map((name) => [...(name ?? "")][0]?.toUpperCase() ?? "").join("");

export const getFullName = ({ firstName, lastName }: User) => `${firstName ?? ""} ${lastName ?? ""}`;

export function getSelectedUserName(selectedUserId?: User["userId"], userList?: User[]): string {
  const user = userList?.find(({ userId }) => userId === selectedUserId);
  return user ? getFullName(user) : "";
}
