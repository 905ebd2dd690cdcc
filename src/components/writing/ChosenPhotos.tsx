import { type Ref, useImperativeHandle, useRef } from "react";
import type { StyleProp, ViewStyle } from "react-native";

import { useKeptForm } from "@/hooks/useBegunForm";
import type { Media } from "@/models";
import { isAsset, type PickedPicture } from "@/utils";

import { AddPhotoSheet } from "../photos/AddPhotoSheet";
import type { SheetModalHandle } from "../sheets/BottomSheetModal";
import { PhotoStrip } from "./PhotoStrip";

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
  /** What else the form holds; `useBegunForm` gives it back with the photos if the app ends while one is taken. */
  beside: object;
  /** The user is about to pick photos. */
  onAdd?: () => void;
  /** See `PhotoStrip`. */
  tile?: "first" | "last" | "none";
  style?: StyleProp<ViewStyle>;
};

const addressOf = (photo: ChosenPhoto) => (isAsset(photo) ? photo.uri : photo.bufferFullUrl);

/** The photos of a text that is being written, to add some and to take them away again. */
export const ChosenPhotos = ({ ref, photos, onChange, max, beside, onAdd, tile = "first", style }: Props) => {
  const sheet = useRef<SheetModalHandle>(null);
  const leaveFor = useKeptForm({ values: beside, photos });
  const hasRoom = photos.length < max;
  const present = () => {
    if (!hasRoom) return;
    onAdd?.();
    sheet.current?.present();
  };
  useImperativeHandle(ref, () => ({ present }));
  return (
    <>
      <PhotoStrip
        addresses={photos.map(addressOf)}
        max={max}
        onPressAdd={present}
        onPressRemove={(position) => onChange(photos.filter((_, index) => index !== position))}
        tile={tile}
        style={style}
      />
      <AddPhotoSheet
        ref={sheet}
        max={max - photos.length}
        leaveFor={leaveFor}
        onSubmit={(picked) => onChange([...photos, ...picked].slice(0, max))}
      />
    </>
  );
};
