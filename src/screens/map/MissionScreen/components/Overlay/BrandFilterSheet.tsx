/*
 * Lets the user draft a choice of kickboard brands and a parked-kickboards switch in a bottom
 * sheet, and hands the draft over only when it is applied. The caller presents the sheet through
 * its ref with the mission filter and the current brand filter; these become the props of the form
 * inside, which copies them into its own state. Presses change that copy and report a click where
 * the filter has a key for it. The apply button passes the filter and the copy to onChange, and
 * closing the sheet is left to the caller.
 */
import { type Ref, useState } from "react";
import { Image, StyleSheet, View } from "react-native";

import {
  customDockOffEventCategories,
  customDockOnEventCategories,
  customDockOnPlusEventCategories,
  sendClick,
  sendCustomDetailEvent,
} from "@/analytics";
import {
  BottomSheetModal,
  Button,
  Pressable,
  type SheetModalHandle,
  ToggleSwitch,
  Typo,
  useBottomSpace,
} from "@/components";
import { colors, KickboardMissionFilter, type PmCompany } from "@/constants";
import { getPmCompanyKoName, getPmCompanyLogo } from "@/models";

import { allOf, type BrandFilter } from "../../useBrandFilters";

/**
 * DOCK_ON_WITH_RENTAL has no sheet: leaving it out here frees the events table from an entry for
 * it and makes callers rule it out before they present the sheet or report its opening.
 */
type SheetFilter = Exclude<KickboardMissionFilter, typeof KickboardMissionFilter.DOCK_ON_WITH_RENTAL>;
type Opening = BrandFilter & { filter: SheetFilter };

export type BrandFilterSheetHandle = SheetModalHandle<Opening>;
type Props = {
  ref?: Ref<BrandFilterSheetHandle>;
  /** Given with the filter that the sheet was opened for. */
  onChange: (filter: KickboardMissionFilter, brandFilter: BrandFilter) => void;
};

const { MAP_KICK_BRAND_MODAL, MAP_KICK_BRAND_MODAL_BTN, MAP_KICK_BRAND_MODAL_TOGGLE_BTN } = customDockOnEventCategories;
const { MAP_KICK_RENT_BRAND_MODAL, MAP_KICK_RENT_BRAND_MODAL_BTN, MAP_KICK_RENT_BRAND_MODAL_TOGGLE_BTN } =
  customDockOffEventCategories;

/** What is told of each mission's sheet: that it opened, and which controls were pressed. */
const events: Record<SheetFilter, { opened: string; openedBy: "click" | "view"; brand?: string; toggle?: string }> = {
  [KickboardMissionFilter.DOCK_ON_PLUS_WITHOUT_RENTAL]: {
    opened: customDockOnPlusEventCategories.KICKMAP_PLUS_SEARCHFILLTER_BTN,
    openedBy: "click",
  },
  [KickboardMissionFilter.DOCK_ON_WITHOUT_RENTAL]: {
    opened: MAP_KICK_BRAND_MODAL,
    openedBy: "click",
    brand: MAP_KICK_BRAND_MODAL_BTN,
    toggle: MAP_KICK_BRAND_MODAL_TOGGLE_BTN,
  },
  [KickboardMissionFilter.RENTAL]: {
    opened: MAP_KICK_RENT_BRAND_MODAL,
    openedBy: "view",
    brand: MAP_KICK_RENT_BRAND_MODAL_BTN,
    toggle: MAP_KICK_RENT_BRAND_MODAL_TOGGLE_BTN,
  },
};

/**
 * Reports the opening under the filter's own key. The two dock-on filters count it as a click,
 * RENTAL as a view.
 */
export const sendBrandFilterOpened = (filter: SheetFilter) =>
  sendCustomDetailEvent({ key: events[filter].opened, action: events[filter].openedBy });

/** As the chips stand in a row; dock-on plus has an order of its own. */
const chipOrder: PmCompany[] = ["deer", "xingxing", "gbike", "alpaca"];
const plusChipOrder: PmCompany[] = ["gbike", "xingxing"];

/** Which operators' kickboards the map shows, and whether stations count theirs. Only "적용" changes the map. */
export const BrandFilterSheet = ({ ref, onChange }: Props) => (
  <BottomSheetModal ref={ref} backdrop="dim" contentsContainerStyle={styles.sheet}>
    {(opening) => <Choices {...opening} onApply={onChange} />}
  </BottomSheetModal>
);

const Choices = ({
  filter,
  brands: current,
  showsParked: isCounting,
  onApply,
}: Opening & { onApply: Props["onChange"] }) => {
  const isPlus = filter === KickboardMissionFilter.DOCK_ON_PLUS_WITHOUT_RENTAL;
  // Goes by the presence of a key in current, not by its value, so a brand that is switched off
  // keeps its chip. With { deer: false, gbike: true } outside dock-on plus, the chips are deer and
  // gbike, in the order of chipOrder.
  const chips = (isPlus ? plusChipOrder : chipOrder).filter((operator) => operator in current);
  // If no brand is on, the draft starts from allOf(chips) instead. With { deer: false, gbike:
  // false }, some(Boolean) is false and allOf gets both names. useState reads this only on mount,
  // so later props don't overwrite the user's draft.
  const [brands, setBrands] = useState(Object.values(current).some(Boolean) ? current : allOf(chips));
  const [showsParked, setShowsParked] = useState(isCounting);
  const bottom = useBottomSpace();
  // Dock-on plus has no brand or toggle key, so its presses there send nothing.
  const tell = (key?: string, label?: string) => key && sendClick(key, { label });
  return (
    <View style={[styles.contents, { paddingBottom: bottom }]}>
      <Typo type="H5_B" style={styles.title}>
        브랜드를 선택해주세요
      </Typo>
      <Typo type="H8_M" style={styles.label}>
        킥보드 브랜드
      </Typo>
      <View style={styles.chips}>
        {chips.map((operator) => (
          <Pressable
            key={operator}
            style={[styles.chip, brands[operator] && styles.selected]}
            onPress={() => {
              // A new object, since React skips the update when it gets the same one again.
              setBrands({ ...brands, [operator]: !brands[operator] });
              tell(events[filter].brand, operator);
            }}
            accessibilityRole="checkbox"
            accessibilityState={{ checked: Boolean(brands[operator]) }}
            accessibilityLabel={getPmCompanyKoName(operator)}
          >
            <Image source={getPmCompanyLogo(operator)} style={styles.logo} />
            <Typo type="H9_M" style={styles.title}>
              {getPmCompanyKoName(operator)}
            </Typo>
          </Pressable>
        ))}
      </View>
      <View style={styles.divider} />
      <View style={styles.toggle}>
        <Typo type="H8_M" style={styles.title}>
          스테이션에 주차된 킥보드
        </Typo>
        <ToggleSwitch
          isOn={showsParked}
          accessibilityLabel="스테이션에 주차된 킥보드"
          onToggle={() => {
            tell(events[filter].toggle);
            setShowsParked(!showsParked);
          }}
        />
      </View>
      <Button label="적용" onPress={() => onApply(filter, { brands, showsParked })} />
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { paddingBottom: 0 },
  contents: { paddingHorizontal: 20, paddingTop: 20 },
  title: { color: colors.GRAY11 },
  label: { marginTop: 20, marginBottom: 12, color: colors.GRAY8 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
  chip: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 999,
    borderColor: colors.GRAY4,
  },
  selected: { borderColor: colors.MAIN5 },
  logo: { width: 20, height: 20 },
  divider: { height: 1, marginVertical: 20, backgroundColor: colors.GRAY2 },
  toggle: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", marginBottom: 24 },
});
