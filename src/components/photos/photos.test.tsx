/*
 * Runs the photo sheet against mocked platform modules and checks two results: what the owner
 * receives and which alert title lands in the store. One helper renders the sheet, opens it
 * through its ref, presses a row by its label and returns the submitted sizes. A table covers the
 * library's outcomes, and a separate test covers the camera with and without permission.
 */
import { act, fireEventAsync as fireEvent, renderAsync as render, screen } from "@testing-library/react-native";
import { createRef } from "react";

import { requestPermission } from "@/platform/permissions";
import { type PhotoResult, pickPhotos, takePhoto } from "@/platform/photos";
import { useAlertStore } from "@/stores";

import { LayerHost } from "../overlays/Layer";
import type { SheetModalHandle } from "../sheets/BottomSheetModal";
import { AddPhotoSheet } from "./AddPhotoSheet";

// Just the calls into the phone are replaced; the size check and the error texts under test are
// the sheet's real ones.
jest.mock("@/platform/photos", () => ({ pickPhotos: jest.fn(), takePhoto: jest.fn() }));
jest.mock("@/platform/permissions", () => ({ requestPermission: jest.fn(), openSettings: jest.fn() }));

/**
 * Written out and not imported: 10 * 1024 * 1024 = 10485760, the largest size that passes.
 */
const LIMIT = 10_485_760;
const photosOf = (...sizes: number[]): PhotoResult => ({
  assets: sizes.map((fileSize) => ({ fileSize, uri: `${fileSize}` }) as never),
});

/**
 * Gives one inner list for each call of the owner's callback, so [] means that it was never
 * called, whereas [[]] would mean a call without photos.
 */
const sizesFrom = async (label: string) => {
  const onSubmit = jest.fn();
  const sheet = createRef<SheetModalHandle>();
  await render(
    <>
      <AddPhotoSheet ref={sheet} max={3} onSubmit={onSubmit} />
      <LayerHost />
    </>,
  );
  await act(async () => sheet.current?.present());
  await fireEvent.press(screen.getByText(label));
  return onSubmit.mock.calls.map(([photos]) => photos.map(({ fileSize }: { fileSize: number }) => fileSize));
};

// The store outlives a single test, so a title left by one case would otherwise show up in the
// next.
beforeEach(() => useAlertStore.setState({ visible: false, title: undefined }));

test.each<[string, PhotoResult, number[][], string | undefined]>([
  ["up to the limit", photosOf(1, LIMIT), [[1, LIMIT]], undefined],
  ["partly too large", photosOf(LIMIT + 1, 5), [[5]], "10MB 이하 JPG, PNG 파일만 업로드해주세요"],
  ["all too large, which replaces nothing", photosOf(LIMIT + 1), [], "10MB 이하 JPG, PNG 파일만 업로드해주세요"],
  ["none", { didCancel: true }, [], undefined],
  ["unreadable", { errorCode: "others", errorMessage: "?" }, [], "유효하지 않은 이미지입니다"],
])("photos from the library: %s", async (_, result, submitted, alert) => {
  jest.mocked(pickPhotos).mockResolvedValue(result);
  expect(await sizesFrom("사진 보관함")).toEqual(submitted);
  expect(useAlertStore.getState().title).toBe(alert);
});

test("the camera gives its photo whatever its size, and is not opened without permission", async () => {
  jest.mocked(takePhoto).mockResolvedValue(photosOf(LIMIT * 2));
  jest.mocked(requestPermission).mockResolvedValue("granted");
  expect(await sizesFrom("사진 찍기")).toEqual([[LIMIT * 2]]);
  jest.mocked(requestPermission).mockResolvedValue("blocked");
  expect(await sizesFrom("사진 찍기")).toEqual([]);
  // Counts both halves of the test: the one call comes from the granted half, so the blocked half
  // added none.
  expect(takePhoto).toHaveBeenCalledTimes(1);
  expect(useAlertStore.getState().title).toBe("카메라 사용 권한을 허용해주세요");
});
