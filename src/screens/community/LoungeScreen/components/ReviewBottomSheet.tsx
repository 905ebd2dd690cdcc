import { type Ref, useRef } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";

import type { NeighborhoodRow } from "@/api";
import {
  BottomSheet,
  BottomSheetFlatList,
  ImageGrid,
  type ImageZoomHandle,
  ImageZoomModal,
  LoadFailure,
  Loading,
  type SheetHandle,
  Typography,
  useBottomSpace,
  useSafeAreaInsets,
} from "@/components";
import { colors } from "@/constants";
import { mediaOf } from "@/models";

import { TopicPill } from "../../shared/neighborhood/TopicPill";
import { Writer } from "../../shared/neighborhood/Writer";
import type { useMapElements } from "../useMapElements";

type Props = {
  ref: Ref<SheetHandle>;
  /** Of one place; none while that isn't among what the map has loaded. */
  reviews: NeighborhoodRow[];
  elements: Pick<ReturnType<typeof useMapElements>, "isFetching" | "error" | "refetch">;
  onPressMoreButton: (review: NeighborhoodRow) => void;
  onClose: () => void;
};

export const ReviewBottomSheet = ({ ref, reviews, elements, onPressMoreButton, onClose }: Props) => {
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const paddingBottom = useBottomSpace();
  return (
    <BottomSheet isLifted ref={ref} snapPoints={["30%", "100%"]} topInset={top} onClose={onClose}>
      {reviews.length > 0 ? (
        <BottomSheetFlatList
          data={reviews}
          keyExtractor={({ id }: NeighborhoodRow) => String(id)}
          renderItem={({ item }: { item: NeighborhoodRow }) => (
            <Review review={item} onPressMore={() => onPressMoreButton(item)} />
          )}
          ItemSeparatorComponent={Separator}
          contentContainerStyle={{ paddingBottom }}
        />
      ) : (
        <View style={[styles.empty, { height: height * 0.3 }]}>
          <Missing {...elements} />
        </View>
      )}
    </BottomSheet>
  );
};

const Missing = ({ isFetching, error, refetch }: Props["elements"]) => {
  if (isFetching) return <Loading />;
  if (error) return <LoadFailure failure={error} onRetry={refetch} />;
  return (
    <Typography variant="BODY6" color="GRAY8" textAlign="center">
      지도에 보이는 곳에는 이 장소의 리뷰가 없어요.
    </Typography>
  );
};

const Separator = () => <View style={styles.separator} />;

const Review = ({ review, onPressMore }: { review: NeighborhoodRow; onPressMore: () => void }) => {
  const viewer = useRef<ImageZoomHandle>(null);
  const photos = mediaOf(review.neighborhoodCommunityMedias).flatMap(({ largeFullUrl }) => largeFullUrl ?? []);
  return (
    <View style={styles.review}>
      <View style={styles.place}>
        <TopicPill topic={review.topic} />
        <Typography variant="H7_B" color="GRAY11" numberOfLines={1} flex={1}>
          {review.title}
        </Typography>
      </View>
      <Writer {...review} onPressMore={onPressMore} />
      <Typography variant="BODY5" color="GRAY10">
        {review.description}
      </Typography>
      <ImageGrid images={review.neighborhoodCommunityMedias} onPress={() => viewer.current?.present()} />
      <ImageZoomModal ref={viewer} images={photos} />
    </View>
  );
};

const styles = StyleSheet.create({
  empty: { justifyContent: "center", paddingHorizontal: 20 },
  separator: { height: 10, backgroundColor: colors.GRAY1 },
  review: { gap: 12, padding: 20 },
  place: { flexDirection: "row", alignItems: "center", gap: 8 },
});
