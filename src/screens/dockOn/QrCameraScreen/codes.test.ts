/*
 * Checks, row by row, which operator a scanned text is assigned to and which kickboard id is read
 * from it, including texts without an id or a known operator.
 */
import { getCompany, getPmId } from "./codes";

test.each([
  ["https://q.xingxing.example/r?v=2&c=ABC123", "xingxing", "ABC123"],
  ["https://q.xingxing.example/r?v=2", "xingxing", ""],
  ["https://gbike.example/xingxing?c=%31", "xingxing", "1"],
  ["https://gbike.example/k/GK0042", "gbike", "GK0042"],
  ["gbike", "gbike", "gbike"],
  ["https://deer.example/?name=D7", "deer", "D7"],
  ["https://example.com/?c=ABC123", null, ""],
])("%s belongs to %s and names %s", (text, company, id) => {
  expect(getCompany(text)).toBe(company);
  expect(getPmId(text)).toBe(id);
});
