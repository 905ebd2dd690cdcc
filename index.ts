import "./src/app/start";
