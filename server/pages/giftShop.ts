/*
 * Runs a small coupon shop as plain pages and forms. A posted code is exchanged for a visit, and
 * from then on the visit in the path tells who the customer is, so these routes ask for no
 * session. An order is settled in its POST handler, which redirects to a receipt that only
 * displays the outcome. Balances are read from the shared world at each request.
 */
import { Hono } from "hono";
import { html } from "hono/html";

import type { Call, ServiceEnv } from "../http";
import { earnPoints } from "../rules/customers";
import type { Customer } from "../world/customers";
import type { GiftShopGoods } from "../world/rewards/giftShop";
import { framedPage } from "./frame";

/**
 * Groups the digits of balances and prices, so 12500 reads 12,500; the templates add the P
 * themselves.
 */
const won = (value: number) => value.toLocaleString("ko-KR");

/** The page has loaded, and with it whatever the app was told to wait for. */
const ready = html`<script>
  tell({ type: "loadingDialog", data: false });
</script>`;

const styles = html`<style>
  .goods {
    display: flex;
    align-items: center;
    gap: 14px;
    padding: 14px 0;
    border-top: 1px solid #eee;
  }
  .goods img {
    width: 64px;
    height: 64px;
    border-radius: 12px;
    object-fit: cover;
  }
  .goods strong {
    display: block;
  }
  .goods div {
    flex: 1;
  }
  .goods button {
    width: 76px;
    height: 44px;
    margin: 0;
  }
</style>`;

/**
 * A button is disabled when the balance is below the price, but the order handler compares them
 * again, since the balance may have changed after the page was drawn. Submitting opens the app's
 * loading dialog, and the `ready` script on the receipt closes it.
 */
const shop = (customer: Customer, visit: string, goods: GiftShopGoods[]) => html`
  ${styles}
  <h1>모바일 쿠폰</h1>
  <p>보유 포인트 <strong>${won(customer.totalPoint)}P</strong></p>
  ${goods.map(
    ({ id, name, price, picture }) =>
      html`<form
        class="goods"
        method="post"
        action="/gift-shop/${visit}/orders"
        onsubmit="tell({ type: 'loadingDialog', data: true })"
      >
        <input type="hidden" name="goods" value="${id}" />
        <img src="${picture.smallFullUrl}" alt="" />
        <div><strong>${name}</strong>${won(price)}P</div>
        <button ${customer.totalPoint < price ? "disabled" : ""}>교환</button>
      </form>`,
  )}
  <button type="button" class="quiet" onclick="tell({ type: 'callCsCenter', data: '16001234' })">
    고객센터에 전화하기
  </button>
  ${ready}
`;

/**
 * The outcome is passed in because the balance can no longer tell it: someone who spent 3,000P of
 * 3,000P has 0P left, which would look like too little.
 */
const receipt = (customer: Customer, visit: string, { name }: GiftShopGoods, isPaid: boolean) => html`
  <h1>${isPaid ? "교환했어요" : "포인트가 모자라요"}</h1>
  <p>${name} · 남은 포인트 ${won(customer.totalPoint)}P</p>
  <form action="/gift-shop/${visit}"><button>계속 둘러보기</button></form>
  ${ready}
`;

const TITLE = "모바일 쿠폰";

/**
 * Answers with status 401 both when the visit leads to no customer and when the goods are not
 * found.
 */
const refuse = (call: Call) =>
  call.html(
    framedPage(
      TITLE,
      html`<h1>다시 들어와 주세요</h1>
        <p>방문 시간이 끝났어요.</p>`,
    ),
    401,
  );

const visitorOf = (call: Call): Customer | undefined => {
  const { customers, rewards } = call.get("world");
  // A visit that nobody holds falls back to the id 0, so this relies on no customer having that
  // id.
  return customers.byId(rewards.giftShop.visitorOf(call.req.param("visit") ?? "") ?? 0);
};

/**
 * Ids arrive as text from a form or a path, hence the conversion. A missing one becomes NaN, which
 * equals no id, so nothing is found.
 */
const goodsOf = (call: Call, id: unknown) =>
  call.get("world").rewards.giftShop.goods.find((candidate) => candidate.id === Number(id));

/**
 * In place of the partner's shop, where points become mobile coupons. What is posted leads on to a page that can be
 * loaded again, and that the way back may pass, without another order.
 */
export const giftShop = new Hono<ServiceEnv>()
  .post("/", async (call) => {
    const { authorize_code: code } = await call.req.parseBody();
    const visit = call.get("world").rewards.giftShop.enter(String(code));
    // Status 303 makes the browser fetch the shop with GET, so loading it again does not post the
    // code a second time.
    return visit ? call.redirect(`/gift-shop/${visit}`, 303) : refuse(call);
  })
  .get("/:visit", (call) => {
    const customer = visitorOf(call);
    if (!customer) return refuse(call);
    // The way back to it shows the balance of now.
    call.header("cache-control", "no-store");
    return call.html(
      framedPage(TITLE, shop(customer, call.req.param("visit"), call.get("world").rewards.giftShop.goods)),
    );
  })
  .post("/:visit/orders", async (call) => {
    const customer = visitorOf(call);
    const item = goodsOf(call, (await call.req.parseBody()).goods);
    if (!customer || !item) return refuse(call);
    // A balance equal to the price is enough. The comparison comes after the body has been awaited
    // and right before the charge, so no other request can run between the two.
    const isPaid = customer.totalPoint >= item.price;
    // A purchase is booked as a negative earning: goods of 3,000P add -3000. When the points fall
    // short nothing is booked, and the redirect carries `isPaid=false`.
    if (isPaid) earnPoints(customer, { amount: -item.price, description: `${item.name} 교환` });
    return call.redirect(`/gift-shop/${call.req.param("visit")}/orders/${item.id}?isPaid=${isPaid}`, 303);
  })
  .get("/:visit/orders/:goods", (call) => {
    const customer = visitorOf(call);
    const item = goodsOf(call, call.req.param("goods"));
    if (!customer || !item) return refuse(call);
    // This only chooses the heading of the receipt; nothing is charged here, whatever the query
    // says.
    const isPaid = call.req.query("isPaid") === "true";
    return call.html(framedPage(TITLE, receipt(customer, call.req.param("visit"), item, isPaid)));
  });
