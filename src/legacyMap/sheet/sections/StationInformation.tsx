import { useRef } from "react";
import { Image, StyleSheet, useWindowDimensions, View } from "react-native";

import type { SpotGroupWithCustomerInfo } from "@/api";
import { images } from "@/assets";
import { type ImageZoomHandle, ImageZoomModal, Photo, Pressable, Typography } from "@/components";
import { colors, radii, strings } from "@/constants";

/** From this width on the picture is drawn from its larger form. */
const LARGE_SCREEN = 992;

type Props = {
  spotGroup: SpotGroupWithCustomerInfo;
  /** Where the sheet stands: at its lowest there is room for one line of the name. */
  index: number;
};

/** What kind of place this is, and where. */
export const StationInformation = ({ spotGroup, index }: Props) => {
  const { name, spotGroupType, regionDepth1, regionDepth2, regionDepth3, detail } = spotGroup;
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <View style={styles.kind}>
          <Typography variant="H11_M" color="WHITE">
            {spotGroupType === "virtualSpotOnly" ? strings.VIRTUAL_FARM : strings.STATION_FARM}
          </Typography>
        </View>
        <Typography
          variant="H5_B"
          color="GRAY11"
          mt={8}
          numberOfLines={index <= 0 ? 1 : undefined}
          accessibilityRole="header"
        >
          {name}
        </Typography>
        <Typography variant="BODY7" color="GRAY8" mt={4}>
          {[regionDepth1, regionDepth2, regionDepth3, detail].filter(Boolean).join(" ")}
        </Typography>
      </View>
      <Picture spotGroup={spotGroup} />
    </View>
  );
};

const Picture = ({ spotGroup: { name, spotGroupType, spotGroupMedia } }: Pick<Props, "spotGroup">) => {
  const { width } = useWindowDimensions();
  const viewer = useRef<ImageZoomHandle>(null);
  const { mediumFullUrl, largeFullUrl } = spotGroupMedia ?? {};
  if (!largeFullUrl) {
    const picture = spotGroupType === "virtualSpotOnly" ? images.EMPTY_SHARED_SPOT : images.EMPTY_STATION_SPOT;
    return <Image source={picture} style={styles.picture} />;
  }
  return (
    <>
      <Pressable
        onPress={() => viewer.current?.present()}
        accessibilityRole="button"
        accessibilityLabel={`${name} 사진 크게 보기`}
      >
        <Photo source={(width < LARGE_SCREEN && mediumFullUrl) || largeFullUrl} style={styles.picture} />
      </Pressable>
      <ImageZoomModal ref={viewer} images={largeFullUrl} />
    </>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "flex-start",
    gap: 16,
    paddingTop: 8,
    paddingHorizontal: 20,
    paddingBottom: 12,
  },
  texts: { flex: 1, alignItems: "flex-start" },
  kind: { paddingVertical: 3, paddingHorizontal: 9, borderRadius: radii.full, backgroundColor: colors.MAIN5 },
  picture: { width: 64, height: 64, borderRadius: 32 },
});
