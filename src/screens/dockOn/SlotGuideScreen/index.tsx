/*
 * Lists every slot status with its picture and explanation, under a header with a large image. The
 * rows come from the models: each value of slotViewStatus is turned into view data, whose guide
 * object is spread into the props of a row. A status added to that object therefore appears here
 * without a change to this screen, provided getSlotViewData covers it.
 */
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { SafeAreaView, Typography } from "@/components";
import { colors, strings } from "@/constants";
import { getSlotViewData, slotViewStatus } from "@/models";

/**
 * Computed once when the module loads, in the order of the object's values. The list never changes
 * afterwards, which is why the index is good enough as a key below.
 */
const slots = Object.values(slotViewStatus).map((status) => getSlotViewData(status));

/** What the lights of a station's slots mean. */
export default function SlotGuideScreen() {
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <ScrollView contentContainerStyle={styles.contents}>
        <SlotGuideHeader />
        {slots.map(({ slotImage, guide }, index) => (
          <SlotGuide key={`slotGuide_${index}`} image={slotImage} {...guide} />
        ))}
      </ScrollView>
    </SafeAreaView>
  );
}

const SlotGuideHeader = () => (
  <View style={styles.header}>
    <Image source={images.KICKBOARD} style={styles.kickboard} resizeMode="contain" />
    <Typography variant="H6_B" color="GRAY11" accessibilityRole="header">
      {strings.SLOT_GUIDE}
    </Typography>
    <Typography variant="BODY6" color="GRAY8" mt={4}>
      {strings.SLOT_GUIDE_DESCRIPTION}
    </Typography>
  </View>
);

/**
 * The guide of a slot has to supply title and description, while tip may be absent.
 */
type SlotGuideProps = { image: ImageSourcePropType; title: string; description: string; tip?: string };

/**
 * The double negation turns an empty tip into false. A bare empty string as a child of a View
 * could make React Native complain about text outside a Text element.
 */
const SlotGuide = ({ image, title, description, tip }: SlotGuideProps) => (
  <View style={styles.slot}>
    <Image source={image} style={styles.picture} resizeMode="contain" />
    <View style={styles.texts}>
      <Typography variant="H8_B" color="GRAY11">
        {title}
      </Typography>
      <Typography variant="BODY7" color="GRAY10" mt={2}>
        {description}
      </Typography>
      {!!tip && (
        <Typography variant="BODY9" color="GRAY7" mt={2}>
          {tip}
        </Typography>
      )}
    </View>
  </View>
);

/**
 * With height "auto" the ratio sets the header picture's height: 335 wide gives 335 × 18 / 25,
 * about 241. The flex on texts keeps long descriptions inside the width that the 64-wide picture
 * leaves.
 */
const styles = StyleSheet.create({
  contents: { gap: 18, paddingHorizontal: 20, paddingBottom: 20 },
  header: { marginBottom: 6 },
  kickboard: { width: "100%", height: "auto", aspectRatio: 25 / 18, marginBottom: 8, borderRadius: 12 },
  slot: { flexDirection: "row", alignItems: "center", gap: 12 },
  picture: { width: 64, height: 64 },
  texts: { flex: 1 },
});
