import { type Art, ink, picture, place, solidSymbol, symbol, type SymbolName, tile } from "../kit";

/** A square picture of one thing that fills it. */
export const square = (size: number, art: Art) => picture(size, size, place(art, 0, 0, size));

/** A line symbol at the size of a text line; screens tint most of them. */
export const glyph = (name: SymbolName, color: string = ink.black, size = 24, stroke?: number) =>
  square(size, symbol(name, color, stroke));

export const solidGlyph = (name: SymbolName, color: string = ink.black, size = 24) =>
  square(size, solidSymbol(name, color));

/** A line symbol in white on a round tile. */
export const symbolTile = (name: SymbolName, color: string, onTile: string = ink.white): Art =>
  tile(color, symbol(name, onTile, 2.1), 0.64);
