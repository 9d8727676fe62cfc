export { StaticContent, type StaticContentProps, type StaticContentState, sendEmail } from "./StaticContent";
