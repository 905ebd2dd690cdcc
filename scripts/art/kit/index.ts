// The drawing kit: every picture of the app is put together from these pieces, so that one hand
// shows in all of them.
//
// How to draw a picture
//   picture(width, height, ...art)      a picture of that many points; later art lies on top
//   place(art, x, y, size, { turn })    anything below into a square of that size
//
// What there is, each drawn to fill a 100 × 100 box
//   mascot({ mood, arms, legs, wears, holds })   the purple berry; `face(mood)` for other heads
//   apple, banana, strawberry, carrot, sunflower (each takes a mood), grapes, seed, tree
//   scooter, goldenScooter, scooterFront, scooterSign, helmet, station, lock, barrier, qrCode, phone(screen), map,
//   mapPin, camera
//   coin, coinStack, coupon, gift, chest, crown, star, heart, sparkle, puzzlePiece
//   pin, tile, placeTile(kind), operatorTile(name) and the badges of `pins.ts`
//   house, store, flag, bell, horn, speech, bulb, clockFace, cloud
//   symbol(name, color)                 a line symbol of the 24 point grid
//
// How it should look
//   Flat shapes without outlines, round corners, colours from `ink` only, white space around.
//   Purple is the app, lime is success and growth, yellow is money, red is alarm or love.
//   A greyed(art) twin is what an inactive, used up or locked thing looks like.
//   Texts are Korean and short; the screens say the rest.

export * from "./marks";
export * from "./mascot";
export * from "./palette";
export * from "./picture";
export * from "./pins";
export * from "./svg";
export * from "./symbols";
export * from "./things";
