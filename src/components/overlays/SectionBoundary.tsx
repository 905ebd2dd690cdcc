import type { ReactNode } from "react";

import { LoadFailure } from "../lists/LoadFailure";
import { ErrorBoundary } from "./ErrorBoundary";

/** Around a part that its screen can do without: when it can't be drawn it goes alone, and offers another try. */
export const SectionBoundary = ({ children, subject }: { children?: ReactNode; subject?: unknown }) => (
  <ErrorBoundary subject={subject} fallback={(breakage) => <LoadFailure {...breakage} />}>
    {children}
  </ErrorBoundary>
);
