/*
 * Wraps the shared Button in a Block, which makes it fade in after the parts of lower order.
 */
import { StyleSheet } from "react-native";

import { Button } from "@/components";

import { Block } from "./Block";

/**
 * `order` only times the entrance; the rest goes to Button.
 */
type Props = { order?: 1 | 2; label: string; disabled?: boolean; isLoading?: boolean; onPress: () => unknown };

/** At the end of a step: the way on. */
export const NextButton = ({ order = 1, ...props }: Props) => (
  <Block order={order} style={styles.block}>
    <Button {...props} />
  </Block>
);

const styles = StyleSheet.create({ block: { paddingTop: 12, paddingHorizontal: 20 } });
