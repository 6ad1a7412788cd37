using Zuvanta.Startup;

try
{
    int level = PlayOptions.ReadLevel(args);
    App.Run("Zuvanta", () => QuickMatch.Start(level));
    return 0;
}
catch (FormatException error)
{
    Console.Error.WriteLine(error.Message);
    Console.Error.WriteLine(PlayOptions.Usage);
    return 2;
}
