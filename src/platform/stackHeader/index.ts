/** The systems' own headers keep their controls off the edges. */
export const headerEdges = {};
