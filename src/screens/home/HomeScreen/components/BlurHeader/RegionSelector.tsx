import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { AppError, type RegionRow, requestFetchRegions } from "@/api";
import {
  BottomSheetFlatList,
  BottomSheetModal,
  Button,
  IconButton,
  LoadingOrFailure,
  Placeholder,
  Pressable,
  type SheetModalHandle,
  Typography,
  useSafeAreaInsets,
} from "@/components";
import { colors } from "@/constants";
import { appPlatform } from "@/platform/app";
import { dismissKeyboard } from "@/platform/keyboard";
import { getCurrentPosition } from "@/platform/location";
import { useServerQuery } from "@/query";
import { useUserRegionStore } from "@/stores";

import { SearchInput } from "./SearchInput";

/** "Near" for a list of neighbourhoods, in metres. */
const NEARBY = 1000;
/** On Android the sheet would close from where the keyboard had lifted it. */
const KEYBOARD_TIME = appPlatform === "android" ? 250 : 0;

/** Where the user picks the neighbourhood that the feed is about: one near by, or any other by its name. */
export const RegionSelector = ({ ref }: { ref: Ref<SheetModalHandle> }) => {
  const sheet = useRef<SheetModalHandle>(null);
  const { top, bottom } = useSafeAreaInsets();
  const [keyword, setKeyword] = useState("");
  const [around, setAround] = useState<{ lat: number; lng: number; radiusMeter: number }>();
  /** Why the user's position, and with it what is near, can't be told. */
  const [positionFailure, setPositionFailure] = useState<string>();
  const wanted = keyword ? { keyword } : around;
  const {
    data: shown,
    error,
    refetch,
  } = useServerQuery({
    key: ["/regions", wanted],
    queryFn: () => requestFetchRegions(wanted ?? { keyword }),
    enabled: !!wanted,
    retry: false,
  });

  const lookAround = async () => {
    setPositionFailure(undefined);
    setAround(undefined);
    try {
      const { latitude, longitude } = await getCurrentPosition();
      setAround({ lat: latitude, lng: longitude, radiusMeter: NEARBY });
    } catch (failure) {
      setPositionFailure(AppError.from(failure).message);
    }
  };
  useImperativeHandle(ref, () => ({
    present: () => {
      sheet.current?.present();
      void lookAround();
    },
    snapToIndex: (index) => sheet.current?.snapToIndex(index),
    dismiss: () => sheet.current?.dismiss(),
    close: () => sheet.current?.close(),
  }));

  const close = () => {
    setKeyword("");
    dismissKeyboard();
    setTimeout(() => sheet.current?.close(), KEYBOARD_TIME);
  };

  const emptyState = () => {
    if (positionFailure && !keyword) {
      return (
        <View style={styles.failure}>
          <Typography variant="BODY6" color="GRAY8" textAlign="center">
            {positionFailure}
          </Typography>
          <Button type="outline-purple" size="H_48" label="다시 시도" onPress={lookAround} />
        </View>
      );
    }
    if (!shown) return <LoadingOrFailure failure={error} onRetry={refetch} style={styles.waiting} />;
    const text = keyword
      ? "검색 결과가 없어요"
      : "아직 이 근처에는 오르베스타 동네가 없어요.\n다른 동네를 검색해 보세요.";
    return <Placeholder replace={text} style={styles.waiting} />;
  };

  return (
    <BottomSheetModal
      ref={sheet}
      backdrop="dim"
      snapPoints={["100%"]}
      handleComponent={null}
      onDismiss={() => setKeyword("")}
      contentsContainerStyle={{ paddingTop: top + 20 }}
    >
      <View style={styles.top}>
        <SearchInput value={keyword} onChangeText={setKeyword} onClear={() => setKeyword("")} />
        <View style={styles.close}>
          <IconButton name="CLOSE_BASIC" label="닫기" size={20} onPress={close} />
        </View>
      </View>
      <BottomSheetFlatList
        data={shown ?? []}
        keyExtractor={({ id }: RegionRow) => String(id)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingHorizontal: 20, paddingBottom: bottom + 20 }}
        ItemSeparatorComponent={Divider}
        ListHeaderComponent={
          keyword ? null : (
            <Typography variant="BODY8" color="GRAY7" style={styles.caption}>
              내 근처 동네
            </Typography>
          )
        }
        ListEmptyComponent={emptyState()}
        renderItem={({ item }: { item: RegionRow }) => (
          <Pressable
            hitSlop={0}
            onPress={() => {
              void useUserRegionStore.getState().setRegion(item);
              close();
            }}
            style={styles.row}
          >
            <Typography variant="H7_M" color="GRAY11">
              {`${item.regionDepth1} ${item.regionDepth2} ${item.regionDepth3}`}
            </Typography>
          </Pressable>
        )}
      />
    </BottomSheetModal>
  );
};

const Divider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
  top: { flexDirection: "row", alignItems: "center", gap: 12, marginBottom: 8, paddingHorizontal: 20 },
  close: {
    alignItems: "center",
    justifyContent: "center",
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: colors.GRAY1,
  },
  caption: { paddingTop: 12, paddingBottom: 4 },
  waiting: { marginTop: 40 },
  failure: { alignItems: "center", gap: 20, marginTop: 40 },
  row: { justifyContent: "center", minHeight: 56 },
  divider: { height: 1, backgroundColor: colors.GRAY2 },
});
