/*
 * Draws one store review with its heading, photos, text and the owner's reply. Whether the store
 * is closed governs the heading: it greys the name and date, turns a press on the name into an
 * alert, and replaces the menu with a delete button. The component only reports presses on the
 * menu and on delete; its parent does the work.
 */
import { StyleSheet, View } from "react-native";

import { Button, Icon, IconButton, Pressable, ReadMoreTypography, Typography } from "@/components";
import { useAsOfNow, useDialog } from "@/hooks";
import { StoreSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { OwnerReply } from "@/places/sections/OwnerReply";
import { PhotoPager } from "@/places/sections/PhotoPager";
import { useUserStore } from "@/stores";
import { getRecentTimeOrDate } from "@/utils";

type Props = { review: StoreSpot.Comment; onPressMore: () => void; onPressDelete: () => void };

/** A review under the name of its store. Where that has closed, it can only be taken away. */
export const Review = ({ review, onPressMore, onPressDelete }: Props) => {
  const { store, createdAt, images, body, author } = review;
  const writtenAt = useAsOfNow(() => getRecentTimeOrDate(createdAt, 29));
  const navigation = useScreenNavigation();
  const { alert } = useDialog();
  // The check for a user comes first because nobody may be signed in; reading the id would then
  // throw.
  const isMine = useUserStore(({ user }) => !!user && author?.id === user.id);
  // Either sign is enough: a deletion date or the INACTIVATED status. A review without a store
  // counts as open, so it keeps its menu but has no name to press.
  const isClosed =
    !!store && (!!store.deletedAt || store.operationalStatus === StoreSpot.OperationalStatus.INACTIVATED);
  // The closed case is tested first because a closed store is still present in the review and
  // would otherwise be navigated to.
  const openStore = () => {
    if (isClosed) void alert("운영이 중지된 매장입니다");
    else if (store) navigation.navigate("StoreSpot", { id: store.id });
  };
  // The delete button of a closed store doesn't look at isMine, whereas the menu of an open one
  // does. A list that includes other people's reviews would therefore show them the button too.
  return (
    <>
      <View style={styles.heading}>
        <View style={styles.store}>
          {store && (
            <Pressable hitSlop={12} onPress={openStore} style={styles.name}>
              <Typography variant="H7_B" color={isClosed ? "GRAY5" : "GRAY11"} numberOfLines={1} style={styles.text}>
                {store.name}
              </Typography>
              <Icon name="CHEVRON_RIGHT" size={20} color={isClosed ? "GRAY5" : undefined} />
            </Pressable>
          )}
          <Typography variant="BODY8" color={isClosed ? "GRAY4" : "GRAY8"} mt={2}>
            {writtenAt}
          </Typography>
        </View>
        {isClosed ? (
          <Button size="H_26" type="solid-light-gray" hitSlop={10} label="삭제하기" onPress={onPressDelete} />
        ) : (
          isMine && <IconButton name="MORE" label="더보기 메뉴" onPress={onPressMore} />
        )}
      </View>
      {images.length > 0 && <PhotoPager medias={images} aspectRatio={295 / 180} />}
      {!!body && (
        <ReadMoreTypography variant="BODY6" color="GRAY11">
          {body}
        </ReadMoreTypography>
      )}
      <OwnerReply review={review} />
    </>
  );
};

/**
 * The name row is at most as wide as its column, and the text in it may shrink, so a long name is
 * cut off on one line and the chevron stays visible.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: "row", alignItems: "flex-start", justifyContent: "space-between", gap: 12 },
  store: { flex: 1 },
  name: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", maxWidth: "100%" },
  text: { flexShrink: 1 },
});
