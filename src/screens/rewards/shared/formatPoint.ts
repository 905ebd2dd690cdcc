/*
 * Turns a number of points into display text; an undefined one counts as 0.
 */
import { strings } from "@/constants";
import { formatCurrency } from "@/utils";

export const formatPoint = (point = 0): string => formatCurrency(strings.TEMPLATE_POINT(point));
