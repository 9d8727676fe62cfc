/**
 * Closes the servers that setup started; without `closeAppServer`, which setup assigns last, it
 * does nothing.
 */
export default () => globalThis.closeAppServer?.();
