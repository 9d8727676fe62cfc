/** In place of an answer, a web page means that a proxy has replied: the gateway may never have seen the request. */
export const isWebPage = (body = "") => /^\s*<(!doctype html|html)/i.test(body);
