import { type ComponentProps } from "react";
import { StyleSheet } from "react-native";

import { Loading } from "../primitives/Loading";
import { LoadFailure } from "./LoadFailure";

/** Stands where something will be: once it is known why it doesn't come, `failure`, with another try. */
export const LoadingOrFailure = ({ style, ...props }: ComponentProps<typeof LoadFailure>) =>
  props.failure ? <LoadFailure {...props} style={[styles.room, style]} /> : <Loading style={style} />;

const styles = StyleSheet.create({ room: { flexGrow: 1, justifyContent: "center" } });
