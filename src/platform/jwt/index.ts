import { jwtDecode } from "jwt-decode";

/** The claims of a token, whose signature is not checked; throws when the text is no token. */
export const decodeClaims = <Claims extends object>(token: string): Claims => jwtDecode<Claims>(token);
