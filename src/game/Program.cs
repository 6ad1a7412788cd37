// A folder that can't be written to is told of when the window opens.
if (OperatingSystem.IsWindows() && UserFolder.FindFault() == null)
{
    // A game has no console there.
    Console.SetError(new LogFile(Path.Combine(UserFolder.Data, "log.txt")));
    Console.Error.WriteLine($"--- {DateTime.Now:yyyy-MM-dd HH:mm:ss}");
    // Gets only what nothing catches; a FormatException from the try block below goes to its catch
    // instead.
    AppDomain.CurrentDomain.UnhandledException += static (_, end) =>
    {
        Console.Error.WriteLine(end.ExceptionObject);
        Desktop.Tell($"The game has ended because of an error. The file log.txt tells more:\n  {UserFolder.Data}");
    };
}
// Matches only as the sole argument; beside others, --help goes on to PlayOptions.Read.
if (args is ["--help"])
{
    Console.WriteLine(PlayOptions.Usage);
    return 0;
}
try
{
    // Arguments of the launcher are taken out first, so that PlayOptions.Read never sees them.
    var options = PlayOptions.Read([.. args.Where(static argument => !DmmAuth.IsLauncherArgument(argument))]);
    Opening.Prepare(options);
    App.Run("Zuvanta", () =>
    {
        App.RequireContent();
        Opening.Start(options);
        App.SetIcon("figures/icon/rabbit-moon");
    }, remembersPlace: true);
    return 0;
}
catch (FormatException error)
{
    Console.Error.WriteLine(error.Message);
    Console.Error.WriteLine(PlayOptions.Usage);
    // Tells a caller apart from the 0 of a normal end.
    return 2;
}
