/*
 * Shows the account of the user in the user store and starts each change to it. The picture is
 * changed through a bottom sheet, the nickname and leaving the service on screens of their own,
 * and signing out follows a question. Picture, name and sign-in icon are read from the store, so a
 * change that lands there redraws them. The licence row loads its own state from the service and
 * picks the next step from it when pressed.
 */
import { useState } from "react";
import { ActivityIndicator, ScrollView, StyleSheet, View } from "react-native";

import { customMoreEventCategories, sendClick } from "@/analytics";
import { requestFetchDriversLicense } from "@/api";
import { Avatar, Icon, MenuItem, Pressable, SafeAreaView, Typography, useBackArrow } from "@/components";
import { colors, strings } from "@/constants";
import { useDialog, useSingleFlight } from "@/hooks";
import { navigationRef, useScreenNavigation } from "@/navigation";
import { useServerQuery } from "@/query";
import { useSnackBarStore, useUserStore } from "@/stores";

import { getSocialIcon } from "./components/getSocialIcon";
import { MenuListBottomSheet } from "./components/MenuListBottomSheet";
import { useChangeAvatar } from "./useChangeAvatar";

/**
 * Taking the key rather than the category lets the type refuse an event name that
 * customMoreEventCategories doesn't have.
 */
const reportClick = (event: keyof typeof customMoreEventCategories) => sendClick(customMoreEventCategories[event]);

/**
 * Stands outside the component, so it reaches the store through getState and the screens through
 * navigationRef instead of hooks. It needs nothing from this screen, which it leaves for the Home
 * tab.
 */
const signOut = () => {
  useUserStore.getState().clearUser();
  reportClick("ACCOUNT_LOGOUT_POPUP_BTN");
  navigationRef.navigate("MainTab", { screen: "Home" });
};

/** The user's picture and name, the driving licence, and the ways out. */
export default function SettingAccountScreen() {
  const navigation = useScreenNavigation();
  // May be absent, hence the optional reads for the avatar and the icon, and the name row that is
  // left out without a user.
  const user = useUserStore((state) => state.user);
  const [menuVisible, setMenuVisible] = useState(false);
  // While isChanging is true the picture can't be pressed, so the sheet with both choices can't be
  // opened again until the change has ended.
  const { isChanging, openPhotoLibrary, setPhotoAsDefault } = useChangeAvatar();

  useBackArrow({ event: customMoreEventCategories.EXPLORE_ACCOUNT_BACK_BTN });

  const { confirm } = useDialog();
  // A press on the row is reported at once, and then its outcome: signOut reports the confirmed
  // one, the other branch the cancelled one. So every answered question gives two events.
  const askToSignOut = async () => {
    reportClick("EXPLORE_ACCOUNT_LOGOUT_BTN");
    const isSure = await confirm(strings.CONFIRM_SIGN_OUT, undefined, { dismissable: false });
    if (isSure) signOut();
    else reportClick("ACCOUNT_LOGOUT_POPUP_CANCEL_BTN");
  };

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <ScrollView>
        <Pressable
          disabled={isChanging}
          onPress={() => {
            setMenuVisible(true);
            reportClick("EXPLORE_ACCOUNT_PHOTO_BTN");
          }}
          accessibilityLabel="프로필 사진 바꾸기"
          accessibilityState={{ busy: isChanging }}
          style={styles.picture}
        >
          <Avatar url={user?.profileMedia?.mediumFullUrl} size={112} />
          <View style={styles.camera}>
            <Icon name="CAMERA" />
          </View>
          {isChanging && <ActivityIndicator size="small" color={colors.MAIN5} style={styles.busy} />}
        </Pressable>
        {user && (
          <Pressable
            onPress={() => {
              navigation.navigate("InputNickname");
              reportClick("EXPLORE_ACCOUNT_NAME_BTN");
            }}
            accessibilityHint="닉네임 바꾸기"
            style={styles.name}
          >
            <Typography variant="H6_M" color="GRAY11" numberOfLines={1} style={styles.nick}>
              {user.nick}
            </Typography>
            <Icon name="PENCIL" />
          </Pressable>
        )}
        <View style={styles.signIn}>
          <Typography variant="BODY5" color="GRAY11">
            {strings.LOGIN_INFO}
          </Typography>
          <Icon name={getSocialIcon(user?.account?.providers?.[0]?.provider)} size={28} />
        </View>
        <DriversLicenseItem />
        <MenuItem label={strings.SIGN_OUT} onPress={askToSignOut} />
        <MenuItem
          label={strings.EXIT}
          onPress={() => {
            navigation.navigate("Exit");
            reportClick("EXPLORE_ACCOUNT_RESIGN_BTN");
          }}
        />
      </ScrollView>
      <MenuListBottomSheet
        visible={menuVisible}
        openPhotoLibrary={openPhotoLibrary}
        setPhotoAsDefault={setPhotoAsDefault}
        onDismiss={() => setMenuVisible(false)}
      />
    </SafeAreaView>
  );
}

/** Leads to the enrolment; once that is done, the row only says so. */
const DriversLicenseItem = () => {
  // The row has its own hooks, so an answer about the licence redraws only this row and not the
  // whole screen.
  const navigation = useScreenNavigation();
  const { tellFailure } = useDialog();
  // Part of the query key, so the answer for one user isn't taken for that of another. While it is
  // undefined the query doesn't start by itself.
  const userId = useUserStore((state) => state.user?.id);
  // Until an answer has come, known is undefined and the row carries the sign "empty", both during
  // the fetch and after a failed one. A known licence shows "registrationComplete" once it is
  // certificated, and no sign before that.
  const { data: known, refetch } = useServerQuery({
    key: ["requestFetchDriversLicense", userId],
    queryFn: requestFetchDriversLicense,
    enabled: userId !== undefined,
    // A press tries again.
    retry: false,
  });

  // The order of the cases matters: a certificated licence ends with a message even if its list of
  // terms isn't empty. One that isn't certificated and has two terms left leads to the terms, with
  // the licence handed along; with an empty list it leads straight to AddDriversLicense.
  const enrol = useSingleFlight(async () => {
    // A licence that is already loaded is used without another request. Otherwise the press
    // fetches it, and cancelRefetch set to false joins a fetch under way instead of starting it
    // anew.
    const { data: license, error } = known ? { data: known } : await refetch({ cancelRefetch: false });
    // Without a licence there is nothing to decide on, so the failure is told and the next press
    // can try again.
    if (!license) return tellFailure(error);
    if (license.isDrivingLicenseCertificated) {
      useSnackBarStore.getState().show({ label: "이미 운전면허 정보가 등록되었어요." });
    } else if (license.shouldAgreeTermsList.length > 0) {
      navigation.navigate("AcceptDriversLicenseTerms", { driversLicense: license });
    } else {
      navigation.navigate("AddDriversLicense");
    }
  });

  return (
    <MenuItem
      label="운전면허 등록"
      rightSign={known ? (known.isDrivingLicenseCertificated ? "registrationComplete" : undefined) : "empty"}
      onPress={enrol}
    />
  );
};

/**
 * The camera badge and the spinner are positioned against the picture: the badge in its lower
 * right corner, the spinner stretched over all of it. The nickname may shrink, so a long one is
 * cut to one line and the pencil stays visible.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: "center", marginTop: 28 },
  camera: {
    position: "absolute",
    right: 0,
    bottom: 0,
    padding: 5,
    borderRadius: 17,
    backgroundColor: colors.WHITE,
  },
  busy: { ...StyleSheet.absoluteFill },
  name: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "center",
    gap: 4,
    minHeight: 44,
    marginTop: 8,
    marginBottom: 20,
    paddingHorizontal: 20,
  },
  nick: { flexShrink: 1 },
  signIn: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: 60,
    paddingHorizontal: 20,
  },
});
