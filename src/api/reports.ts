/** Why something is reported: the chosen reason's own text, and the user's words if there are any. */
export type Report = { id: number; reason: string; reasonDetail?: string };
