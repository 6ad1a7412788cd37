namespace Zuvanta.Framework;

// The templates and sounds of all boxes: a light set from the boot on, then the full one.
public sealed partial class MsgBox3
{
    public static readonly string[] msgboxFileNames =
    [
        "MsgBox/MsgBox3_0Button", "MsgBox/MsgBox3_1Button", "MsgBox/MsgBox3_2Buttons",
        "MsgBox/MsgBox3_Title_0Button", "MsgBox/MsgBox3_Title_1Button", "MsgBox/MsgBox3_Title_2Buttons",
    ];

    public static readonly string[] msgboxFileNames_light = [.. msgboxFileNames.Select(static address => address + "_light")];

    /// <summary>The sounds by <see cref="MsgBoxSEType"/>.</summary>
    static readonly SEType[] MSGBOX_SE = [SEType.s_ok01, SEType.s_cancel];

    static readonly SoundClip?[] SEAudioClips = new SoundClip?[MSGBOX_SE.Length];
    static readonly AssetHandles firstHandles = new();
    static Template?[] msgBoxPrefabs_light = new Template?[(int)MsgBoxType.Len];

    /// <summary>The light set and the sounds are loaded.</summary>
    public static bool IsInitFirst { get; private set; }

    /// <summary>The full set and the sounds are loaded.</summary>
    public static bool IsInit { get; private set; }

    public static Steps InitFirstCoroutine(Component? behaviour = null)
    {
        if (IsInitFirst || IsInit) yield break;
        yield return Wait.For(LoadSet(msgboxFileNames_light, msgBoxPrefabs_light, firstHandles));
        IsInitFirst = SEAudioClips.All(static clip => clip != null);
    }

    /// <summary>Loads the full set. The light one stays until then, so that a box can be shown at any time.</summary>
    public static Steps InitCoroutine(Component? behaviour = null)
    {
        if (IsInit) yield break;
        yield return Wait.For(LoadSet(msgboxFileNames, GlobalStates.msgBoxPrefabs, new()));
        // Where a full template is missing, the light one goes on serving.
        if (GlobalStates.msgBoxPrefabs.All(static template => template != null)) yield return Wait.For(DisposeFirstCoroutine());
        IsInit = true;
    }

    public static Steps DisposeFirstCoroutine(Component? behaviour = null)
    {
        msgBoxPrefabs_light = new Template?[(int)MsgBoxType.Len];
        firstHandles.Release();
        IsInitFirst = false;
        yield break;
    }

    static Steps LoadSet(string[] addresses, Template?[] slots, AssetHandles handles)
    {
        yield return Wait.For(LoadTemplates(addresses, slots, handles));
        yield return Wait.For(MsgBoxAudio.LoadInstanceCoroutine());
        yield return Wait.For(LoadSounds());
        yield return Wait.For(RehearseCoroutine());
    }

    static Steps LoadTemplates(string[] addresses, Template?[] slots, AssetHandles handles)
    {
        for (int i = 0; i < slots.Length; i++)
        {
            if (slots[i] != null) continue;
            var load = handles.Load<Template>(addresses[i]);
            yield return Wait.For(load);
            slots[i] = load.Result;
        }
    }

    static Steps LoadSounds()
    {
        for (int i = 0; i < MSGBOX_SE.Length; i++)
        {
            if (SEAudioClips[i] != null) continue;
            var load = Catalogue.Load<SoundClip>(CommonSE.GetSEFileName(MSGBOX_SE[i]));
            yield return Wait.For(load);
            SEAudioClips[i] = load.Result;
        }
    }

    /// <summary>Opens a box that hardly can be seen: what happens for the first time takes longer than a frame may.</summary>
    static Steps RehearseCoroutine()
    {
        if (Create_Title_2Buttons() is not { } box) yield break;
        box.SetText("本文");
        box.Object.Get<Canvas>()!.IsModal = false;
        var group = box.Object.GetOrAdd<Group>();
        group.Alpha = 0.01f;
        group.CatchesTaps = false;
        box.Object.ActiveSelf = true;
        box.windowAnimator.SetTrigger(SHOW_ANIME_KEY);
        yield return Wait.Frame;
        yield return Wait.Frame;
        box.Object.Destroy();
    }
}
