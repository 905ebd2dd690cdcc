import { addHandler, dispatchBackPress, setFallback } from "./dispatcher";

test("the handler registered last is asked first, and the navigator only when none has dealt with the press", () => {
  const asked: string[] = [];
  const register = (name: string, isHandled: boolean) => addHandler(() => (asked.push(name), isHandled));
  setFallback(() => (asked.push("navigator"), true));

  const endScreen = register("screen", false);
  const endSheet = register("sheet", true);
  const endMenu = register("menu", false);

  dispatchBackPress();
  expect(asked.splice(0)).toEqual(["menu", "sheet"]);

  endSheet();
  dispatchBackPress();
  expect(asked.splice(0)).toEqual(["menu", "screen", "navigator"]);

  endMenu();
  endScreen();
  dispatchBackPress();
  expect(asked).toEqual(["navigator"]);
});
