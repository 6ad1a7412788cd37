// A folder that can't be written to is told of when the window opens.
if (OperatingSystem.IsWindows() && UserFolder.FindFault() == null)
{
    // A game has no console there. What the last run has written stays until it gets long: it may tell why that one has ended.
    string file = Path.Combine(UserFolder.Data, "log.txt");
    bool isLong = File.Exists(file) && new FileInfo(file).Length > 1_000_000;
    var log = new FileStream(file, isLong ? FileMode.Create : FileMode.Append, FileAccess.Write, FileShare.ReadWrite);
    Console.SetError(TextWriter.Synchronized(new StreamWriter(log) { AutoFlush = true }));
    Console.Error.WriteLine($"--- {DateTime.Now:yyyy-MM-dd HH:mm:ss}");
    AppDomain.CurrentDomain.UnhandledException += static (_, end) => Console.Error.WriteLine(end.ExceptionObject);
}
if (args is ["--help"])
{
    Console.WriteLine(PlayOptions.Usage);
    return 0;
}
try
{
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
    return 2;
}
