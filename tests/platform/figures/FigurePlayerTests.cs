/*
 * Plays animations on a doll built from JSON and checks the result by the colour of single pixels.
 * Load parses the doll with the shared movements, Square supplies its pictures, and ColorAt paints
 * the player on white at one pixel per unit and names the colour it finds. A test usually sets an
 * animation, advances the player by some seconds and probes where the moved squares must lie.
 */
using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform.Tests;

/// <summary>Plays a small doll: a red body that carries a blue head, 100 units wide and high.</summary>
public sealed class FigurePlayerTests
{
    /// <summary>
    /// The body covers 45 to 55 across and 20 to 30 down, the head 15 to 25 down. So a probe at y =
    /// 17 meets only the head and one at 27 only the body. The body comes last and is painted over
    /// the head, and a part may name a parent that follows later in the list.
    /// </summary>
    const string Doll = """
        { "size": [100, 100], "parts": [
          { "name": "tail", "parent": "body", "pivot": [50, 80], "sway": { "tip": [90, 80], "beat": 2, "damping": 0.4, "limit": 30 },
            "pictures": { "": { "sprite": "green", "at": [60, 75] } } },
          { "name": "head", "parent": "body", "pivot": [50, 40],
            "pictures": { "": { "sprite": "blue", "at": [45, 15] }, "Sad": { "sprite": "red", "at": [45, 15] } } },
          { "name": "body", "pivot": [50, 100], "pictures": { "": { "sprite": "red", "at": [45, 20] } } } ] }
        """;

    /// <summary>
    /// A key holds a time in seconds, a value and perhaps an easing; a single number holds for the
    /// whole movement.
    /// </summary>
    const string Moves = """
        { "expressions": { "Normal": {}, "Sad": { "rests": true, "parts": { "head": { "y": 10 } } } },
          "movements": {
            "Left": { "length": 1, "parts": { "body": { "x": [[0, -40], [1, 0, "even"]] } } },
            "Rest": { "length": 0.5 },
            "Nod": { "length": 0.2, "rests": true, "parts": { "body": { "y": [[0, 0], [0.1, 20, "even"], [0.2, 0, "even"]] } } },
            "Glide": { "length": 0.5, "blend": 1, "parts": { "body": { "x": 40 } } },
            "Rise": { "length": 0.2, "parts": { "body": { "y": [[0, 40], [0.2, 0, "even"]] } } } },
          "manners": { "bold": {
            "Habit": { "length": 20, "parts": { "body": { "x": [[10, 0], [11, 40], [12, 40], [13, 0]] } } },
            "Rest": { "length": 0.5, "parts": { "body": { "x": -40 } } } } } }
        """;

    static readonly FigureMovements movements = FigureMovements.Parse(Moves);

    static FigureData Load(string json = Doll) => FigureData.Parse(json, Square, movements);

    static Sprite? Square(string name)
    {
        using var surface = SKSurface.Create(new SKImageInfo(10, 10));
        surface.Canvas.Clear(SKColor.Parse(name switch { "red" => "#F00", "green" => "#0F0", _ => "#00F" }));
        return new Sprite { Name = name, Pixels = new(surface.Snapshot()), Source = new SKRectI(0, 0, 10, 10), Size = new Vector2(10) };
    }

    static SKBitmap Paint(FigurePlayer player, int size = 100)
    {
        var bitmap = new SKBitmap(size, size);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.White);
        player.Paint(canvas, SKRect.Create(size, size));
        return bitmap;
    }

    static string ColorAt(FigurePlayer player, int x, int y)
    {
        using var bitmap = Paint(player);
        var color = bitmap.GetPixel(x, y);
        return (color.Red, color.Green, color.Blue) switch
        {
            (255, 255, 255) => "none",
            (255, 0, 0) => "red",
            (0, 255, 0) => "green",
            (0, 0, 255) => "blue",
            _ => color.ToString(),
        };
    }

    [Fact]
    public void An_animation_runs_completes_once_and_holds_its_last_pose()
    {
        using var player = new FigurePlayer(Load());
        int completed = 0;
        var entry = player.SetAnimation(0, "Normal/Left", false);
        entry.Completed += () => completed++;
        // The body starts 40 to the left, at 5 to 15; after half a second it is 20 off, at 25 to
        // 35, and the head has gone with it.
        Assert.Equal("red", ColorAt(player, 10, 27));

        player.Advance(0.5f);
        Assert.Equal("red", ColorAt(player, 30, 27));
        Assert.Equal("blue", ColorAt(player, 30, 17));
        Assert.False(entry.IsCompleted);

        player.Advance(5);
        player.Advance(5);
        Assert.Equal("red", ColorAt(player, 50, 27));
        Assert.Equal(1, completed);
        // Completed means that the end was reached, ended that the entry was replaced or cleared;
        // this one still holds its pose.
        Assert.False(entry.IsEnded);
    }

    [Fact]
    public void A_looping_animation_is_complete_after_one_pass_and_goes_on()
    {
        using var player = new FigurePlayer(Load());
        var entry = player.SetAnimation(0, "Normal/Left", true);
        // A quarter into the second pass the body is 30 to the left, at 15 to 25.
        player.Advance(1.25f);
        Assert.True(entry.IsCompleted);
        Assert.Equal("red", ColorAt(player, 20, 27));
    }

    [Fact]
    public void Whoever_nods_over_and_over_nods_once_and_stands_still()
    {
        using var player = new FigurePlayer(Load(), "Normal/Nod");
        player.Advance(0.1f);
        Assert.Equal("red", ColorAt(player, 50, 47));
        // At 0.3 seconds a second pass would have the body down at 40 to 50 again; since Nod
        // rests, it stays up.
        player.Advance(0.2f);
        Assert.Equal("red", ColorAt(player, 50, 27));
    }

    [Fact]
    public void A_new_animation_ends_the_old_one_and_so_does_clearing()
    {
        using var player = new FigurePlayer(Load());
        var first = player.SetAnimation(0, "Normal/Left", false);
        var second = player.SetAnimation(0, "Normal/Rest", false);
        Assert.True(first.IsEnded);
        Assert.False(first.IsCompleted);
        player.ClearTracks();
        bool told = false;
        // Subscribed after the end, so the event has to call a late handler at once.
        second.Ended += () => told = true;
        Assert.True(told);
        Assert.Null(player.Current(0));
    }

    [Fact]
    public void An_unknown_animation_is_over_at_once_and_keeps_the_pose()
    {
        using var player = new FigurePlayer(Load(), "Normal/Left", loop: false);
        var old = player.Current(0)!;
        player.Advance(0.5f);
        bool completed = false;
        var entry = player.SetAnimation(0, "Normal/Backflip", true);
        entry.Completed += () => completed = true;
        player.Advance(1);
        Assert.True(completed && entry.IsEnded && old.IsEnded);
        Assert.Equal("red", ColorAt(player, 30, 27));
    }

    [Fact]
    public void An_expression_brings_its_pictures_and_its_pose()
    {
        // The movement may stand before the expression in the name. Sad lowers the head by 10, to
        // 25 to 35, which leaves y = 17 empty.
        using var player = new FigurePlayer(Load(), "Rest/Sad");
        Assert.Equal("none", ColorAt(player, 50, 17));
        player.SetAnimation(0, "Normal/Rest", true);
        Assert.Equal("blue", ColorAt(player, 50, 17));
    }

    [Fact]
    public void Who_has_a_manner_moves_in_it_and_has_habits_unless_sad()
    {
        var bold = Load(Doll.Replace("\"size\"", "\"manner\": \"bold\", \"size\""));
        using var player = new FigurePlayer(bold, "Normal/Glide");
        player.Advance(0.4f);
        // Brings the time to 0.4 + 22 * 0.5 = 11.4, when the habit holds 40. Added to Glide's own
        // 40 it puts the body at 125 to 135, away from the probe.
        for (int i = 0; i < 22; i++) player.Advance(0.5f);
        Assert.Equal("none", ColorAt(player, 90, 27));

        // Sad rests, which keeps habits out, so after the blend of one second only Glide's 40 is
        // left: 85 to 95.
        player.SetAnimation(0, "Sad/Glide", true);
        for (int i = 0; i < 2; i++) player.Advance(0.5f);
        Assert.Equal("red", ColorAt(player, 90, 27));

        // The bold manner has its own Rest at -40, which is added to Glide's 40 and brings the
        // body back to 45 to 55.
        player.Add("Rest", loop: false);
        player.Advance(0.1f);
        Assert.Equal("red", ColorAt(player, 50, 27));
        using var plain = new FigurePlayer(Load(), "Normal/Rest");
        Assert.Equal("red", ColorAt(plain, 50, 27));
    }

    [Fact]
    public void A_movement_can_glide_over_from_the_pose_before()
    {
        using var player = new FigurePlayer(Load(), "Normal/Rest");
        player.SetAnimation(0, "Normal/Glide", false);
        Assert.Equal("red", ColorAt(player, 50, 27));
        // Halfway through the blend of one second the body is 20 to the right. The blend is longer
        // than the movement and goes on beyond its length.
        player.Advance(0.5f);
        Assert.Equal("red", ColorAt(player, 70, 27));
        player.Advance(0.5f);
        Assert.Equal("red", ColorAt(player, 90, 27));

        using var fresh = new FigurePlayer(Load(), "Normal/Glide");
        Assert.Equal("red", ColorAt(fresh, 90, 27));
    }

    [Fact]
    public void A_faded_figure_fades_as_one_picture()
    {
        using var player = new FigurePlayer(Load(), "Normal/Rest") { Color = SKColors.White.WithAlpha(128) };
        using var bitmap = Paint(player);
        // At y = 22 the head lies under the body, at 27 there is only the body. Faded one by one,
        // the blue would shine through at 22.
        Assert.Equal(bitmap.GetPixel(50, 27), bitmap.GetPixel(50, 22));
        Assert.InRange(bitmap.GetPixel(50, 22).Green, 125, 129);
        Assert.Equal(0, bitmap.GetPixel(50, 22).Blue - bitmap.GetPixel(50, 22).Green);

        player.Color = new SKColor(0, 255, 255);
        Assert.Equal(SKColors.Black.ToString(), ColorAt(player, 50, 27));
        player.Color = SKColors.White;
        Assert.Equal("red", ColorAt(player, 50, 27));
    }

    [Fact]
    public void A_loose_part_lags_behind_and_comes_to_rest()
    {
        using var player = new FigurePlayer(Load(), "Normal/Rise", loop: false);
        player.Advance(0.2f);
        // The body is back in its place, but the tail, which rests at 75 to 85 down, still hangs
        // lower.
        Assert.Equal("none", ColorAt(player, 65, 77));
        Assert.Equal("green", ColorAt(player, 65, 87));
        player.Advance(5);
        Assert.Equal("green", ColorAt(player, 65, 77));
        Assert.Equal("none", ColorAt(player, 65, 87));
    }

    [Fact]
    public void A_frame_enlarges_a_part_of_the_figure_and_cuts_off_what_is_below()
    {
        using var player = new FigurePlayer(Load(), "Normal/Rest") { Crop = new SKRect(40, 10, 60, 30) };
        using var bitmap = new SKBitmap(100, 100);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.White);
        // Here 20 units fill 60 pixels, so y = 20 shows unit 10 + 20 / 3 = 16.7 in the head and y
        // = 58 unit 29.3 in the body.
        player.Paint(canvas, SKRect.Create(20, 0, 60, 60));
        Assert.Equal(SKColors.Blue, bitmap.GetPixel(50, 20));
        Assert.Equal(SKColors.Red, bitmap.GetPixel(50, 58));
        Assert.Equal(SKColors.White, bitmap.GetPixel(50, 62));
    }

    [Fact]
    public void A_frame_of_the_game_allocates_nothing()
    {
        using var player = new FigurePlayer(Load(), "Normal/Left");
        using var bitmap = new SKBitmap(100, 100);
        using var canvas = new SKCanvas(bitmap);
        var frame = new DrawnFrame(canvas, 100, 100);
        long Frames(int count)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            for (int i = 0; i < count; i++)
            {
                player.Advance(1 / 60f);
                frame.Draw(player, static (drawing, player) => player.Paint(drawing, SKRect.Create(100, 100)));
            }
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
        // The first hundred frames take the work that happens only once, such as compiling; only
        // the second hundred are judged.
        Frames(100);
        Assert.Equal(0, Frames(100));
    }

    /// <summary>
    /// The first doll names a parent that doesn't exist, the second has two parts that carry each
    /// other; the message must tell which.
    /// </summary>
    [Theory]
    [InlineData("""{ "size": [1, 1], "parts": [{ "name": "a", "parent": "b", "pivot": [0, 0] }] }""", "b")]
    [InlineData("""{ "size": [1, 1], "parts": [{ "name": "a", "parent": "b", "pivot": [0, 0] }, { "name": "b", "parent": "a", "pivot": [0, 0] }] }""", "circle")]
    public void A_figure_that_cannot_hold_together_is_refused(string json, string reason) =>
        Assert.Contains(reason, Assert.Throws<InvalidDataException>(() => Load(json)).Message);
}
