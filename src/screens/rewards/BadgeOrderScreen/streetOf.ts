import type { AddressRow } from "@/api";

/** Where a parcel goes: by the lot's number where no road address exists. */
export const streetOf = ({ street, zibun }: AddressRow): string => street || zibun || "";
