// The drawing primitives. Every function gives a piece of SVG as text ("art"), so pieces are
// put together by writing them one after the other: the later one lies on top.

export type Art = string;

type Attributes = Record<string, string | number | undefined>;

const element = (tag: string, attributes: Attributes, content = "") => {
  const written = Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => ` ${name}="${typeof value === "number" ? Number(value.toFixed(3)) : value}"`)
    .join("");
  return `<${tag}${written}>${content}</${tag}>`;
};

export const circle = (cx: number, cy: number, r: number, fill: string): Art => element("circle", { cx, cy, r, fill });

export const ellipse = (cx: number, cy: number, rx: number, ry: number, fill: string): Art =>
  element("ellipse", { cx, cy, rx, ry, fill });

export const box = (x: number, y: number, width: number, height: number, radius: number, fill: string): Art =>
  element("rect", { x, y, width, height, rx: radius, fill });

export const shape = (d: string, fill: string): Art => element("path", { d, fill, "fill-rule": "evenodd" });

/** An open line with round ends. */
export const line = (d: string, color: string, width: number, dash?: string): Art =>
  element("path", {
    d,
    fill: "none",
    stroke: color,
    "stroke-width": width,
    "stroke-linecap": "round",
    "stroke-linejoin": "round",
    "stroke-dasharray": dash,
  });

/** A ring: a circle's outline. */
export const ring = (cx: number, cy: number, r: number, color: string, width: number): Art =>
  element("circle", { cx, cy, r, fill: "none", stroke: color, "stroke-width": width });

interface TextStyle {
  color: string;
  weight?: "bold" | "medium" | "regular";
  align?: "start" | "middle" | "end";
}

const weights = { regular: 400, medium: 500, bold: 700 };

/** One line of text; `y` is the middle of its capitals, `x` the point that `align` names. */
export const words = (x: number, y: number, size: number, content: string, style: TextStyle): Art =>
  element(
    "text",
    {
      x,
      y: y + size * 0.36,
      "font-family": "Spoqa Han Sans Neo",
      "font-size": size,
      "font-weight": weights[style.weight ?? "bold"],
      "text-anchor": style.align ?? "middle",
      fill: style.color,
    },
    content.replaceAll("&", "&amp;").replaceAll("<", "&lt;"),
  );

interface Placing {
  /** Degrees, clockwise, around the middle. */
  turn?: number;
  mirrored?: boolean;
  opacity?: number;
}

/** Puts art that is drawn in a 100 × 100 box into a square of `size` whose top left is at x, y. */
export const place = (art: Art, x: number, y: number, size: number, { turn, mirrored, opacity }: Placing = {}): Art =>
  element(
    "g",
    {
      transform:
        `translate(${x} ${y}) scale(${size / 100})` +
        (turn ? ` rotate(${turn} 50 50)` : "") +
        (mirrored ? " translate(100 0) scale(-1 1)" : ""),
      opacity,
    },
    art,
  );

export const move = (art: Art, x: number, y: number): Art => element("g", { transform: `translate(${x} ${y})` }, art);

export const faded = (art: Art, opacity: number): Art => element("g", { opacity }, art);

let cuts = 0;

/** Shows only what of `art` lies inside the outline `d`. */
export const cut = (art: Art, d: string): Art => {
  const id = `cut${cuts++}`;
  return `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="url(#${id})">${art}</g>`;
};

/** The same, and a little beyond: pieces that lie side by side then leave no hairline between them. */
export const cutWide = (art: Art, d: string, beyond: number): Art => {
  const id = `cut${cuts++}`;
  const outline = `<path d="${d}" fill="#FFFFFF" stroke="#FFFFFF" stroke-width="${2 * beyond}" stroke-linejoin="round"/>`;
  return `<mask id="${id}">${outline}</mask><g mask="url(#${id})">${art}</g>`;
};

/** The path of a rounded box, for `cut`. */
export const boxPath = (x: number, y: number, width: number, height: number, radius: number) =>
  `M${x + radius} ${y}h${width - 2 * radius}a${radius} ${radius} 0 0 1 ${radius} ${radius}v${height - 2 * radius}` +
  `a${radius} ${radius} 0 0 1 ${-radius} ${radius}h${2 * radius - width}a${radius} ${radius} 0 0 1 ${-radius} ${-radius}` +
  `v${2 * radius - height}a${radius} ${radius} 0 0 1 ${radius} ${-radius}z`;

/** The path of a circle, for `cut`. */
export const circlePath = (cx: number, cy: number, r: number) =>
  `M${cx - r} ${cy}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

/** The same art in light greys: the inactive half of a pair. */
export const greyed = (art: Art): Art =>
  art.replace(/#([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})\b/gi, (_, r: string, g: string, b: string) => {
    const light = 0.3 * parseInt(r, 16) + 0.59 * parseInt(g, 16) + 0.11 * parseInt(b, 16);
    const level = Math.round(136 + 116 * (light / 255) ** 1.5);
    const hex = (value: number) => Math.min(255, value).toString(16).padStart(2, "0");
    return `#${hex(level - 2)}${hex(level)}${hex(level + 3)}`;
  });
