import type { ReactNode } from "react";

/** Browsers make the page smaller by themselves. */
export const KeyboardRoom = ({ children }: { children: ReactNode }) => children;
