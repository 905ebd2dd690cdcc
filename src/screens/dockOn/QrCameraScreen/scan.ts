import type { PmCompany } from "@/constants";

/** What a code says of a kickboard; `pmId` is empty where it names none. */
type ScannedCode = { pmId: string; company: PmCompany | null };

/** One mission's way from a scanned code to its first screen. Done when the next code may be read. */
export type Scan = (code: ScannedCode) => Promise<void>;
