/*
 * Shows a dialog of fixed texts that is left through its button, with its visibility held by the
 * caller.
 */
import { StyleSheet, View } from "react-native";

import { Button, Modal, Typography } from "@/components";
import { colors, strings } from "@/constants";

/**
 * The caller has to set visible to false in onDismiss, or the dialog stays open. The Modal itself
 * is not dismissable and isn't given onDismiss, so the button is the only thing that calls it.
 */
type Props = { visible: boolean; onDismiss: () => void };

/** Tells why a kickboard that was parked at a station brought nothing. */
export const MaximumPointReceivedModal = ({ visible, onDismiss }: Props) => (
  <Modal visible={visible} dismissable={false} contentContainerStyle={styles.dialog}>
    <Typography variant="H3_B" textAlign="center">
      {strings.DEVICE_DOCK_ON_DESCRIPTION}
    </Typography>
    <Typography variant="BODY5" textAlign="center">
      {strings.MAXIMUM_POINT_RECEIVED_DESCRIPTION}
    </Typography>
    <View style={styles.note}>
      <Typography variant="BODY8" textAlign="center">
        {strings.SAME_DEVICE_MAXIMUM_POINT}
      </Typography>
    </View>
    <Button label={strings.SUBMIT} onPress={onDismiss} style={styles.button} />
  </Modal>
);

const styles = StyleSheet.create({
  dialog: { gap: 12, padding: 20 },
  note: { padding: 12, borderRadius: 8, backgroundColor: colors.GRAY1 },
  button: { marginTop: 8 },
});
