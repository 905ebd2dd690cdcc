// Brings what loads further scripts.
import "expo";

import "@/platform/page/index.web";

import "./browserStart";
