/*
 * Shows one check-in of any kind as a row that opens the place where it happened. The three kinds
 * of place arrive as different row shapes, so each is first turned into one common form that holds
 * its texts, its picture and the way to open it. The component then draws and reacts from that
 * form alone and needs no cases of its own. Places that are gone stay in the list, but a press on
 * them shows a message instead of navigating.
 */
import { StyleSheet, View } from "react-native";

import type { SpotActivityRow } from "@/api";
import { images } from "@/assets";
import { Icon, Pressable, Typography } from "@/components";
import { build, PersonalSpot, StoreSpot } from "@/models";
import { type ScreenNavigation, useScreenNavigation } from "@/navigation";
import { useSnackBarStore } from "@/stores";
import { formatDate } from "@/utils";

import { TimelineRow } from "../../shared/TimelineRow";

/**
 * What the row needs of a place, whichever kind it is. A new kind needs a function that returns
 * this and a branch in visitedIn; the component can stay as it is.
 */
type Visited = {
  heading: string;
  name: string;
  address: string;
  picture: string | number;
  /** Why it can't be opened. */
  goneMessage?: string;
  /** A place that has closed for now looks like it. */
  isGrey?: boolean;
  open: (navigation: ScreenNavigation) => void;
};

/**
 * The lot number address comes first here, and one of blanks only counts as missing: "  " is
 * trimmed to "" and the street address is shown instead.
 */
const atPersonalSpot = (row: NonNullable<SpotActivityRow["personalSpot"]>): Visited => {
  const { id, name, media, lotNumberAddress, streetAddress, deletedAt } = build(PersonalSpot, row);
  return {
    heading: "내 스팟 체크인",
    name,
    address: lotNumberAddress.trim() || streetAddress,
    picture: media?.bufferFullUrl ?? images.EMPTY_FARM,
    goneMessage: deletedAt && "삭제된 내 스팟이에요",
    open: (navigation) => navigation.navigate("PersonalSpot", { id }),
  };
};

/**
 * Reads the raw row without building a model. A group of the type "stationOnly" gets the same
 * message as a deleted one, even when it has no deletion date.
 */
const atSharedSpot = (row: NonNullable<SpotActivityRow["spotGroup"]>): Visited => ({
  heading: "동네 스팟 체크인",
  name: row.name,
  address: [row.regionDepth1, row.regionDepth2, row.regionDepth3].filter(Boolean).join(" "),
  picture: row.spotGroupMedia?.bufferFullUrl ?? images.EMPTY_SHARED_SPOT,
  goneMessage: row.deletedAt || row.spotGroupType === "stationOnly" ? "삭제된 동네 스팟이에요" : undefined,
  open: (navigation) => navigation.navigate("SharedSpot", { id: row.id }),
});

/**
 * Unlike a personal spot, a store shows its street address first and falls back to the lot number.
 */
const atStore = (row: NonNullable<SpotActivityRow["store"]>): Visited => {
  const { id, name, media, streetAddress, lotNumberAddress, deletedAt, operationalStatus } = build(StoreSpot, row);
  // Either a deletion date or the inactivated status is enough. A closed store also loses its own
  // photo: the && below yields false, so the || picks the placeholder picture.
  const isClosed = !!deletedAt || operationalStatus === StoreSpot.OperationalStatus.INACTIVATED;
  return {
    heading: "매장 스팟 체크인",
    name,
    address: streetAddress || lotNumberAddress,
    picture: (!isClosed && media?.bufferFullUrl) || images.EMPTY_STORE_SPOT,
    goneMessage: isClosed ? "운영이 중지된 매장 스팟이에요" : undefined,
    isGrey: isClosed,
    open: (navigation) => navigation.navigate("StoreSpot", { id }),
  };
};

/**
 * The first place found wins, in the order personal, shared, store. A check-in with none of them
 * gives undefined, which the row has to cope with.
 */
const visitedIn = ({ personalSpot, spotGroup, store }: SpotActivityRow): Visited | undefined => {
  if (personalSpot) return atPersonalSpot(personalSpot);
  if (spotGroup) return atSharedSpot(spotGroup);
  return store ? atStore(store) : undefined;
};

/** One check-in, which leads to its place while that is there. */
export const CheckInRow = ({ checkIn, isLast }: { checkIn: SpotActivityRow; isLast: boolean }) => {
  const navigation = useScreenNavigation();
  const place = visitedIn(checkIn);
  // The message decides: while there is one, the place is never opened. Without a place the row is
  // disabled as well, so a press does nothing.
  const press = () => {
    if (place?.goneMessage) useSnackBarStore.getState().show({ label: place.goneMessage, position: "top" });
    else place?.open(navigation);
  };
  // Without a place the normal colours are used; the texts and the picture are left out, but the
  // time of the check-in is still shown.
  const isGrey = !!place?.isGrey;
  return (
    <TimelineRow picture={place?.picture} isLast={isLast}>
      <Pressable hitSlop={0} disabled={!place} onPress={press} style={styles.place}>
        <View style={styles.texts}>
          {place && (
            <>
              <Typography variant="BODY8" color={isGrey ? "GRAY4" : "GRAY8"}>
                {place.heading}
              </Typography>
              <Typography variant="H7_M" color={isGrey ? "GRAY5" : "GRAY11"} numberOfLines={1}>
                {place.name}
              </Typography>
              <Typography variant="BODY8" color={isGrey ? "GRAY4" : "GRAY8"} numberOfLines={1}>
                {place.address}
              </Typography>
            </>
          )}
        </View>
        <Icon name="CHEVRON_RIGHT" color={isGrey ? "GRAY5" : undefined} />
      </Pressable>
      <Typography variant="BODY8" color={isGrey ? "GRAY4" : "GRAY8"} mt={2}>
        {formatDate(checkIn.activityEndAt, "HH:mm")}
      </Typography>
    </TimelineRow>
  );
};

const styles = StyleSheet.create({
  place: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 44 },
  texts: { flex: 1 },
});
