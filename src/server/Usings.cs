global using static Zuvanta.Api.OutGameAPIDataManager;
