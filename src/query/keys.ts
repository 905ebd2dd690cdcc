/**
 * Keys of entries that several screens share, each named by the path or the function that the entry is read with;
 * invalidating goes by leading elements, so a longer key beginning with one of these is reached too.
 */
export const queryKeys = {
  /** What a check-in pays. No deed of the user changes it. */
  pointConfiguration: "/global-configurations/point",
  /** The news that pops up on the home screen. */
  popUpEvents: ["/events", { viewable: true, presentActivated: true }],
  popUpNotices: ["/notices", { popUpViewable: true }],
  user: "requestFetchUser",
  checkInActivities: "requestFetchCheckInActivitiesWithChilds",
  spotActivities: "/customers/me/spot-activities",
  /** Grapes that wait for their harvest. */
  growingGrapes: "growingGrapes",
  checkInMapElements: "/customers/me/map-elements/by-check-in-mission",
  checkInMapClusters: "/customers/me/clustered-map-elements/by-check-in-mission",
  kickboardMapElements: "/map-elements/by-device-mission",
  plusMapElements: "/rozode-vuzed-plus/me/new-map",
  /** A kickboard of the plus mission with its station. */
  plusDetail: "/rozode-vuzed-plus/pm/getPmDetail",
  ownedSpotGroups: "/customers/me/owned-spot-groups",
  /** A shared spot or a station. */
  spotGroup: (id?: number) => `/customers/me/spot-groups/${id}`,
  /** The shared spots that the user has bookmarked. */
  favoriteSpots: "/customers/me/spot-bookmarks",
  /** Followed by the store's id. */
  storeCoupons: "/customers/me/store-coupons",
  /** The lists of the coupon box: what can be used, in every order, and what was used or has expired. */
  usableCoupons: ["/customers/me/downloaded-coupons", "usable"],
  spentCoupons: ["/customers/me/downloaded-coupons", "spent"],
  /** Followed by the store's id. */
  storeReviews: "/customers/stores/store-reviews",
  /** A comment at a shared spot, with its replies; the id follows. */
  spotComment: "/comments",
  /** What the user has written, by the kind of place. */
  myStoreReviews: "/customers/me/store-reviews",
  mySharedSpotComments: ["/customers/me/communities", { type: "spotGroup" }],
  myPersonalSpotComments: ["/customers/me/communities", { type: "personalSpot" }],
  personalSpots: "/customers/me/personal-spots",
  /** Places around a point, as pickers of a place show them. */
  simpleMapElements: "/customers/simple-map-elements",
  neighborhoodSpotGroups: "/customers/me/neighborhood-spot-groups",
  publicNeighborhoodSpotGroups: "/neighborhood-spot-groups",
  /** Tickets for a shared spot. */
  rewards: "/customers/me/rewards",
  /** Chances to play for points, of every kind. */
  chances: "requestFetchRewardList",
  /** A post with its comments; the reader and the id follow. */
  post: "requestFetchPost",
  /** Lists of posts, each followed by what it is a list of. Whoever reads `postLists` anew reaches them all. */
  postLists: "postLists",
  posts: ["postLists", "community"],
  ownPosts: ["postLists", "own"],
  placePosts: ["postLists", "ofPlace"],
  /** The newest of a neighbourhood's places. */
  sharedSpotPosts: ["postLists", "sharedSpots"],
  stationPosts: ["postLists", "stations"],
  /** Those below a post. */
  otherHotPosts: ["postLists", "otherHot"],
  /** The blocks of the community tab, each followed by its name. */
  hotPosts: "hotPosts",
  /** A story or review of the neighbourhood, and a story's comments; the id follows. */
  neighborhoodCommunity: "requestFetchNeighborhoodCommunity",
  neighborhoodComments: "requestFetchNeighborhoodCommunityComment",
  /** Those that a map shows. */
  neighborhoodMap: "requestFetchNeighborhoodCommunities",
  /** Comments on missions: all of them, those read for one user, and one with its replies. */
  missionComments: "requestFetchMissionComments",
  missionCommentsWithCustomer: "requestFetchMissionCommentsWithCustomer",
  missionComment: "requestFetchMissionComment",
  /** Those that the bell counts, and the inbox. */
  notifications: "newestNotifications",
  inbox: "notifications",
  /** The reservation or ride that the shell watches. */
  plusParkingStatus: "requestFetchPlusParkingStatus",
  needAgreeTerms: "requestFetchNeedAgreeTerms",
  needAgreeOptionalTerms: "requestFetchNeedAgreeOptionalTerms",
  needReadTerms: "requestFetchNeedReadTerms",
  termsList: "requestFetchTermsList",
  /** The optional terms with the user's answers. */
  myTerms: "requestMyTerms",
  tutorialCards: "requestFetchTutorialCards",
} as const;

/**
 * A place's page may lie over its sheet. Each has an entry of its own, since each counts its loads as looks at it; what
 * is changed or read anew by the key without a view reaches both.
 */
export type PlaceView = "page" | "sheet";
