// The stage is one world with one clock, so its tests take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
[assembly: TestFramework("Zuvanta.Tests.SideBySide", "Zuvanta.Pictures.Tests")]
