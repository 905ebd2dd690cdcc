import { Text, type TextProps } from "react-native";

/** A page without a title has no heading, where the library would leave an empty one. */
const Title = ({ children, style }: TextProps) =>
  children ? (
    <Text role="heading" aria-level={1} numberOfLines={1} style={style}>
      {children}
    </Text>
  ) : null;

export const headerHeight: number = 64;

export const headerEdges = {
  headerLeftContainerStyle: { paddingLeft: 12 },
  headerRightContainerStyle: { paddingRight: 12 },
  headerTitle: Title,
};

export const headerTitle = ({ fontFamily, fontSize }: { fontFamily: string; fontSize: number }) => ({
  fontFamily,
  fontSize,
});
