export { createImages, type Drawing, getPngByKey, type ImageOverrides, type Images } from "./createImages";
export { defaultImages } from "./defaultImages";
export { fixedImages } from "./png";
