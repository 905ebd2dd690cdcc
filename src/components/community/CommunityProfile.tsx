/*
 * Draws the head of something written: badges on top, then the picture, the nickname with one mark
 * beside it, the age of the text, and a menu button when there is a handler for it. Props that the
 * component doesn't name itself go on to CommunityProfileBadges, which draws nothing without a
 * subject. No state is kept here; presses go straight to the owner's callbacks.
 */
import type { ConfigType } from "dayjs";
import { StyleSheet, TouchableOpacity, View } from "react-native";

import { useAsOfNow } from "@/hooks/useAsOfNow";
import { getSomeTimeAgo } from "@/utils/time";

import { Icon } from "../primitives/Icon";
import { IconButton } from "../primitives/IconButton";
import { Typography } from "../primitives/Typography";
import { Avatar } from "./Avatar";
import { CommunityProfileBadges, type ProfileBadgesProps } from "./CommunityProfileBadges";

/**
 * A prop added to the badges gets through without a change here, as long as its name isn't one of
 * those below.
 */
type Props = ProfileBadgesProps & {
  profileImage?: string;
  nickname?: string;
  /** Marks the writer of the post among those who comment on it. */
  isWriter?: boolean;
  /** The place on whose board it was written. */
  spotGroupName?: string;
  /**
   * Without it the place still shows, but can't be pressed and has no link role. For the writer
   * neither matters, since the writer's badge takes the place's spot.
   */
  onPressSpotGroup?: () => void;
  createdDate?: ConfigType;
  onPressMore?: () => void;
};

/** Who wrote a post, comment or reply, and when. */
export const CommunityProfile = ({
  profileImage,
  nickname,
  isWriter = false,
  spotGroupName,
  onPressSpotGroup,
  createdDate,
  onPressMore,
  ...badges
}: Props) => {
  // Worked out inside the hook, like the deadline in the badges, so that the words can move on
  // while the text stays on screen.
  const writtenAgo = useAsOfNow(() => getSomeTimeAgo(createdDate));
  return (
    <View>
      <CommunityProfileBadges {...badges} />
      <View style={styles.row}>
        <Avatar url={profileImage} size={36} />
        <View style={styles.column}>
          <View style={styles.line}>
            <Typography variant="H10_B" color="GRAY11" numberOfLines={1} style={styles.nickname}>
              {nickname}
            </Typography>
            {isWriter ? (
              <Icon name="WRITER_BADGE" style={styles.writer} />
            ) : (
              !!spotGroupName && (
                <TouchableOpacity
                  activeOpacity={0.5}
                  disabled={!onPressSpotGroup}
                  onPress={onPressSpotGroup}
                  hitSlop={12}
                  accessibilityRole={onPressSpotGroup && "link"}
                  style={styles.spotGroup}
                >
                  <Icon name="TAB_BAR_MISSION" size={16} color="GRAY5" />
                  <Typography variant="BODY9" color="GRAY8" numberOfLines={1} style={styles.spotGroupName}>
                    {spotGroupName}
                  </Typography>
                </TouchableOpacity>
              )
            )}
          </View>
          <Typography variant="BODY9" color="GRAY6" mt={2}>
            {writtenAgo}
          </Typography>
        </View>
        {onPressMore && <IconButton name="MORE" size={20} label="더보기 메뉴" onPress={onPressMore} />}
      </View>
    </View>
  );
};

/**
 * The nickname gets at most 40% of the line and the place 60%, so two long names are each cut and
 * still fit side by side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  column: { flex: 1, marginLeft: 8 },
  line: { flexDirection: "row", alignItems: "center" },
  nickname: { maxWidth: "40%" },
  writer: { width: 33, height: 16, marginLeft: 6 },
  spotGroup: { flexDirection: "row", alignItems: "center", maxWidth: "60%", paddingLeft: 6 },
  spotGroupName: { flexShrink: 1 },
});
