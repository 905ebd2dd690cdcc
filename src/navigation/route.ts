import type { ComponentType } from "react";

/** What a route has besides its name; everything absent is as on every other route. */
export type RouteRow = {
  /** Evaluates the screen when it is first opened. */
  screen: () => { default: ComponentType };
  title?: string;
  header?: "hidden" | "transparent";
  headerColor?: string;
  /** The arrow of the header; "none" leaves the header without a way back. */
  back?: "none" | "white";
  /** A close button at the right of the header. */
  close?: boolean;
  /** What tells one page from another, besides the ids and objects that the route `needs`. */
  pageFor?: string[];
  /** Those of them that a page takes anew while it stays open: a form's place may still be changed. */
  changing?: string[];
  swipeBack?: false;
  slideFrom?: "left" | "bottom";
  /** Shows a guest nothing: whatever leads there asks to sign in. */
  forMembers?: true;
  /** Tells what the user has just done or has had enough of, or goes on with what they have begun: no link opens it. */
  isResult?: true;
  /** Parameters without which the screen can't be shown, wherever the call came from. */
  needs?: string[];
  /** Parameters that hold more than a text, a number or a switch: a link's text in their place is dropped. */
  objects?: string[];
  /** Parameters that only the app itself gives: what a link or a banner says in their place is dropped. */
  internal?: string[];
  /** Parameters that stay texts, also when a link's text looks like a number. */
  texts?: string[];
};

/** All of these names, in whatever order. */
type Every<Name extends string, Rest extends string = Name> = [Rest] extends [never]
  ? []
  : Rest extends Name
    ? [Rest, ...Every<Exclude<Name, Rest>>]
    : never;

type ObjectNames<Params> = {
  [Name in keyof Params & string]-?: NonNullable<Params[Name]> extends string | number | boolean ? never : Name;
}[keyof Params & string];

/** Where there are such parameters, they have to be named. */
type Objects<Params> = [ObjectNames<Params>] extends [never] ? unknown : { objects: Every<ObjectNames<Params>> };

type RequiredNames<Params> = {
  [Name in keyof Params & string]-?: undefined extends Params[Name] ? never : Name;
}[keyof Params & string];

/** Where a parameter is always given, the route says what it needs. */
type Needs<Params> = undefined extends Params
  ? unknown
  : [RequiredNames<Params>] extends [never]
    ? unknown
    : { needs: Every<RequiredNames<Params>> };

type TextIds<Params> = {
  [Name in keyof Params & string]-?: Name extends "id" | `${string}Id`
    ? [Extract<Params[Name], string>] extends [never]
      ? never
      : Name
    : never;
}[keyof Params & string];

/** An id counts as a number unless it is named here. */
type Texts<Params> = [TextIds<Params>] extends [never] ? unknown : { texts: [...Every<TextIds<Params>>, ...string[]] };

export type RouteRows<AreaParams> = {
  [Name in keyof AreaParams]: RouteRow & {
    needs?: (keyof NonNullable<AreaParams[Name]> & string)[];
    changing?: (keyof NonNullable<AreaParams[Name]> & string)[];
    internal?: (keyof NonNullable<AreaParams[Name]> & string)[];
    texts?: (keyof NonNullable<AreaParams[Name]> & string)[];
  } & Objects<NonNullable<AreaParams[Name]>> &
    Needs<AreaParams[Name]> &
    Texts<NonNullable<AreaParams[Name]>>;
};
