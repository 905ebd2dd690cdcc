/*
 * Lets the user choose one reason for an error report and takes it on to the form. The chosen text
 * is itself the value: it is the radio's value, the list key and what the form later sends as the
 * reason. So the reasons have to differ from each other, and rewording one changes what is sent.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { customDockOnPlusEventCategories as events, sendClick, sendView } from "@/analytics";
import { BottomBar, Button, Pressable, Radio, RadioGroup, Typography, useBackArrow } from "@/components";
import { colors, strings } from "@/constants";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { openChat } from "@/stores";

/** The reasons, as they are shown and sent. */
const ERROR_CATEGORIES = [
  "해당 위치에 킥보드가 없어요",
  "킥보드가 파손되어 있어요",
  "킥보드 QR 인식이 안돼요",
  "킥보드 배터리가 방전됐어요",
  "스테이션 이용이 불가능해요",
  "기타",
];

/** What is wrong with a kickboard or its station. */
export default function ErrorReportScreen() {
  // Passed on whole to the form, which needs the kickboard and the station from it.
  const { params } = useScreenRoute<"ErrorReport">();
  const navigation = useScreenNavigation();
  // The first reason is chosen from the start, so the next button needs no check for an empty
  // choice. A press anywhere in a row sets the same state as its radio; the row itself is hidden
  // from screen readers, so that each reason is met only once.
  const [errorType, setErrorType] = useState(ERROR_CATEGORIES[0]);
  useBackArrow({ event: events.PLUS_ERROR_BACK_BTN });
  useEffect(() => sendView(events.PLUS_ERROR), []);

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.contents}>
        <Typography variant="H3_B" color="GRAY11" mb={12} accessibilityRole="header">
          아래 항목에서 선택해 주세요
        </Typography>
        <RadioGroup value={errorType} onChange={setErrorType}>
          {ERROR_CATEGORIES.map((category) => (
            <Pressable
              key={category}
              hitSlop={0}
              accessible={false}
              onPress={() => setErrorType(category)}
              style={styles.row}
            >
              <Radio value={category} accessibilityLabel={category} />
              <Typography variant="BODY5" color="GRAY11" flex={1}>
                {category}
              </Typography>
            </Pressable>
          ))}
        </RadioGroup>
        <Button
          type="outline-black"
          size="H_48"
          label={strings.GO_TO_CHAT_CONTACT}
          onPress={() => {
            sendClick(events.PLUS_ERROR_CHAT_BTN);
            openChat();
          }}
          style={styles.chat}
        />
      </ScrollView>
      <BottomBar>
        <Button label="다음" onPress={() => navigation.navigate("ErrorReportForm", { ...params, errorType })} />
      </BottomBar>
    </View>
  );
}

/**
 * Each row is at least 52 high and has no extra touch area, so neighbouring rows don't claim each
 * other's presses.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  contents: { padding: 20 },
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 52 },
  chat: { marginTop: 20 },
});
