using System.Runtime.CompilerServices;

namespace Zuvanta.Tests;

/// <summary>What each test finds, even if it runs alone.</summary>
static class EveryTest
{
    [ModuleInitializer]
    internal static void Begin() => GameContent.Register();
}
