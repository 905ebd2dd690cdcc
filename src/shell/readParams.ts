import { useRoute } from "@react-navigation/native";
import { useMemo } from "react";

import type { RouteRow } from "@/navigation/route";

type Kinds = Pick<RouteRow, "objects" | "texts" | "internal">;

export const isId = (name: string) => /^id$|Id$/.test(name);

const readParam = (name: string, value: unknown, { objects = [], texts = [] }: Kinds) => {
  if (objects.includes(name)) return typeof value === "object" || typeof value === "function" ? value : undefined;
  if (texts.includes(name)) return value === undefined ? undefined : String(value);
  if (!isId(name)) return value;
  const id = typeof value === "string" && value ? Number(value) : value;
  return Number.isFinite(id) ? id : undefined;
};

/**
 * What a screen is given of what its route was opened with. Links, pushes and banners name screens too, and what they
 * carry in the place of an object or an id would break it: that never arrives.
 */
export const readParams = (params: object, kinds: Kinds): Record<string, unknown> => {
  const dropped = "isFromOutside" in params ? kinds.internal : undefined;
  const given = Object.entries(params).filter(([name]) => !dropped?.includes(name));
  return Object.fromEntries(given.map(([name, value]) => [name, readParam(name, value, kinds)]));
};

/** The route of the calling screen with what that can use of its parameters. */
export const useReadRoute = (kinds: Kinds) => {
  const route = useRoute();
  return useMemo(() => ({ ...route, params: readParams(route.params ?? {}, kinds) }), [route, kinds]);
};
