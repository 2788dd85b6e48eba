/*
 * Gives the pages of the sandbox their common frame: the head, the style and a `main` element
 * around the content. The style stands in the head, so a page that brings its own `style` in its
 * content can override rules of equal weight.
 */
import { html } from 'hono/html';

/**
 * Markup made by `html` is inserted as it is, while a plain string such as the title is escaped.
 */
export type Content = ReturnType<typeof html>;

/** Returns a page in the layout that all pages share. */
export const page = (title: string, content: Content | Content[]) =>
  html`<!doctype html>
    <html lang="fr">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        ${STYLE}
      </head>
      <body>
        <main>${content}</main>
      </body>
    </html>`;

/**
 * Read only when `page` runs, so it can stand below it. A call of `page` further up in this module
 * would fail, because the constant wouldn't be set yet.
 */
const STYLE = html`<style>
  * {
    box-sizing: border-box;
  }
  body {
    margin: 0;
    padding: 24px 16px;
    background: #fbfbfb;
    color: #010035;
    font:
      16px/1.5 'Source Sans 3',
      'Source Sans Pro',
      system-ui,
      sans-serif;
  }
  main {
    max-width: 560px;
    margin: auto;
    padding: 24px;
    border-radius: 8px;
    background: #fff;
    box-shadow: 0 1px 6px rgba(1, 0, 53, 0.12);
  }
  h1 {
    margin: 0 0 8px;
    font-size: 22px;
    line-height: 1.25;
  }
  h1::after {
    content: '';
    display: block;
    width: 32px;
    height: 3px;
    margin-top: 12px;
    background: #e9041e;
  }
  p {
    margin: 16px 0;
    color: #545454;
  }
  ul,
  dl {
    margin: 0;
    padding: 0;
    list-style: none;
  }
  li,
  dl > div {
    border-top: 1px solid #efefef;
    padding: 12px 0;
  }
  li:has(a) {
    padding: 0;
  }
  li a {
    display: flex;
    justify-content: space-between;
    padding: 12px 0;
    color: inherit;
    text-decoration: none;
  }
  li a::after {
    content: '›';
    color: #e9041e;
    font-size: 22px;
    line-height: 1;
  }
  dt {
    color: #747374;
    font-size: 13px;
  }
  dd {
    margin: 0;
    overflow-wrap: anywhere;
  }
  button {
    width: 100%;
    min-height: 48px;
    border: none;
    border-radius: 24px;
    background: #e9041e;
    color: #fff;
    font: inherit;
    font-weight: 600;
  }
</style>`;
