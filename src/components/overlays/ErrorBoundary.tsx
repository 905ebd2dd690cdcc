import { Component, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { AppError } from "@/api/AppError";
import { colors, strings } from "@/constants";
import { readAllAnew } from "@/query";

import { Button } from "../primitives/Button";
import { SafeAreaView } from "../primitives/SafeAreaView";
import { Skeleton } from "../primitives/Skeleton";
import { Typography } from "../primitives/Typography";
import { Dialog } from "./Dialog";

type Breakage = { failure: unknown; onRetry: () => Promise<void> };

type Props = {
  children?: ReactNode;
  /** In the place of what can't be drawn. Without it that is the error screen of the whole app. */
  fallback?: ReactNode | ((breakage: Breakage) => ReactNode);
  /** What the children show: when it changes they are drawn again, since something else may be sound. */
  subject?: unknown;
};
type State = { isError: boolean; failure?: unknown };

const messageOf = (error: unknown) => {
  if (error instanceof AppError) return `${error.errorCode ? `[${error.errorCode}]` : ""} ${error.message}`;
  return error instanceof Error ? error.message : undefined;
};

/** Takes the place of its children when drawing them has failed, until the user asks for another try. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { isError: false };

  static getDerivedStateFromError(failure: unknown): State {
    return { isError: true, failure };
  }

  override componentDidUpdate({ subject }: Props) {
    if (this.state.isError && subject !== this.props.subject) this.drawAgain();
  }

  drawAgain = () => this.setState({ isError: false, failure: undefined });

  onErrorNext = async () => {
    const reading = readAllAnew();
    this.drawAgain();
    await reading;
    // An answer that another screen shows too is new only now, and it may have been the cause.
    if (this.state.isError) this.drawAgain();
  };

  override render() {
    const { children, fallback } = this.props;
    const { isError, failure } = this.state;
    if (!isError) return children;
    if (typeof fallback === "function") return fallback({ failure, onRetry: this.onErrorNext });
    if (fallback !== undefined) return fallback;
    const message = messageOf(failure);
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
