import { addRow, changeRow } from "./changeRow";
import { queryClient } from "./queryClient";

class Comment {
  constructor(
    readonly id: number,
    readonly body: string,
    readonly replies: Comment[] = [],
  ) {}
  get title() {
    return `${this.body} (${this.replies.length})`;
  }
}

const page = (...rows: object[]) => ({ rows, nextPage: 2, isLast: true });
const other = new Comment(7, "그대로");
const entries = {
  alone: new Comment(1, "옛말", [other]),
  list: [new Comment(1, "옛말"), other],
  pages: { pages: [page(other), page(new Comment(1, "옛말"))], pageParams: [1, 2] },
  below: new Comment(2, "위", [new Comment(1, "옛말"), other]),
  onMap: { view: "here", answer: { rows: [other, new Comment(1, "옛말")], count: 12 } },
  elsewhere: page(other),
};

afterEach(() => queryClient.clear());

test("what was accepted shows wherever the row stands, and nothing else is touched", () => {
  for (const [name, data] of Object.entries(entries)) queryClient.setQueryData(["rows", name], data);
  queryClient.setQueryData(["others"], entries.list);
  const read = (name: keyof typeof entries) => queryClient.getQueryData<never>(["rows", name]);

  changeRow<Comment>("rows", 1, ({ id, replies }) => new Comment(id, "새말", replies));
  expect(read("alone")).toMatchObject({ title: "새말 (1)" });
  expect(read("list")).toMatchObject([{ body: "새말" }, { body: "그대로" }]);
  expect(read("pages")).toMatchObject({ pages: [{ rows: [{ id: 7 }] }, { rows: [{ body: "새말" }] }] });
  expect(read("below")).toMatchObject({ title: "위 (2)", replies: [{ body: "새말" }, { body: "그대로" }] });
  expect(read("onMap")).toMatchObject({ answer: { rows: [{ body: "그대로" }, { body: "새말" }], count: 12 } });
  expect(read("elsewhere")).toBe(entries.elsewhere);
  expect(queryClient.getQueryData(["others"])).toBe(entries.list);

  changeRow("rows", 1, () => undefined);
  expect(read("list")).toEqual([other]);
  expect(read("below")).toMatchObject({ title: "위 (1)" });
  expect(read("onMap")).toEqual({ view: "here", answer: { rows: [other], count: 11 } });
  // The page of what has gone closes by itself.
  expect(read("alone")).toMatchObject({ title: "새말 (1)" });

  // Who finds it late may have read the list meanwhile.
  for (const body of ["새 글", "새 글"]) addRow("rows", new Comment(9, body));
  expect(read("pages")).toMatchObject({ pages: [{ rows: [{ id: 9 }, { id: 7 }] }, { rows: [] }] });
  expect(read("list")).toMatchObject([{ id: 9 }, { id: 7 }]);
});
