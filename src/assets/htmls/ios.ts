// Written by "npm run notices".
export default `<!DOCTYPE html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Type" content="text/html; charset=utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<title>Open Source Software Notice</title>
<style>
body { margin: 0; font: 12px/1.5 Arial, sans-serif; color: #464C53; background: #FFFFFF; overflow-wrap: break-word; }
a { color: inherit; }
h2 { margin: 0; padding: 12px; overflow: hidden; font-size: 14px; color: #FFFFFF; background: #905DF6; }
h2 b { float: left; }
h2 sup { float: right; font-weight: normal; font-size: 10px; }
p { margin: 12px; }
.components { max-width: 800px; padding: 10px; box-sizing: border-box; }
table { width: 100%; border-collapse: collapse; }
caption { position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%); }
th, td { padding: 6px; border: 1px solid #DCDEE0; text-align: left; vertical-align: top; }
td:last-child { overflow-wrap: anywhere; }
th { background: #F3F4F5; }
@media (max-width: 600px) { th { width: auto; } th:last-child { width: 100%; } }
section { margin: 0 12px; padding: 24px 0; border-top: 1px solid #DCDEE0; white-space: pre-wrap; }
</style>
</head>
<body>
<div>
<h2><b>Open Source Software Notice</b><sup>ORVESTA-IOS-1.0.0</sup></h2>
<p>This app contains the open source software listed in the table below.</p>
<p>The licence texts that follow the table give the terms under which it may be used.</p>
<div class="components">
<table aria-label="Open source software in this app">
<caption>Open source software in this app</caption>
<tr><th width="182">Open Source</th><th width="159">License</th><th width="443">Copyright</th></tr>
<tr>
<td><a href="https://github.com/adraffy/ens-normalize.js#readme">@adraffy/<wbr>ens-normalize  1.11.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2021 Andrew Raffensperger</td>
</tr>
<tr>
<td><a href="https://babel.dev/docs/en/next/babel-runtime">@babel/<wbr>runtime  7.29.20</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2014-present Sebastian McKenzie and other contributors</td>
</tr>
<tr>
<td><a href="https://github.com/expo/expo/tree/main/packages/@expo/dom-webview">@expo/<wbr>dom-webview  57.0.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://github.com/expo/expo/tree/main/packages/@expo/log-box">@expo/<wbr>log-box  57.0.5</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://gorhom.dev/react-native-bottom-sheet/">@gorhom/<wbr>bottom-sheet  5.2.14</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2020 Mo Gorhom</td>
</tr>
<tr>
<td><a href="https://github.com/gorhom/react-native-portal#readme">@gorhom/<wbr>portal  1.0.14</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2020 Mo Gorhom</td>
</tr>
<tr>
<td><a href="https://github.com/invertase/react-native-apple-authentication">@invertase/<wbr>react-native-apple-authentication  2.5.1</a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright (c) 2016-present Invertase Limited &lt;oss@invertase.io&gt; &amp; Contributors</td>
</tr>
<tr>
<td><a href="https://github.com/mj-studio-library/js-util">@mj-studio/<wbr>js-util  1.1.14</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2020-2021 dooboolab</td>
</tr>
<tr>
<td><a href="https://github.com/mj-studio-library/js-util">@mj-studio/<wbr>js-util  1.1.3</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2020-2021 dooboolab</td>
</tr>
<tr>
<td><a href="https://github.com/mym0404/react-native-naver-map#readme">@mj-studio/<wbr>react-native-naver-map  2.8.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2024 MJ Studio</td>
</tr>
<tr>
<td><a href="https://msgpack.org/">@msgpack/<wbr>msgpack  3.1.3</a></td>
<td><a href="#ISC">ISC</a></td>
<td>Copyright 2019 The MessagePack Community.</td>
</tr>
<tr>
<td><a href="https://paulmillr.com/noble/">@noble/<wbr>ciphers  1.3.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 Paul Miller (https://paulmillr.com)<br>Copyright (c) 2016 Thomas Pornin &lt;pornin@bolet.org&gt;</td>
</tr>
<tr>
<td><a href="https://paulmillr.com/noble/">@noble/<wbr>ciphers  2.5.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 Paul Miller (https://paulmillr.com)<br>Copyright (c) 2016 Thomas Pornin &lt;pornin@bolet.org&gt;</td>
</tr>
<tr>
<td><a href="https://paulmillr.com/noble/">@noble/<wbr>curves  1.9.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 Paul Miller (https://paulmillr.com)</td>
</tr>
<tr>
<td><a href="https://paulmillr.com/noble/">@noble/<wbr>curves  1.9.7</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 Paul Miller (https://paulmillr.com)</td>
</tr>
<tr>
<td><a href="https://paulmillr.com/noble/">@noble/<wbr>hashes  1.8.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 Paul Miller (https://paulmillr.com)</td>
</tr>
<tr>
<td><a href="https://paulmillr.com/noble/">@noble/<wbr>hashes  1.8.2</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 Paul Miller (https://paulmillr.com)</td>
</tr>
<tr>
<td><a href="https://github.com/react-native-async-storage/async-storage#readme">@react-native-async-storage/<wbr>async-storage  2.2.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present, Facebook, Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/react-native-netinfo/react-native-netinfo#readme">@react-native-community/<wbr>netinfo  12.0.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present, Facebook, Inc.</td>
</tr>
<tr>
<td><a href="https://rnfirebase.io">@react-native-firebase/<wbr>analytics  26.4.0</a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright (c) 2016-present Invertase Limited &lt;oss@invertase.io&gt; &amp; Contributors</td>
</tr>
<tr>
<td><a href="https://rnfirebase.io">@react-native-firebase/<wbr>app  26.4.0</a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright (c) 2016-present Invertase Limited &lt;oss@invertase.io&gt;</td>
</tr>
<tr>
<td><a href="https://rnfirebase.io">@react-native-firebase/<wbr>auth  26.4.0</a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright (c) 2016-present Invertase Limited &lt;oss@invertase.io&gt; &amp; Contributors</td>
</tr>
<tr>
<td><a href="https://rnfirebase.io">@react-native-firebase/<wbr>messaging  26.4.0</a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright (c) 2016-present Invertase Limited &lt;oss@invertase.io&gt; &amp; Contributors</td>
</tr>
<tr>
<td><a href="https://rnfirebase.io">@react-native-firebase/<wbr>remote-config  26.4.0</a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright (c) 2016-present Invertase Limited &lt;oss@invertase.io&gt; &amp; Contributors</td>
</tr>
<tr>
<td><a href="https://github.com/react-native-google-signin/google-signin#readme">@react-native-google-signin/<wbr>google-signin  16.2.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015 Apptailor</td>
</tr>
<tr>
<td><a href="https://rnkakao.mjstudio.net">@react-native-kakao/<wbr>core  2.4.6</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2024 MJ Studio</td>
</tr>
<tr>
<td><a href="https://rnkakao.mjstudio.net">@react-native-kakao/<wbr>share  2.4.6</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2024 MJ Studio</td>
</tr>
<tr>
<td><a href="https://rnkakao.mjstudio.net">@react-native-kakao/<wbr>social  2.4.6</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2024 MJ Studio</td>
</tr>
<tr>
<td><a href="https://rnkakao.mjstudio.net">@react-native-kakao/<wbr>user  2.4.6</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2024 MJ Studio</td>
</tr>
<tr>
<td><a href="https://github.com/crossplatformkorea/react-native-naver-login">@react-native-seoul/<wbr>naver-login  4.2.4</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2018 dooboolab</td>
</tr>
<tr>
<td><a href="https://github.com/react/react-native/tree/HEAD/packages/assets#readme">@react-native/<wbr>assets-registry  0.86.3</a></td>
<td><a href="#MIT">MIT</a></td>
<td></td>
</tr>
<tr>
<td><a href="https://github.com/react/react-native/tree/HEAD/packages/polyfills#readme">@react-native/<wbr>js-polyfills  0.86.3</a></td>
<td><a href="#MIT">MIT</a></td>
<td></td>
</tr>
<tr>
<td><a href="https://github.com/react/react-native/tree/HEAD/packages/normalize-color#readme">@react-native/<wbr>normalize-colors  0.86.3</a></td>
<td><a href="#MIT">MIT</a></td>
<td></td>
</tr>
<tr>
<td><a href="https://github.com/react/react-native/tree/HEAD/packages/virtualized-lists#readme">@react-native/<wbr>virtualized-lists  0.86.3</a></td>
<td><a href="#MIT">MIT</a></td>
<td></td>
</tr>
<tr>
<td><a href="https://github.com/react-navigation/react-navigation">@react-navigation/<wbr>bottom-tabs  7.22.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2017 React Navigation Contributors</td>
</tr>
<tr>
<td><a href="https://reactnavigation.org">@react-navigation/<wbr>core  7.25.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2017 React Navigation Contributors</td>
</tr>
<tr>
<td><a href="https://reactnavigation.org">@react-navigation/<wbr>elements  2.9.47</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2017 React Navigation Contributors</td>
</tr>
<tr>
<td><a href="https://reactnavigation.org">@react-navigation/<wbr>native  7.5.3</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2017 React Navigation Contributors</td>
</tr>
<tr>
<td><a href="https://github.com/software-mansion/react-native-screens#readme">@react-navigation/<wbr>native-stack  7.21.2</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2017 React Navigation Contributors</td>
</tr>
<tr>
<td><a href="https://reactnavigation.org/docs/custom-routers/">@react-navigation/<wbr>routers  7.6.6</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2017 React Navigation Contributors</td>
</tr>
<tr>
<td><a href="https://paulmillr.com/noble/#scure">@scure/<wbr>base  1.2.6</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 Paul Miller (https://paulmillr.com)</td>
</tr>
<tr>
<td><a href="https://paulmillr.com/noble/#scure">@scure/<wbr>bip32  1.7.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 Patricio Palladino, Paul Miller (paulmillr.com)</td>
</tr>
<tr>
<td><a href="https://paulmillr.com/">@scure/<wbr>bip39  1.6.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 Patricio Palladino, Paul Miller (paulmillr.com)</td>
</tr>
<tr>
<td><a href="https://tanstack.com/query">@tanstack/<wbr>query-core  5.108.9</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2021-present Tanner Linsley</td>
</tr>
<tr>
<td><a href="https://tanstack.com/query">@tanstack/<wbr>react-query  5.108.9</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2021-present Tanner Linsley</td>
</tr>
<tr>
<td><a href="https://github.com/ungap/structured-clone#readme">@ungap/<wbr>structured-clone  1.4.0</a></td>
<td><a href="#ISC">ISC</a></td>
<td>Copyright (c) 2021, Andrea Giammarchi, @WebReflection</td>
</tr>
<tr>
<td><a href="https://github.com/walletconnect/walletconnect-monorepo/">@walletconnect/<wbr>core  2.25.0</a></td>
<td><a href="#WALLETCONNECT COMMUNITY LICENSE AGREEMENT">WALLETCONNECT COMMUNITY LICENSE AGREEMENT</a></td>
<td></td>
</tr>
<tr>
<td><a href="https://github.com/walletconnect/walletconnect-utils">@walletconnect/<wbr>environment  1.0.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 WalletConnect, Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/WalletConnect/walletconnect-utils/">@walletconnect/<wbr>events  1.0.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 WalletConnect, Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/walletconnect/walletconnect-utils">@walletconnect/<wbr>heartbeat  1.2.2</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 WalletConnect, Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/WalletConnect/walletconnect-utils/">@walletconnect/<wbr>jsonrpc-http-connection  1.0.8</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 WalletConnect, Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/WalletConnect/walletconnect-utils/">@walletconnect/<wbr>jsonrpc-provider  1.0.14</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 WalletConnect, Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/WalletConnect/walletconnect-utils/">@walletconnect/<wbr>jsonrpc-types  1.0.4</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 WalletConnect, Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/WalletConnect/walletconnect-utils/">@walletconnect/<wbr>jsonrpc-utils  1.0.8</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 WalletConnect, Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/WalletConnect/walletconnect-utils/">@walletconnect/<wbr>jsonrpc-ws-connection  1.0.16</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 WalletConnect, Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/walletconnect/walletconnect-utils">@walletconnect/<wbr>keyvaluestorage  1.1.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 WalletConnect</td>
</tr>
<tr>
<td><a href="https://github.com/WalletConnect/walletconnect-utils/">@walletconnect/<wbr>logger  3.0.2</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 WalletConnect, Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/walletconnect/walletconnect-monorepo/">@walletconnect/<wbr>react-native-compat  2.25.0</a></td>
<td><a href="#WALLETCONNECT COMMUNITY LICENSE AGREEMENT">WALLETCONNECT COMMUNITY LICENSE AGREEMENT</a></td>
<td></td>
</tr>
<tr>
<td><a href="https://github.com/walletconnect/walletconnect-utils">@walletconnect/<wbr>relay-api  1.0.11</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 WalletConnect, Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/walletconnect/walletconnect-utils">@walletconnect/<wbr>relay-auth  1.1.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 WalletConnect, Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/walletconnect/walletconnect-utils">@walletconnect/<wbr>safe-json  1.0.2</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 WalletConnect, Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/walletconnect/walletconnect-monorepo/">@walletconnect/<wbr>sign-client  2.25.0</a></td>
<td><a href="#WALLETCONNECT COMMUNITY LICENSE AGREEMENT">WALLETCONNECT COMMUNITY LICENSE AGREEMENT</a></td>
<td></td>
</tr>
<tr>
<td><a href="https://github.com/walletconnect/walletconnect-utils">@walletconnect/<wbr>time  1.0.2</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 WalletConnect, Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/walletconnect/walletconnect-monorepo/">@walletconnect/<wbr>types  2.25.0</a></td>
<td><a href="#WALLETCONNECT COMMUNITY LICENSE AGREEMENT">WALLETCONNECT COMMUNITY LICENSE AGREEMENT</a></td>
<td></td>
</tr>
<tr>
<td><a href="https://github.com/walletconnect/walletconnect-monorepo/">@walletconnect/<wbr>universal-provider  2.25.0</a></td>
<td><a href="#WALLETCONNECT COMMUNITY LICENSE AGREEMENT">WALLETCONNECT COMMUNITY LICENSE AGREEMENT</a></td>
<td></td>
</tr>
<tr>
<td><a href="https://github.com/walletconnect/walletconnect-monorepo/">@walletconnect/<wbr>utils  2.25.0</a></td>
<td><a href="#WALLETCONNECT COMMUNITY LICENSE AGREEMENT">WALLETCONNECT COMMUNITY LICENSE AGREEMENT</a></td>
<td></td>
</tr>
<tr>
<td><a href="https://github.com/walletconnect/walletconnect-utils">@walletconnect/<wbr>window-getters  1.0.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 WalletConnect, Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/walletconnect/walletconnect-utils">@walletconnect/<wbr>window-metadata  1.0.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 WalletConnect, Inc.</td>
</tr>
<tr>
<td><a href="https://www.npmjs.com/package/abitype">abitype  1.3.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022-present weth, LLC</td>
</tr>
<tr>
<td><a href="https://github.com/mysticatea/abort-controller#readme">abort-controller  3.0.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2017 Toru Nagashima</td>
</tr>
<tr>
<td><a href="https://github.com/vuski/admdongkor">Administrative district boundaries  </a></td>
<td><a href="#CC-BY-4.0">CC-BY-4.0</a></td>
<td>Statistics Korea SGIS, vuski/admdongkor</td>
</tr>
<tr>
<td><a href="https://help.airbridge.io">airbridge-react-native-sdk  4.9.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td></td>
</tr>
<tr>
<td><a href="https://github.com/Alamofire/Alamofire">Alamofire  </a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2014-2022 Alamofire Software Foundation</td>
</tr>
<tr>
<td><a href="https://github.com/openid/AppAuth-iOS">AppAuth for iOS  </a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright Google LLC</td>
</tr>
<tr>
<td><a href="https://axios-http.com">axios  1.22.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2014-present Matt Zabriskie &amp; Collaborators</td>
</tr>
<tr>
<td><a href="https://github.com/beatgammit/base64-js">base64-js  1.5.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2014 Jameson Little</td>
</tr>
<tr>
<td><a href="https://github.com/dcposch/blakejs#readme">blakejs  1.2.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 Blakejs contributors</td>
</tr>
<tr>
<td><a href="https://www.boost.org">Boost  1.83.0</a></td>
<td><a href="#BSL-1.0">BSL-1.0</a></td>
<td></td>
</tr>
<tr>
<td><a href="https://github.com/feross/buffer">buffer  5.7.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) Feross Aboukhadijeh, and other contributors.</td>
</tr>
<tr>
<td><a href="https://www.npmjs.com/package/color">color  4.2.3</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2012 Heather Arthur</td>
</tr>
<tr>
<td><a href="https://www.npmjs.com/package/color-convert">color-convert  2.0.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2011-2016 Heather Arthur &lt;fayearthur@gmail.com&gt;</td>
</tr>
<tr>
<td><a href="https://github.com/colorjs/color-name">color-name  1.1.4</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015 Dmitry Ivanov</td>
</tr>
<tr>
<td><a href="https://www.npmjs.com/package/color-string">color-string  1.9.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2011 Heather Arthur &lt;fayearthur@gmail.com&gt;</td>
</tr>
<tr>
<td><a href="https://github.com/lquixada/cross-fetch">cross-fetch  3.2.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2017 Leonardo Quixadá</td>
</tr>
<tr>
<td><a href="http://github.com/brix/crypto-js">crypto-js  4.2.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2009-2013 Jeff Mott<br>Copyright (c) 2013-2016 Evan Vosberg</td>
</tr>
<tr>
<td><a href="https://code.videolan.org/videolan/dav1d">dav1d  </a></td>
<td><a href="#BSD-2-Clause">BSD-2-Clause</a></td>
<td>Copyright © 2018-2019, VideoLAN and dav1d authors</td>
</tr>
<tr>
<td><a href="https://day.js.org">dayjs  1.11.23</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2018-present, iamkun</td>
</tr>
<tr>
<td><a href="https://github.com/DamonOehlman/detect-browser">detect-browser  5.3.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2019 Damon Oehlman &lt;damon.oehlman@gmail.com&gt;</td>
</tr>
<tr>
<td><a href="https://github.com/google/double-conversion">double-conversion  1.1.6</a></td>
<td><a href="#BSD-3-Clause">BSD-3-Clause</a></td>
<td>Copyright 2006-2011, the V8 project authors.</td>
</tr>
<tr>
<td><a href="https://es-toolkit.dev">es-toolkit  1.45.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2024 Viva Republica, Inc<br>Copyright OpenJS Foundation and other contributors</td>
</tr>
<tr>
<td><a href="https://www.npmjs.com/package/escape-string-regexp">escape-string-regexp  4.0.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) Sindre Sorhus &lt;sindresorhus@gmail.com&gt; (https://sindresorhus.com)</td>
</tr>
<tr>
<td><a href="https://github.com/mysticatea/event-target-shim">event-target-shim  5.0.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015 Toru Nagashima</td>
</tr>
<tr>
<td><a href="https://github.com/primus/eventemitter3">eventemitter3  4.0.7</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2014 Arnout Kazemier</td>
</tr>
<tr>
<td><a href="https://github.com/primus/eventemitter3">eventemitter3  5.0.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2014 Arnout Kazemier</td>
</tr>
<tr>
<td><a href="https://github.com/Gozala/events">events  3.3.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright Joyent, Inc. and other Node contributors.</td>
</tr>
<tr>
<td><a href="https://github.com/expo/expo/tree/main/packages/expo">expo  57.0.34</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/application/">expo-application  57.0.3</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/asset/">expo-asset  57.0.22</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/blur-view/">expo-blur  57.0.3</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/camera/">expo-camera  57.0.6</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/clipboard">expo-clipboard  57.0.2</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/constants/">expo-constants  57.0.25</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/crypto/">expo-crypto  57.0.4</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/device/">expo-device  57.0.2</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://github.com/expo/expo/tree/main/packages/expo-eas-client">expo-eas-client  57.0.5</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/filesystem/">expo-file-system  57.0.7</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/font/">expo-font  57.0.4</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/haptics/">expo-haptics  57.0.3</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/image/">expo-image  57.0.5</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/imagemanipulator/">expo-image-manipulator  57.0.22</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/imagepicker/">expo-image-picker  57.0.22</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev">expo-json-utils  57.0.2</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/keep-awake/">expo-keep-awake  57.0.2</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/linear-gradient/">expo-linear-gradient  57.0.2</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/location/">expo-location  57.0.23</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/manifests/">expo-manifests  57.0.2</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://github.com/expo/expo/tree/main/packages/expo-modules-core">expo-modules-core  57.0.26</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://github.com/expo/expo/tree/main/packages/expo-modules-jsi">expo-modules-jsi  57.1.3</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/notifications/">expo-notifications  57.0.26</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/securestore/">expo-secure-store  57.0.4</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/splash-screen/">expo-splash-screen  57.0.12</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://github.com/expo/expo/tree/main/packages/expo-structured-headers">expo-structured-headers  57.0.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td></td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/task-manager/">expo-task-manager  57.0.23</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/tracking-transparency">expo-tracking-transparency  57.0.2</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://docs.expo.dev/versions/latest/sdk/updates/">expo-updates  57.0.28</a></td>
<td><a href="#MIT">MIT</a></td>
<td></td>
</tr>
<tr>
<td><a href="https://docs.expo.dev">expo-updates-interface  57.0.2</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://www.npmjs.com/package/fast-base64-decode">fast-base64-decode  1.0.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td></td>
</tr>
<tr>
<td><a href="https://github.com/epoberezkin/fast-deep-equal#readme">fast-deep-equal  3.1.3</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2017 Evgeny Poberezkin</td>
</tr>
<tr>
<td><a href="https://github.com/samthor/fast-text-encoding">fast-text-encoding  1.0.6</a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>(c) You must retain, in the Source form of any Derivative Works</td>
</tr>
<tr>
<td><a href="https://github.com/fastfloat/fast_float">fast_float  8.0.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2021 The fast_float authors</td>
</tr>
<tr>
<td><a href="https://github.com/firebase/firebase-ios-sdk">Firebase iOS SDK  </a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright Google LLC</td>
</tr>
<tr>
<td><a href="https://github.com/facebook/flow">flow-enums-runtime  0.0.6</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) Facebook, Inc. and its affiliates.</td>
</tr>
<tr>
<td><a href="https://github.com/facebook/folly">Folly  2024.11.18.00</a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright (c) Meta Platforms, Inc. and affiliates.</td>
</tr>
<tr>
<td><a href="https://github.com/google/glog">glog  0.3.5</a></td>
<td><a href="#BSD-3-Clause">BSD-3-Clause</a></td>
<td>Copyright (c) 2008, Google Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/google/GoogleSignIn-iOS">Google Sign-In for iOS  </a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright Google LLC</td>
</tr>
<tr>
<td><a href="https://github.com/google/GoogleDataTransport">GoogleDataTransport  </a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright Google LLC</td>
</tr>
<tr>
<td><a href="https://github.com/google/GoogleUtilities">GoogleUtilities  </a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright Google LLC</td>
</tr>
<tr>
<td><a href="https://github.com/google/GTMAppAuth">GTMAppAuth  </a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright Google LLC</td>
</tr>
<tr>
<td><a href="https://github.com/google/gtm-session-fetcher">GTMSessionFetcher  </a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright Google LLC</td>
</tr>
<tr>
<td><a href="https://hermesengine.dev">Hermes  </a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) Meta Platforms, Inc. and affiliates.</td>
</tr>
<tr>
<td><a href="https://github.com/mridgway/hoist-non-react-statics">hoist-non-react-statics  3.3.2</a></td>
<td><a href="#BSD-3-Clause">BSD-3-Clause</a></td>
<td>Copyright (c) 2015, Yahoo! Inc. All rights reserved.</td>
</tr>
<tr>
<td><a href="https://github.com/feross/ieee754">ieee754  1.2.1</a></td>
<td><a href="#BSD-3-Clause">BSD-3-Clause</a></td>
<td>Copyright 2008 Fair Oaks Labs, Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/google/interop-ios-for-google-sdks">Interop iOS for Google SDKs  </a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright Google LLC</td>
</tr>
<tr>
<td><a href="https://github.com/zertosh/invariant">invariant  2.2.4</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2013-present, Facebook, Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/qix-/node-is-arrayish">is-arrayish  0.3.4</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015 JD Ballard</td>
</tr>
<tr>
<td><a href="https://developers.kakao.com">Kakao SDK for iOS  </a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright Kakao Corp.</td>
</tr>
<tr>
<td><a href="https://github.com/mourner/kdbush">kdbush  4.1.0</a></td>
<td><a href="#ISC">ISC</a></td>
<td>Copyright (c) 2026, Vladimir Agafonkin</td>
</tr>
<tr>
<td><a href="https://github.com/AOMediaCodec/libavif">libavif  </a></td>
<td><a href="#BSD-2-Clause">BSD-2-Clause</a></td>
<td>Copyright 2019 Joe Drago</td>
</tr>
<tr>
<td><a href="https://chromium.googlesource.com/webm/libwebp">libwebp  </a></td>
<td><a href="#BSD-3-Clause">BSD-3-Clause</a></td>
<td>Copyright (c) 2010, Google Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/airbnb/lottie-ios">Lottie for iOS  4.6.0</a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright 2018 Airbnb, Inc.</td>
</tr>
<tr>
<td><a href="https://airbnb.io/lottie/#/react-native">lottie-react-native  7.3.8</a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td></td>
</tr>
<tr>
<td><a href="https://github.com/alexreardon/memoize-one">memoize-one  5.2.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2019 Alexander Reardon</td>
</tr>
<tr>
<td><a href="https://github.com/react/metro">metro-runtime  0.84.5</a></td>
<td><a href="#MIT">MIT</a></td>
<td></td>
</tr>
<tr>
<td><a href="https://github.com/multiformats/js-multiformats#readme">multiformats  9.9.0</a></td>
<td><a href="#Apache-2.0">Apache-2.0</a><br><a href="#MIT">MIT</a></td>
<td>Copyright 2020 Protocol Labs</td>
</tr>
<tr>
<td><a href="https://www.npmjs.com/package/nanoid">nanoid  3.3.20</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright 2017 Andrey Sitnik &lt;andrey@sitnik.ru&gt;</td>
</tr>
<tr>
<td><a href="https://github.com/nanopb/nanopb">nanopb  </a></td>
<td><a href="#Zlib">Zlib</a></td>
<td>Copyright (c) 2011 Petteri Aimonen</td>
</tr>
<tr>
<td><a href="https://github.com/naver/naveridlogin-sdk-ios">Naver ID Login SDK  4.2.3</a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright NAVER Corp.</td>
</tr>
<tr>
<td><a href="https://github.com/zertosh/nullthrows">nullthrows  1.1.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2016 Andres Suarez</td>
</tr>
<tr>
<td><a href="https://github.com/puleos/object-hash">object-hash  3.0.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2014 object-hash contributors</td>
</tr>
<tr>
<td><a href="https://wevm.dev">ox  0.9.3</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2023-present wevm</td>
</tr>
<tr>
<td><a href="https://github.com/then/promise">promise  8.3.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2014 Forbes Lindesay</td>
</tr>
<tr>
<td><a href="https://github.com/google/promises">Promises  </a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright Google LLC</td>
</tr>
<tr>
<td><a href="https://facebook.github.io/react/">prop-types  15.8.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2013-present, Facebook, Inc.</td>
</tr>
<tr>
<td><a href="https://mths.be/punycode">punycode  2.3.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright Mathias Bynens &lt;https://mathiasbynens.be/&gt;</td>
</tr>
<tr>
<td><a href="https://github.com/kazuhikoarase/qrcode-generator">qrcode-generator  2.0.4</a></td>
<td><a href="#MIT">MIT</a></td>
<td></td>
</tr>
<tr>
<td><a href="https://github.com/ashleymills/Reachability.swift">Reachability.swift  </a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2016 Ashley Mills</td>
</tr>
<tr>
<td><a href="https://react.dev/">react  19.2.3</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) Meta Platforms, Inc. and affiliates.</td>
</tr>
<tr>
<td><a href="https://www.npmjs.com/package/react-freeze">react-freeze  1.0.4</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2021 Software Mansion</td>
</tr>
<tr>
<td><a href="https://reactjs.org/">react-is  16.13.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) Facebook, Inc. and its affiliates.</td>
</tr>
<tr>
<td><a href="https://react.dev/">react-is  19.3.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) Meta Platforms, Inc. and affiliates.</td>
</tr>
<tr>
<td><a href="https://reactnative.dev/">react-native  0.86.3</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) Meta Platforms, Inc. and affiliates.</td>
</tr>
<tr>
<td><a href="https://github.com/Rapsssito/react-native-background-actions">react-native-background-actions  4.1.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2020 Rapsssito</td>
</tr>
<tr>
<td><a href="https://docs.swmansion.com/react-native-gesture-handler/">react-native-gesture-handler  2.32.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2016 Software Mansion &lt;swmansion.com&gt;</td>
</tr>
<tr>
<td><a href="https://www.npmjs.com/package/react-native-get-random-values">react-native-get-random-values  1.11.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2018, 2020 Linus Unnebäck</td>
</tr>
<tr>
<td><a href="https://github.com/zoontek/react-native-edge-to-edge">react-native-is-edge-to-edge  1.3.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2024 Mathieu Acthernoene</td>
</tr>
<tr>
<td><a href="https://github.com/callstack/react-native-pager-view#readme">react-native-pager-view  8.0.2</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2021 Callstack</td>
</tr>
<tr>
<td><a href="https://docs.swmansion.com/react-native-reanimated">react-native-reanimated  4.5.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2016 Software Mansion &lt;swmansion.com&gt;</td>
</tr>
<tr>
<td><a href="https://rn-carousel.dev/">react-native-reanimated-carousel  5.1.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2020 Doho</td>
</tr>
<tr>
<td><a href="https://github.com/AppAndFlow/react-native-safe-area-context#readme">react-native-safe-area-context  5.7.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2019 Th3rd Wave</td>
</tr>
<tr>
<td><a href="https://github.com/software-mansion/react-native-screens#readme">react-native-screens  4.26.2</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2018 Software Mansion &lt;swmansion.com&gt;</td>
</tr>
<tr>
<td><a href="https://github.com/react-native-community/react-native-svg">react-native-svg  15.15.4</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) [2015-2016] [Horcrux]</td>
</tr>
<tr>
<td><a href="https://reactnavigation.org/docs/tab-view/">react-native-tab-view  4.3.4</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2017 React Native Community</td>
</tr>
<tr>
<td><a href="https://github.com/jpudysz/react-native-turbo-mock-location-detector#readme">react-native-turbo-mock-location-detector  2.3.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2023 Jacek Pudysz</td>
</tr>
<tr>
<td><a href="https://github.com/charpeni/react-native-url-polyfill">react-native-url-polyfill  2.0.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2019 Nicolas Charpentier</td>
</tr>
<tr>
<td><a href="https://github.com/react-native-webview/react-native-webview#readme">react-native-webview  13.16.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present, Facebook, Inc.</td>
</tr>
<tr>
<td><a href="https://docs.swmansion.com/react-native-worklets">react-native-worklets  0.10.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2024 nobody</td>
</tr>
<tr>
<td><a href="https://github.com/facebook/regenerator/tree/main/packages/runtime">regenerator-runtime  0.13.11</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2014-present, Facebook, Inc.</td>
</tr>
<tr>
<td><a href="https://return-fetch.myeongjae.kim">return-fetch  0.4.13</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright 2023 Myeongjae Kim</td>
</tr>
<tr>
<td><a href="https://react.dev/">scheduler  0.27.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) Meta Platforms, Inc. and affiliates.</td>
</tr>
<tr>
<td><a href="https://github.com/SDWebImage/SDWebImage">SDWebImage  5.21.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2009-2020 Olivier Poitrey</td>
</tr>
<tr>
<td><a href="https://github.com/SDWebImage/SDWebImageAVIFCoder">SDWebImageAVIFCoder  0.11.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2018 Ryo Hirafuji</td>
</tr>
<tr>
<td><a href="https://github.com/SDWebImage/SDWebImageSVGCoder">SDWebImageSVGCoder  1.7.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2018 lizhuoli1126</td>
</tr>
<tr>
<td><a href="https://github.com/SDWebImage/SDWebImageWebPCoder">SDWebImageWebPCoder  0.14.6</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2018 Bogdan Poplauschi</td>
</tr>
<tr>
<td><a href="https://github.com/npm/node-semver">semver  7.8.6</a></td>
<td><a href="#ISC">ISC</a></td>
<td>Copyright (c) Isaac Z. Schlueter and Contributors</td>
</tr>
<tr>
<td><a href="https://www.npmjs.com/package/simple-swizzle">simple-swizzle  0.2.4</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015 Josh Junon</td>
</tr>
<tr>
<td><a href="https://github.com/facebookincubator/SocketRocket">SocketRocket  </a></td>
<td><a href="#BSD-3-Clause">BSD-3-Clause</a></td>
<td>Copyright (c) 2016-present, Facebook, Inc.</td>
</tr>
<tr>
<td><a href="https://spoqa.github.io/spoqa-han-sans/">spoqa-han-sans  3.3.0</a></td>
<td><a href="#OFL-1.1">OFL-1.1</a></td>
<td>Copyright (c) 2015-10-09 Spoqa (spoqa.com), with Reserved Font Name Spoqa Han Sans.<br>Copyright (c) 2015-10-09 Spoqa (spoqa.com), with Reserved Font Name Spoqa Han Sans JP.<br>Copyright (c) 2020-11-30 Spoqa (spoqa.com), with Reserved Font Name Spoqa Han Sans Neo.<br>copyright statement(s).</td>
</tr>
<tr>
<td><a href="https://github.com/errwischt/stacktrace-parser">stacktrace-parser  0.1.11</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2014-2019 Georg Tavonius</td>
</tr>
<tr>
<td><a href="https://github.com/mapbox/supercluster">supercluster  8.0.1</a></td>
<td><a href="#ISC">ISC</a></td>
<td>Copyright (c) 2021, Mapbox</td>
</tr>
<tr>
<td><a href="https://github.com/ianstormtaylor/superstruct">superstruct  2.0.2</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright © 2017, [Ian Storm Taylor](https://ianstormtaylor.com)</td>
</tr>
<tr>
<td><a href="https://github.com/siteline/swiftui-introspect">SwiftUI Introspect  1.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright 2019 Timber Software</td>
</tr>
<tr>
<td><a href="https://www.typescriptlang.org/">tslib  1.14.1</a></td>
<td><a href="#0BSD">0BSD</a></td>
<td>Copyright (c) Microsoft Corporation.</td>
</tr>
<tr>
<td><a href="https://github.com/achingbrain/uint8arrays">uint8arrays  3.1.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td></td>
</tr>
<tr>
<td><a href="https://github.com/expo/expo/tree/main/packages/unimodules-app-loader">unimodules-app-loader  57.0.2</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)</td>
</tr>
<tr>
<td><a href="https://github.com/satya164/use-latest-callback">use-latest-callback  0.2.6</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2023 Satyajit Sahoo</td>
</tr>
<tr>
<td><a href="https://github.com/react/react">use-sync-external-store  1.7.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) Meta Platforms, Inc. and affiliates.</td>
</tr>
<tr>
<td><a href="https://github.com/satya164/warn-once">warn-once  0.1.1</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2022 Satyajit Sahoo</td>
</tr>
<tr>
<td><a href="https://www.npmjs.com/package/webidl-conversions">webidl-conversions  5.0.0</a></td>
<td><a href="#BSD-2-Clause">BSD-2-Clause</a></td>
<td>Copyright (c) 2014, Domenic Denicola</td>
</tr>
<tr>
<td><a href="https://www.npmjs.com/package/whatwg-fetch">whatwg-fetch  3.6.20</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2014-2023 GitHub, Inc.</td>
</tr>
<tr>
<td><a href="https://github.com/kitten/whatwg-url-minimum">whatwg-url-minimum  0.1.2</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) Phil Pluckthun,<br>Copyright (c) 650 Industries, Inc. (aka Expo),<br>Copyright (c) Sebastian Mayr</td>
</tr>
<tr>
<td><a href="https://www.npmjs.com/package/whatwg-url-without-unicode">whatwg-url-without-unicode  8.0.0-3</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2015–2016 Sebastian Mayr</td>
</tr>
<tr>
<td><a href="https://github.com/websockets/ws">ws  7.5.16</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2011 Einar Otto Stangvik &lt;einaros@gmail.com&gt;</td>
</tr>
<tr>
<td><a href="https://github.com/pmndrs/zustand">zustand  5.1.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2019 Paul Henschel</td>
</tr>
<tr>
<td><a href="https://github.com/zxingify/zxingify-objc">ZXingObjC  </a></td>
<td><a href="#Apache-2.0">Apache-2.0</a></td>
<td>Copyright 2012 ZXing authors</td>
</tr>
<tr>
<td><a href="https://github.com/fmtlib/fmt">{fmt}  12.1.0</a></td>
<td><a href="#MIT">MIT</a></td>
<td>Copyright (c) 2012 - present, Victor Zverovich and {fmt} contributors</td>
</tr>
</table>
</div>
<section><b>Administrative district boundaries</b>

This data is derived from administrative-dong boundaries released by Statistics Korea SGIS (https://sgis.kostat.go.kr) under KOGL Type 1, modified by vuski/admdongkor (https://github.com/vuski/admdongkor), distributed under CC BY 4.0.</section>
<section><b>WalletConnect</b>

Portions © 2025 Reown, Inc. All Rights Reserved</section>
<section><b id="0BSD">0BSD</b>

Permission to use, copy, modify, and/or distribute this software for any purpose with or without fee is hereby granted.

THE SOFTWARE IS PROVIDED &quot;AS IS&quot; AND THE AUTHOR DISCLAIMS ALL WARRANTIES WITH REGARD TO THIS SOFTWARE INCLUDING ALL IMPLIED WARRANTIES OF MERCHANTABILITY AND FITNESS. IN NO EVENT SHALL THE AUTHOR BE LIABLE FOR ANY SPECIAL, DIRECT, INDIRECT, OR CONSEQUENTIAL DAMAGES OR ANY DAMAGES WHATSOEVER RESULTING FROM LOSS OF USE, DATA OR PROFITS, WHETHER IN AN ACTION OF CONTRACT, NEGLIGENCE OR OTHER TORTIOUS ACTION, ARISING OUT OF OR IN CONNECTION WITH THE USE OR PERFORMANCE OF THIS SOFTWARE.</section>
<section><b id="Apache-2.0">Apache-2.0</b>

Apache License

Version 2.0, January 2004

http://www.apache.org/licenses/

TERMS AND CONDITIONS FOR USE, REPRODUCTION, AND DISTRIBUTION

1. Definitions.

&quot;License&quot; shall mean the terms and conditions for use, reproduction, and distribution as defined by Sections 1 through 9 of this document.

&quot;Licensor&quot; shall mean the copyright owner or entity authorized by the copyright owner that is granting the License.

&quot;Legal Entity&quot; shall mean the union of the acting entity and all other entities that control, are controlled by, or are under common control with that entity. For the purposes of this definition, &quot;control&quot; means (i) the power, direct or indirect, to cause the direction or management of such entity, whether by contract or otherwise, or (ii) ownership of fifty percent (50%) or more of the outstanding shares, or (iii) beneficial ownership of such entity.

&quot;You&quot; (or &quot;Your&quot;) shall mean an individual or Legal Entity exercising permissions granted by this License.

&quot;Source&quot; form shall mean the preferred form for making modifications, including but not limited to software source code, documentation source, and configuration files.

&quot;Object&quot; form shall mean any form resulting from mechanical transformation or translation of a Source form, including but not limited to compiled object code, generated documentation, and conversions to other media types.

&quot;Work&quot; shall mean the work of authorship, whether in Source or Object form, made available under the License, as indicated by a copyright notice that is included in or attached to the work (an example is provided in the Appendix below).

&quot;Derivative Works&quot; shall mean any work, whether in Source or Object form, that is based on (or derived from) the Work and for which the editorial revisions, annotations, elaborations, or other modifications represent, as a whole, an original work of authorship. For the purposes of this License, Derivative Works shall not include works that remain separable from, or merely link (or bind by name) to the interfaces of, the Work and Derivative Works thereof.

&quot;Contribution&quot; shall mean any work of authorship, including the original version of the Work and any modifications or additions to that Work or Derivative Works thereof, that is intentionally submitted to Licensor for inclusion in the Work by the copyright owner or by an individual or Legal Entity authorized to submit on behalf of the copyright owner. For the purposes of this definition, &quot;submitted&quot; means any form of electronic, verbal, or written communication sent to the Licensor or its representatives, including but not limited to communication on electronic mailing lists, source code control systems, and issue tracking systems that are managed by, or on behalf of, the Licensor for the purpose of discussing and improving the Work, but excluding communication that is conspicuously marked or otherwise designated in writing by the copyright owner as &quot;Not a Contribution.&quot;

&quot;Contributor&quot; shall mean Licensor and any individual or Legal Entity on behalf of whom a Contribution has been received by Licensor and subsequently incorporated within the Work.

2. Grant of Copyright License. Subject to the terms and conditions of this License, each Contributor hereby grants to You a perpetual, worldwide, non-exclusive, no-charge, royalty-free, irrevocable copyright license to reproduce, prepare Derivative Works of, publicly display, publicly perform, sublicense, and distribute the Work and such Derivative Works in Source or Object form.

3. Grant of Patent License. Subject to the terms and conditions of this License, each Contributor hereby grants to You a perpetual, worldwide, non-exclusive, no-charge, royalty-free, irrevocable (except as stated in this section) patent license to make, have made, use, offer to sell, sell, import, and otherwise transfer the Work, where such license applies only to those patent claims licensable by such Contributor that are necessarily infringed by their Contribution(s) alone or by combination of their Contribution(s) with the Work to which such Contribution(s) was submitted. If You institute patent litigation against any entity (including a cross-claim or counterclaim in a lawsuit) alleging that the Work or a Contribution incorporated within the Work constitutes direct or contributory patent infringement, then any patent licenses granted to You under this License for that Work shall terminate as of the date such litigation is filed.

4. Redistribution. You may reproduce and distribute copies of the Work or Derivative Works thereof in any medium, with or without modifications, and in Source or Object form, provided that You meet the following conditions:

You must give any other recipients of the Work or Derivative Works a copy of this License; and

You must cause any modified files to carry prominent notices stating that You changed the files; and

You must retain, in the Source form of any Derivative Works that You distribute, all copyright, patent, trademark, and attribution notices from the Source form of the Work, excluding those notices that do not pertain to any part of the Derivative Works; and

If the Work includes a &quot;NOTICE&quot; text file as part of its distribution, then any Derivative Works that You distribute must include a readable copy of the attribution notices contained within such NOTICE file, excluding those notices that do not pertain to any part of the Derivative Works, in at least one of the following places: within a NOTICE text file distributed as part of the Derivative Works; within the Source form or documentation, if provided along with the Derivative Works; or, within a display generated by the Derivative Works, if and wherever such third-party notices normally appear. The contents of the NOTICE file are for informational purposes only and do not modify the License. You may add Your own attribution notices within Derivative Works that You distribute, alongside or as an addendum to the NOTICE text from the Work, provided that such additional attribution notices cannot be construed as modifying the License. You may add Your own copyright statement to Your modifications and may provide additional or different license terms and conditions for use, reproduction, or distribution of Your modifications, or for any such Derivative Works as a whole, provided Your use, reproduction, and distribution of the Work otherwise complies with the conditions stated in this License.

5. Submission of Contributions. Unless You explicitly state otherwise, any Contribution intentionally submitted for inclusion in the Work by You to the Licensor shall be under the terms and conditions of this License, without any additional terms or conditions. Notwithstanding the above, nothing herein shall supersede or modify the terms of any separate license agreement you may have executed with Licensor regarding such Contributions.

6. Trademarks. This License does not grant permission to use the trade names, trademarks, service marks, or product names of the Licensor, except as required for reasonable and customary use in describing the origin of the Work and reproducing the content of the NOTICE file.

7. Disclaimer of Warranty. Unless required by applicable law or agreed to in writing, Licensor provides the Work (and each Contributor provides its Contributions) on an &quot;AS IS&quot; BASIS, WITHOUT WARRANTIES OR CONDITIONS OF ANY KIND, either express or implied, including, without limitation, any warranties or conditions of TITLE, NON-INFRINGEMENT, MERCHANTABILITY, or FITNESS FOR A PARTICULAR PURPOSE. You are solely responsible for determining the appropriateness of using or redistributing the Work and assume any risks associated with Your exercise of permissions under this License.

8. Limitation of Liability. In no event and under no legal theory, whether in tort (including negligence), contract, or otherwise, unless required by applicable law (such as deliberate and grossly negligent acts) or agreed to in writing, shall any Contributor be liable to You for damages, including any direct, indirect, special, incidental, or consequential damages of any character arising as a result of this License or out of the use or inability to use the Work (including but not limited to damages for loss of goodwill, work stoppage, computer failure or malfunction, or any and all other commercial damages or losses), even if such Contributor has been advised of the possibility of such damages.

9. Accepting Warranty or Additional Liability. While redistributing the Work or Derivative Works thereof, You may choose to offer, and charge a fee for, acceptance of support, warranty, indemnity, or other liability obligations and/or rights consistent with this License. However, in accepting such obligations, You may act only on Your own behalf and on Your sole responsibility, not on behalf of any other Contributor, and only if You agree to indemnify, defend, and hold each Contributor harmless for any liability incurred by, or claims asserted against, such Contributor by reason of your accepting any such warranty or additional liability.

END OF TERMS AND CONDITIONS</section>
<section><b id="BSD-2-Clause">BSD-2-Clause</b>

Redistribution and use in source and binary forms, with or without modification, are permitted provided that the following conditions are met:

1. Redistributions of source code must retain the above copyright notice, this list of conditions and the following disclaimer.

2. Redistributions in binary form must reproduce the above copyright notice, this list of conditions and the following disclaimer in the documentation and/or other materials provided with the distribution.

THIS SOFTWARE IS PROVIDED BY THE COPYRIGHT HOLDERS AND CONTRIBUTORS &quot;AS IS&quot; AND ANY EXPRESS OR IMPLIED WARRANTIES, INCLUDING, BUT NOT LIMITED TO, THE IMPLIED WARRANTIES OF MERCHANTABILITY AND FITNESS FOR A PARTICULAR PURPOSE ARE DISCLAIMED. IN NO EVENT SHALL THE COPYRIGHT HOLDER OR CONTRIBUTORS BE LIABLE FOR ANY DIRECT, INDIRECT, INCIDENTAL, SPECIAL, EXEMPLARY, OR CONSEQUENTIAL DAMAGES (INCLUDING, BUT NOT LIMITED TO, PROCUREMENT OF SUBSTITUTE GOODS OR SERVICES; LOSS OF USE, DATA, OR PROFITS; OR BUSINESS INTERRUPTION) HOWEVER CAUSED AND ON ANY THEORY OF LIABILITY, WHETHER IN CONTRACT, STRICT LIABILITY, OR TORT (INCLUDING NEGLIGENCE OR OTHERWISE) ARISING IN ANY WAY OUT OF THE USE OF THIS SOFTWARE, EVEN IF ADVISED OF THE POSSIBILITY OF SUCH DAMAGE.</section>
<section><b id="BSD-3-Clause">BSD-3-Clause</b>

Redistribution and use in source and binary forms, with or without modification, are permitted provided that the following conditions are met:

1. Redistributions of source code must retain the above copyright notice, this list of conditions and the following disclaimer.

2. Redistributions in binary form must reproduce the above copyright notice, this list of conditions and the following disclaimer in the documentation and/or other materials provided with the distribution.

3. Neither the name of the copyright holder nor the names of its contributors may be used to endorse or promote products derived from this software without specific prior written permission.

THIS SOFTWARE IS PROVIDED BY THE COPYRIGHT HOLDERS AND CONTRIBUTORS &quot;AS IS&quot; AND ANY EXPRESS OR IMPLIED WARRANTIES, INCLUDING, BUT NOT LIMITED TO, THE IMPLIED WARRANTIES OF MERCHANTABILITY AND FITNESS FOR A PARTICULAR PURPOSE ARE DISCLAIMED. IN NO EVENT SHALL THE COPYRIGHT HOLDER OR CONTRIBUTORS BE LIABLE FOR ANY DIRECT, INDIRECT, INCIDENTAL, SPECIAL, EXEMPLARY, OR CONSEQUENTIAL DAMAGES (INCLUDING, BUT NOT LIMITED TO, PROCUREMENT OF SUBSTITUTE GOODS OR SERVICES; LOSS OF USE, DATA, OR PROFITS; OR BUSINESS INTERRUPTION) HOWEVER CAUSED AND ON ANY THEORY OF LIABILITY, WHETHER IN CONTRACT, STRICT LIABILITY, OR TORT (INCLUDING NEGLIGENCE OR OTHERWISE) ARISING IN ANY WAY OUT OF THE USE OF THIS SOFTWARE, EVEN IF ADVISED OF THE POSSIBILITY OF SUCH DAMAGE.</section>
<section><b id="BSL-1.0">BSL-1.0</b>

Boost Software License - Version 1.0 - August 17th, 2003

Permission is hereby granted, free of charge, to any person or organization obtaining a copy of the software and accompanying documentation covered by this license (the &quot;Software&quot;) to use, reproduce, display, distribute, execute, and transmit the Software, and to prepare derivative works of the Software, and to permit third-parties to whom the Software is furnished to do so, all subject to the following:

The copyright notices in the Software and this entire statement, including the above license grant, this restriction and the following disclaimer, must be included in all copies of the Software, in whole or in part, and all derivative works of the Software, unless such copies or derivative works are solely in the form of machine-executable object code generated by a source language processor.

THE SOFTWARE IS PROVIDED &quot;AS IS&quot;, WITHOUT WARRANTY OF ANY KIND, EXPRESS OR IMPLIED, INCLUDING BUT NOT LIMITED TO THE WARRANTIES OF MERCHANTABILITY, FITNESS FOR A PARTICULAR PURPOSE, TITLE AND NON-INFRINGEMENT. IN NO EVENT SHALL THE COPYRIGHT HOLDERS OR ANYONE DISTRIBUTING THE SOFTWARE BE LIABLE FOR ANY DAMAGES OR OTHER LIABILITY, WHETHER IN CONTRACT, TORT OR OTHERWISE, ARISING FROM, OUT OF OR IN CONNECTION WITH THE SOFTWARE OR THE USE OR OTHER DEALINGS IN THE SOFTWARE.</section>
<section><b id="CC-BY-4.0">CC-BY-4.0</b>

Attribution 4.0 International


Creative Commons Corporation (&quot;Creative Commons&quot;) is not a law firm and does not provide legal services or legal advice. Distribution of Creative Commons public licenses does not create a lawyer-client or other relationship. Creative Commons makes its licenses and related information available on an &quot;as-is&quot; basis. Creative Commons gives no warranties regarding its licenses, any material licensed under their terms and conditions, or any related information. Creative Commons disclaims all liability for damages resulting from their use to the fullest extent possible.

Using Creative Commons Public Licenses

Creative Commons public licenses provide a standard set of terms and conditions that creators and other rights holders may use to share original works of authorship and other material subject to copyright and certain other rights specified in the public license below. The following considerations are for informational purposes only, are not exhaustive, and do not form part of our licenses.

Considerations for licensors: Our public licenses are intended for use by those authorized to give the public permission to use material in ways otherwise restricted by copyright and certain other rights. Our licenses are irrevocable. Licensors should read and understand the terms and conditions of the license they choose before applying it. Licensors should also secure all rights necessary before applying our licenses so that the public can reuse the material as expected. Licensors should clearly mark any material not subject to the license. This includes other CC- licensed material, or material used under an exception or limitation to copyright. More considerations for licensors: wiki.creativecommons.org/Considerations_for_licensors

Considerations for the public: By using one of our public licenses, a licensor grants the public permission to use the licensed material under specified terms and conditions. If the licensor's permission is not necessary for any reason--for example, because of any applicable exception or limitation to copyright--then that use is not regulated by the license. Our licenses grant only permissions under copyright and certain other rights that a licensor has authority to grant. Use of the licensed material may still be restricted for other reasons, including because others have copyright or other rights in the material. A licensor may make special requests, such as asking that all changes be marked or described. Although not required by our licenses, you are encouraged to respect those requests where reasonable. More_considerations for the public:
wiki.creativecommons.org/Considerations_for_licensees


Creative Commons Attribution 4.0 International Public License

By exercising the Licensed Rights (defined below), You accept and agree to be bound by the terms and conditions of this Creative Commons Attribution 4.0 International Public License (&quot;Public License&quot;). To the extent this Public License may be interpreted as a contract, You are granted the Licensed Rights in consideration of Your acceptance of these terms and conditions, and the Licensor grants You such rights in consideration of benefits the Licensor receives from making the Licensed Material available under these terms and conditions.

Section 1 -- Definitions.

a. Adapted Material means material subject to Copyright and Similar Rights that is derived from or based upon the Licensed Material and in which the Licensed Material is translated, altered, arranged, transformed, or otherwise modified in a manner requiring permission under the Copyright and Similar Rights held by the Licensor. For purposes of this Public License, where the Licensed Material is a musical work, performance, or sound recording, Adapted Material is always produced where the Licensed Material is synched in timed relation with a moving image.

b. Adapter's License means the license You apply to Your Copyright and Similar Rights in Your contributions to Adapted Material in accordance with the terms and conditions of this Public License.

c. Copyright and Similar Rights means copyright and/or similar rights closely related to copyright including, without limitation, performance, broadcast, sound recording, and Sui Generis Database Rights, without regard to how the rights are labeled or categorized. For purposes of this Public License, the rights specified in Section 2(b)(1)-(2) are not Copyright and Similar Rights.

d. Effective Technological Measures means those measures that, in the absence of proper authority, may not be circumvented under laws fulfilling obligations under Article 11 of the WIPO Copyright Treaty adopted on December 20, 1996, and/or similar international agreements.

e. Exceptions and Limitations means fair use, fair dealing, and/or any other exception or limitation to Copyright and Similar Rights that applies to Your use of the Licensed Material.

f. Licensed Material means the artistic or literary work, database, or other material to which the Licensor applied this Public License.

g. Licensed Rights means the rights granted to You subject to the terms and conditions of this Public License, which are limited to all Copyright and Similar Rights that apply to Your use of the Licensed Material and that the Licensor has authority to license.

h. Licensor means the individual(s) or entity(ies) granting rights under this Public License.

i. Share means to provide material to the public by any means or process that requires permission under the Licensed Rights, such as reproduction, public display, public performance, distribution, dissemination, communication, or importation, and to make material available to the public including in ways that members of the public may access the material from a place and at a time individually chosen by them.

j. Sui Generis Database Rights means rights other than copyright resulting from Directive 96/9/EC of the European Parliament and of the Council of 11 March 1996 on the legal protection of databases, as amended and/or succeeded, as well as other essentially equivalent rights anywhere in the world.

k. You means the individual or entity exercising the Licensed Rights under this Public License. Your has a corresponding meaning.

Section 2 -- Scope.

a. License grant.

1. Subject to the terms and conditions of this Public License, the Licensor hereby grants You a worldwide, royalty-free, non-sublicensable, non-exclusive, irrevocable license to exercise the Licensed Rights in the Licensed Material to:

a. reproduce and Share the Licensed Material, in whole or in part; and

b. produce, reproduce, and Share Adapted Material.

2. Exceptions and Limitations. For the avoidance of doubt, where Exceptions and Limitations apply to Your use, this Public License does not apply, and You do not need to comply with its terms and conditions.

3. Term. The term of this Public License is specified in Section 6(a).

4. Media and formats; technical modifications allowed. The Licensor authorizes You to exercise the Licensed Rights in all media and formats whether now known or hereafter created, and to make technical modifications necessary to do so. The Licensor waives and/or agrees not to assert any right or authority to forbid You from making technical modifications necessary to exercise the Licensed Rights, including technical modifications necessary to circumvent Effective Technological Measures. For purposes of this Public License, simply making modifications authorized by this Section 2(a) (4) never produces Adapted Material.

5. Downstream recipients.

a. Offer from the Licensor -- Licensed Material. Every recipient of the Licensed Material automatically receives an offer from the Licensor to exercise the Licensed Rights under the terms and conditions of this Public License.

b. No downstream restrictions. You may not offer or impose any additional or different terms or conditions on, or apply any Effective Technological Measures to, the Licensed Material if doing so restricts exercise of the Licensed Rights by any recipient of the Licensed Material.

6. No endorsement. Nothing in this Public License constitutes or may be construed as permission to assert or imply that You are, or that Your use of the Licensed Material is, connected with, or sponsored, endorsed, or granted official status by, the Licensor or others designated to receive attribution as provided in Section 3(a)(1)(A)(i).

b. Other rights.

1. Moral rights, such as the right of integrity, are not licensed under this Public License, nor are publicity, privacy, and/or other similar personality rights; however, to the extent possible, the Licensor waives and/or agrees not to assert any such rights held by the Licensor to the limited extent necessary to allow You to exercise the Licensed Rights, but not otherwise.

2. Patent and trademark rights are not licensed under this Public License.

3. To the extent possible, the Licensor waives any right to collect royalties from You for the exercise of the Licensed Rights, whether directly or through a collecting society under any voluntary or waivable statutory or compulsory licensing scheme. In all other cases the Licensor expressly reserves any right to collect such royalties.

Section 3 -- License Conditions.

Your exercise of the Licensed Rights is expressly made subject to the following conditions.

a. Attribution.

1. If You Share the Licensed Material (including in modified form), You must:

a. retain the following if it is supplied by the Licensor with the Licensed Material:

i. identification of the creator(s) of the Licensed Material and any others designated to receive attribution, in any reasonable manner requested by the Licensor (including by pseudonym if designated);

ii. a copyright notice;

iii. a notice that refers to this Public License;

iv. a notice that refers to the disclaimer of warranties;

v. a URI or hyperlink to the Licensed Material to the extent reasonably practicable;

b. indicate if You modified the Licensed Material and retain an indication of any previous modifications; and

c. indicate the Licensed Material is licensed under this Public License, and include the text of, or the URI or hyperlink to, this Public License.

2. You may satisfy the conditions in Section 3(a)(1) in any reasonable manner based on the medium, means, and context in which You Share the Licensed Material. For example, it may be reasonable to satisfy the conditions by providing a URI or hyperlink to a resource that includes the required information.

3. If requested by the Licensor, You must remove any of the information required by Section 3(a)(1)(A) to the extent reasonably practicable.

4. If You Share Adapted Material You produce, the Adapter's License You apply must not prevent recipients of the Adapted Material from complying with this Public License.

Section 4 -- Sui Generis Database Rights.

Where the Licensed Rights include Sui Generis Database Rights that apply to Your use of the Licensed Material:

a. for the avoidance of doubt, Section 2(a)(1) grants You the right to extract, reuse, reproduce, and Share all or a substantial portion of the contents of the database;

b. if You include all or a substantial portion of the database contents in a database in which You have Sui Generis Database Rights, then the database in which You have Sui Generis Database Rights (but not its individual contents) is Adapted Material; and

c. You must comply with the conditions in Section 3(a) if You Share all or a substantial portion of the contents of the database.

For the avoidance of doubt, this Section 4 supplements and does not replace Your obligations under this Public License where the Licensed Rights include other Copyright and Similar Rights.

Section 5 -- Disclaimer of Warranties and Limitation of Liability.

a. UNLESS OTHERWISE SEPARATELY UNDERTAKEN BY THE LICENSOR, TO THE EXTENT POSSIBLE, THE LICENSOR OFFERS THE LICENSED MATERIAL AS-IS AND AS-AVAILABLE, AND MAKES NO REPRESENTATIONS OR WARRANTIES OF ANY KIND CONCERNING THE LICENSED MATERIAL, WHETHER EXPRESS, IMPLIED, STATUTORY, OR OTHER. THIS INCLUDES, WITHOUT LIMITATION, WARRANTIES OF TITLE, MERCHANTABILITY, FITNESS FOR A PARTICULAR PURPOSE, NON-INFRINGEMENT, ABSENCE OF LATENT OR OTHER DEFECTS, ACCURACY, OR THE PRESENCE OR ABSENCE OF ERRORS, WHETHER OR NOT KNOWN OR DISCOVERABLE. WHERE DISCLAIMERS OF WARRANTIES ARE NOT ALLOWED IN FULL OR IN PART, THIS DISCLAIMER MAY NOT APPLY TO YOU.

b. TO THE EXTENT POSSIBLE, IN NO EVENT WILL THE LICENSOR BE LIABLE TO YOU ON ANY LEGAL THEORY (INCLUDING, WITHOUT LIMITATION, NEGLIGENCE) OR OTHERWISE FOR ANY DIRECT, SPECIAL, INDIRECT, INCIDENTAL, CONSEQUENTIAL, PUNITIVE, EXEMPLARY, OR OTHER LOSSES, COSTS, EXPENSES, OR DAMAGES ARISING OUT OF THIS PUBLIC LICENSE OR USE OF THE LICENSED MATERIAL, EVEN IF THE LICENSOR HAS BEEN ADVISED OF THE POSSIBILITY OF SUCH LOSSES, COSTS, EXPENSES, OR DAMAGES. WHERE A LIMITATION OF LIABILITY IS NOT ALLOWED IN FULL OR IN PART, THIS LIMITATION MAY NOT APPLY TO YOU.

c. The disclaimer of warranties and limitation of liability provided above shall be interpreted in a manner that, to the extent possible, most closely approximates an absolute disclaimer and waiver of all liability.

Section 6 -- Term and Termination.

a. This Public License applies for the term of the Copyright and Similar Rights licensed here. However, if You fail to comply with this Public License, then Your rights under this Public License terminate automatically.

b. Where Your right to use the Licensed Material has terminated under Section 6(a), it reinstates:

1. automatically as of the date the violation is cured, provided it is cured within 30 days of Your discovery of the violation; or

2. upon express reinstatement by the Licensor.

For the avoidance of doubt, this Section 6(b) does not affect any right the Licensor may have to seek remedies for Your violations of this Public License.

c. For the avoidance of doubt, the Licensor may also offer the Licensed Material under separate terms or conditions or stop distributing the Licensed Material at any time; however, doing so will not terminate this Public License.

d. Sections 1, 5, 6, 7, and 8 survive termination of this Public License.

Section 7 -- Other Terms and Conditions.

a. The Licensor shall not be bound by any additional or different terms or conditions communicated by You unless expressly agreed.

b. Any arrangements, understandings, or agreements regarding the Licensed Material not stated herein are separate from and independent of the terms and conditions of this Public License.

Section 8 -- Interpretation.

a. For the avoidance of doubt, this Public License does not, and shall not be interpreted to, reduce, limit, restrict, or impose conditions on any use of the Licensed Material that could lawfully be made without permission under this Public License.

b. To the extent possible, if any provision of this Public License is deemed unenforceable, it shall be automatically reformed to the minimum extent necessary to make it enforceable. If the provision cannot be reformed, it shall be severed from this Public License without affecting the enforceability of the remaining terms and conditions.

c. No term or condition of this Public License will be waived and no failure to comply consented to unless expressly agreed to by the Licensor.

d. Nothing in this Public License constitutes or may be interpreted as a limitation upon, or waiver of, any privileges and immunities that apply to the Licensor or You, including from the legal processes of any jurisdiction or authority.


Creative Commons is not a party to its public
licenses. Notwithstanding, Creative Commons may elect to apply one of its public licenses to material it publishes and in those instances will be considered the “Licensor.” The text of the Creative Commons public licenses is dedicated to the public domain under the CC0 Public Domain Dedication. Except for the limited purpose of indicating that material is shared under a Creative Commons public license or as otherwise permitted by the Creative Commons policies published at creativecommons.org/policies, Creative Commons does not authorize the use of the trademark &quot;Creative Commons&quot; or any other trademark or logo of Creative Commons without its prior written consent including, without limitation, in connection with any unauthorized modifications to any of its public licenses or any other arrangements, understandings, or agreements concerning use of licensed material. For the avoidance of doubt, this paragraph does not form part of the public licenses.

Creative Commons may be contacted at creativecommons.org.</section>
<section><b id="ISC">ISC</b>

Permission to use, copy, modify, and/or distribute this software for any purpose with or without fee is hereby granted, provided that the above copyright notice and this permission notice appear in all copies.

THE SOFTWARE IS PROVIDED &quot;AS IS&quot; AND THE AUTHOR DISCLAIMS ALL WARRANTIES WITH REGARD TO THIS SOFTWARE INCLUDING ALL IMPLIED WARRANTIES OF MERCHANTABILITY AND FITNESS. IN NO EVENT SHALL THE AUTHOR BE LIABLE FOR ANY SPECIAL, DIRECT, INDIRECT, OR CONSEQUENTIAL DAMAGES OR ANY DAMAGES WHATSOEVER RESULTING FROM LOSS OF USE, DATA OR PROFITS, WHETHER IN AN ACTION OF CONTRACT, NEGLIGENCE OR OTHER TORTIOUS ACTION, ARISING OUT OF OR IN CONNECTION WITH THE USE OR PERFORMANCE OF THIS SOFTWARE.</section>
<section><b id="MIT">MIT</b>

Permission is hereby granted, free of charge, to any person obtaining a copy of this software and associated documentation files (the &quot;Software&quot;), to deal in the Software without restriction, including without limitation the rights to use, copy, modify, merge, publish, distribute, sublicense, and/or sell copies of the Software, and to permit persons to whom the Software is furnished to do so, subject to the following conditions:

The above copyright notice and this permission notice shall be included in all copies or substantial portions of the Software.

THE SOFTWARE IS PROVIDED &quot;AS IS&quot;, WITHOUT WARRANTY OF ANY KIND, EXPRESS OR IMPLIED, INCLUDING BUT NOT LIMITED TO THE WARRANTIES OF MERCHANTABILITY, FITNESS FOR A PARTICULAR PURPOSE AND NONINFRINGEMENT. IN NO EVENT SHALL THE AUTHORS OR COPYRIGHT HOLDERS BE LIABLE FOR ANY CLAIM, DAMAGES OR OTHER LIABILITY, WHETHER IN AN ACTION OF CONTRACT, TORT OR OTHERWISE, ARISING FROM, OUT OF OR IN CONNECTION WITH THE SOFTWARE OR THE USE OR OTHER DEALINGS IN THE SOFTWARE.</section>
<section><b id="OFL-1.1">OFL-1.1</b>

This Font Software is licensed under the SIL Open Font License, Version 1.1.

This license is copied below, and is also available with a FAQ at: http://scripts.sil.org/OFL

SIL OPEN FONT LICENSE Version 1.1 - 26 February 2007

PREAMBLE
The goals of the Open Font License (OFL) are to stimulate worldwide development of collaborative font projects, to support the font creation efforts of academic and linguistic communities, and to provide a free and open framework in which fonts may be shared and improved in partnership with others.

The OFL allows the licensed fonts to be used, studied, modified and redistributed freely as long as they are not sold by themselves. The fonts, including any derivative works, can be bundled, embedded, redistributed and/or sold with any software provided that any reserved names are not used by derivative works. The fonts and derivatives, however, cannot be released under any other type of license. The requirement for fonts to remain under this license does not apply to any document created using the fonts or their derivatives.

DEFINITIONS
&quot;Font Software&quot; refers to the set of files released by the Copyright Holder(s) under this license and clearly marked as such. This may include source files, build scripts and documentation.

&quot;Reserved Font Name&quot; refers to any names specified as such after the copyright statement(s).

&quot;Original Version&quot; refers to the collection of Font Software components as distributed by the Copyright Holder(s).

&quot;Modified Version&quot; refers to any derivative made by adding to, deleting, or substituting -- in part or in whole -- any of the components of the Original Version, by changing formats or by porting the Font Software to a new environment.

&quot;Author&quot; refers to any designer, engineer, programmer, technical writer or other person who contributed to the Font Software.

PERMISSION &amp; CONDITIONS
Permission is hereby granted, free of charge, to any person obtaining a copy of the Font Software, to use, study, copy, merge, embed, modify, redistribute, and sell modified and unmodified copies of the Font Software, subject to the following conditions:

1) Neither the Font Software nor any of its individual components, in Original or Modified Versions, may be sold by itself.

2) Original or Modified Versions of the Font Software may be bundled, redistributed and/or sold with any software, provided that each copy contains the above copyright notice and this license. These can be included either as stand-alone text files, human-readable headers or in the appropriate machine-readable metadata fields within text or binary files as long as those fields can be easily viewed by the user.

3) No Modified Version of the Font Software may use the Reserved Font Name(s) unless explicit written permission is granted by the corresponding Copyright Holder. This restriction only applies to the primary font name as presented to the users.

4) The name(s) of the Copyright Holder(s) or the Author(s) of the Font Software shall not be used to promote, endorse or advertise any Modified Version, except to acknowledge the contribution(s) of the Copyright Holder(s) and the Author(s) or with their explicit written permission.

5) The Font Software, modified or unmodified, in part or in whole, must be distributed entirely under this license, and must not be distributed under any other license. The requirement for fonts to remain under this license does not apply to any document created using the Font Software.

TERMINATION
This license becomes null and void if any of the above conditions are not met.

DISCLAIMER
THE FONT SOFTWARE IS PROVIDED &quot;AS IS&quot;, WITHOUT WARRANTY OF ANY KIND, EXPRESS OR IMPLIED, INCLUDING BUT NOT LIMITED TO ANY WARRANTIES OF MERCHANTABILITY, FITNESS FOR A PARTICULAR PURPOSE AND NONINFRINGEMENT OF COPYRIGHT, PATENT, TRADEMARK, OR OTHER RIGHT. IN NO EVENT SHALL THE COPYRIGHT HOLDER BE LIABLE FOR ANY CLAIM, DAMAGES OR OTHER LIABILITY, INCLUDING ANY GENERAL, SPECIAL, INDIRECT, INCIDENTAL, OR CONSEQUENTIAL DAMAGES, WHETHER IN AN ACTION OF CONTRACT, TORT OR OTHERWISE, ARISING FROM, OUT OF THE USE OR INABILITY TO USE THE FONT SOFTWARE OR FROM OTHER DEALINGS IN THE FONT SOFTWARE.</section>
<section><b id="WALLETCONNECT COMMUNITY LICENSE AGREEMENT">WALLETCONNECT COMMUNITY LICENSE AGREEMENT</b>

Release Date: 20 August 2025

You, or the company or organization of which you are an employee, agent, or contractor (“You”, “Your”), desire a license from Reown, Inc. (“We”, “Us”, “Our”) to use the WalletKit software development kit, documentation and related materials (collectively, “WalletKit Items”). Before You access the WalletKit Items, We need to establish what you can expect from Us, and what We expect from You. By accessing and using the WalletKit Items, You confirm that You reviewed and You agree to this License Agreement (“License”), and that You are authorized to bind the company or organization you represent to this License. By downloading, installing, integrating and/or using the WalletKit Items, you or the organization you represent, as applicable, agree to be bound by and become a party to this License as a &quot;Licensee&quot;. If you do not agree to all of the terms of this License, you are not a Licensee and you may not download, install, or use (or must cease using) the WalletKit Items.

1. LICENSE

a. Grant of Rights. Subject to the terms and conditions of this License We grant You (and not Your affiliates or related persons), and You accept, a perpetual (subject to Section 8(b) Termination), non-exclusive, non-transferable (subject to Section 11(c) Assignment), non-sublicensable, and worldwide license under Our intellectual property rights to use, display, copy, transmit, distribute, modify, adapt, and create derivative works of the WalletKit Items.

b. Educational, Research and New Application Uses. If You are using the WalletKit Items for educational or non-commercial research purposes, the License We grant You is royalty-free. In addition, Your use of WalletKit Items for development, maintenance and enhancement of Your applications and wallets is royalty-free, subject to Section 3.

c. Modification of WalletKit Items. We own all right, title and interest to the intellectual property rights (including, but not limited to patent, copyright, and trademark rights) to any modification to or derivative work of the WalletKit Items that You may develop, and you hereby assign any and all such rights to such modifications and derivative works to Us, subject to the following:

(i) We hereby grant back to You a perpetual, non-exclusive, non-transferable, royalty-free, worldwide right and license to use these modifications and derivative works solely in conjunction with the WalletKit Items and only while this License remains in effect. You must cause any modified files to carry prominent notices stating that You changed the files. We and our assignees and Our and their licensees may use such modifications and derivative works without any approval from You and without compensation or attribution to You. You also agree to provide the source and binary code of any such modifications and derivative works to Us at the email address We may designate from time to time.

(ii) For the avoidance of doubt, Your applications and wallets that you develop using the WalletKit Items are not modifications or derivative works of the WalletKit Items. You retain all rights to your applications and wallets, and you have no obligation to share or license Your applications or wallets with Us or with any third parties; provided, however, We retain all rights to the WalletKit Items and any modifications or derivative works thereof that may be incorporated into your applications and wallets.

2. REDISTRIBUTION AND USE

a. Distribution Requirements. If You distribute or make available the WalletKit Items (including any modifications to or derivative works thereof) or any product or service that uses them (including Your applications and wallets), You must (i) include the following copyright notice in the notices or readme.txt of the product, or the about section of the website for the services: “Portions © 2025 Reown, Inc. All Rights Reserved” ; (ii) provide a copy of this License Agreement with any applications or wallets containing such WalletKit Items or that are required for the use thereof; and (iii) applicable logo and branding.

b. Network Connection. As a material condition of this License, all use, distribution or derivatives works of the WalletKit Items must connect to the proprietary Reown gateway infrastructure, or its successor, and its related WalletConnect messaging protocol (collectively, the “Network”) unless we explicitly approve you doing otherwise. You further agree not to circumvent this requirement, or instruct or suggest to Your end users to do so.

c. Compliance with Law. We are not in a position to monitor and assess the legality and regulatory treatment of your business and operations. Your use of the WalletKit Items must comply with all applicable laws and regulations and Our Terms of Service and Acceptable Use Policy, as amended from time to time, the terms of which are incorporated herein by reference.

d. Use of Marks. This License does not grant permission to use Our trade names, trademarks, service marks, or product names (collectively, the “Marks”), except as permitted by Our Marks usage guidelines or as required for disclosure of the development of Your applications or wallets, reproducing the attribution notice in the readme.txt file, or Your redistribution of WalletKit Items. We reserve all rights not expressly granted to you under this License. Unless explicitly approved by Us, in no event will You use Our name, trademarks, or logos to endorse or imply Our endorsement of products derived from WalletKit Items or any products or services that use WalletKit Items. Where You are permitted to use the Marks, You must comply with Our then-current trademark and logo usage guidelines, as may be updated from time to time without notice from Us. All goodwill arising out of Your use of any Mark will inure solely to Us.

e. Export Controls. You and We acknowledge that the WalletKit Items and all related technical information, documents and materials are subject to export controls under the U.S. Export Administration Regulations. You and We will (i) comply strictly with all legal requirements established under these controls, (ii) cooperate fully with each other in any official or unofficial audit or inspection that relates to these controls and (iii) not export, re-export, divert or transfer, directly or indirectly, any such item or direct products thereof to Cuba, Iran, North Korea, Sudan, and the Crimea, Donetsk, Luhansk, Kherson and Zaporizhzhia region not controlled by the government of Ukraine, or any national thereof or to any country or national thereof that is embargoed by Executive order, unless such party has obtained the prior written authorization of the other party and U.S. Commerce Department. We may modify this list to conform to changes in the U.S. Export Administration Regulations.

3. LIMITED COMMERCIAL USE

If the number of remote processing calls (RPCs) made by, or monthly active users of (MAUs), associated with Your application or wallet developed using WalletKit Items, or your product or service that uses WalletKit Items exceed the thresholds set forth below, determined in our sole discretion, You must enter into and pay applicable fees and charges for a commercial license. You may contact Reown for these purposes using this form (https://share.hsforms.com/1_oWa8QkwRXi6oR0nZ_SIxQnxw6s).

- Monthly RPC limit of 2,500,000

- Monthly MAU limit of 500

MAU means, as applicable: (1) a unique externally owned account that authenticates and connects to your app in a 30 day period; or (2) a unique embedded wallet that is created on, and authenticates and connects, to your app in a 30 day period

We reserve the right to change the RPC and/or MAU limit thresholds and/or set different or additional triggers or thresholds for requiring a commercial license. The current thresholds or triggers for a commercial license may be published on Our Terms of Service (https://reown.com/terms-of-service).

4. DISCLAIMER OF WARRANTY

TO THE MAXIMUM EXTENT PERMITTED BY APPLICABLE LAW, THE WALLETKIT ITEMS ARE PROVIDED “AS IS” WITHOUT WARRANTIES OF ANY KIND. ALL WARRANTIES, CONDITIONS, REPRESENTATIONS, INDEMNITIES AND GUARANTEES WITH RESPECT TO THE WALLETKIT ITEMS, WHETHER EXPRESS OR IMPLIED, ARISING BY LAW, CUSTOM, PRIOR ORAL OR WRITTEN STATEMENTS BY US OR OTHERWISE (INCLUDING, BUT NOT LIMITED TO ANY WARRANTY OF MERCHANTABILITY, SATISFACTORY QUALITY, FITNESS FOR PARTICULAR PURPOSE AND NON-INFRINGEMENT) ARE HEREBY OVERRIDDEN, EXCLUDED AND DISCLAIMED. SOME JURISDICTIONS DO NOT PERMIT THE DISCLAIMER OF ALL WARRANTIES SO YOU MAY HAVE ADDITIONAL RIGHTS PROVIDED BY LAW.

5. LIMITATION OF LIABILITY

IN NO EVENT AND UNDER NO LEGAL THEORY, WHETHER IN TORT (INCLUDING NEGLIGENCE), CONTRACT, OR OTHERWISE, UNLESS REQUIRED BY APPLICABLE LAW DESPITE THIS LIMITATION OR AGREED TO IN WRITING BY US, WILL WE BE LIABLE TO YOU OR YOUR LICENSEES OR SUBLICENSEES FOR ANY DAMAGES, INCLUDING ANY DIRECT, INDIRECT, SPECIAL, INCIDENTAL, OR CONSEQUENTIAL DAMAGES OF ANY CHARACTER ARISING AS A RESULT OF THIS LICENSE OR OUT OF THE USE OR INABILITY TO USE THE WALLETKIT ITEMS OR ANY PORTION THEREOF (INCLUDING BUT NOT LIMITED TO DAMAGES FOR LOSS OF GOODWILL, WORK STOPPAGE, COMPUTER FAILURE OR MALFUNCTION, OR ANY AND ALL OTHER COMMERCIAL DAMAGES OR LOSSES), EVEN IF WE OR OUR AFFILIATES HAVE BEEN ADVISED OF THE POSSIBILITY OF SUCH DAMAGES. SOME JURISDICTIONS DO NOT PERMIT THE EXCLUSION OF ALL DAMAGES SO YOU MAY HAVE ADDITIONAL RIGHTS PROVIDED BY LAW.

6. INTELLECTUAL PROPERTY

All trademarks, service marks, patents, copyrights, trade secrets, or other proprietary rights in or related to the WalletKit Items are and will remain Our exclusive property (or that of Our licensors). You will not take any action that jeopardizes those rights, nor will you acquire any right in the WalletKit Items, except the limited use rights specified in this License. You acknowledge that We (or Our licensors) will own all rights in any copy, translation, modification, adaptation or derivative works of the WalletKit Items (whether or not authorized by Us), and You will provide any instrument We reasonably request that you obtain to give full legal effect to Our rights under this Section.

7. CONFIDENTIALITY

You acknowledge that the WalletKit Items incorporate nonpublic confidential and proprietary information We have developed or acquired or licensed (&quot;Confidential Information&quot;). You will keep the Confidential Information in the strictest confidence and will not use or copy any Confidential Information, or disclose it to any other person. You will not permit removal or defacing of any confidentiality or proprietary notice placed on or in the WalletKit Items, and any copyright notices on or in these items does not constitute publication or make them non-confidential.

8. TERM AND TERMINATION

a. Term. The term of this Agreement will commence upon Your accessing the WalletKit Items and will continue in full force and effect until terminated in accordance with the terms and conditions of this License. As this License is updated for future releases of the WalletKit Items, You must abide by and meet all requirements of future updates of this License for those future releases of WalletKit Items, and such future updates of this License will apply to such future applications and wallets that may be developed with that future release of WalletKit Items or any portion thereof. You may not use older versions of the SDK to circumvent the terms applicable to new versions you choose to download or use.

b. Termination. This License terminates (i) 30 days after either We notify you in writing that You have breached a material term of this License, if that breach is not cured before then, or (ii) immediately and automatically if You are declared bankrupt or become insolvent. Your right to access the Network ceases, if this License terminates, and We may disable Your access to the Network upon such termination. You may terminate this License at any time by disintegrating WalletKit  Items from your products and services and disabling access to the Network. If this License terminates, You must immediately cease all use of and delete the WalletKit Items, in whole or in part, as well as any Confidential Information, in Your possession or control.  At Our request, You will certify Your compliance with these obligations in writing. Sections 2, 4 through 7, 8(b), and 9 through 11 will survive any termination of this Agreement.

9. GOVERNING LAW

This Agreement will be governed and construed under the laws of the State of Delaware, U.S.A., without regard to choice of law principles, and the UN Convention on Contracts for the International Sale of Goods does not apply to this Agreement.

10. DISPUTE RESOLUTION

PLEASE READ THE FOLLOWING SECTION CAREFULLY BECAUSE IT REQUIRES YOU TO SUBMIT TO BINDING ARBITRATION (JURY TRIAL WAIVER) OF ANY AND ALL DISPUTES (OTHER THAN SPECIFIED SMALL CLAIMS) WITH REOWN, INC. AND LIMITS THE MANNER IN WHICH YOU CAN SEEK RELIEF FROM REOWN, INC. (NO CLASS ARBITRATIONS, CLASS ACTIONS OR REPRESENTATIVE ACTIONS OR ARBITRATIONS).

a. Binding Arbitration; Disputes; Small Claims. You and We waive any right to a jury trial, or the right to have any Dispute resolved in any court, and instead accept the use of binding arbitration (which is the referral of a Dispute to one or more impartial persons for a final and binding determination); provided, however, that you have the right to litigate any Dispute in small claims court, if all the requirements of the small claims court, including any limitations on jurisdiction and the amount at issue in the Dispute, are satisfied. You agree to bring a Dispute in small claims court in the State of Delaware. “Dispute” as used in this Section 10 means any dispute, cause of action, claim, or controversy arising out of or in any way related to Us, this License, the subject matter of this License, or access to and use of the WalletKit Items, in whole or in part, or the Network, including but not limited to personal injury disputes and disputes that involve third parties (such as developers of applications or wallets).

b. No Class Arbitrations, Class Actions or Representative Actions. You and We agree that any Dispute is personal to You and Us, and that any Dispute must only be resolved by an individual arbitration and may not be brought as a class arbitration, a class action, or any other representative proceeding. Neither party agrees to class arbitration, or an arbitration where a person brings a Dispute as a representative of any other person or persons. Neither You nor We agree that a Dispute can be brought as a class or representative action whether inside or outside of arbitration, or on behalf of any other person or persons.

c. Federal Arbitration Act. You and We agree that the terms of this License affect interstate commerce and that the enforceability of Section 10 is governed by, construed, and enforced, both substantively and procedurally, by the Federal Arbitration Act, 9 U.S.C. § 1 et seq. (“FAA”) to the maximum extent permitted by applicable law.

d. Confidentiality. The arbitrator, You and We must maintain the confidentiality of any proceedings, including but not limited to, any and all information gathered, prepared, and presented for purposes of the arbitration or related to the Dispute(s) therein. The arbitrator has the authority to make appropriate rulings to safeguard that confidentiality, unless the law provides to the contrary.

e. Process. Our goal is to resolve claims fairly and quickly. Accordingly, for any Dispute that you have against Us, you must first contact Us and attempt to resolve the claim informally by sending a written notice of your claim (“Notice”) to Us. The Notice to Us must be sent by certified mail addressed to: Reown Inc., 200 Continental Drive, 401, Newark, DE 19713 USA and a copy must be sent on the same day via email to Legal@walletconnect.com. The Notice must (a) include Your name, residence address, projectID and the email address and/or mobile telephone number associated with your account; (b) describe the nature and basis of the claim; and (c) set forth the specific relief sought. If You and We cannot reach an agreement to resolve the claim within 30 days after such Notice is received, then either party may, as appropriate in accordance with this Section 10, commence an arbitration proceeding or file a claim in small claims court.

f. Binding Arbitration. In the event that You and We cannot resolve a Dispute and do not pursue the matter through small claims court, You or We must promptly submit the Dispute to binding arbitration before the American Arbitration Association (“AAA”). In the event AAA declines or is unable to administer the arbitration, You and We agree to use an arbitration forum or arbitrator that You and We mutually agree upon. If, after making a reasonable effort, You and We are not able to agree upon an arbitration forum or arbitrator, AAA or a court having proper jurisdiction will appoint an arbitration forum or arbitrator. The arbitration will be conducted in accordance with the AAA Consumer Arbitration Rules (“AAA Rules”) then in effect. The AAA Rules and other information about AAA and arbitration are readily available at http://www.adr.org, by calling 1-800-778-7879, or by mail at 120 Broadway, Floor 21, New York, NY 10271. By entering into this License, you either (1) acknowledge that you have read and understand the AAA Rules or (2) waive reading the AAA Rules and waive any claim that the AAA Rules are unfair in any way. You and We agree that the terms of this License govern the arbitration, and that the applicable AAA Rules are subject to changes in procedures that AAA may make from time to time.

g. Arbitrator Empowered. As limited by the FAA, the terms of this License, and the applicable AAA Rules, the arbitrator will have the exclusive power and jurisdiction to make all procedural and substantive decisions concerning the Dispute; provided, however, that this power does not include: (i) the power to determine the question of arbitrability, which power You and We agree is vested solely in a court of competent jurisdiction; or (ii) the power to conduct a class arbitration or a representative action, which is prohibited by the terms of this License (as stated above). The arbitrator may only conduct an individual arbitration, and may not consolidate more than one person’s claims and may not preside over any form of representative or class proceeding, or any proceeding on behalf of or involving more than one person or persons.

11. MISCELLANEOUS

a. Amendment. This License may be amended by Us on a prospective basis, and your usage of the License after such amendments or changes signifies your consent to and acceptance of any such amendments or changes on a going forward basis.

b. Severability. In the event any provision of this License is determined to be invalid, prohibited or unenforceable by a court or other body of competent jurisdiction, this License must be construed as if such invalid, prohibited or unenforceable provision has been more narrowly drawn so as not to be invalid, prohibited or unenforceable.

c. Assignment. You may not assign any rights or obligations under this License, including by operation of law, without Our prior written consent, which may be withheld in its sole discretion. We may assign Our rights or obligations under this License in Our sole discretion.

d. Waiver. Failure of either party at any time to enforce any of the provisions of this License will not be construed as a waiver of such provisions or in any way affect the validity of this License or parts thereof.</section>
<section><b id="Zlib">Zlib</b>

This software is provided 'as-is', without any express or implied warranty. In no event will the authors be held liable for any damages arising from the use of this software.

Permission is granted to anyone to use this software for any purpose, including commercial applications, and to alter it and redistribute it freely, subject to the following restrictions:

1. The origin of this software must not be misrepresented; you must not claim that you wrote the original software. If you use this software in a product, an acknowledgment in the product documentation would be appreciated but is not required.

2. Altered source versions must be plainly marked as such, and must not be misrepresented as being the original software.

3. This notice may not be removed or altered from any source distribution.</section>
</div>
</body>
</html>
`;
