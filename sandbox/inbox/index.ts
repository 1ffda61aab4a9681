/*
 * Shows the messages sent in a world as an inbox page, and hands the same list to the sandbox's
 * control.
 */
import { html } from 'hono/html';
import type { Control, Routes } from '../capability';
import { page } from '../page';
import type { World } from '../world';
import { type Message, messagesOf } from './messages';

/**
 * The link's address is encoded as a whole, so that its own `&`, `=` or `#` can't be taken for
 * part of the surrounding fragment.
 */
const renderMessage = (world: World, { to, subject, text, link, at }: Message) =>
  html`<article>
    <h2>${subject}</h2>
    <small>To ${to}, ${new Date(at).toLocaleString('en-US', { dateStyle: 'medium', timeStyle: 'short' })}</small>
    <p>${text}</p>
    ${link && html`<a href="${world.prefix}/#link=${encodeURIComponent(link.address)}">${link.label}</a>`}
  </article>`;

/**
 * The response isn't stored, so that reopening the page shows messages sent since.
 */
export const routes = {
  'GET /pages/inbox': (world, c) => {
    const messages = messagesOf(world).map(message => renderMessage(world, message));
    const content = messages.length ? messages : html`<p>Nothing has been sent yet.</p>`;
    return c.html(page('Inbox', content, 'Sandbox'), 200, { 'cache-control': 'no-store' });
  },
} satisfies Routes;

export const control = {
  /** Every text message and e-mail, newest first. */
  messages: messagesOf,
} satisfies Control;
