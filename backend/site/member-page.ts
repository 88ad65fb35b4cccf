import { html } from 'hono/html';
import { prefixes } from '../addresses';
import { dateText } from '../features/base';
import type { Member } from '../world/members/member';
import type { World } from '../world/world';
import { formId } from './forms';
import type { Markup, Page } from './layout';
import type { PageText } from './texts';
import type { TextKeys } from './texts/keys.generated';

type Fields = Record<string, string>;

/** A member's visit to one of the pages that the app opens by their id. */
export interface Visit {
  world: World;
  member: Member;
  /** The page's id. */
  id: string;
  key: string;
  /** The parameters with which the app asked for the page. */
  asked: URLSearchParams;
  /** The query of the current step. */
  query: Fields;
  language: string;
  t: PageText;
  /** The text for why something is refused. */
  why(reason: Refusal): string;
  /** The address of another step of this page. */
  step(query?: Fields): string;
}

/** Each reason has a text. */
export type Refusal = TextKeys['refusals'];

export interface MemberPage {
  /** The name of its file in `texts/`. */
  texts: string;
  show(visit: Visit): Page;
  /** Handles a form. Returns the next step, or why it is refused. */
  act(visit: Visit, form: Fields): { next: Fields } | { refusal: Refusal };
}

export interface FormOptions {
  fields?: Fields;
  inputs?: Markup;
  kind?: 'primary' | 'secondary' | 'quiet';
  /** The name for screen readers, if the button's text doesn't tell what it is about. */
  name?: string;
  /** For what costs something, money or a place, and so must have been read. */
  isFinal?: boolean;
}

export function actionForm({ key }: Visit, button: string, options: FormOptions = {}): Markup {
  const { fields, inputs, kind = 'primary', name = button, isFinal } = options;
  return html`<form method="post" action="${prefixes.site}/actions" data-send novalidate>
  ${formId()}
  ${Object.entries({ ...fields, key }).map(([field, value]) => html`<input type="hidden" name="${field}" value="${value}">`)}
  ${inputs}
  <p role="alert" class="alert" hidden></p>
  <button type="submit" class="button ${kind}" aria-label="${name}" ${isFinal && 'data-final'}>${button}</button>
</form>`;
}

export function dayText(visit: Visit, at: number): string {
  return dateText(visit, at, { day: 'numeric', month: 'long' });
}
