/*
 * Opens a full-screen sheet in which pictures are swiped through and zoomed. The caller's handle
 * presents the sheet with an index, the sheet hands that index to its contents, and the pager
 * starts there. Whether a picture is zoomed is kept in the pager, because it decides both whether
 * the list scrolls and whether the picture takes single fingers.
 */
import { memo, type Ref, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { FlatList } from "react-native-gesture-handler";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { IconButton } from "../primitives/IconButton";
import { BottomSheetModal, type SheetModalHandle } from "../sheets/BottomSheetModal";
import { type PictureSource, ZoomableImage } from "./ZoomableImage";

export type ImageZoomHandle = {
  /** Opens the viewer at a picture, counted from 0; at the first unless told otherwise. */
  present: (index?: number) => void;
  close: () => void;
};

type Props = {
  ref?: Ref<ImageZoomHandle>;
  images: PictureSource | PictureSource[];
  /** Whether swiping moves between the pictures. */
  scroll?: boolean;
};

/** Pictures one by one over the whole screen, to be zoomed. */
export const ImageZoomModal = memo(function ImageZoomModal({ ref, images, scroll = true }: Props) {
  const sheet = useRef<SheetModalHandle<number>>(null);
  const { top } = useSafeAreaInsets();
  const close = () => sheet.current?.close();
  // The first picture is filled in here, so the sheet is presented with a number even when the
  // caller names none.
  useImperativeHandle(ref, () => ({ present: (index = 0) => sheet.current?.present(index), close }));
  // A single picture becomes a list of one, so the pager has just one case to handle.
  const pictures = Array.isArray(images) ? images : [images];

  return (
    <BottomSheetModal<number>
      ref={sheet}
      snapPoints={["100%"]}
      handleComponent={null}
      // The finger belongs to the pictures.
      enableContentPanningGesture={false}
      style={styles.sheet}
      backgroundStyle={styles.background}
      contentsContainerStyle={styles.contents}
    >
      {(index) => (
        <>
          <Pages pictures={pictures} firstPage={index} canSwipe={scroll} />
          <IconButton
            name="CLOSE_BASIC"
            label="닫기"
            size={28}
            color="WHITE"
            onPress={close}
            style={[styles.close, { top: top || 20 }]}
          />
        </>
      )}
    </BottomSheetModal>
  );
});

type PagesProps = { pictures: PictureSource[]; firstPage: number; canSwipe: boolean };

const Pages = ({ pictures, firstPage, canSwipe }: PagesProps) => {
  // Each row is exactly one window wide, and the list's layout relies on it: in a window 390 wide,
  // picture 2 starts at 780. That is how the list can open at the first page without measuring the
  // rows before it.
  const { width, height } = useWindowDimensions();
  // One flag for the whole list. A picture sets it when a pinch ends; while it is true the list
  // stands still, so that a finger moves the picture and doesn't turn the page. It goes into
  // extraData as well, so that the rows are drawn again when it changes.
  const [isZoomed, setIsZoomed] = useState(false);
  return (
    <FlatList
      horizontal
      pagingEnabled
      data={pictures}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => (
        <View style={{ width, height }}>
          <ZoomableImage image={item} canMove={isZoomed} setCanMove={setIsZoomed} />
        </View>
      )}
      extraData={isZoomed}
      initialScrollIndex={firstPage}
      getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
      windowSize={3}
      scrollEnabled={canSwipe && !isZoomed}
      bounces={false}
      showsHorizontalScrollIndicator={false}
    />
  );
};

const styles = StyleSheet.create({
  sheet: { backgroundColor: "transparent", shadowOpacity: 0, elevation: 0 },
  background: { backgroundColor: "rgba(0, 0, 0, .9)", borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  contents: { flex: 1 },
  close: {
    position: "absolute",
    right: 20,
    margin: 0,
    borderRadius: 22,
    backgroundColor: "rgba(0, 0, 0, .5)",
  },
});
