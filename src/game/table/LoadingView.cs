using System.Globalization;

namespace Zuvanta.Table;

/// <summary>A staged view that loads what it shows. What can't be loaded is logged and left out; the view plays on without it.</summary>
public abstract class LoadingView : StagedView
{
    /// <summary>The girl of an outfit, who can move.</summary>
    const string FigureFile = "Chara_{0}/Skill_{0}_01";

    readonly AssetHandles handleList = new();

    /// <summary>Starts a load that is given back with the view.</summary>
    public AssetHandle<T> LoadAssetAsync<T>(string address) => handleList.Load<T>(address);

    public override bool OnMouseHover(System.Numerics.Vector2 position) => TakesPointer;

    protected override void OnDestroy()
    {
        base.OnDestroy();
        handleList.Release();
    }

    /// <summary>Puts a player's girl into a holder.</summary>
    protected Steps LoadFigureCoroutine(int teban, SceneObject holder)
    {
        var load = LoadAssetAsync<Template>(string.Format(CultureInfo.InvariantCulture, FigureFile, GameKoikoi2.GetVariationID(teban)));
        yield return Wait.For(load);
        load.Result?.Place(holder);
    }

    /// <summary>Lets the girl in a holder move, once; nothing if there is none.</summary>
    protected static FigureEntry? PlayFigure(SceneObject holder, string animation) =>
        holder.GetInChildren<FigureView>()?.Player?.SetAnimation(0, animation, false);
}
