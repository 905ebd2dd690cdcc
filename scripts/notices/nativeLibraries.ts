/**
 * Libraries that the phones' builds take in beside the packages. Neither Gradle files nor podspecs name the
 * licence of what they ask for, so it stands here; a library that is missing stops the script.
 */
export type Library = { name: string; home: string; licence: string; rights?: string };

const apache = (name: string, home: string, rights?: string): Library => ({
  name,
  home,
  licence: "Apache-2.0",
  rights,
});
const mit = (name: string, home: string, rights?: string): Library => ({ name, home, licence: "MIT", rights });

/** Not open source, part of the system, or something that has its row elsewhere. */
const NO_ROW = null;

const libavif = {
  name: "libavif",
  home: "https://github.com/AOMediaCodec/libavif",
  licence: "BSD-2-Clause",
  rights: "Copyright 2019 Joe Drago",
};
const okhttp = apache("OkHttp", "https://square.github.io/okhttp", "Copyright 2019 Square, Inc.");
const okio = apache("Okio", "https://square.github.io/okio", "Copyright 2013 Square, Inc.");
const gson = apache("Gson", "https://github.com/google/gson", "Copyright 2008 Google Inc.");
const meta = "Copyright (c) Meta Platforms, Inc. and affiliates.";

/** What the toolkit itself is built with, by the names under which it keeps their versions. */
const commonToolkitLibraries: Record<string, Library> = {
  hermes: mit("Hermes", "https://hermesengine.dev", meta),
  folly: apache("Folly", "https://github.com/facebook/folly", meta),
  fmt: mit(
    "{fmt}",
    "https://github.com/fmtlib/fmt",
    "Copyright (c) 2012 - present, Victor Zverovich and {fmt} contributors",
  ),
  fastFloat: mit("fast_float", "https://github.com/fastfloat/fast_float", "Copyright (c) 2021 The fast_float authors"),
  glog: {
    name: "glog",
    home: "https://github.com/google/glog",
    licence: "BSD-3-Clause",
    rights: "Copyright (c) 2008, Google Inc.",
  },
  doubleconversion: {
    name: "double-conversion",
    home: "https://github.com/google/double-conversion",
    licence: "BSD-3-Clause",
    rights: "Copyright 2006-2011, the V8 project authors.",
  },
  boost: { name: "Boost", home: "https://www.boost.org", licence: "BSL-1.0" },
};

export const toolkitLibraries: Record<"android" | "ios", Record<string, Library>> = {
  android: {
    ...commonToolkitLibraries,
    fbjni: apache("fbjni", "https://github.com/facebookincubator/fbjni", meta),
    fresco: mit("Fresco", "https://frescolib.org", meta),
    okhttp,
    okio,
    soloader: apache("SoLoader", "https://github.com/facebook/SoLoader", meta),
  },
  ios: {
    ...commonToolkitLibraries,
    socketRocket: {
      name: "SocketRocket",
      home: "https://github.com/facebookincubator/SocketRocket",
      licence: "BSD-3-Clause",
      rights: "Copyright (c) 2016-present, Facebook, Inc.",
    },
  },
};

/** By Maven group, or by group and artifact where the group isn't of one kind. */
export const androidLibraries: Record<string, Library[] | typeof NO_ROW> = {
  "androidx.": [
    apache("AndroidX", "https://developer.android.com/jetpack/androidx", "Copyright The Android Open Source Project"),
  ],
  "com.airbnb.android": [
    apache("Lottie for Android", "https://github.com/airbnb/lottie-android", "Copyright 2018 Airbnb, Inc."),
  ],
  "com.android.installreferrer": NO_ROW,
  "com.caverock": [
    apache(
      "AndroidSVG",
      "https://github.com/BigBadaboom/androidsvg",
      "Copyright 2013-2020 Paul LeBeau, Cave Rock Software Ltd.",
    ),
  ],
  "com.facebook.device.yearclass": [
    {
      name: "Device Year Class",
      home: "https://github.com/facebook/device-year-class",
      licence: "BSD-3-Clause",
      rights: "Copyright (c) 2015, Facebook, Inc.",
    },
  ],
  "com.facebook.fresco": NO_ROW,
  "com.facebook.react": NO_ROW,
  "com.github.bumptech.glide": [
    {
      name: "Glide",
      home: "https://github.com/bumptech/glide",
      licence: "BSD-2-Clause",
      rights: "Copyright 2014 Google, Inc.",
    },
  ],
  "com.github.bumptech.glide:avif-integration": [libavif],
  "com.github.Dimezis": [apache("BlurView", "https://github.com/Dimezis/BlurView", "Copyright 2016 Dmytro Saviuk")],
  "com.github.penfeizhou": [
    apache("APNG4Android", "https://github.com/penfeizhou/APNG4Android", "Copyright 2019 Pengfei Zhou"),
  ],
  // Under the licence of the package that asks for it.
  "com.github.reown-com.yttrium": NO_ROW,
  "com.google.android.gms": NO_ROW,
  "com.google.android.material": [
    apache(
      "Material Components for Android",
      "https://github.com/material-components/material-components-android",
      "Copyright The Android Open Source Project",
    ),
  ],
  "com.google.code.gson": [gson],
  "com.google.firebase": [
    apache("Firebase Android SDK", "https://github.com/firebase/firebase-android-sdk", "Copyright Google LLC"),
  ],
  "com.kakao.sdk": [
    apache("Kakao SDK for Android", "https://developers.kakao.com", "Copyright Kakao Corp."),
    apache("Retrofit", "https://square.github.io/retrofit", "Copyright 2013 Square, Inc."),
    gson,
  ],
  "com.naver.maps": NO_ROW,
  "com.navercorp.nid": [
    apache("Naver ID Login SDK", "https://github.com/naver/naveridlogin-sdk-android", "Copyright NAVER Corp."),
  ],
  "com.squareup.okhttp3": NO_ROW,
  "com.squareup.okio": NO_ROW,
  "com.squareup.zstd": [
    apache("zstd-kmp", "https://github.com/square/zstd-kmp", "Copyright (C) 2025 Square, Inc."),
    { name: "Zstandard", home: "https://github.com/facebook/zstd", licence: "BSD-3-Clause", rights: meta },
  ],
  "com.vanniktech": [
    apache(
      "Android Image Cropper",
      "https://github.com/CanHub/Android-Image-Cropper",
      "Copyright 2016 Arthur Teplitzki, 2013 Edmodo, Inc.",
    ),
  ],
  "commons-codec": [
    apache(
      "Apache Commons Codec",
      "https://commons.apache.org/proper/commons-codec",
      "Copyright The Apache Software Foundation",
    ),
  ],
  "commons-io": [
    apache(
      "Apache Commons IO",
      "https://commons.apache.org/proper/commons-io",
      "Copyright The Apache Software Foundation",
    ),
  ],
  "io.airbridge": NO_ROW,
  "io.github.lukmccall.pika": [mit("Pika", "https://github.com/lukmccall/pika")],
  "jp.wasabeef": [
    apache("Glide Transformations", "https://github.com/wasabeef/glide-transformations", "Copyright 2020 Wasabeef"),
  ],
  "me.leolin": [apache("ShortcutBadger", "https://github.com/leolin310148/ShortcutBadger", "Copyright 2014 Leo Lin")],
  "net.java.dev.jna": [
    apache("Java Native Access", "https://github.com/java-native-access/jna", "Copyright (c) 2007 Timothy Wall"),
    mit("libffi", "https://sourceware.org/libffi", "Copyright (c) 1996-2024 Anthony Green, Red Hat, Inc and others."),
  ],
  "org.bouncycastle": [
    mit(
      "Bouncy Castle",
      "https://www.bouncycastle.org",
      "Copyright (c) 2000 - 2025 The Legion of the Bouncy Castle Inc.",
    ),
  ],
  "org.brotli": [
    mit("Brotli", "https://github.com/google/brotli", "Copyright (c) 2009, 2010, 2013-2016 by the Brotli Authors."),
  ],
  "org.jetbrains.": [
    apache(
      "Kotlin",
      "https://kotlinlang.org",
      "Copyright JetBrains s.r.o. and Kotlin Programming Language contributors",
    ),
  ],
  "org.webkit": NO_ROW,
};

const googleIos = "Copyright Google LLC";

/** By pod. */
export const iosLibraries: Record<string, Library[] | typeof NO_ROW> = {
  FirebaseAnalytics: [
    apache("Firebase iOS SDK", "https://github.com/firebase/firebase-ios-sdk", googleIos),
    apache("GoogleDataTransport", "https://github.com/google/GoogleDataTransport", googleIos),
    apache("Promises", "https://github.com/google/promises", googleIos),
    {
      name: "nanopb",
      home: "https://github.com/nanopb/nanopb",
      licence: "Zlib",
      rights: "Copyright (c) 2011 Petteri Aimonen",
    },
  ],
  GoogleAdsOnDeviceConversion: NO_ROW,
  GoogleSignIn: [
    apache("Google Sign-In for iOS", "https://github.com/google/GoogleSignIn-iOS", googleIos),
    apache("AppAuth for iOS", "https://github.com/openid/AppAuth-iOS", googleIos),
    apache("GTMAppAuth", "https://github.com/google/GTMAppAuth", googleIos),
    apache("GTMSessionFetcher", "https://github.com/google/gtm-session-fetcher", googleIos),
  ],
  GoogleUtilities: [apache("GoogleUtilities", "https://github.com/google/GoogleUtilities", googleIos)],
  KakaoSDKCommon: [
    apache("Kakao SDK for iOS", "https://developers.kakao.com", "Copyright Kakao Corp."),
    mit("Alamofire", "https://github.com/Alamofire/Alamofire", "Copyright (c) 2014-2022 Alamofire Software Foundation"),
  ],
  KakaoSDKFriend: NO_ROW,
  KakaoSDKShare: NO_ROW,
  KakaoSDKTalk: NO_ROW,
  KakaoSDKUser: NO_ROW,
  NMapsMap: NO_ROW,
  ReachabilitySwift: [
    mit("Reachability.swift", "https://github.com/ashleymills/Reachability.swift", "Copyright (c) 2016 Ashley Mills"),
  ],
  RecaptchaInterop: [
    apache("Interop iOS for Google SDKs", "https://github.com/google/interop-ios-for-google-sdks", googleIos),
  ],
  SDWebImage: [
    mit("SDWebImage", "https://github.com/SDWebImage/SDWebImage", "Copyright (c) 2009-2020 Olivier Poitrey"),
  ],
  SDWebImageAVIFCoder: [
    mit("SDWebImageAVIFCoder", "https://github.com/SDWebImage/SDWebImageAVIFCoder", "Copyright (c) 2018 Ryo Hirafuji"),
  ],
  SDWebImageSVGCoder: [
    mit("SDWebImageSVGCoder", "https://github.com/SDWebImage/SDWebImageSVGCoder", "Copyright (c) 2018 lizhuoli1126"),
  ],
  SDWebImageWebPCoder: [
    mit(
      "SDWebImageWebPCoder",
      "https://github.com/SDWebImage/SDWebImageWebPCoder",
      "Copyright (c) 2018 Bogdan Poplauschi",
    ),
    {
      name: "libwebp",
      home: "https://chromium.googlesource.com/webm/libwebp",
      licence: "BSD-3-Clause",
      rights: "Copyright (c) 2010, Google Inc.",
    },
  ],
  SwiftUIIntrospect: [
    mit("SwiftUI Introspect", "https://github.com/siteline/swiftui-introspect", "Copyright 2019 Timber Software"),
  ],
  // Under the licence of the package that asks for it.
  YttriumWrapper: NO_ROW,
  ZXingObjC: [apache("ZXingObjC", "https://github.com/zxingify/zxingify-objc", "Copyright 2012 ZXing authors")],
  "airbridge-ios-sdk": NO_ROW,
  libavif: [
    libavif,
    {
      name: "dav1d",
      home: "https://code.videolan.org/videolan/dav1d",
      licence: "BSD-2-Clause",
      rights: "Copyright © 2018-2019, VideoLAN and dav1d authors",
    },
  ],
  "lottie-ios": [apache("Lottie for iOS", "https://github.com/airbnb/lottie-ios", "Copyright 2018 Airbnb, Inc.")],
  "naveridlogin-sdk-ios": [
    apache("Naver ID Login SDK", "https://github.com/naver/naveridlogin-sdk-ios", "Copyright NAVER Corp."),
  ],
  sqlite3: NO_ROW,
};
