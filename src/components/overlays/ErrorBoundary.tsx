import { Component, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { AppError } from "@/api/AppError";
import { colors, strings } from "@/constants";
import { forgetFailures } from "@/query";

import { Button } from "../primitives/Button";
import { SafeAreaView } from "../primitives/SafeAreaView";
import { Skeleton } from "../primitives/Skeleton";
import { Typography } from "../primitives/Typography";
import { Dialog } from "./Dialog";

type Props = { children?: ReactNode; fallback?: ReactNode };
type State = { isError: boolean; message?: string };

const messageOf = (error: unknown) => {
  if (error instanceof AppError) return `${error.errorCode ? `[${error.errorCode}]` : ""} ${error.message}`;
  return error instanceof Error ? error.message : undefined;
};

/** Takes the whole app's place when drawing it has failed, until the user asks for another try. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { isError: false };

  static getDerivedStateFromError(error: unknown): State {
    return { isError: true, message: messageOf(error) };
  }

  onErrorNext = () => {
    forgetFailures();
    this.setState({ isError: false, message: undefined });
  };

  override render() {
    const { children, fallback } = this.props;
    const { isError, message } = this.state;
    if (!isError) return children;
    if (fallback) return fallback;
    return (
      <SafeAreaView backgroundColor={colors.WHITE}>
        <View style={styles.page}>
          <Skeleton height="40%" />
          <Skeleton height={120} />
          <Skeleton height={16} />
          <Skeleton height={16} />
          <Skeleton height={16} width="60%" />
        </View>
        <Dialog style={styles.box}>
          <Typography variant="H5_B" color="GRAY11">
            {strings.UNKNOWN_ERROR_OCCURRED}
          </Typography>
          {!!message && (
            <Typography variant="BODY6" color="GRAY8" mt={8}>
              {message}
            </Typography>
          )}
          <Button style={styles.retry} onPress={this.onErrorNext} label={strings.SUBMIT} />
        </Dialog>
      </SafeAreaView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 20, gap: 12 },
  box: { padding: 20, paddingTop: 28 },
  retry: { marginTop: 24 },
});
