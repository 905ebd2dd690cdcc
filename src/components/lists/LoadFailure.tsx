import { useEffect } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { AppError } from "@/api/AppError";
import { strings } from "@/constants";
import { useEvent } from "@/platform/useEvent";
import { useBottomSheetModalStore } from "@/stores/bottomSheetModalStore";
import { useUserStore } from "@/stores/userStore";

import { Button } from "../primitives/Button";
import { Typography } from "../primitives/Typography";

type Props = {
  /** Tells what helps: signing in, another try, or nothing where the service says that it is gone. */
  failure: unknown;
  onRetry: () => unknown;
  style?: StyleProp<ViewStyle>;
};

/** Stands where something would be, had the service answered. */
export const LoadFailure = ({ failure, onRetry, style }: Props) => {
  const { statusCode, message } = AppError.from(failure);
  if (statusCode === 401) return <SignInFirst onSignedIn={onRetry} style={style} />;
  const isGone = statusCode === 404;
  return (
    <View style={[styles.block, style]}>
      <Typography variant="BODY6" color="GRAY8" textAlign="center">
        {isGone ? message : "불러오지 못했어요.\n연결을 확인하고 다시 시도해 주세요."}
      </Typography>
      {!isGone && <Button type="outline-purple" size="H_48" label="다시 시도" onPress={onRetry} />}
    </View>
  );
};

/** For a guest whom a link has led to something that everybody has of their own. */
const SignInFirst = ({ onSignedIn, style }: { onSignedIn: () => unknown; style: StyleProp<ViewStyle> }) => {
  const showSignInModal = useBottomSheetModalStore((state) => state.showSignInModal);
  const retry = useEvent(onSignedIn);
  useEffect(() => useUserStore.subscribe(({ user }, last) => void (user && !last.user && retry())), [retry]);
  return (
    <View style={[styles.block, style]}>
      <Typography variant="BODY6" color="GRAY8" textAlign="center">
        {strings.SIGN_IN_TITLE}
      </Typography>
      <Button type="outline-purple" size="H_48" label="로그인하기" onPress={showSignInModal} />
    </View>
  );
};

const styles = StyleSheet.create({ block: { alignItems: "center", gap: 20, padding: 20 } });
