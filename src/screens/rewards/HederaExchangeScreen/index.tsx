/*
 * Lets the user exchange points for coins, in a fixed form or with an amount typed in. The event
 * type from the route picks the form, which decides the texts, the number of points and the check
 * they must pass. Price, wallet address and, for a typed amount, the available points come from
 * separate queries, and the button opens only when these and the points allow it. A press asks for
 * confirmation and then hands the points to useExchange, whose isExchanging covers and holds the
 * screen until the outcome is known.
 */
import { useState } from "react";
import { ActivityIndicator, ScrollView, StyleSheet, View } from "react-native";

import { requestFetchHederaAvailablePoint, requestFetchHederaPrice } from "@/api";
import { fonts } from "@/assets";
import {
  BottomBar,
  Button,
  Icon,
  InputView,
  KeyboardSpacer,
  LoadFailure,
  Loading,
  SafeAreaView,
  Typography,
  UnorderedListItem,
} from "@/components";
import { colors, hederaEventStatus } from "@/constants";
import { useDialog } from "@/hooks";
import { useScreenRoute } from "@/navigation";
import { useHeldScreen } from "@/navigation/useHeldScreen";
import { useServerQuery } from "@/query";
import { useUserStore } from "@/stores";
import { formatAmount } from "@/utils";

import { walletAddressQuery } from "../shared/walletAddressQuery";
import { coinsFor, FIXED_POINTS, refusalOf } from "./amount";
import { Confirmation } from "./components/Confirmation";
import { texts } from "./texts";
import { useExchange } from "./useExchange";

/** Points become coins: exactly 3,000 of them, or as many of those earned since as the user likes. */
export default function HederaExchangeScreen() {
  const { eventType } = useScreenRoute<"HederaExchange">().params;
  // Every status but EVENT_2_COMPLETED gets the fixed form. The texts have entries for two
  // statuses only, so the line below maps all the fixed cases to EVENT_1_COMPLETED instead of
  // looking up their own.
  const isFixed = eventType !== hederaEventStatus.EVENT_2_COMPLETED;
  const text = texts[isFixed ? hederaEventStatus.EVENT_1_COMPLETED : eventType];
  const totalPoint = useUserStore(({ user }) => user?.totalPoint) ?? 0;

  const price = useServerQuery({ key: "hederaPrice", queryFn: requestFetchHederaPrice });
  // Only a typed amount is measured against the available points; the fixed form compares the
  // user's total points instead, so this query stays off there.
  const available = useServerQuery({
    key: "availablePoint",
    queryFn: requestFetchHederaAvailablePoint,
    enabled: !isFixed,
  });
  const wallet = useServerQuery(walletAddressQuery);
  const closingPrice = price.data?.row.prevClosingPrice;
  const availablePoint = available.data?.row.availablePoint;
  // The exchange is sent with the same price that the coins on the screen are computed from.
  const { isExchanging, exchange } = useExchange({ eventType, price: closingPrice });

  // Kept as text, so that an empty field stays empty. The input takes digits only, which keeps
  // Number(amount) below from becoming NaN.
  const [amount, setAmount] = useState("");
  // Undefined means the amount is fine. An empty text also refuses but shows no message, as for an
  // untouched field. With 200 points available, "300" passes the limit and the step of 100 and is
  // then refused as too much; until the available points are loaded they count as 0.
  const refusal = isFixed ? undefined : refusalOf(amount, availablePoint);
  const points = isFixed ? FIXED_POINTS : Number(amount);
  // Compare with undefined, not by truthiness: the empty refusal is falsy and would otherwise let
  // an empty amount through.
  const hasPoints = isFixed ? totalPoint >= FIXED_POINTS : refusal === undefined;
  // A price of 0 and an empty wallet address close the button just as missing ones do.
  const canExchange = hasPoints && !!closingPrice && !!wallet.data;

  // Nobody goes before it is known how the exchange has ended.
  useHeldScreen(isExchanging, () => {});

  // Like the hooks before it, this one stands above the early return for the pending wallet,
  // because React needs the same hooks in the same order on every render.
  const { confirm } = useDialog();
  const ask = async () => {
    // The dialog and the exchange below use the same points from this render, so what is confirmed
    // is what is sent. The fallback for the address only satisfies the type, since the button is
    // disabled without a wallet.
    const question = <Confirmation points={points} walletAddress={wallet.data ?? ""} />;
    // Nothing is sent unless the dialog resolves to a truthy answer.
    if (await confirm("", question, { dismissable: false })) exchange(points);
  };

  // Whoever has no wallet yet is told so above everything else.
  if (wallet.isPending) return <Loading style={styles.waiting} />;
  // Only the first failure in this order is shown, and its retry refetches that query alone. If
  // another has failed too, it shows up once the first has recovered.
  const failed = [price, available, wallet].find(({ isError }) => isError);
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <View>
          <Typography variant="H3_B" color="GRAY11">
            {"오르베스타 "}
            <Typography inherit color="MAIN5">
              {text.PAGE_TITLE_POINT}
            </Typography>
            {text.PAGE_TITLE}
          </Typography>
          <Typography variant="BODY6" color="GRAY8" mt={8}>
            {text.PAGE_TITLE_DESCRIPTION}
          </Typography>
        </View>
        {failed && <LoadFailure failure={failed.error} onRetry={failed.refetch} />}
        {wallet.data === "" && (
          <Typography variant="H7_B" color="RED6">
            {"Tamrix 지갑을 먼저 연동해 주세요.\n이벤트 페이지에서 연동할 수 있어요."}
          </Typography>
        )}

        {!isFixed && (
          <View style={styles.amount}>
            <Typography variant="BODY6" color="GRAY11">
              {"• 현재 교환 가능한 포인트 : "}
              <Typography inherit color="MAIN5">
                {availablePoint === undefined ? "-" : formatAmount(availablePoint, "P")}
              </Typography>
            </Typography>
            <InputView
              value={amount}
              onChangeText={(written) => /^\d*$/.test(written) && setAmount(written)}
              keyboardType="number-pad"
              placeholder="최소 10P 이상 입력해주세요"
              accessibilityLabel="교환할 포인트"
              inputMessage={refusal ? { type: "error", message: refusal } : null}
            />
          </View>
        )}

        <View style={styles.heading}>
          <Typography variant="H6_B" color="GRAY11">
            받을 수 있는 헤데라 코인
          </Typography>
          <Icon name="COIN_SMILE" />
        </View>
        <View style={styles.box}>
          {isFixed && (
            <Typography variant="H7_B" color="GRAY11">
              오르베스타 3,000P 사용
            </Typography>
          )}
          <View style={styles.coins}>
            <Typography variant="BODY6" color="GRAY11">
              헤데라 코인(HBAR)
            </Typography>
            <Typography variant="H6_B" color="MAIN5">
              {coinsFor(points, closingPrice)}
            </Typography>
          </View>
          <View style={styles.line} />
          <Typography variant="BODY7" color="GRAY8">{`• 전일 기준 1P = ${coinsFor(1, closingPrice)} HBAR`}</Typography>
          {isFixed && (
            <Typography variant="BODY7" color="GRAY8">
              {"• 보유한 오르베스타 포인트 : "}
              <Typography inherit color="MAIN5">
                {formatAmount(totalPoint, "P")}
              </Typography>
            </Typography>
          )}
        </View>

        <View style={styles.notices}>
          <Typography variant="H8_B" color="GRAY8">
            유의사항
          </Typography>
          {text.NOTICE.map((notice) => (
            <UnorderedListItem
              key={notice.text}
              label={notice.text}
              labelStyle={{ color: colors.GRAY8, ...("isBold" in notice && { fontFamily: fonts.BOLD }) }}
            />
          ))}
        </View>
      </ScrollView>
      <BottomBar>
        <Button label={text.BUTTON_LABEL} disabled={!canExchange} onPress={ask} />
      </BottomBar>
      <KeyboardSpacer offsetBottom={0} />
      {isExchanging && (
        <View style={styles.cover}>
          <ActivityIndicator size="large" color={colors.MAIN5} />
        </View>
      )}
    </SafeAreaView>
  );
}

/**
 * The negative margin of the box takes 12 off the page's gap of 24, so it sits 12 below its
 * heading. The cover is drawn last and fills the screen, above the page and the button.
 */
const styles = StyleSheet.create({
  waiting: { flex: 1, backgroundColor: colors.WHITE },
  page: { gap: 24, padding: 20, paddingBottom: 32 },
  amount: { gap: 12 },
  heading: { flexDirection: "row", alignItems: "center", gap: 6 },
  box: { gap: 10, marginTop: -12, padding: 20, borderRadius: 12, backgroundColor: colors.GRAY1 },
  coins: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  line: { height: 1, backgroundColor: colors.GRAY3 },
  notices: { gap: 6 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.3)",
  },
});
