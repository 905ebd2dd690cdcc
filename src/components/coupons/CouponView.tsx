import type { Dayjs } from "dayjs";
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";

import { type ColorName } from "@/constants";
import { formatDate } from "@/utils";

import { Coupon } from "../primitives/Coupon";
import { Icon } from "../primitives/Icon";
import { Typography } from "../primitives/Typography";

/** From how many days on the days left are counted down. */
const COUNTDOWN_DAYS = 10;

type Props = {
  /** None for a store that is gone. */
  storeName?: string;
  couponName?: string;
  couponContent?: string;
  /** The last day to download it. */
  downloadDueAt?: Dayjs;
  usedAt?: Dayjs;
  /** The last day to use it. */
  expiredAt?: Dayjs;
  /** Whole days left. */
  dday?: number;
  downloaded?: boolean;
  expired?: boolean;
  used?: boolean;
  /** It can't be used any more, since its store is gone. */
  unavailable?: boolean;
  /** On the coupon's own page it names all that it grants, however long that is. */
  isWhole?: boolean;
  /** The colour of the page behind the ticket. */
  dotBackgroundColor?: ColorName;
  containerStyle?: StyleProp<ViewStyle>;
  /** A press on the ticket itself. */
  onPressLeft?: () => void;
  /** A press on its stub. */
  onPressRight?: () => void;
};

const statusOf = ({ used, usedAt, unavailable, expired, downloaded, expiredAt, downloadDueAt }: Props) => {
  if (used) return formatDate(usedAt, "YYYY-MM-DD 사용완료");
  if (unavailable) return "이용불가";
  if (expired) return "기간만료";
  if (downloaded) return formatDate(expiredAt, "YYYY.MM.DD일까지 사용 가능");
  return formatDate(downloadDueAt, "YYYY.MM.DD일까지 발급 가능");
};

/** A store's coupon with how it stands. */
export const CouponView = (props: Props) => {
  const { storeName, couponName, couponContent, dday, containerStyle, onPressLeft, onPressRight } = props;
  const { used, unavailable, expired, downloaded, dotBackgroundColor, isWhole } = props;
  const lines = isWhole ? undefined : 1;
  const isGreyed = used || expired || unavailable;
  const shade = (color: ColorName, greyed: ColorName = "GRAY4") => (isGreyed ? greyed : color);
  const isCountingDown = downloaded && !isGreyed && !!dday && dday <= COUNTDOWN_DAYS;
  return (
    <Coupon
      {...{ used, unavailable, expired, downloaded, dotBackgroundColor }}
      style={containerStyle}
      onPress={onPressRight}
    >
      <TouchableOpacity
        activeOpacity={0.8}
        disabled={!onPressLeft}
        onPress={onPressLeft}
        accessibilityRole={onPressLeft && "button"}
        style={styles.body}
      >
        <View style={styles.texts}>
          <Typography variant="H12_M" color={shade("GRAY9")} numberOfLines={lines}>
            {storeName || "삭제된 매장입니다."}
          </Typography>
          <Typography variant="H9_B" color={shade("GRAY11", "GRAY5")} numberOfLines={lines}>
            {couponName}
          </Typography>
          {!!couponContent && (
            <Typography variant="LABEL3" fontSize={11} lineHeight={14} color={shade("GRAY6")} numberOfLines={lines}>
              {couponContent}
            </Typography>
          )}
          <View style={styles.status}>
            {isCountingDown && (
              <Typography variant="H11_B" color="MAIN5" mr={6}>
                {`D-${dday}`}
              </Typography>
            )}
            <Typography variant="H12_M" color={shade("GRAY7")} numberOfLines={1}>
              {statusOf(props)}
            </Typography>
          </View>
        </View>
        {onPressLeft && !unavailable && <Icon name="CHEVRON_RIGHT" size={20} color="GRAY6" />}
      </TouchableOpacity>
    </Coupon>
  );
};

const styles = StyleSheet.create({
  body: { flex: 1, flexDirection: "row", alignItems: "center", paddingVertical: 12, paddingLeft: 16, paddingRight: 12 },
  texts: { flex: 1, alignSelf: "stretch" },
  status: { flexDirection: "row", alignItems: "center", marginTop: "auto", paddingTop: 4 },
});
