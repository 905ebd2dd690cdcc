/** Gives the phone what the wallet's library expects of a browser; it has no interface of its own. */
declare module "@walletconnect/react-native-compat";
