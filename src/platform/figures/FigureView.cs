using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Shows a jointed figure in the object's rectangle and keeps it moving.</summary>
public sealed class FigureView : Graphic, IUsesAssets
{
    const string Movements = "figures/movements";

    readonly string? figure;
    AssetHandle[] handles = [];
    FigurePlayer? player;

    /// <summary>What the loaded figure plays, over and over, until it is told otherwise.</summary>
    public string InitialAnimation { get; init; } = "Neutral/Normal";

    /// <summary>The part of the loaded figure that fills the rectangle; none shows all of it.</summary>
    public SKRect? Crop { get; init; }

    /// <summary>Shows only the outline, filled with the colour.</summary>
    public bool IsShadow { get; init; }

    /// <summary>The figure; nothing is shown while there is none.</summary>
    public FigurePlayer? Player
    {
        get => player;
        set
        {
            if (handles.Length > 0 && player != value) player?.Dispose();
            player = value;
        }
    }

    public FigureView() => TakesTaps = false;

    public FigureView(FigurePlayer player) : this() => this.player = player;

    /// <summary>Loads a figure of the content by its name. A template's figure is there before it appears.</summary>
    public FigureView(string figure) : this() => this.figure = figure;

    public IEnumerable<AssetHandle> LoadAssets() => figure == null
        ? []
        : [Catalogue.Load<SpriteSheet>("figures/parts/" + figure), Catalogue.Load<string>("figures/" + figure), Catalogue.Load<FigureMovements>(Movements)];

    protected override void OnWake()
    {
        if (player != null) return;
        handles = [.. LoadAssets()];
        foreach (var handle in handles) handle.WhenDone(Build);
    }

    protected override void OnDestroy()
    {
        if (handles.Length > 0) player?.Dispose();
        foreach (var handle in handles) handle.Release();
    }

    protected override void OnFrame() => player?.Advance(Stage.Delta);

    protected override void Paint(Painter painter, SKRect bounds, float alpha)
    {
        if (player == null) return;
        player.Color = Color.Faded(alpha);
        player.Paint(painter.Direct(), bounds);
    }

    void Build()
    {
        if (player != null || !this.Exists()) return;
        if (handles is not [AssetHandle<SpriteSheet> { Result: { } parts }, AssetHandle<string> { Result: { } joints }, AssetHandle<FigureMovements> { Result: { } movements }]) return;
        var data = FigureData.Parse(joints, parts.Find, movements);
        player = new FigurePlayer(data, InitialAnimation) { Crop = Crop ?? SKRect.Create(data.Size), IsShadow = IsShadow };
    }
}
