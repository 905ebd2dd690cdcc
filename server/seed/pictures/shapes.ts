/** Whole turns of `tone` give the same colour. */
export const color = (tone: number, saturation = 55, lightness = 60) =>
  `hsl(${tone % 360} ${saturation}% ${lightness}%)`;
/**
 * `x` and `y` are the upper left corner here, but the middle in `dot` and `oval`.
 */
export const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
export const dot = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
/**
 * `width` and `height` are radii, half of what is seen: 152 around 400 spans 248 to 552.
 */
export const oval = (x: number, y: number, width: number, height: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${height}" fill="${fill}"/>`;
export const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;
export const line = (path: string, stroke: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * Joins without a separator, as an array put into a string would bring commas. An empty list draws
 * nothing.
 */
export const each = <Item>(items: readonly Item[], draw: (item: Item, index: number) => string) =>
  items.map(draw).join("");
