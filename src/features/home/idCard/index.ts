export { ViewIdCard } from "./ViewIdCard";
