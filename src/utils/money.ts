/** Puts thousands separators into every run of digits of a number or a text; nothing for no value. */
export const formatCurrency = (value?: number | string | null): string =>
  value === undefined || value === null || Number.isNaN(value)
    ? ""
    : String(value).replace(/\d(?=(\d{3})+(?!\d))/g, "$&,");

/** An amount with its unit, such as "1,000P"; without an amount there is no unit either. */
export const formatAmount = (value: number | string | null | undefined, unit: string): string => {
  const amount = formatCurrency(value);
  return amount && `${amount}${unit}`;
};
