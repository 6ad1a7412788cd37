if (OperatingSystem.IsWindows())
{
    // A game has no console there.
    var log = new FileStream(Path.Combine(UserFolder.Data, "log.txt"), FileMode.Create, FileAccess.Write, FileShare.ReadWrite);
    Console.SetError(TextWriter.Synchronized(new StreamWriter(log) { AutoFlush = true }));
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
