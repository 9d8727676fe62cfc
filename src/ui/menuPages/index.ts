export { MenuPages } from "./MenuPages";
export { MenuPagesStyle, type MenuPagesStyleSchema } from "./MenuPages.style";
export { defaultProps, type MenuPagesItem, MenuPagesView, type Props } from "./MenuPagesView";
export { MenuSectionHeader } from "./MenuSectionHeader";
