/*
 * Explains the ride in numbered steps, with the terms below, and opens a sheet for each step that
 * needs more. The sheets stand beside the guide instead of inside its steps, and are driven
 * through refs: a pill presents its sheet, and the sheet's onClose closes it again. No state is
 * kept here, so opening a sheet doesn't render the guide anew. Seeing the page and using the
 * reservation sheet are reported to analytics; the other three pills only open their sheets.
 */
import { type ReactNode, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";

import { customDockOnPlusEventCategories as events, sendClick, sendView } from "@/analytics";
import {
  DockOnPlusGuideSheet,
  Icon,
  NoParkingZoneGuideSheet,
  ParkingPhotoGuideSheet,
  Pressable,
  ReservationGuideSheet,
  type SheetModalHandle,
  Typography,
} from "@/components";
import { colors, radii } from "@/constants";
import { Terms } from "@/missions/dockOnPlus/Terms";

import { Bullets, Chapter, Guide, Steps } from "./Guide";

/** Riding a kickboard to one of three stations against the clock. */
export const DockOnPlusGuide = ({ onPress }: { onPress: () => void }) => {
  // One handle for each sheet. Until its sheet is mounted current is null, and the optional calls
  // below then do nothing. A new sheet needs its own ref, a pill that presents it and an element
  // at the end of the component.
  const reservation = useRef<SheetModalHandle>(null);
  const stations = useRef<SheetModalHandle>(null);
  const photo = useRef<SheetModalHandle>(null);
  const noParking = useRef<SheetModalHandle>(null);
  // The empty list ties the report to mounting, so later renders don't count as further views.
  // React takes what the arrow returns as a cleanup, so sendView must go on returning nothing or a
  // function.
  useEffect(() => sendView(events.PLUS_INFOI), []);

  return (
    <>
      <Guide
        title={"zuva 플러스\n수행 방법"}
        character="CHARACTER_DOCK_ON_HELMET_HAPPY"
        action={{ label: "확인했어요", onPress }}
      >
        <Chapter heading="수행 방법">
          <Steps
            steps={[
              { text: "zuva 플러스 지도에서 킥보드 찾기" },
              {
                text: "킥보드 예약 후 제한시간 10분 내 킥보드 위치까지 이동하기",
                extra: (
                  <>
                    <Typography variant="BODY7" color="GRAY7">
                      예약하지 않아도 zuva 플러스 시작 가능!
                    </Typography>
                    <Pills>
                      <Pill
                        label="예약하는 방법"
                        onPress={() => {
                          // Sent on the press itself, so it counts the wish to read about
                          // reservations, whatever becomes of the sheet.
                          sendClick(events.PLUS_INFOI_HOWTOBOOK_BTN);
                          reservation.current?.present();
                        }}
                      />
                    </Pills>
                  </>
                ),
              },
              {
                text: "킥보드 QR 코드 촬영하고 시작하기",
                extra: <Bullets items={["킥보드 앞 오르베스타 충전 모듈 확인!", "킥보드 시리얼 번호 확인!"]} />,
              },
              {
                text: "제한시간 내 주차 가능한 스테이션까지 타고 가서 주차하기",
                extra: (
                  <>
                    <Bullets
                      items={["킥보드 1대 당 주차 가능 스테이션은 3곳!", "3곳 중 원하는 스테이션에 주차하면 성공!!"]}
                    />
                    <Pills>
                      <Pill label="주차 가능 스테이션" onPress={() => stations.current?.present()} />
                    </Pills>
                  </>
                ),
              },
              { text: "성공 포인트 받기" },
              {
                text: "실패했다면 현장 사진 촬영하기",
                extra: (
                  <>
                    <Bullets items={["촬영 가이드에 맞춰 촬영해 주세요.", "주차금지구역이 아닌지 확인해 주세요."]} />
                    <Pills>
                      <Pill label="현장 사진 촬영" onPress={() => photo.current?.present()} />
                      <Pill label="주차금지구역" onPress={() => noParking.current?.present()} />
                    </Pills>
                  </>
                ),
              },
            ]}
          />
        </Chapter>
        <View style={styles.terms}>
          <Terms />
        </View>
      </Guide>
      <ReservationGuideSheet
        ref={reservation}
        onClose={() => {
          // Each onClose of this sheet counts as a confirming click, and the sheet is then closed
          // through its ref. The other sheets close without a report.
          sendClick(events.PLUS_INFOI_CONFIRM_BTN);
          reservation.current?.close();
        }}
      />
      <DockOnPlusGuideSheet ref={stations} onClose={() => stations.current?.close()} />
      <ParkingPhotoGuideSheet ref={photo} onClose={() => photo.current?.close()} />
      <NoParkingZoneGuideSheet ref={noParking} onClose={() => noParking.current?.close()} />
    </>
  );
};

/**
 * Lays the pills of one step side by side and wraps them when the row is full; the last step has
 * two.
 */
const Pills = ({ children }: { children: ReactNode }) => <View style={styles.pills}>{children}</View>;

/** Opens what explains the step. */
const Pill = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable onPress={onPress} style={styles.pill}>
    <Icon name="QUESTION_CIRCLE_PURPLE" size={16} />
    <Typography variant="H10_M" color="MAIN6">
      {label}
    </Typography>
  </Pressable>
);

/**
 * The pill has less padding on the icon's side, 10 against 14 on the text's. Its height is a
 * minimum, so a larger font can stretch it.
 */
const styles = StyleSheet.create({
  pills: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    minHeight: 36,
    paddingLeft: 10,
    paddingRight: 14,
    borderRadius: radii.full,
    backgroundColor: colors.MAIN1,
  },
  terms: { marginTop: 40 },
});
