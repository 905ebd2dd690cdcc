/*
 * Tells a page its content and whether it is on show.
 */
import type { ReactNode } from "react";

export type TabPageProps = { isShown: boolean; children: ReactNode };
