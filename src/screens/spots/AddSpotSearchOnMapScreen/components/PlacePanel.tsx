import { StyleSheet, View } from "react-native";

import { Button, Pressable, Typography, useBottomSpace } from "@/components";
import { colors, radii } from "@/constants";
import { useAnnouncement } from "@/hooks";

import type { PlaceAt } from "../usePlaceAt";

const BLOCKED = "붉은색 지역을 피해 스팟을 만들어 주세요";

type Props = {
  place: PlaceAt;
  /** While the pin is in the air or the map on its way, nobody means what lies below. */
  isAtRest: boolean;
  onChange: () => void;
  onSubmit: () => void;
};

/** The address below the pin, and the way on with it. */
export const PlacePanel = ({ place, isAtRest, onChange, onSubmit }: Props) => {
  const bottomSpace = useBottomSpace();
  const { address, isBlocked, isFree, hasFailed, retry } = place;
  useAnnouncement(isBlocked && BLOCKED);
  return (
    <View style={[styles.panel, { paddingBottom: bottomSpace }]}>
      <View style={styles.notices} pointerEvents="box-none">
        {isBlocked ? (
          <View style={styles.pill}>
            <Typography variant="H9_M" color="WHITE">
              {BLOCKED}
            </Typography>
          </View>
        ) : (
          hasFailed && (
            <Pressable onPress={retry} style={styles.pill}>
              <Typography variant="H9_M" color="WHITE">
                위치를 확인하지 못했어요. 다시 시도
              </Typography>
            </Pressable>
          )
        )}
      </View>
      <View style={styles.address}>
        <Typography variant="H6_M" color={address ? "GRAY11" : "GRAY6"} numberOfLines={2} flex={1}>
          {address?.street || address?.zibun || "주소를 찾고 있습니다"}
        </Typography>
        <Button type="solid-light-gray" size="H_32" label="변경하기" hitSlop={8} onPress={onChange} />
      </View>
      <Button label="이 위치로 설정" disabled={!isFree || !isAtRest} onPress={onSubmit} />
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { paddingTop: 20, paddingHorizontal: 20, backgroundColor: colors.WHITE },
  notices: { position: "absolute", bottom: "100%", left: 0, right: 0, alignItems: "center", paddingBottom: 24 },
  pill: {
    justifyContent: "center",
    minHeight: 44,
    paddingHorizontal: 18,
    borderRadius: radii.full,
    backgroundColor: colors.GRAY10,
  },
  address: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 52, marginBottom: 16 },
});
