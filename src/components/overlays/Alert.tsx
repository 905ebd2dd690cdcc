/*
 * Turns the request in the alert store into a dialog on the alert layer, and draws nothing while
 * none is visible. The body is the request's own contents, else the penalty notice, else title and
 * description. Buttons, a tap beside the box and the back button end in `press` or `close`, which
 * run the request's callback and then take the alert down in the store. A LayerHost must be
 * mounted, since Layer draws nothing where it stands.
 */
import { StyleSheet, View } from "react-native";

import { colors } from "@/constants";
import { type AlertAction, useAlertStore } from "@/stores/alertStore";

import { Button } from "../primitives/Button";
import { Typo } from "../primitives/Typo";
import { Typography } from "../primitives/Typography";
import { Dialog } from "./Dialog";
import { Layer } from "./Layer";

/** Draws the one alert of the app. */
export const Alert = () => {
  const { visible, title, description, actions, contents, onDismiss, dismissable, type, dismiss } = useAlertStore();
  if (!visible) return null;

  // The callback comes before `dismiss`. The tests tell the two apart: a question closed here is
  // answered false, one ended by `dismiss` alone null.
  const close = () => {
    onDismiss?.();
    dismiss();
  };
  // An action with its own step skips `onDismiss`; one without counts as a dismissal. If `onPress`
  // throws, the alert stays up.
  const press = ({ onPress }: AlertAction) => {
    if (!onPress) return close();
    onPress();
    dismiss();
  };
  // The first action is the main one, though it is drawn after the second. Further actions are not
  // shown, and without any the row of buttons is left out.
  const [main, second] = actions ?? [];
  return (
    <Layer name="alert">
      <Dialog onClose={dismissable ? close : undefined} style={styles.box}>
        <View style={styles.body}>
          {contents ? (
            contents()
          ) : type === "CommunityPenalty" ? (
            <PenaltyNotice />
          ) : (
            <>
              <Typo type="H5_M" style={styles.title}>
                {title}
              </Typo>
              {!!description && (
                <Typo type="BODY6" style={styles.description}>
                  {description}
                </Typo>
              )}
            </>
          )}
        </View>
        {main && (
          <View style={styles.actions}>
            {second && (
              <Button
                type="solid-light-gray"
                label={second.label}
                style={styles.action}
                contentsStyle={styles.label}
                onPress={() => press(second)}
              />
            )}
            <Button
              label={main.label}
              style={styles.action}
              contentsStyle={[styles.label, type === "Error" && styles.error]}
              onPress={() => press(main)}
            />
          </View>
        )}
      </Dialog>
    </Layer>
  );
};

/**
 * Replaces the request's title and description, while its actions are still drawn below.
 */
const PenaltyNotice = () => (
  <>
    <Typography variant="H5_B" color="GRAY11">
      커뮤니티에 게시글 작성이 어려워요
    </Typography>
    <Typography variant="BODY6" color="GRAY8" mt={8}>
      포인트 미지급 페널티 안내를 받은 날부터 7일 간 커뮤니티에 게시글을 작성할 수 없어요.
    </Typography>
    <View style={styles.reason}>
      <Typography variant="H8_M" color="GRAY11" textAlign="center">
        불가 사유
      </Typography>
      <Typography variant="BODY6" color="GRAY8" textAlign="center" mt={6}>
        정당한 사유 없이 해주세요 포인트를 3회 이상 지급하지 않았어요.
      </Typography>
    </View>
  </>
);

/**
 * Only the body may shrink, so a long text gives way to the buttons once the box is as high as it
 * can be.
 */
const styles = StyleSheet.create({
  box: { padding: 20, paddingTop: 28 },
  body: { flexShrink: 1 },
  title: { color: colors.GRAY11 },
  description: { marginTop: 8, color: colors.GRAY8 },
  reason: { marginTop: 24, padding: 16, borderRadius: 12, backgroundColor: colors.GRAY1 },
  actions: { flexDirection: "row", gap: 12, marginTop: 24 },
  action: { flex: 1 },
  // As high as its neighbour, whose label may take two lines.
  label: { flexGrow: 1 },
  error: { backgroundColor: colors.RED5 },
});
