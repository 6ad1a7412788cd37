using GachaResult = Zuvanta.Api.OutGameAPIDataManager.PostGachaSimulationResponse.Result;

namespace Zuvanta.Shop;

public partial class GachaEffect
{
    /// <summary>Introduces somebody new: she steps out of the card of her month, and her name, her stars and her outfit follow. Played once for each girl.</summary>
    /// <param name="gameObject">The card.</param>
    /// <param name="controller">Its buttons rest while this card leaves.</param>
    public sealed class CutIn(SceneObject gameObject, GachaResult item, int rare, GachaEffect controller)
    {
        const string UsualOutfit = "通常";

        /// <summary>The card turns over and she steps out before she speaks.</summary>
        const float EntrySeconds = 2;

        const float RestAfterVoice = 0.5f;

        /// <summary>Until she speaks, she is hardly more than the picture on the card.</summary>
        const float StillTime = 0.1f;

        SceneObject? Skill_xxxxxxxx_xx, main_button_skip;
        Routine? ending;
        bool isSkip;

        string Girl => GirlOf(item.some_id);

        /// <summary>The usual outfit needs no name.</summary>
        public static bool isVariationNameActive(string? variation_name) => !string.IsNullOrEmpty(variation_name) && variation_name != UsualOutfit;

        /// <summary>Fetches what is large on her card, so that it turns over as soon as her bell has opened.</summary>
        public static Steps LoadAhead(GachaEffect controller, string girl, int rare)
        {
            yield return Wait.For(controller.loadAssetAsync<Template>(FigureOf(girl), static _ => { }));
            foreach (string picture in (string[])[GroundOf(girl, rare), FrameOf(rare)]) yield return Wait.For(controller.loadAssetAsync<Sprite>(picture, static _ => { }));
        }

        static string GirlOf(string outfit) => outfit.Length > 3 ? outfit[1..4] : "";

        static string FrameOf(int rare) => $"Gatya/Image/Gatya_Cutin/NEW_Catin_BG{rare}";

        static string FigureOf(string girl) => $"Chara_{girl}/Skill_{girl}_01";

        /// <summary>A card of her month: the best one for three stars and more.</summary>
        static string GroundOf(string girl, int rare) => $"Gatya/Image/Gatya_Cutin/card_{GirlOf(girl)}_{Math.Min(rare, 3)}";

        /// <summary>Loads all that belongs to her. What is missing isn't shown.</summary>
        public Steps createAsync()
        {
            gameObject.ActiveSelf = false;
            SceneObject effect = gameObject.Find("BGEffect")!, girl = gameObject.Find("Chara")!, name = gameObject.Find("name")!;
            effect.DestroyChildren();
            girl.DestroyChildren();
            string particles = "Gatya/Prefabs/NEW_Catin/BGEffect/NEW_Catin_Particle" + (rare >= 3 ? rare : "2_ 1");
            Routine[] loads =
            [
                Picture(FrameOf(rare), gameObject.Find<Picture>("BG/BG")),
                Picture(GroundOf(item.some_id, rare), gameObject.Find<Picture>("BG/card")),
                Picture("Gatya/Image/charactor_name/charactor_name_" + Girl, name.Find<Picture>("Image_name")),
                Picture($"Gatya/Image/Gatya_Cutin/Gatya_Star[Gatya_Star_{rare}]", name.Find<Picture>("Rarity_Star")),
                controller.Run(controller.loadAssetAsync<Template>(particles, loaded => loaded?.Place(effect))),
                controller.Run(controller.loadAssetAsync<Template>(FigureOf(item.some_id), loaded => Skill_xxxxxxxx_xx = loaded?.Place(girl))),
            ];
            string? outfit = item.new_chara_data?.variation.variation_name;
            var label = name.Find("Image_name/variationTMP")!;
            label.ActiveSelf = isVariationNameActive(outfit);
            if (label.ActiveSelf) label.Get<Label>()!.Text = outfit!;
            WireSkip();
            foreach (var load in loads) yield return load;
            // Names have two letters or three.
            var written = name.Find<Picture>("Image_name")!;
            written.SetNativeSize();
            name.Find("Rarity_Star")!.Rect.Place = CutInCard.StarsAt(written.Rect.Height, rare);
        }

        /// <summary>Plays the card until she has spoken or the player goes on.</summary>
        public Steps playAsync()
        {
            gameObject.ActiveSelf = true;
            AudioJingle.Instance.play(rare switch { 1 => 39980002, 2 => 39980003, _ => 39980004 });
            var figure = Skill_xxxxxxxx_xx?.Get<FigureView>()?.Player;
            if (figure != null)
            {
                // She stands at once where this movement leads to: the card brings her.
                figure.Advance(figure.SetAnimation(0, "Normal/Upper", false).Length);
                figure.TimeScale = StillTime;
                yield return Wait.Seconds(EntrySeconds);
                figure.TimeScale = 1;
                figure.SetAnimation(0, "Smile3/Joy", false);
            }
            Speak();
            if (main_button_skip != null)
            {
                main_button_skip.ActiveSelf = true;
                controller.Run(fadeAnimAsync(main_button_skip, 0, 1, FADE_SECONDS));
            }
            ending = controller.Run(EndByItself());
            yield return Wait.Until(() => isSkip);
            if (figure != null)
            {
                var leaving = figure.SetAnimation(0, "Normal/SlideIn_end", false);
                yield return Wait.Until(() => leaving.IsCompleted || leaving.IsEnded);
            }
            yield return Wait.For(fadeAnimAsync(gameObject, -1, 0, FADE_SECONDS));
            gameObject.ActiveSelf = false;
            gameObject.GetOrAdd<Group>().Alpha = 1;
            controller.setMode(MODE_MAIN);
        }

        /// <summary>Her own line, or the one that came with her, which may be somebody else's.</summary>
        void Speak()
        {
            if (item.voice_id.Length == 8) AudioVoice.Instance.play(item.voice_id[1..4], item.voice_id[4..]);
            else AudioVoice.Instance.play(Girl, rare switch { 1 => "2010", 2 => "2011", _ => "2012" });
        }

        Steps EndByItself()
        {
            yield return new WaitForAnimation(gameObject.Get<Animator>()!);
            yield return Patience.Until(static () => !AudioVoice.Instance.isPlaying);
            yield return Wait.Seconds(RestAfterVoice);
            isSkip = true;
        }

        void WireSkip()
        {
            var buttons = gameObject.GetAllInChildren<Button>();
            foreach (var button in buttons) button.Object.ActiveSelf = false;
            if (buttons.Count == 0) return;
            main_button_skip = buttons[0].Object;
            controller.Let(buttons[0], SEType.s_select01, () =>
            {
                controller.setMode(MODE_OUT);
                ending?.Stop();
                AudioVoice.Instance.fadeout();
                isSkip = true;
            });
        }

        Routine Picture(string address, Picture? place) => controller.Run(controller.loadAssetAsync<Sprite>(address, loaded =>
        {
            if (place != null) place.Sprite = loaded;
        }));
    }
}
