export { BrandedHeader } from "./BrandedHeader";
export { type BrandedHeaderStyleSchema, defaultStyle } from "./BrandedHeader.style";
export { BrandedHeaderView, defaultProps, type ViewProps } from "./BrandedHeaderView";
