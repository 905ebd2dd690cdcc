const NO_SCRIPTS = `<meta http-equiv="Content-Security-Policy" content="script-src 'none'">`;

/** Texts from the service show, but never run; the pages they frame, such as videos, keep their own scripts. */
export const withoutScripts = (html: string) => html.replace(/^\s*(<!doctype[^>]*>)?/i, (start) => start + NO_SCRIPTS);
