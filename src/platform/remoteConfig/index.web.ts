/*
 * Reads the value from testControls, and rejects when the name has none.
 */
import { testControls } from "../testControls.web";

export const fetchRemoteValue = async (name: string): Promise<string> => {
  const value = testControls.remoteValues[name];
  if (value === undefined) throw new Error(`No remote value "${name}"`);
  return value;
};
