/*
 * Joins each pair of requests, one for guests and one for members, into a single function with the
 * same arguments and result. The store is asked for a user at each call and not when the module
 * loads, so a login or logout counts from the next call on, and callers needn't know who is
 * reading.
 */
import {
  requestFetchCommunityPosts,
  requestFetchCommunityPostsOnlyUser,
  requestFetchGuestPost,
  requestFetchHotPosts,
  requestFetchHotPostsOfSubject,
  requestFetchHotPostsOfSubjectOnlyUser,
  requestFetchHotPostsOnlyUser,
  requestFetchHotPostsWeekly,
  requestFetchHotPostsWeeklyOnlyUser,
  requestFetchPost,
  requestFetchSuggestionPosts,
  requestFetchSuggestionPostsOnlyUser,
} from "@/api";
import { useUserStore } from "@/stores";

/** Guests and members read the same things at two addresses; which one counts is settled when the request runs. */
const byReader =
  <Arguments extends unknown[], Result>(
    ofGuest: (...values: Arguments) => Promise<Result>,
    ofMember: (...values: Arguments) => Promise<Result>,
  ) =>
  (...values: Arguments) =>
    (useUserStore.getState().user ? ofMember : ofGuest)(...values);

/**
 * The guest's request comes first. Both have the same type, so the compiler wouldn't notice a
 * swapped pair.
 */
export const fetchPosts = byReader(requestFetchCommunityPosts, requestFetchCommunityPostsOnlyUser);
/**
 * Here the guest's request has the special name and the member's the plain one, the other way
 * round than in the other pairs.
 */
export const fetchPost = byReader(requestFetchGuestPost, requestFetchPost);
export const fetchHotPosts = byReader(requestFetchHotPosts, requestFetchHotPostsOnlyUser);
export const fetchHotPostsOfSubject = byReader(requestFetchHotPostsOfSubject, requestFetchHotPostsOfSubjectOnlyUser);
export const fetchHotPostsWeekly = byReader(requestFetchHotPostsWeekly, requestFetchHotPostsWeeklyOnlyUser);
export const fetchSuggestionPosts = byReader(requestFetchSuggestionPosts, requestFetchSuggestionPostsOnlyUser);
