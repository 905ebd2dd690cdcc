import { getCoordDistanceMeter, isInMultiPolygon } from "@/utils";

import { takenAreas } from "./takenAreas";

test("each place around close spots is covered once, and no place beyond them", () => {
  const radius = 210;
  const spots = [
    { id: 1, lat: 37.528, lng: 126.929 },
    { id: 2, lat: 37.5285, lng: 126.9301 },
    { id: 3, lat: 37.5272, lng: 126.9312 },
    // Two at one place.
    { id: 4, lat: 37.53, lng: 126.929 },
    { id: 5, lat: 37.53, lng: 126.929 },
    // Far from all others.
    { id: 6, lat: 37.54, lng: 126.95 },
  ];
  const outlines = takenAreas(spots, radius).map(({ points }) =>
    points.map(({ latitude, longitude }) => [longitude, latitude]),
  );

  const wrong = [];
  for (let latitude = 37.52; latitude < 37.545; latitude += 0.00031) {
    for (let longitude = 126.92; longitude < 126.955; longitude += 0.00037) {
      const place = { latitude, longitude };
      const nearest = Math.min(
        ...spots.map(({ lat, lng }) => getCoordDistanceMeter(place, { latitude: lat, longitude: lng })),
      );
      const covers = outlines.filter((outline) => isInMultiPolygon(place, [[outline]])).length;
      // The outline is a little flatter than a circle.
      if (Math.abs(nearest - radius) > 1 && covers !== Number(nearest < radius))
        wrong.push({ ...place, nearest, covers });
    }
  }
  expect(wrong).toEqual([]);
});
