/*
 * Plays a cut-in in three stages that the caller runs in order: LoadCoroutine fills the layers,
 * Play brings the girl on, and StopCoroutine takes her off and hides the layers. The cut-in is a
 * row of charaCutinParams, found by id and kept as currentEffectIndex, which the later stages read
 * for their animation names. currentTrackEntry carries the latest animation from Play to
 * StopCoroutine, so that leaving can wait for entering.
 */
namespace Zuvanta.Table;

/// <summary>Shows a girl who slides or leaps into the picture, may hold a pose there, and leaves again.</summary>
public sealed class CharaCutinObj : Component
{
    /// <summary>Outfit and number of the figure.</summary>
    public const string CHARA_FILENAME_BASE = "Chara_{0}/Skill_{0}_0{1}";

    /// <summary>
    /// Only {1} is used, so effect 2 gives "Chara/eff_smile2_b" for any outfit.
    /// </summary>
    public const string BACKEFFECT_FILENAME_BASE = "Chara/eff_smile{1}_b";
    public const string FRONTEFFECT_FILENAME_BASE = "Chara/eff_sad_f";
    public const float EFFECT_FADE_DURATION = 0.4f;

    /// <summary>
    /// Ids run from "0001" to "0042": 24 slides, 12 busts and 6 leaps. An id is the row's index
    /// plus one, so "0025" is row 24, Normal/BustUp_Left.
    /// </summary>
    public static readonly CharaCutinParam[] charaCutinParams = BuildParams();

    public required SceneObject charaParent;
    public required SceneObject backParent;
    public required SceneObject frontParent;

    readonly AssetHandles handleList = new();
    /// <summary>
    /// -1 until a known id is loaded; Play and StopCoroutine then have nothing to move.
    /// </summary>
    int currentEffectIndex = -1;
    Routine? coAnime;
    FigureEntry? currentTrackEntry;

    SceneObject[] Layers => [charaParent, backParent, frontParent];

    /// <summary>
    /// Looked up anew at each use, so it follows a reload; null while no girl is placed.
    /// </summary>
    FigurePlayer? Figure => charaParent.Children.Count > 0 ? charaParent.Children[0].GetInChildren<FigureView>()?.Player : null;

    public static int GetCharaCutinParamsIndex(string cutinID) => Array.FindIndex(charaCutinParams, param => param.id == cutinID);

    /// <summary>Hides everything.</summary>
    public void Init()
    {
        foreach (var layer in Layers) layer.ActiveSelf = false;
    }

    /// <summary>Replaces the girl and her effects; nothing appears before <see cref="Play"/>.</summary>
    public Steps LoadCoroutine(string variationID, string cutinID)
    {
        foreach (var layer in Layers) layer.DestroyChildren();
        // The entry belongs to the figure just destroyed, and StopCoroutine mustn't wait for it.
        currentTrackEntry = null;
        yield return Wait.Frame;
        currentEffectIndex = GetCharaCutinParamsIndex(cutinID);
        if (currentEffectIndex < 0)
        {
            Log.Error("LoadCoroutine: Unknown cutinID: " + cutinID);
            yield break;
        }
        var param = charaCutinParams[currentEffectIndex];
        (int Index, string Address, SceneObject Layer)[] wanted =
        [
            (param.fileNameBaseIndex, CHARA_FILENAME_BASE, charaParent),
            (param.backEffectBaseIndex, BACKEFFECT_FILENAME_BASE, backParent),
            (param.frontEffectBaseIndex, FRONTEFFECT_FILENAME_BASE, frontParent),
        ];
        foreach (var (index, address, layer) in wanted)
        {
            if (index <= 0) continue;
            string name = string.Format(address, variationID, index);
            Log.Info("Assetname: " + name);
            var load = handleList.Load<Template>(name);
            yield return Wait.For(load);
            // The girl is loaded first: if she fails, the layers stay empty and Play shows
            // nothing; if an effect fails, she can still appear without it.
            if (load.Result is not { } template) yield break;
            template.Place(layer);
            Wake(layer);
        }
    }

    public void Play()
    {
        coAnime?.Stop();
        coAnime = Run(PlayCoroutine());
    }

    /// <summary>Lets her show in her own manner how she likes a yaku, on top of the pose that she holds.</summary>
    public void Rejoice(bool isGreat) => Figure?.Add(isGreat ? "Triumph" : "Glad", false);

    /// <summary>Lets the girl finish coming on, then leave, and hides everything.</summary>
    public Steps StopCoroutine()
    {
        // Must come before the wait below: a running PlayCoroutine would start the pose when the
        // entrance ends and could replace the leaving animation.
        coAnime?.Stop();
        coAnime = null;
        if (currentEffectIndex < 0) yield break;
        // A figure that was never shown doesn't move and would never come to an end.
        if (charaParent.IsActive && Figure is { } figure)
        {
            if (currentTrackEntry is { } entry) yield return Wait.Until(() => IsOver(entry));
            // The effects fade while she leaves, since nothing here waits for the fade.
            foreach (var layer in (SceneObject[])[backParent, frontParent])
                if (layer.Children.Count > 0 && layer.GetOrAdd<Group>() is { } group) group.FadeTo("alpha", group.Alpha, 0, EFFECT_FADE_DURATION);
            string leave = charaCutinParams[currentEffectIndex].outAnimeName;
            if (leave.Length > 0)
            {
                var leaving = currentTrackEntry = figure.SetAnimation(0, leave, false);
                yield return Wait.Until(() => IsOver(leaving));
            }
            figure.ClearTracks();
            yield return Wait.Frame;
        }
        Init();
    }

    protected override void OnStart() => Init();

    /// <summary>
    /// Handles from every load are kept until here, also those of girls replaced since.
    /// </summary>
    protected override void OnDestroy() => handleList.Release();

    Steps PlayCoroutine()
    {
        if (currentEffectIndex < 0 || charaParent.Children.Count == 0) yield break;
        var param = charaCutinParams[currentEffectIndex];
        charaParent.ActiveSelf = true;
        if (param.inAnimeName.Length == 0 || Figure is not { } figure) yield break;
        var entering = currentTrackEntry = figure.SetAnimation(0, param.inAnimeName, false);
        foreach (var layer in (SceneObject[])[backParent, frontParent])
        {
            if (layer.Children.Count == 0) continue;
            layer.ActiveSelf = true;
            // StopCoroutine faded the group to 0, so a second showing without a reload would stay
            // invisible.
            layer.GetOrAdd<Group>().Alpha = 1;
        }
        // Slides have no pose and end here; busts and leaps go on to a loop once the entrance is
        // over.
        if (param.loopAnimeName.Length == 0) yield break;
        yield return Wait.Until(() => IsOver(entering));
        currentTrackEntry = figure.SetAnimation(0, param.loopAnimeName, true);
    }

    /// <summary>Has a hidden layer built now what would take too long in the frame in which it appears.</summary>
    static void Wake(SceneObject layer)
    {
        // An active layer needs no waking. Otherwise on and off happen in one call with no wait
        // between, so no frame shows it.
        if (layer.ActiveSelf) return;
        layer.ActiveSelf = true;
        layer.ActiveSelf = false;
    }

    static bool IsOver(FigureEntry entry) => entry.IsCompleted || entry.IsEnded;

    /// <summary>Slides from four sides and busts from two for each expression, with and without its effect, then the leaps.</summary>
    static CharaCutinParam[] BuildParams()
    {
        // The order of adding sets the ids, so a new row belongs at the end; put earlier, it would
        // shift the ids after it.
        var all = new List<CharaCutinParam>();
        (string Expression, int Effect)[] kinds = [("Normal", 0), ("Smile1", 0), ("Smile1", 1), ("Smile2", 0), ("Smile2", 2), ("Smile3", 0)];
        foreach (var (expression, effect) in kinds)
            foreach (string side in (string[])["Left", "Right", "Lower", "Upper"])
                Add(expression, side, "", "SlideIn_end", effect);
        foreach (var (expression, effect) in kinds)
            foreach (string side in (string[])["BustUp_Left", "BustUp_Right"])
                Add(expression, side, side + "_loop", side + "_end", effect);
        foreach (var (expression, effect) in kinds)
            Add(expression, "Cutin", "Cutin_loop", "Cutin_end", effect);
        return [.. all];

        void Add(string expression, string enter, string loop, string leave, int effect) => all.Add(new(
            (all.Count + 1).ToString("D4"),
            expression == "Smile3" ? 2 : 1,
            $"{expression}/{enter}",
            loop.Length > 0 ? $"{expression}/{loop}" : "",
            $"{expression}/{leave}",
            0,
            effect));
    }
}
