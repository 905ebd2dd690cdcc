/*
 * Gives section headings one look; props spread last can override it.
 */
import { Typography, type TypographyProps } from "@/components";

export const SectionTitle = (props: TypographyProps) => (
  <Typography variant="H4_B" color="GRAY11" accessibilityRole="header" {...props} />
);
