/**
 * Insets the header's controls by 12 at both sides and passes the title's font through unchanged.
 */
export const headerEdges = {
  headerLeftContainerStyle: { paddingLeft: 12 },
  headerRightContainerStyle: { paddingRight: 12 },
};

export const headerTitle = ({ fontFamily, fontSize }: { fontFamily: string; fontSize: number }) => ({
  fontFamily,
  fontSize,
});
