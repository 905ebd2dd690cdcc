/*
 * Draws the block of optional consents below the other terms: push, the marketing terms and
 * marketing itself. It holds no state; what is ticked comes in through the props, and each tap
 * goes back to the parent, which decides what else changes with it.
 */
import { StyleSheet, View } from "react-native";

import type { TermsRow } from "@/api";
import { TermsItem, Typography } from "@/components";
import { colors, strings } from "@/constants";

const MARKETING = "마케팅 정보 수신";
const MARKETING_DESCRIPTION =
  "서비스와 관련된 새로운 소식, 이벤트/프로모션, 고객혜택 등 다양한 정보를 문자 메시지, 카카오알림톡, 앱 푸시, 이메일로 수신하는데 동의합니다.";

/**
 * Gets the new state of the box, not the old one.
 */
type Answer = (isAgreed: boolean) => void;

type Props = {
  /**
   * The only one of the three that is a row from the server, so its title and whether it is
   * optional come from there.
   */
  marketingTerms: TermsRow;
  isTermsAgreed: boolean;
  onTermsAgreed: Answer;
  onTermsDetail: () => void;
  isPushAgreed: boolean;
  onPushAgreed: Answer;
  isMarketingAgreed: boolean;
  onMarketingAgreed: Answer;
};

/** What the person may want to be sent. */
export const OptionalConsents = (props: Props) => (
  <View style={styles.block}>
    <TermsItem optional title={strings.SERVICE_PUSH} checked={props.isPushAgreed} onChecked={props.onPushAgreed}>
      <Description text={strings.SERVICE_PUSH_DESCRIPTION} />
    </TermsItem>
    <TermsItem
      optional={props.marketingTerms.optionable}
      title={props.marketingTerms.title}
      checked={props.isTermsAgreed}
      onChecked={props.onTermsAgreed}
      onDetail={props.onTermsDetail}
    />
    <TermsItem optional title={MARKETING} checked={props.isMarketingAgreed} onChecked={props.onMarketingAgreed}>
      <Description text={MARKETING_DESCRIPTION} />
    </TermsItem>
  </View>
);

/**
 * Defined below its use, which works because it is looked up only when the block renders, after
 * the whole module has run.
 */
const Description = ({ text }: { text: string }) => (
  <Typography variant="BODY8" color="GRAY7" mb={8}>
    {text}
  </Typography>
);

const styles = StyleSheet.create({
  block: { marginTop: 4, paddingTop: 4, borderTopWidth: 1, borderTopColor: colors.GRAY3 },
});
