/** Puts thousands separators into every run of digits of a number or a text; nothing for no value. */
export const formatCurrency = (value?: number | string | null): string =>
  value === undefined || value === null ? "" : String(value).replace(/\d(?=(\d{3})+(?!\d))/g, "$&,");
