// The engine has types of these names too, which tests can see.
global using Brimwell = Zuvanta.Bridge.Brimwell;
global using CRules = Zuvanta.Bridge.CRules;
