/*
 * Draws a heading whose red asterisk is nested inside the title's own text, so it follows the last
 * word inline.
 */
import { Typography } from "../primitives/Typography";

type Props = { isRequired?: boolean; children: string };

/** Above a part of a form. */
export const SectionTitle = ({ isRequired = false, children }: Props) => (
  <Typography variant="H7_B" color="GRAY11" mb={12}>
    {children}
    {isRequired && (
      <Typography inherit color="RED5">
        {" *"}
      </Typography>
    )}
  </Typography>
);
