/*
 * Shows one figure at a time with buttons for its movements and outfits. Dress and Play share the
 * indices girl and play, the holder of the figure and the caption; Dress replaces the figure, and
 * Play starts an animation on the one that is there. Both wrap around at the end of their lists.
 */
using SkiaSharp;

namespace Zuvanta.Scenes.CharacterScenes;

public static class FigureScenes
{
    static readonly string[] plays =
    [
        "Smile1/Left", "Neutral/Smile2", "Smile1/SlideIn_end", "Normal/Right", "Neutral/Sad", "Smile3/Upper", "Smile2/Lower",
        "Smile1/BustUp_Left", "Smile1/BustUp_Left_loop", "Smile1/BustUp_Left_end", "Smile3/Cutin", "Smile3/Cutin_loop", "Smile3/Cutin_end",
    ];

    [TestScene("figures", "a girl with all her movements and outfits")]
    public static SceneObject Figures()
    {
        string[] variations = [.. CharacterTable.Shared.Variations.Select(variation => variation.Id)];
        int girl = 0, play = 0;
        var holder = new SceneObject("holder") { Place = Place.Centre(0, 0, 0, -60) with { Scale = new(0.85f) } };
        var caption = new Label("", new() { Size = 40, Color = SKColors.White });
        // Fills the holder before the scene is returned, so that Play finds a figure from the
        // first press on.
        Dress(0);
        return new("figures")
        {
            Place = Place.Fill(),
            Components = { new Picture("ui/home-moon-night") },
            Children =
            {
                holder,
                new SceneObject("caption") { Place = Place.Centre(1000, 80, 0, 860), Components = { caption } },
                Button("move", "動き", -360, () => Play(play + 1)),
                Button("outfit", "衣装", 0, () => Dress(girl + 1)),
                Button("girl", "次の子", 360, () => Dress(girl + 3)),
            },
        };

        void Dress(int next)
        {
            // The outfit button goes on by one variation and the girl button by three, and the
            // remainder leads from the last back to the first.
            girl = next % variations.Length;
            string id = variations[girl];
            // Goes through a copy, because destroying a child changes the list of children.
            foreach (var old in holder.Children.ToArray()) old.Destroy();
            holder.Children.Add(Catalogue.LoadNow<Template>($"Chara_{id}/Skill_{id}_01").Result!.Build());
            caption.Text = $"{CharacterTable.Shared.FindVariation(id)!.Character.Name}　{id}";
        }

        void Play(int next)
        {
            // The index starts at 0 and the button asks for the next, so the first press plays the
            // second entry. After the thirteenth it begins again with the first.
            play = next % plays.Length;
            caption.Text = plays[play];
            // The last child is the figure that Dress added. Only names that end with "_loop"
            // repeat; without a player nothing happens.
            holder.Children.Last().Get<FigureView>()!.Player?.SetAnimation(0, plays[play], plays[play].EndsWith("_loop"));
        }
    }

    static SceneObject Button(string name, string text, float x, Action press) => new(name)
    {
        Place = Place.Centre(320, 116, x, -860),
        Components = { new ButtonLook("ui/button-secondary"), new Button { Bound = _ => press() } },
        Children = { new SceneObject("text") { Place = Place.Fill(), Components = { new Label(text, new() { Size = 42 }) } } },
    };
}
