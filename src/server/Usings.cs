global using Zuvanta.Items;
global using Zuvanta.Rewards;
global using Zuvanta.Server.Accounts;
global using Zuvanta.Server.Battle;
global using Zuvanta.Server.Hosting;
global using Zuvanta.Server.Players;
global using Zuvanta.Server.Storage;
global using Zuvanta.Server.Tables;
global using static Zuvanta.Api.OutGameAPIDataManager;
