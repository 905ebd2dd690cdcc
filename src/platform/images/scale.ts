/** How much a picture shrinks to fit into the bounds. */
export const fittingScale = (
  { width, height }: { width: number; height: number },
  { maxWidth, maxHeight }: { maxWidth: number; maxHeight: number },
) => Math.min(1, maxWidth / width, maxHeight / height);
