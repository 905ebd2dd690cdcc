import type { ComponentProps } from "react";

import { LoadFailure, LoadingOrFailure } from "@/components";

type Props = ComponentProps<typeof LoadFailure> & { isScreen: boolean };

/** Says why a place isn't shown: in the middle of its page, and at the top of its sheet, which may stand low. */
export const PlaceFailure = ({ isScreen, ...props }: Props) =>
  isScreen ? <LoadingOrFailure {...props} /> : <LoadFailure {...props} />;
