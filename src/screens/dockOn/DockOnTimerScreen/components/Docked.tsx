/*
 * Fills the success alert with a headline, a picture and a word of thanks, and records that it was
 * seen.
 */
import { useEffect } from "react";
import { Image, StyleSheet } from "react-native";

import { customDockOnEventCategories as events, sendView } from "@/analytics";
import { images } from "@/assets";
import { Typography } from "@/components";

/** What the alert of a success says. */
export const Docked = () => {
  // Sent from the contents themselves, so it counts when they are mounted, however the alert came
  // to be opened.
  useEffect(() => sendView(events.STAND_SUCCESS_POPUP), []);
  return (
    <>
      <Typography variant="H4_B" color="GRAY11" textAlign="center" accessibilityRole="header">
        킥보드를 주워심으셨네요!
      </Typography>
      <Image source={images.STATION_AND_MOUNDED_KICKBOARDS} style={styles.picture} resizeMode="contain" />
      <Typography variant="H7_B" color="GRAY11" textAlign="center">
        길거리 정리에 도움이 되었어요!
      </Typography>
      <Typography variant="BODY7" color="GRAY8" textAlign="center" mt={4}>
        {"스테이션에서 멀리 떨어진 킥보드를\nzuva 할수록 길거리가 더 정리돼요."}
      </Typography>
    </>
  );
};

/**
 * The fixed height reserves the picture's room; "contain" fits it in without cropping.
 */
const styles = StyleSheet.create({ picture: { width: "100%", height: 150, marginVertical: 16 } });
