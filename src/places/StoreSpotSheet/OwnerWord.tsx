/*
 * Draws the owner's notice as a section with a photo, a text or both, whichever it holds. The text
 * gets its margin of 16 only below a photo. `!!` keeps an empty body from becoming a bare string
 * inside a View, which React Native doesn't allow.
 */
import { StyleSheet, View } from "react-native";

import { Typography } from "@/components";
import type { StoreSpot } from "@/models";

import { Divider } from "../sections/Divider";
import { PhotoPager } from "../sections/PhotoPager";
import { SectionHeader } from "../sections/posts";

/** News from the store's owner. */
export const OwnerWord = ({ notice: { media, body } }: { notice: StoreSpot.Notice }) => (
  <>
    <Divider />
    <View style={styles.section}>
      <SectionHeader title="사장님 한 마디" />
      {media && <PhotoPager medias={[media]} aspectRatio={335 / 200} />}
      {!!body && (
        <Typography variant="BODY6" color="GRAY11" mt={media ? 16 : 0}>
          {body}
        </Typography>
      )}
    </View>
  </>
);

const styles = StyleSheet.create({ section: { paddingVertical: 24, paddingHorizontal: 20 } });
