/*
 * Shows the community's cards, comments, photo grids and menus, fed partly by posts and comments
 * from the server and partly by fixed samples. The sheets and the photo viewer are mounted once,
 * at the end, and the elements above open them through refs. Until the requests answer, or if they
 * fail, the lists are empty and only the fixed samples are drawn.
 */
import { useRef, useState } from "react";
import { View } from "react-native";

import { type PostListRow, requestFetchCommunityPosts, requestFetchMissionComments } from "@/api";
import {
  Button,
  CommentActionSheet,
  type CommentActionData,
  CommentItem,
  CommunityMoreSheet,
  type CommunityMoreSheetHandle,
  CommunityPostCard,
  CommunityProfile,
  ImageGrid,
  type ImageZoomHandle,
  ImageZoomModal,
  ReadMoreTypography,
  type SheetModalHandle,
  SubjectMoreSheet,
} from "@/components";
import { useServerQuery } from "@/query";
import { useCommunityStore, useUserStore } from "@/stores";
import { mediaOf } from "@/models";
import { now } from "@/utils";

import { Section } from "./Section";

/**
 * Stands next to a text of a few words, to compare how ReadMoreTypography treats long and short
 * ones.
 */
const longText =
  "여의도 한강공원에 새로 생긴 스테이션에 다녀왔어요. 자리가 넉넉하고 강바람이 시원해서 저녁에 산책하기 좋아요. " +
  "근처에 맛있는 국숫집도 있으니 들러 보세요. 주말에는 사람이 많으니 평일 저녁을 추천해요. 다음에는 친구와 함께 가려고 해요.";

export const Community = () => {
  // Only the first two posts become plain cards; all the fetched ones are searched for pictures
  // below.
  const { data: posts = [] } = useServerQuery({
    key: "gallery posts",
    queryFn: async () => (await requestFetchCommunityPosts({ pageSize: 30 })).rows,
  });
  const { data: comments = [] } = useServerQuery({
    key: "gallery comments",
    queryFn: async () => (await requestFetchMissionComments()).rows,
  });
  // Each sheet is told what it is about when it opens: this one gets a post through expand, the
  // comment's menu gets the comment and its callback through present.
  const menu = useRef<CommunityMoreSheetHandle<PostListRow>>(null);
  const commentMenu = useRef<SheetModalHandle<CommentActionData>>(null);
  const subjects = useRef<SheetModalHandle>(null);
  // Starts at 0 and then follows the sheet's select, so the sheet shows the last pick as chosen
  // when it opens again.
  const [subjectId, setSubjectId] = useState(0);
  const viewer = useRef<ImageZoomHandle>(null);
  // Drops posts whose postMedias is missing as well as those where it is empty, as both give a
  // falsy length.
  const withPictures = posts.filter(({ postMedias }) => postMedias?.length);
  // Runs the pictures of all posts together in their order: posts with two and three pictures give
  // five. The grids take the first 1, 2, 3 and 5 of them, so with only two pictures the last three
  // grids look the same. The viewer gets its images from this list, too.
  const pictures = withPictures.flatMap(({ postMedias }) => postMedias ?? []);
  // Lets the "menu of my post" button pass off the first post as the user's own, by putting this
  // id in place of its customer. Without a user the id is 0.
  const userId = useUserStore(({ user }) => user?.id);

  // A post with pictures that is among the first two appears in both groups of cards. The keys
  // don't clash, because React compares them within each array only.
  return (
    <>
      <Section title="CommunityPostCard">
        {posts.slice(0, 2).map((post) => (
          <CommunityPostCard key={post.id} post={post} isTopFixed />
        ))}
        {withPictures.slice(0, 2).map((post) => (
          <View key={post.id} style={{ gap: 24, marginTop: 24 }}>
            <CommunityPostCard post={post} size="large" />
            <CommunityPostCard post={post} />
          </View>
        ))}
      </Section>
      <Section title="CommunityProfile">
        <CommunityProfile nickname="글쓴이" isWriter createdDate={now().toDate()} onPressMore={() => {}} />
        <CommunityProfile
          subjectTitle="해주세요"
          badgeStatus={{ point: 500, pointReceived: false }}
          nickname="이름이아주긴사용자라서잘려요"
          spotGroupName="여의도 한강공원 물빛광장 스테이션 앞"
          createdDate={now().toDate()}
          onPressMore={() => {}}
        />
      </Section>
      <Section title="ReadMoreTypography, ImageGrid">
        <ReadMoreTypography variant="BODY6" color="GRAY10">
          {longText}
        </ReadMoreTypography>
        <ReadMoreTypography variant="BODY6" color="GRAY10">
          짧은 글이에요.
        </ReadMoreTypography>
        {[1, 2, 3, 5].map((count) => (
          <ImageGrid key={count} images={pictures.slice(0, count)} onPress={() => viewer.current?.present(1)} />
        ))}
      </Section>
      <Section title="CommentItem">
        {comments.slice(0, 4).map((comment) => (
          <CommentItem
            key={comment.id}
            id={comment.id}
            nickname={comment.nick}
            profileMedia={comment.profileMedia}
            createdAt={comment.createdAt}
            body={comment.body}
            commentMedias={comment.missionCommentMedias}
            isLike={comment.hasHeart}
            likeCount={comment.heartCnt}
            commentChildCount={comment.childMissionCommentsCount}
            onPressLike={() => {}}
            onPressMore={() => commentMenu.current?.present({ comment, onAction: () => commentMenu.current?.close() })}
            style={{ marginHorizontal: -20 }}
          />
        ))}
      </Section>
      <Section title="Menus and subjects" row>
        <Button
          size="H_32"
          type="solid-light-purple"
          label="subjects"
          onPress={async () => {
            // Awaited, so the sheet opens once the subjects have been fetched again; if that
            // rejects, the sheet stays shut.
            await useCommunityStore.getState().refetchSubjects();
            subjects.current?.present();
          }}
        />
        <Button
          size="H_32"
          type="solid-light-purple"
          label="menu of another's post"
          onPress={() => menu.current?.expand(posts[0])}
        />
        <Button
          size="H_32"
          type="solid-light-purple"
          label="menu of my post"
          onPress={() => menu.current?.expand({ ...posts[0], customer: { id: userId ?? 0, nick: "" } })}
        />
      </Section>
      <ImageZoomModal ref={viewer} images={mediaOf(pictures).map(({ largeFullUrl }) => largeFullUrl ?? "")} />
      <CommunityMoreSheet ref={menu} onAction={() => menu.current?.close()} />
      <CommentActionSheet ref={commentMenu} />
      <SubjectMoreSheet
        ref={subjects}
        visibleAllButton
        visibleErrorReportButton
        selectedSubjectId={subjectId}
        select={({ id }) => setSubjectId(id)}
      />
    </>
  );
};
