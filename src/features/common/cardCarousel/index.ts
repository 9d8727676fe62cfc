export { CardCarousel } from "./CardCarousel";
