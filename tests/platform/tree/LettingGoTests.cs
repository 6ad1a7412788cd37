/*
 * Checks through weak references that a destroyed scene and an awaited object can be collected.
 * Each test lets a separate method make and end the object, then AssertGone forces a collection.
 * What might still hold the object, such as the pointer's selection or a finished routine, stays
 * in place meanwhile.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Zuvanta.Platform.Tests;

/// <summary>What has ended must leave memory, or pictures of scenes long gone would fill it.</summary>
public sealed class LettingGoTests : StageTest
{
    [Fact]
    public void A_scene_goes_although_the_player_tapped_it_last()
    {
        var ended = EndTappedScene();
        Frames(2);
        AssertGone(ended);
    }

    [Fact]
    public void What_a_routine_waited_for_goes_although_somebody_keeps_the_routine()
    {
        var worker = new Worker();
        Stage.Place(new("worker") { Components = { worker } });
        var (routine, load) = EndWait(worker);
        AssertGone(load);
        // Using the routine after the collection keeps it alive during it, which is the very case
        // to test.
        Assert.True(routine.IsDone);
    }

    // On its own, so that no variable of the test holds what is to go.
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference EndTappedScene()
    {
        var scene = Stage.Place(new("scene") { Children = { new SceneObject("button") { Place = Place.Centre(200, 100), Components = { new Fill(SKColors.White), new Button() } } } });
        Frames(2);
        Input.Feed.Tap(Stage.WorldToScreen(default));
        Frames(3);
        // Makes sure that the tap did select the button; otherwise nothing would tie the pointer
        // to the scene.
        Assert.Equal("button", Pointers.Selected?.Name);
        scene.Destroy();
        return new(scene);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    static (Routine, WeakReference) EndWait(Worker worker)
    {
        var load = new Load();
        var routine = worker.Run(Steps(load));
        load.IsDone = true;
        Frames(2);
        return (routine, new(load));
    }

    /// <summary>
    /// The iterator keeps its argument in a field, so a finished routine has to let go of its steps
    /// as well as of its last wait.
    /// </summary>
    static IEnumerator<Wait> Steps(IWaitable load)
    {
        yield return Wait.For(load);
    }

    static void AssertGone(WeakReference ended)
    {
        // The first collection may only queue finalizers; the second takes what they still held.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        Assert.False(ended.IsAlive);
    }

    sealed class Worker : Component;

    sealed class Load : IWaitable
    {
        public bool IsDone { get; set; }
    }
}
