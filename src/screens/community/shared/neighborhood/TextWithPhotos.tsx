/*
 * Draws the text box and the photo strip of a writing form. It is fully controlled: the text and
 * the photos live with the caller, and edits go back through setDescription and the photo
 * functions.
 */
import { StyleSheet, View } from "react-native";

import { PhotoStrip, SectionTitle, TextBox } from "@/components";
import type { useSelectPhoto } from "@/hooks";

type Props = {
  title: string;
  placeholder: string;
  description: string;
  setDescription: (text: string) => void;
  /**
   * Only these three members are needed, so a caller can pass the whole result of useSelectPhoto.
   */
  photos: Pick<ReturnType<typeof useSelectPhoto>, "selectedImages" | "addPhoto" | "removePhoto">;
};

/** The text of a story or review, and its photos. */
export const TextWithPhotos = ({ title, placeholder, description, setDescription, photos }: Props) => (
  <View style={styles.form}>
    <TextBox title={title} value={description} onChangeText={setDescription} limit={500} placeholder={placeholder} />
    <View>
      <SectionTitle>사진</SectionTitle>
      <PhotoStrip
        addresses={photos.selectedImages.map(({ uri }) => uri)}
        max={4}
        onPressAdd={photos.addPhoto}
        onPressRemove={photos.removePhoto}
        tile="last"
      />
    </View>
  </View>
);

const styles = StyleSheet.create({ form: { gap: 20, padding: 20 } });
