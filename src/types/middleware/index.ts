/** The gateway's own vocabulary. Names that the app's vocabulary has too are other types with other values. */
export * as MiddlewareTypes from "./vocabulary";
