import type { Place } from "../../world/places/place";

export const placeFields = (place: Place) => ({
  id: place.id,
  name: place.name,
  lat: place.lat,
  lng: place.lng,
  street: place.street,
  zibun: place.zibun,
  regionDepth1: place.regionDepth1,
  regionDepth2: place.regionDepth2,
  regionDepth3: place.regionDepth3,
  detail: place.detail ?? null,
  createdAt: place.createdAt,
  deletedAt: place.deletedAt,
});
