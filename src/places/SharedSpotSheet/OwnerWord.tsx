/*
 * Shows the owner's picture with a speech bubble that depends on who is looking. Visitors see the
 * word once there is one; the owner sees it with an edit link, or a prompt to write it while there
 * is none. Both of the owner's ways lead to the same screen, and the edit link takes the present
 * word along as the text to start from.
 */
import { StyleSheet, View } from "react-native";

import { customSharedSpotEventCategories as events, sendClick } from "@/analytics";
import { Avatar, Button, Icon, Pressable, Typography } from "@/components";
import type { SharedSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { useUserStore } from "@/stores";

import { SpeechBubble } from "../sections/SpeechBubble";

/** What the owner says about the place, and the owner's way to say it. */
export const OwnerWord = ({ spot, isScreen }: { spot: SharedSpot; isScreen: boolean }) => {
  const { id: spotId, owner, ownerWord: word } = spot;
  const navigation = useScreenNavigation();
  const userId = useUserStore(({ user }) => user?.id);
  // The first check matters when nobody is logged in: without it, a missing user and a missing
  // owner would compare undefined with undefined and count as a match.
  const isOwner = userId !== undefined && owner?.id === userId;
  // Nothing shows without an owner, nor to a visitor while there is no word. Below this line an
  // empty word therefore means that the owner is looking, which is why the prompt needs no check
  // of its own.
  if (!owner || !(word || isOwner)) return null;

  // Starts a new word, so none is passed on. This press sends a click event; the edit link just
  // navigates.
  const begin = () => {
    navigation.navigate("SharedSpotOwnerWord", { spotId });
    const key = isScreen ? events.TOWNSPOT_DETAIL_INTRODUCE_BTN : events.MAP_TOWNSPOT_DETAIL_INTRODUCE_BTN;
    sendClick(key);
  };

  return (
    <View style={styles.row}>
      <Avatar url={owner.profileMedia?.bufferFullUrl} size={48} />
      <SpeechBubble style={styles.bubble}>
        {word ? (
          <>
            <Typography variant="BODY6" color="GRAY11">
              {word}
            </Typography>
            <View style={styles.signature}>
              <Typography variant="BODY8" color="GRAY6" numberOfLines={1} style={styles.nickname}>
                {`-${owner.nick}-`}
              </Typography>
              {isOwner && (
                <Pressable
                  hitSlop={14}
                  onPress={() => navigation.navigate("SharedSpotOwnerWord", { spotId, word })}
                  style={styles.edit}
                >
                  <Icon name="PENCIL" size={16} />
                  <Typography variant="BUTTON5" color="GRAY8">
                    수정하기
                  </Typography>
                </Pressable>
              )}
            </View>
          </>
        ) : (
          <View style={styles.prompt}>
            <Typography variant="BODY7" color="GRAY8" style={styles.nickname}>
              동네 스팟을 소개해 주세요
            </Typography>
            <Button size="H_26" label="소개글 작성" hitSlop={10} onPress={begin} />
          </View>
        )}
      </SpeechBubble>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 17, paddingHorizontal: 20, paddingBottom: 20 },
  bubble: { justifyContent: "center", minHeight: 48 },
  signature: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12, marginTop: 8 },
  nickname: { flexShrink: 1 },
  edit: { flexDirection: "row", alignItems: "center", gap: 4 },
  prompt: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
});
