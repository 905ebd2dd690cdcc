import { Hono } from "hono";
import { html } from "hono/html";

import type { ServiceEnv } from "../http";
import { framedPage, scriptValue } from "./frame";

/** A phone number that nobody has used yet, so that every new person can sign up at once. */
const freshPhone = () => `010${String(Date.now()).slice(-8)}`;

const form = () => html`
  <h1>휴대폰 본인확인</h1>
  <p>연습용 화면이에요. 실제 인증은 하지 않고, 휴대폰 번호 하나를 한 사람으로 봐요.</p>
  <form method="post" action="checkplus-success">
    <label>이름 <input name="name" value="한처음" autocomplete="name" required /></label>
    <label>생년월일 <input name="birth" type="date" value="1995-05-05" required /></label>
    <label>
      휴대폰 번호
      <input name="phone" value="${freshPhone()}" inputmode="numeric" pattern="01[0-9]{8,9}" maxlength="11" required />
    </label>
    <button>인증하기</button>
    <button type="button" class="btnCancle quiet">취소</button>
  </form>
`;

/** In place of the identity service: tells the app the date of birth, and a key that is one person's for good. */
export const identityCheck = new Hono<ServiceEnv>()
  .get("/checkplus-main", (call) => call.html(framedPage("본인확인", form())))
  .post("/checkplus-success", async (call) => {
    const { name, birth, phone } = await call.req.parseBody();
    const result = { name, birth, resSeq: `NICE_${phone}` };
    return call.html(
      framedPage(
        "본인확인 완료",
        html`<h1>본인확인이 끝났어요</h1>
          <p>잠시만 기다려 주세요.</p>
          <script>
            tell(${scriptValue(result)});
          </script>`,
      ),
    );
  });
