/**
 * The browser's map needs no key: without tiles it draws a grid.
 */
export const isMapAvailable = () => true;
