namespace Zuvanta.Server.Hosting;

/// <summary>What "err" tells a game about its request; a few requests have further numbers of their own.</summary>
static class Err
{
    public const int None = 0, Refused = 1;

    public static int Unless(bool isDone) => isDone ? None : Refused;
}
