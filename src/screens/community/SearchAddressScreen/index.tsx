import type { AddressRow } from "@/api";
import { SafeAreaView, SearchAddress } from "@/components";
import { colors } from "@/constants";
import { type RootParams, type RouteName, useScreenNavigation, useScreenRoute } from "@/navigation";
import { navigationRef } from "@/navigation/navigationRef";

/** These forms take their address back themselves, whatever `next` says. */
const forms: (RouteName | undefined)[] = ["BadgeOrder", "CreateCommunityStory", "CreateCommunityReview"];

/** Finds an address for the form that has opened it. */
export default function SearchAddressScreen() {
  const { previous, next } = useScreenRoute<"SearchAddress">().params ?? {};
  const navigation = useScreenNavigation();

  const handOver = (address: AddressRow) => {
    const receiver = forms.includes(previous) ? previous : (next ?? previous);
    if (!receiver || !navigation.getState().routeNames.includes(receiver)) return navigation.goBack();
    // The review tells by `previous` that its address was searched for, and not pinned on the map.
    const origin: Partial<RootParams["CreateCommunityReview"]> =
      receiver === "CreateCommunityReview" ? { previous: "SearchAddress" } : {};
    navigationRef.followLink({ name: receiver, params: { address, ...origin } });
  };
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <SearchAddress onSelect={handOver} />
    </SafeAreaView>
  );
}
