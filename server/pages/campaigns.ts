import { Hono } from "hono";
import { html } from "hono/html";

import { idOf, notFound, type ServiceEnv } from "../http";
import { framedPage } from "./frame";

/** Where a joined campaign leads: what an advertiser would show, in place of one. */
export const campaigns = new Hono<ServiceEnv>().get("/:id", (call) => {
  const campaign = call.get("world").rewards.campaigns.all.find(({ campid }) => campid === idOf(call));
  if (!campaign) throw notFound();
  const { name, price } = campaign;
  return call.html(
    framedPage(
      name,
      html`<h1>${name}</h1>
        <p>참여해 주셔서 고마워요. ${price ? `${price}P가 적립됐어요.` : ""}</p>
        <p>앱으로 돌아가 다른 미션도 둘러보세요.</p>`,
    ),
  );
});
