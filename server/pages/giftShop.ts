import { Hono } from "hono";
import { html } from "hono/html";

import type { Call, ServiceEnv } from "../http";
import { earnPoints } from "../rules/customers";
import type { GiftShopGoods } from "../world/content";
import type { Customer } from "../world/customers";
import { framedPage } from "./frame";

const won = (value: number) => value.toLocaleString("ko-KR");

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

const shop = (customer: Customer, code: string, goods: GiftShopGoods[]) => html`
  ${styles}
  <h1>모바일 쿠폰</h1>
  <p>보유 포인트 <strong>${won(customer.totalPoint)}P</strong></p>
  ${goods.map(
    ({ id, name, price, picture }) =>
      html`<form
        class="goods"
        method="post"
        action="/gift-shop/orders"
        onsubmit="tell({ type: 'loadingDialog', data: true })"
      >
        <input type="hidden" name="authorize_code" value="${code}" />
        <input type="hidden" name="goods" value="${id}" />
        <img src="${picture.smallFullUrl}" alt="" />
        <div><strong>${name}</strong>${won(price)}P</div>
        <button ${customer.totalPoint < price ? "disabled" : ""}>교환</button>
      </form>`,
  )}
  <button type="button" class="quiet" onclick="tell({ type: 'callCsCenter', data: '16001234' })">
    고객센터에 전화하기
  </button>
  <script>
    tell({ type: "loadingDialog", data: false });
  </script>
`;

const visitorOf = (call: Call, code: unknown) => {
  const { customers } = call.get("world");
  return typeof code === "string" ? customers.byGiftShopCode(code) : undefined;
};

const refused = () =>
  framedPage(
    "모바일 쿠폰",
    html`<h1>다시 들어와 주세요</h1>
      <p>방문 시간이 끝났어요.</p>`,
  );

/** In place of the partner's shop, where points become mobile coupons. */
export const giftShop = new Hono<ServiceEnv>()
  .post("/", async (call) => {
    const { authorize_code: code } = await call.req.parseBody();
    const customer = visitorOf(call, code);
    if (!customer) return call.html(refused(), 401);
    return call.html(framedPage("모바일 쿠폰", shop(customer, String(code), call.get("world").content.giftShopGoods)));
  })
  .post("/orders", async (call) => {
    const { authorize_code: code, goods: id } = await call.req.parseBody();
    const customer = visitorOf(call, code);
    const item = call.get("world").content.giftShopGoods.find((candidate) => candidate.id === Number(id));
    if (!customer || !item) return call.html(refused(), 401);
    const isPaid = customer.totalPoint >= item.price;
    if (isPaid) earnPoints(customer, { amount: -item.price, description: `${item.name} 교환` });
    return call.html(
      framedPage(
        "모바일 쿠폰",
        html`<h1>${isPaid ? "교환했어요" : "포인트가 모자라요"}</h1>
          <p>${item.name} · 남은 포인트 ${won(customer.totalPoint)}P</p>
          <form method="post" action="/gift-shop">
            <input type="hidden" name="authorize_code" value="${String(code)}" />
            <button>계속 둘러보기</button>
          </form>
          <script>
            tell({ type: "loadingDialog", data: false });
          </script>`,
      ),
    );
  });
