import { type Ref, useImperativeHandle, useRef } from "react";
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { FadeOut, LinearTransition } from "react-native-reanimated";

import { colors } from "@/constants";
import type { Media } from "@/models";
import { isAsset, type PickedPicture } from "@/utils";

import { AddPhoto } from "../inputs/AddPhoto";
import { Photo } from "../media/Photo";
import { AddPhotoSheet } from "../photos/AddPhotoSheet";
import { IconButton } from "../primitives/IconButton";
import type { SheetModalHandle } from "../sheets/BottomSheetModal";

/** A photo of a text that is being written: just picked, or one that the service has already. */
export type ChosenPhoto = PickedPicture | Media;

export type ChosenPhotosHandle = {
  /** Offers to add photos, while there is room for more. */
  present: () => void;
};

type Props = {
  ref?: Ref<ChosenPhotosHandle>;
  photos: ChosenPhoto[];
  onChange: (photos: ChosenPhoto[]) => void;
  max: number;
  /** The user is about to pick photos. */
  onAdd?: () => void;
  /** Where the tile stands that adds photos; none where something else does. */
  tile?: "first" | "last" | "none";
  style?: StyleProp<ViewStyle>;
};

const addressOf = (photo: ChosenPhoto) => (isAsset(photo) ? photo.uri : photo.bufferFullUrl);

/** The photos of a text that is being written, to add some and to take them away again. */
export const ChosenPhotos = ({ ref, photos, onChange, max, onAdd, tile = "first", style }: Props) => {
  const sheet = useRef<SheetModalHandle>(null);
  const hasRoom = photos.length < max;
  const present = () => {
    if (!hasRoom) return;
    onAdd?.();
    sheet.current?.present();
  };
  useImperativeHandle(ref, () => ({ present }));
  const addTile = hasRoom && <AddPhoto current={photos.length} max={max} onPress={present} />;
  return (
    <>
      {(tile !== "none" || photos.length > 0) && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.row}
          style={style}
        >
          {tile === "first" && addTile}
          {photos.map((photo, position) => (
            <Animated.View
              key={addressOf(photo)}
              layout={LinearTransition}
              exiting={FadeOut.duration(150)}
              style={styles.photo}
            >
              <Photo source={addressOf(photo)} alt={`사진 ${position + 1}`} style={styles.picture} />
              <View style={styles.remove}>
                <IconButton
                  name="CLOSE_BASIC"
                  label={`사진 ${position + 1} 삭제`}
                  size={14}
                  color="WHITE"
                  onPress={() => onChange(photos.filter((_, index) => index !== position))}
                />
              </View>
            </Animated.View>
          ))}
          {tile === "last" && addTile}
        </ScrollView>
      )}
      <AddPhotoSheet
        ref={sheet}
        max={max - photos.length}
        onSubmit={(picked) => onChange([...photos, ...picked].slice(0, max))}
      />
    </>
  );
};

const styles = StyleSheet.create({
  // The buttons stand out over the photos' corners.
  row: { gap: 12, paddingTop: 8, paddingRight: 8 },
  photo: { width: 72, height: 72 },
  picture: { flex: 1, borderWidth: 1, borderColor: colors.GRAY3, borderRadius: 6 },
  remove: {
    position: "absolute",
    top: -8,
    right: -8,
    alignItems: "center",
    justifyContent: "center",
    width: 22,
    height: 22,
    borderRadius: 11,
    backgroundColor: colors.GRAY10,
  },
});
