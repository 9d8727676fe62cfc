import { BankAccountType } from "../../../types";

// The `invalid…` tests let an empty value pass, so that a form can tell "missing" from "wrong": ask both.

type Text = string | null | undefined;

export const isAccountNumberEmpty = (text: Text) => !text;

export const invalidAccountNumberLength = (text: Text) => (text ? text.length < 4 || text.length > 20 : false);

export const invalidBankAccountType = (type: Text) =>
  Boolean(type) && type !== BankAccountType.CHECKING_ACCOUNT && type !== BankAccountType.SAVINGS_ACCOUNT;

export const isRoutingNumberEmpty = (text: Text) => !text;

export const invalidRoutingNumberLength = (text: Text) => (text ? text.length !== 9 : false);
