/*
 * Handles the life of an account: signing up, signing in and out, changing the profile, and
 * leaving. Handlers read the body through field parsers, find or change the customer in the shared
 * world, and mostly answer with the same customer row. Signing in and signing up both put the new
 * session's key in the `authorization` header, and later requests use that header to find the
 * session. Refusals are thrown, so the steps after them do not run.
 */
import { Hono } from "hono";

import type { CustomerRow, PushConsents } from "@/api/account";
import type { Sent } from "@/api/sent";
import { socials } from "@/constants/enums/account";
import { INVITE_FRIEND_POINT } from "@/constants/limits";

import { bodyOf, flag, many, oneOf, orNull, record, text, whole } from "../body";
import { answerDone, answerRow, type Call, notFound, Refusal, requireCustomer, type ServiceEnv } from "../http";
import { refuseSuspended } from "../session";
import { withdrawBounties } from "../rules/community/bounties";
import { CONSENTS, earnPoints, hasGoldenChance, newCustomer, notify } from "../rules/customers";
import { leaveRankings } from "../rules/places/rankings";
import { advanceBadge } from "../rules/rewards/badges";
import type { World } from "../world";
import type { Customer } from "../world/customers";
import { newId } from "../world/ids";

/**
 * Lists the sent fields one by one, so a new field on the customer, or a private one such as
 * `resSeq`, stays out until it is added here. Consents are flattened into `account`, and each
 * provider name is wrapped in an object.
 */
const customerRow = (customer: Customer): Sent<CustomerRow> => ({
  id: customer.id,
  aId: customer.aId,
  nick: customer.nick,
  profileMedia: customer.profileMedia,
  totalPoint: customer.totalPoint,
  checkInCnt: customer.checkInCnt,
  badgeCnt: customer.badgeCnt,
  hasGoldenChance: hasGoldenChance(customer),
  goldenChanceExpireAt: customer.goldenChanceExpireAt,
  isAuthorizedCustomer: customer.isAuthorizedCustomer,
  penaltyEndAt: customer.penaltyEndAt,
  account: { ...customer.consents, providers: customer.providers.map((provider) => ({ provider })) },
  json: customer.json,
});

/**
 * Shared by sign-up and profile changes. The `satisfies` clause makes the compiler complain when a
 * consent is added to `PushConsents` without a parser here.
 */
const consentFields = {
  pushReceivable: flag,
  marketingPushReceivable: flag,
  attendancePushReceivable: flag,
  checkInPushReceivable: flag,
  devicePushReceivable: flag,
  communityPushReceivable: flag,
  additionalFeaturesPushReceivable: flag,
  storePushReceivable: flag,
  messageReceivable: flag,
  // Null ends the quiet hours.
  disturbForbiddenHHMMStartAt: orNull(text),
  disturbForbiddenHHMMEndAt: orNull(text),
} satisfies Record<keyof PushConsents, unknown>;

/** The consents among a body's fields; whatever else it holds is left out. */
const consentsOf = (body: object): Partial<PushConsents> =>
  Object.fromEntries(Object.entries(body).filter(([field]) => field in CONSENTS));

/**
 * At sign-up there is no `self`, so any owner of the nick refuses it. In a profile change `self`
 * lets customers send the nick they already have.
 */
const refuseTakenNick = ({ customers }: World, nick: string, self?: Customer) => {
  const owner = customers.all.find((customer) => customer.nick === nick);
  if (owner && owner !== self) throw new Refusal(409, "사용중인 닉네임 입니다", { errorCode: "DUPLICATED_NICK" });
};

/**
 * Both sides earn the same amount, but only the inviter advances a badge and is notified here.
 */
const welcomeInvited = (world: World, invited: Customer, inviter: Customer) => {
  advanceBadge(world, inviter, "share_mania");
  earnPoints(invited, { amount: INVITE_FRIEND_POINT, description: "친구초대로 가입" });
  earnPoints(inviter, { amount: INVITE_FRIEND_POINT, description: `${invited.nick}님 초대` });
  notify(inviter, {
    title: "친구초대",
    body: `${invited.nick}님이 가입해서 ${INVITE_FRIEND_POINT}P를 받았어요.`,
    payload: { type: "point", linkTo: "PointHistory" },
  });
};

const signIn = async (call: Call) => {
  const { provider, pId, pushToken } = await bodyOf(call, { provider: text, pId: text, pushToken: text });
  if (!provider || !pId) throw new Refusal(400, "로그인 정보가 없습니다");
  const { customers } = call.get("world");
  const customer = customers.byIdentity(provider, pId);
  if (!customer) throw notFound("가입된 계정이 없습니다");
  // A suspended customer has to be stopped before a session is made for them.
  refuseSuspended(customer);
  // Moves the provider just used to the front and keeps the others in order: signing in with c
  // turns a, b, c into c, a, b. The list is sorted in place, so the change stays on the customer
  // and shows in the row answered below.
  customer.providers.sort((one, other) => Number(other === provider) - Number(one === provider));
  call.header("authorization", customers.signIn(customer, pushToken));
  return answerRow(call, customerRow(customer));
};

const signUpFields = {
  ...consentFields,
  provider: oneOf(Object.values(socials)),
  pId: text,
  resSeq: text,
  nick: text,
  optionalTermsIds: many(whole),
  pushToken: text,
  inviteCode: text,
};

const signUp = async (call: Call) => {
  const body = await bodyOf(call, signUpFields);
  const { provider, pId, resSeq, nick, inviteCode } = body;
  if (!provider || !pId || !resSeq || !nick) throw new Refusal(400, "가입 정보가 빠져 있습니다");
  const world = call.get("world");
  const { customers } = world;
  // One person may have one account: the second check also catches somebody who comes with another
  // provider but the same `resSeq`.
  if (customers.byIdentity(provider, pId) || customers.all.some((customer) => customer.resSeq === resSeq)) {
    throw new Refusal(409, "이미 가입한 계정이 있습니다");
  }
  refuseTakenNick(world, nick);

  // All refusals come before this point, so a refused sign-up leaves no half-made customer behind.
  const customer = newCustomer({ id: newId(), nick, pId, providers: [provider], resSeq });
  // The defaults of a new customer come first, and the consents in the body replace them.
  customer.consents = { ...customer.consents, ...consentsOf(body) };
  customer.agreedTermsIds = body.optionalTermsIds ?? [];
  customers.all.push(customer);
  advanceBadge(world, customer, "sign-up");
  const inviter = inviteCode && customers.byInviteCode(inviteCode);
  // Somebody who had an account before and left may join again, but then neither side is rewarded;
  // otherwise leaving and returning could earn the points repeatedly.
  if (inviter && !customers.hasLeft(resSeq)) welcomeInvited(world, customer, inviter);

  call.header("authorization", customers.signIn(customer, body.pushToken));
  return answerRow(call, customerRow(customer));
};

const changeCustomer = async (call: Call) => {
  const customer = requireCustomer(call);
  const body = await bodyOf(call, { ...consentFields, nick: text, json: record });
  if (body.nick) {
    // The nick is checked before anything is assigned, so a taken one leaves the whole profile as
    // it was, including the other fields in the same request.
    refuseTakenNick(call.get("world"), body.nick, customer);
    customer.nick = body.nick;
  }
  // The sent `json` replaces the stored one as a whole, whereas consents are merged field by
  // field.
  if (body.json) customer.json = body.json;
  Object.assign(customer.consents, consentsOf(body));
  return answerRow(call, customerRow(customer));
};

export const account = new Hono<ServiceEnv>()
  .post("/customer/signin", signIn)
  .post("/customer/signup", signUp)
  .delete("/customer/signout", (call) => {
    requireCustomer(call);
    call.get("world").customers.signOut(call.req.header("authorization")!);
    return answerDone(call);
  })
  .get("/customer/duplicate", (call) => {
    const owner = call.get("world").customers.all.find(({ resSeq }) => resSeq === call.req.query("key"));
    const providers = owner?.providers.map((provider) => ({ provider }));
    // Without an owner the answer is just `conflicted: false`, as spreading undefined adds
    // nothing. With one, it also names the providers that the existing account uses.
    return answerRow(call, { conflicted: Boolean(owner), ...(owner && { customer: { account: { providers } } }) });
  })
  .get("/customer-archives/:resSeq", (call) => {
    // Only the status matters: 404 when nobody with this `resSeq` has left, otherwise an empty
    // row.
    if (!call.get("world").customers.hasLeft(call.req.param("resSeq"))) throw notFound();
    return answerRow(call, {});
  })
  .get("/invite-code", (call) => {
    if (!call.get("world").customers.byInviteCode(call.req.query("inviteCode") ?? "")) throw notFound();
    return answerRow(call, {});
  })
  .get("/customers/me", (call) => answerRow(call, customerRow(requireCustomer(call))))
  .put("/customers/me", changeCustomer)
  .delete("/customers/me", (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    // Bounties and rankings are dealt with while the customer is still registered; leaving comes
    // last.
    withdrawBounties(world, customer);
    leaveRankings(world, customer);
    world.customers.leave(customer);
    return answerDone(call);
  })
  .put("/customers/me/media", async (call) => {
    const customer = requireCustomer(call);
    const { mediaId } = await bodyOf(call, { mediaId: whole });
    // Null and undefined differ here: no `mediaId` gives null, which removes the picture, while an
    // id without a media row gives undefined and is refused.
    const picture = mediaId ? call.get("world").media.row(mediaId) : null;
    if (picture === undefined) throw notFound("사진을 찾을 수 없습니다");
    customer.profileMedia = picture;
    return answerRow(call, customerRow(customer));
  })
  .get("/customers/me/invite-code", (call) => answerRow(call, { inviteCode: requireCustomer(call).inviteCode }))
  .get("/customers/me/account-histories/this", (call) => {
    requireCustomer(call);
    // The push token belongs to the session, not to the customer, so sessions of one customer can
    // hold different tokens.
    const session = call.get("world").customers.session(call.req.header("authorization"));
    return answerRow(call, { pushToken: session?.pushToken ?? null });
  })
  .put("/customers/me/account-histories/this", async (call) => {
    requireCustomer(call);
    const { pushToken } = await bodyOf(call, { pushToken: text });
    const session = call.get("world").customers.session(call.req.header("authorization"));
    // A missing token is stored as null, which clears the one held before.
    if (session) session.pushToken = pushToken ?? null;
    return answerDone(call);
  })
  .post("/gifting/authorization-codes", (call) => {
    const customer = requireCustomer(call);
    // The gift shop takes this code in its first POST and exchanges it for a visit.
    return answerRow(call, { authorizationCode: call.get("world").rewards.giftShop.giveCode(customer) });
  });
