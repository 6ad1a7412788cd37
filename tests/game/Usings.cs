global using Zuvanta.Api;
global using Zuvanta.Bridge;
global using Zuvanta.Engine;
global using Zuvanta.Framework;
global using Zuvanta.Platform;
