/*
 * Works out which native libraries an app takes in through its packages' build files, so that the
 * notices can name them. `nativeBuildFiles` asks Expo's autolinking for the linked packages and
 * modules and gives the paths of their Gradle files or podspecs. `nativeLibrariesOf` searches
 * those files for dependencies, looks each one up in the tables of nativeLibraries.ts and merges
 * the finds by name. Paths under node_modules are relative, so it has to run from the project's
 * root.
 */
import { execFileSync } from "node:child_process";
import { existsSync, readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";

import type { Component } from "./components";
import { androidLibraries, iosLibraries, type Library, toolkitLibraries } from "./nativeLibraries";
import type { Platform } from "./packages";

/**
 * A command that fails throws here, before anything is parsed. `Answer` is only asserted, so a
 * changed JSON shape shows up where its fields are read. The answer may take up to 64 MiB.
 */
const autolinked = <Answer>(command: string, platform: Platform): Answer => {
  const answer = execFileSync("npx", ["expo-modules-autolinking", command, "--platform", platform, "--json"], {
    encoding: "utf8",
    maxBuffer: 2 ** 26,
  });
  return JSON.parse(answer) as Answer;
};

type Linked = { dependencies: Record<string, { root: string; platforms: { ios?: { podspecPath: string } } }> };
type ExpoModules = { modules: { projects?: { sourceDir: string }[]; pods?: { podspecDir: string }[] }[] };

/** A module's own pod, and those that it brings along. */
const podspecsIn = (folder: string) =>
  readdirSync(folder).flatMap((file) => (file.endsWith(".podspec") ? join(folder, file) : []));

/** The build files of every package that has native code. */
export const nativeBuildFiles = (platform: Platform): string[] => {
  const linked = Object.values(autolinked<Linked>("react-native-config", platform).dependencies);
  const { modules } = autolinked<ExpoModules>("resolve", platform);
  const files =
    platform === "android"
      ? [
          ...linked.map(({ root }) => join(root, "android/build.gradle")),
          ...modules.flatMap(({ projects = [] }) => projects.map(({ sourceDir }) => join(sourceDir, "build.gradle"))),
        ]
      : [
          ...linked.flatMap(({ platforms }) => platforms.ios?.podspecPath ?? []),
          ...modules.flatMap(({ pods = [] }) => pods.flatMap(({ podspecDir }) => podspecsIn(podspecDir))),
        ];
  // The Gradle paths of linked packages are put together without a look at the disk, so a package
  // without an android folder drops out here instead of failing when it is read.
  return [...new Set(files)].filter(existsSync);
};

/**
 * `implementation "org.example:core:1.2.3"` gives the id `org.example:core` and the version 1.2.3.
 * With `:$coreVersion"` at the end the id is still found and the version stays undefined.
 */
const GRADLE_DEPENDENCY = /^\s*(?:implementation|api)\b.*?["']([\w.-]+:[\w.-]+)(?::(\d[\w.]*)["'])?/gm;
/**
 * A subspec counts as its pod: `s.dependency "Example/Core", "~> 5.1"` gives `Example` and 5.1.
 */
const POD_DEPENDENCY = /\.dependency\s*\(?\s*["']([^"'/]+)[^"']*["'](?:\s*,\s*["'](?:~>\s*)?(\d[\w.]*)["'])?/g;
/** Pods of the toolkit, and of the packages themselves. */
const OWN_POD = /^(React|RCT|RN|EX|EAS|Expo|UM|hermes-engine|react-native-)/;

/** The libraries that the packages' native code asks for. Versions that are set elsewhere stay open. */
export const nativeLibrariesOf = (buildFiles: string[], platform: Platform): Component[] => {
  const isAndroid = platform === "android";
  const libraries = isAndroid ? androidLibraries : iosLibraries;
  // Longest first, so that `find` below meets the most specific beginning of an Android id before
  // a shorter one that fits as well.
  const keys = Object.keys(libraries).sort((a, b) => b.length - a.length);
  const parts = new Map<string, Component>();
  const add = ({ name, home, licence, rights }: Library, version = "") => {
    // The first version that isn't empty wins: "" and then 4.9 gives 4.9, and a later 5.0 changes
    // nothing.
    const known = parts.get(name);
    parts.set(name, {
      name,
      home,
      licences: [licence],
      rights: rights ? [rights] : [],
      version: known?.version || version,
    });
  };

  const versions = readFileSync("node_modules/react-native/gradle/libs.versions.toml", "utf8");
  for (const [key, library] of Object.entries(toolkitLibraries[platform])) {
    // A line `some-key = "1_83_0"` gives 1.83.0; a key that the file lacks leaves the version
    // open.
    add(library, new RegExp(`^${key} ?= ?"([^"]+)"`, "m").exec(versions)?.[1].replaceAll("_", "."));
  }
  for (const file of buildFiles) {
    for (const [, id, version] of readFileSync(file, "utf8").matchAll(isAndroid ? GRADLE_DEPENDENCY : POD_DEPENDENCY)) {
      if (!isAndroid && OWN_POD.test(id)) continue;
      const key = keys.find((start) => (isAndroid ? id.startsWith(start) : id === start));
      // Stops the run, so that a new dependency can't be left out of the notices unnoticed.
      if (!key) throw new Error(`${id}, asked for by ${file}, isn't in nativeLibraries.ts`);
      // The version belongs to the library that was asked for, not to what comes along with it.
      libraries[key]?.forEach((library, index) => add(library, index === 0 && !key.endsWith(".") ? version : ""));
    }
  }
  return [...parts.values()];
};
