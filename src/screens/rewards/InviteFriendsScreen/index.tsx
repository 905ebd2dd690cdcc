/*
 * Loads the user's invite code and offers two ways to pass it on: a press on the code copies it,
 * and the button sends it by KakaoTalk. Both fall back to retry when loading has failed, so the
 * screen needs no separate error view. A retry only fetches the code; the user presses again to
 * copy or send it.
 */
import { Image, ScrollView, StyleSheet, View } from "react-native";

import { requestFetchInviteCode } from "@/api";
import { images } from "@/assets";
import { BottomBar, Button, Icon, Pressable, SafeAreaView, Typography } from "@/components";
import { colors, radii } from "@/constants";
import { useDialog } from "@/hooks";
import { copyText } from "@/platform/clipboard";
import { useServerQuery } from "@/query";
import { useSnackBarStore } from "@/stores";

import { inviteByKakaoTalk } from "./inviteByKakaoTalk";

/** The user's code for friends who sign up, to be copied or sent. */
export default function InviteFriendsScreen() {
  const { alert, tellFailure } = useDialog();
  const {
    data: inviteCode,
    isFetching,
    isError,
    refetch,
  } = useServerQuery({
    key: "/customers/me/invite-code",
    queryFn: requestFetchInviteCode,
  });
  // A code already at hand outweighs a failed refetch and stays usable. While a fetch runs this is
  // false, so the retry label disappears until the result is in.
  const hasFailed = isError && !isFetching && !inviteCode;

  const retry = async () => {
    // The failure is read from the result, so it is told only for a retry the user asked for, not
    // for the first load.
    const { error } = await refetch();
    if (error) tellFailure(error);
  };
  const copy = async () => {
    if (hasFailed) return retry();
    // Reached when there is no code but no failure either, for example while the first load is
    // still running.
    if (!inviteCode) return void alert("Error", "초대코드 복사에 실패했습니다.");
    // The snack bar below waits for this, so it never announces a copy that threw.
    await copyText(inviteCode);
    useSnackBarStore.getState().show({ label: "친구초대 코드가 복사되었어요", position: "top" });
  };
  const invite = async () => {
    if (!inviteCode) return retry();
    try {
      await inviteByKakaoTalk(inviteCode);
    } catch (failure) {
      // Anything can be thrown, so a value that isn't an Error is wrapped: a thrown "x" gives the
      // title "Error" and the message "x".
      const { name, message } = failure instanceof Error ? failure : new Error(String(failure));
      void alert(name, message);
    }
  };

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.contents}>
        <View style={styles.top}>
          <Typography variant="H6_M" color="GRAY8" textAlign="center">
            초대하는 만큼 포인트가 쌓인다!
          </Typography>
          <Typography variant="H3_B" color="GRAY11" textAlign="center" accessibilityRole="header" mt={4}>
            친구와 사이좋게 1,000P 씩 받기
          </Typography>
          <Pressable
            opacity={0.5}
            hitSlop={0}
            onPress={copy}
            accessibilityHint={hasFailed ? undefined : "복사"}
            style={styles.code}
          >
            <Typography variant="H7_M" color="GRAY8">
              내 친구코드
            </Typography>
            <View style={styles.copy}>
              <Typography variant="H6_B" color="GRAY11" underline>
                {hasFailed ? "다시 시도" : inviteCode}
              </Typography>
              {!hasFailed && <Icon name="COPY" size={20} />}
            </View>
          </Pressable>
        </View>
        <Image source={images.INVITE_FRIENDS} style={styles.picture} />
      </ScrollView>
      <BottomBar>
        <Button label="카카오톡으로 초대하기" disabled={isFetching} onPress={invite} />
      </BottomBar>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  contents: { paddingTop: 16, paddingBottom: 20 },
  top: { paddingHorizontal: 20 },
  code: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 56,
    marginTop: 24,
    paddingHorizontal: 20,
    borderRadius: radii.sm,
    backgroundColor: colors.GRAY1,
  },
  copy: { flexDirection: "row", alignItems: "center", gap: 6 },
  picture: { width: "100%", height: "auto", aspectRatio: 1, marginTop: 16 },
});
