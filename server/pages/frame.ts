import { html, raw } from "hono/html";

/** A value as part of a script; nothing in it can end the script. */
export const scriptValue = (value: unknown) => raw(JSON.stringify(value).replace(/</g, "\\u003c"));

/**
 * A small page that the app shows inside one of its screens. Its scripts reach the app by `tell(message)`:
 * through the object that a phone's web view gives to the page, or to the page around the frame.
 */
export const framedPage = (title: string, content: unknown) =>
  html`<!doctype html>
    <html lang="ko">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          * {
            box-sizing: border-box;
          }
          body {
            margin: 0;
            padding: 24px 20px 40px;
            font:
              16px/1.5 system-ui,
              "Noto Sans KR",
              sans-serif;
            color: #222;
            background: #fff;
            word-break: keep-all;
            text-wrap: pretty;
          }
          h1 {
            margin: 0 0 8px;
            font-size: 22px;
            line-height: 1.35;
          }
          p {
            margin: 0 0 24px;
            color: #666;
            font-size: 14px;
          }
          label {
            display: block;
            margin-bottom: 16px;
            color: #666;
            font-size: 13px;
          }
          input {
            display: block;
            width: 100%;
            height: 48px;
            margin-top: 6px;
            padding: 0 14px;
            border: 1px solid #d8d8d8;
            border-radius: 10px;
            font: inherit;
            font-size: 16px;
            color: #222;
          }
          input:focus {
            outline: 2px solid #4a4a4a;
          }
          button {
            width: 100%;
            height: 52px;
            margin-top: 8px;
            border: 0;
            border-radius: 10px;
            font: inherit;
            font-weight: 700;
            color: #fff;
            background: #222;
            cursor: pointer;
          }
          button.quiet {
            color: #444;
            background: #f1f1f1;
          }
          button:disabled {
            color: #aaa;
            background: #eee;
          }
        </style>
        <script>
          const tell = (message) => {
            const text = JSON.stringify(message);
            if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
            else if (window.parent !== window) window.parent.postMessage(text, location.origin);
          };
        </script>
      </head>
      <body>
        ${content}
      </body>
    </html>`;
