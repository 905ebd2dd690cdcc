/*
 * Shows the rows, list items, banners and placeholders that other screens build their lists from,
 * each with made-up content. The samples set short labels beside long ones, to see where a text
 * wraps or is cut. The menu items' handlers do nothing; just the toggle row changes state that is
 * kept here.
 */
import { useState } from "react";

import {
  DropDown,
  DropdownItem,
  LabelToggleSwitchRow,
  LabelValueRow,
  MenuItem,
  MessageBanner,
  OrderedListItem,
  Placeholder,
  PlusBenefitsCaution,
  RouteListItem,
  Typography,
  UnorderedListItem,
} from "@/components";
import { colors } from "@/constants";

import { Section } from "./Section";

/**
 * The bullet kinds are listed "as const", since a plain array of strings wouldn't fit the listType
 * prop. Each kind's name is put into its label, so the samples can be told apart. Of the ordered
 * items the last has no bottom line, as no step follows it, and of the two route items only the
 * first has one.
 */
export const Lists = () => {
  // Belongs to the toggle row alone; each press flips it.
  const [isOn, setIsOn] = useState(true);
  return (
    <>
      <Section title="UnorderedListItem">
        {(["dot", "square", "middot", "lineDot", "dash"] as const).map((listType) => (
          <UnorderedListItem key={listType} listType={listType} label={`${listType}: 킥보드를 이용해 주세요`} />
        ))}
        <UnorderedListItem
          label="두 줄이 되는 안내 문구는 첫 줄의 가운데에 점이 놓이고, 다음 줄은 글자에 맞춰 시작해요."
          labelStyle={{ color: colors.MAIN5 }}
        />
      </Section>
      <Section title="OrderedListItem">
        <OrderedListItem order={1} label="지도에서 킥보드를 찾아 주세요" isBottomLineVisible />
        <OrderedListItem order={2} label="QR 코드를 촬영해 주세요" isBottomLineVisible />
        <OrderedListItem order={3} label="스테이션에 주차해 주세요" />
      </Section>
      <Section title="RouteListItem">
        <RouteListItem label="지바이크 킥보드" isBottomLineVisible>
          <Typography variant="BODY7" color="GRAY8">
            서울 영등포구 여의동로 330
          </Typography>
        </RouteListItem>
        <RouteListItem label="이름이 아주 길어서 한 줄에 들어가지 않는 한강공원 스테이션" isRecommended>
          <Typography variant="BODY7" color="GRAY8">
            서울 영등포구 여의도동 8
          </Typography>
        </RouteListItem>
      </Section>
      <Section title="MenuItem, LabelValueRow, LabelToggleSwitchRow">
        <MenuItem label="공지사항" badge="new" onPress={() => {}} />
        <MenuItem label="본인 인증" rightSign="registrationComplete" onPress={() => {}} />
        <LabelValueRow label="보유 포인트" value="12,500P" />
        <LabelToggleSwitchRow
          label="혜택 알림"
          isOn={isOn}
          onToggle={() => setIsOn(!isOn)}
          description="이벤트와 쿠폰 소식을 알려드려요"
        />
      </Section>
      <Section title="DropDown, DropdownItem, MessageBanner">
        <DropDown items={["2026.03.02", "2025.11.20", "2025.01.05"]} heading="시행일" />
        <DropdownItem label="선택한 항목" isSelected />
        <MessageBanner message="지금은 이용할 수 없어요" />
      </Section>
      <Section title="Placeholder, PlusBenefitsCaution">
        <Placeholder prefix="공지사항" />
        <PlusBenefitsCaution />
      </Section>
    </>
  );
};
