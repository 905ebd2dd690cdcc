/** Only a browser's page has a style of its own. */
export {};
