/*
 * Loads 48 card faces and one frame, draws them into a single square picture and shows the seconds
 * this took. Build makes the picture, the label and a button; a click reaches OnButtonClick, which
 * through CraateFudaTest runs the routine Create. Create takes each card's address from AddressOf
 * and its place from GetFudaRect, and hands the finished picture to Show. Show keeps dispTex and
 * the visible picture the same, and is called with null to let go of the last one.
 */
using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Debug;

/// <summary>Puts all 48 card faces with a frame over each into one large picture, and tells how long that takes.</summary>
public sealed class FudaCreateTest : DeveloperScene
{
    public const string SceneName = nameof(FudaCreateTest);

    /// <summary>
    /// Fifteen cards in a row take 15 * 257 - 1 = 3854 pixels and four rows take 4 * 391 - 1 =
    /// 1563, so both fit into 4096; a larger card or gap has to keep within that.
    /// </summary>
    const int TEXTURE_SIZE = 4096, FUDA_SIZE_W = 256, FUDA_SIZE_H = 390, FUDA_INTERVAL_X = 1, FUDA_INTERVAL_Y = 1, FUDA_H_COUNT = 15, FUDA_V_COUNT = 4, FUDA_COUNT = 48;
    const string FUDA_FRAME_FILENAME = "FudaCreateTest/game_fuda_frame_blue";

    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>Makes whatever isn't quite transparent opaque.</summary>
    static readonly byte[] solid = [0, .. Enumerable.Repeat(byte.MaxValue, byte.MaxValue)];

    Routine? coCreateFuda;

    public required Picture outputImage;
    public required Label outputText;

    /// <summary>The picture that is shown.</summary>
    public Sprite? dispTex { get; private set; }

    public static FudaCreateTest? GetInstance() => Stage.Find<FudaCreateTest>();

    /// <summary>Where a card lies in the large picture, which counts its lines from below.</summary>
    public static SKRectI GetFudaRect(int index)
    {
        // Index 0 gives x = 0 and y = 3 * 391 = 1173; index 47 gives x = 2 * 257 = 514 and y = 0.
        int x = index % FUDA_H_COUNT * (FUDA_SIZE_W + FUDA_INTERVAL_X), y = (FUDA_V_COUNT - 1 - index / FUDA_H_COUNT) * (FUDA_SIZE_H + FUDA_INTERVAL_Y);
        return SKRectI.Create(x, y, FUDA_SIZE_W, FUDA_SIZE_H);
    }

    /// <summary>
    /// Four cards to a group, with groups counted from 01: index 0 becomes 62000010 and index 47
    /// becomes 62000123.
    /// </summary>
    public static string AddressOf(int index) => $"62000{index / 4 + 1:00}{index % 4}";

    public override void OnButtonClick(SceneObject obj)
    {
        if (activeMode == Mode.Main && obj.Name == "ButtonCreate") CraateFudaTest();
    }

    /// <summary>False while one is being made.</summary>
    public bool CraateFudaTest()
    {
        if (coCreateFuda is { IsDone: false }) return false;
        coCreateFuda = Run(Create());
        return true;
    }

    public static SceneObject Build()
    {
        var image = Kit.Icon("outputImage", null, Place.Box(40, 420, 1000, 1000));
        var text = Kit.Text("outputText", "", Lettering.Name with { Color = Palette.Washi }, Place.Box(40, 1460, 1000, 80));
        var test = new FudaCreateTest { outputImage = image.Get<Picture>()!, outputText = text.Get<Label>()! };
        return new(SceneName)
        {
            Place = Place.Fill(),
            Components = { new Canvas(), new Fill(Palette.Night), test },
            Children = { image, text, Kit.PrimaryButton("ButtonCreate", "Create", Place.Box(340, 1600, 400, Kit.ButtonHeight), test.OnButtonClick) },
        };
    }

    protected override Steps Prepare()
    {
        SceneAssetManager.RenewVariants();
        yield return Wait.For(GlobalStates.LoadGlobalDataFirstCoroutine(this));
    }

    protected override void StopMusic() => Run(BGM.AudioStopCoroutine(0.6f));

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Show(null);
    }

    Steps Create()
    {
        long begin = Environment.TickCount64;
        outputText.Text = "Loading...";
        Show(null);
        yield return Wait.Frame;
        var frame = LoadAssetAsync<Sprite>(FUDA_FRAME_FILENAME);
        // ToArray starts all the loads now; without it each would start only when the loop below
        // reaches it.
        var cards = Enumerable.Range(0, FUDA_COUNT).Select(index => LoadAssetAsync<Sprite>(AddressOf(index))).ToArray();
        yield return Wait.For(frame);
        // The catalogue has told what is missing.
        if (frame.Result is not { } edge) yield break;
        using var surface = SKSurface.Create(new SKImageInfo(TEXTURE_SIZE, TEXTURE_SIZE));
        // DstOut takes the face away by the alpha of what is drawn, and the table raises any alpha
        // from 1 upwards to 255, so even a faint edge of the frame clears the face completely.
        using var hole = new SKPaint { BlendMode = SKBlendMode.DstOut, ColorFilter = SKColorFilter.CreateTable(solid) };
        foreach (var (index, card) in cards.Index())
        {
            yield return Wait.For(card);
            if (card.Result is not { } face) continue;
            var place = GetFudaRect(index);
            // Pictures count their lines from above.
            place.Location = new(place.Left, TEXTURE_SIZE - place.Bottom);
            surface.Canvas.DrawImage(face.Image, face.Source, place, smooth);
            // The frame replaces the face wherever it has anything at all.
            surface.Canvas.DrawImage(edge.Image, edge.Source, place, smooth, hole);
            surface.Canvas.DrawImage(edge.Image, edge.Source, place, smooth);
        }
        // The snapshot is an image of its own and outlives the surface, which is disposed when the
        // routine ends.
        Show(new() { Name = SceneName, Pixels = new(surface.Snapshot()), Source = SKRectI.Create(TEXTURE_SIZE, TEXTURE_SIZE), Size = new Vector2(TEXTURE_SIZE) });
        Catalogue.ReleaseUnused();
        outputText.Text = $"Time: {(Environment.TickCount64 - begin) / 1000f}";
    }

    void Show(Sprite? picture)
    {
        outputImage.Sprite = dispTex = picture;
    }
}
