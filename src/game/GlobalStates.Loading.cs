namespace Zuvanta;

// What the game loads before it can show anything, and before it can be played.
public static partial class GlobalStates
{
    /// <summary>What every screen shows is held for the whole run, so that nothing appears piece by piece.</summary>
    static AssetHandle? preloaded;

    /// <summary>The services of the title: fade, music and the first message boxes.</summary>
    public static Steps LoadGlobalDataFirstCoroutine(Component behaviour)
    {
        GameContent.Register();
        gameConfig2.Load();
        InitPushService();
        yield return Wait.For(Fade3.InitCourutine(behaviour));
        yield return Wait.For(AudioController.LoadInstanceCoroutine(behaviour));
        yield return Wait.For(BGM.LoadInstanceCoroutine(behaviour));
        yield return Wait.For(OverlapObj.LoadInstanceCoroutine(behaviour));
        TouchMark.LoadInstance();
        KeyCursor.LoadInstance();
        yield return Wait.For(MsgBox3.InitFirstCoroutine(behaviour));
    }

    /// <summary>All services. What is there already stays, so every scene that can be started by itself may ask for them.</summary>
    public static Steps LoadGlobalDataCoroutine(Component behaviour)
    {
        GameContent.Register();
        gameConfig2.Load();
        InitPushService();
        NetworkGame.CreateInstance();
        yield return Wait.For(preloaded ??= Catalogue.Preload("preload"));
        yield return Wait.For(Fade3.InitCourutine2(behaviour));
        yield return Wait.For(WaitIcon.InitCourutine(behaviour));
        TouchMark.LoadInstance();
        KeyCursor.LoadInstance();
        yield return Wait.For(AudioController.LoadInstanceCoroutine(behaviour));
        yield return Wait.For(CommonSE.LoadInstanceCoroutine(behaviour));
        yield return Wait.For(BGM.LoadInstanceCoroutine(behaviour));
        yield return Wait.For(OverlapObj.LoadInstanceCoroutine(behaviour));
        yield return Wait.For(MsgBox3.InitCoroutine(behaviour));
    }
}
