import { useState } from "react";
import { StyleSheet } from "react-native";

import type { BadgeRow } from "@/api";
import { BottomBar, BusyCover, Button, InvalidAccess, KeyboardSpacer, SafeAreaView } from "@/components";
import { colors, strings } from "@/constants";
import { useLeaveQuestion, useOutcome, useSending } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { FormPage } from "@/platform/formPage";
import { badgesQuery, changeRow } from "@/query";
import { useUserStore } from "@/stores";
import { validator } from "@/utils";

import { getBadgesTotalPoint } from "../shared/badgePicks";
import { OrderInformationFooter } from "./components/OrderInformationFooter";
import { OrderInformationHeader } from "./components/OrderInformationHeader";
import { streetOf } from "./streetOf";
import { useOrder } from "./useOrder";

/** The picked badges are ordered as goods and sent to an address. */
export default function BadgeOrderScreen() {
  const navigation = useScreenNavigation();
  const { badgeList, address } = useScreenRoute<"BadgeOrder">().params ?? {};
  // The address search comes back with an address alone.
  const [badges] = useState(badgeList ?? []);
  const userTotalPoint = useUserStore(({ user }) => user?.totalPoint ?? 0);
  const [receiverName, setReceiverName] = useState("");
  const [phone, setPhone] = useState("");
  const [restedPhone, setRestedPhone] = useState("");
  const [addressDetail, setAddressDetail] = useState("");
  const badgeTotalPoint = getBadgesTotalPoint(badges);
  const order = useOrder(badgeTotalPoint);
  const { isSending, send } = useSending();
  const { replace } = useOutcome();

  useLeaveQuestion({
    isChanged: [receiverName, phone, addressDetail].some((text) => text !== ""),
    title: "교환 신청을 취소할까요?",
    description: "지금까지 쓴 내용은 저장되지 않아요.",
  });

  const isPhoneValid = !!phone && validator("phone", phone)?.type !== "error";
  const isComplete = !!receiverName.trim() && isPhoneValid && !!address && !!addressDetail.trim();

  const apply = () =>
    send(async () => {
      if (!address) return;
      await order({
        badgeKeys: badges.map(({ key }) => key),
        receiverName,
        deliveryAddress: `${streetOf(address)} ${addressDetail}`,
        phone,
      });
      for (const { id } of badges) {
        changeRow<BadgeRow>(badgesQuery.key, id, (badge) => ({ ...badge, exchanged: true }));
      }
      replace("BadgeOrderComplete", { badgeList: badges });
    });

  if (!badges.length) return <InvalidAccess />;
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <FormPage style={styles.page}>
        <OrderInformationHeader badgeList={badges} userTotalPoint={userTotalPoint} badgeTotalPoint={badgeTotalPoint} />
        <OrderInformationFooter
          address={address}
          searchAddress={() => navigation.navigate("SearchAddress", { previous: "BadgeOrder" })}
          receiverName={receiverName}
          setReceiverName={setReceiverName}
          phone={phone}
          setPhone={setPhone}
          addressDetail={addressDetail}
          setAddressDetail={setAddressDetail}
          inputMessage={validator("phone", restedPhone)}
          validateInput={setRestedPhone}
        />
      </FormPage>
      <BottomBar>
        <Button label={strings.ACTION_APPLY} disabled={!isComplete} isLoading={isSending} onPress={apply} />
      </BottomBar>
      <KeyboardSpacer offsetBottom={0} />
      {isSending && <BusyCover />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
