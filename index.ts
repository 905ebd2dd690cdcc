import "./src/shell/start";
