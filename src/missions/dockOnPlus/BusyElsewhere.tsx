import { StyleSheet } from "react-native";

import { Button } from "@/components";
import { useDialog } from "@/hooks";

type Props = { onPress?: () => void; /** The explanation was read. */ onConfirm?: () => void };

/** In the place of the next steps, while the user is busy with another kickboard. */
export const BusyElsewhere = ({ onPress, onConfirm }: Props) => {
  const { alert } = useDialog();
  return (
    <Button
      type="solid-light-gray"
      label="이미 zuva 플러스 진행중"
      accessibilityState={{ disabled: true }}
      onPress={async () => {
        onPress?.();
        await alert("이미 zuva 플러스 진행중이에요", "진행 중인 zuva 플러스를 완료한 뒤 다시 이용해 주세요.");
        onConfirm?.();
      }}
      style={styles.button}
    />
  );
};

const styles = StyleSheet.create({ button: { flex: 1 } });
