using GachaResult = Zuvanta.Api.OutGameAPIDataManager.PostGachaSimulationResponse.Result;

namespace Zuvanta.Shop;

public partial class GachaEffect
{
    /// <summary>When a bell shows that a girl is inside: never, from the start, or when its turn has come.</summary>
    public enum MimiType { None, First, Second }

    /// <summary>Decides which girls show their ears late.</summary>
    public static Random Chance { get; set; } = Random.Shared;

    /// <summary>One prize: the bell it comes in, and the place on which it is shown.</summary>
    public sealed partial class Item
    {
        /// <summary>Of a hundred girls, so many show their ears late.</summary>
        const int LateEars = 20;

        const string SmokeBurst = "UIParticle_smoke_R";

        /// <summary>Degrees to either side, just before the ears come out.</summary>
        const float Trembling = 7;

        /// <summary>Rounding must not keep the show waiting.</summary>
        const float Close = 0.001f;

        readonly GachaEffect controller;
        readonly SceneObject slot;
        readonly GachaResult item;
        readonly int index;

        /// <summary>What the prize changes into because the player owned it.</summary>
        readonly Item? after;

        SceneObject? crystal, bell, itemR_x_x_ren;
        Template? icon;

        public MimiType Ears { get; }

        public int Rare { get; }

        /// <summary>Her outfit, if a girl was drawn.</summary>
        public string Girl => item.some_id;

        public bool IsTitle => item.item_data is { } data && isShogoType(data.item_type);

        public bool IsNewGirl => item is { category: "char", item_data: null };

        /// <summary>The effects of a bell are counted from 1.</summary>
        SceneObject? Split(int slot) => controller.go(gid.Gatya_ren).Find($"Effect/Particle System_split{slot + 1}/split");

        SceneObject? Smoke => controller.go(gid.Gatya_ren).Find(BellRack.For(controller.ren)!.SmokeName(index));

        public Item(GachaEffect controller, SceneObject slot, GachaResult item, int index)
        {
            (this.controller, this.slot, this.item, this.index) = (controller, slot, item, index);
            Rare = getRare(item);
            if (item.category == "char") Ears = Chance.Next(100) < LateEars ? MimiType.Second : MimiType.First;
            if (item is { category: "char" or "effect", item_data: { } instead })
                after = new(controller, slot, new() { category = "item", some_id = instead.item_id, item_data = instead, quantity = instead.quantity }, index);
        }

        /// <summary>1 to 5, by the last digit of what is shown.</summary>
        public static int getRare(GachaResult result) => getRare(result is { category: "item", item_data: { } data } ? data.item_id : result.some_id);

        /// <inheritdoc cref="getRare(GachaResult)"/>
        public static int getRare(string id) => id.Length > 0 && char.IsAsciiDigit(id[^1]) ? Math.Clamp(id[^1] - '0', 1, 5) : 1;

        public static bool isShogoType(string item_type) => item_type == ItemType.Title;

        public void PrickEarsAtStart()
        {
            if (Ears == MimiType.First) PrickEars();
        }

        void PrickEars()
        {
            if (crystal?.Children.FirstOrDefault()?.Find("mimi") is { } ears) ears.ActiveSelf = true;
            if (bell?.Find("mimi") is { } near) near.ActiveSelf = true;
        }

        /// <summary>Follows the bell as it opens, and introduces whoever is new.</summary>
        public Steps Reveal()
        {
            var moves = controller.go(gid.Gatya_ren).Get<Animator>()!;
            Show(this, after);
            if (Ears == MimiType.Second)
            {
                moves.Speed = 0;
                yield return Wait.For(PrickEarsInSmoke());
                moves.Speed = 1;
            }
            yield return Wait.Until(() => !crystal!.ActiveSelf);
            if (IsNewGirl && controller.gameObjects[(int)gid.NEW_Catin] is { } card)
            {
                moves.Speed = 0;
                // Whoever reads about an earlier prize mustn't miss her.
                yield return Wait.Until(() => !controller.smallWindowItemInfo.Exists());
                var cutin = new CutIn(card, item, Rare, controller);
                yield return Wait.For(cutin.createAsync());
                yield return Wait.For(cutin.playAsync());
                moves.Speed = 1;
            }
            yield return Wait.Until(() => slot.ActiveSelf);
            CommonSE.PlaySE(Rare > 2 ? SEType.s_gatya02 : SEType.s_gatya01);
            var next = Split(index + 1);
            if (next != null) next.ActiveSelf = false;
            float size = BellRack.For(controller.ren)!.PrizeScale;
            yield return Wait.Until(() => slot.Rect.Scale.X >= size - Close);
            if (next != null) next.ActiveSelf = true;
        }

        /// <summary>Turns what the player owned already into what is given instead, in smoke.</summary>
        public Steps Change()
        {
            if (after == null) yield break;
            var smoke = Smoke;
            if (smoke != null) smoke.ActiveSelf = true;
            yield return Wait.Seconds(0.4f);
            if (controller.soundPlayCnt++ == 0) CommonSE.PlaySE(SEType.s_gatya03);
            yield return Wait.Seconds(0.6f);
            Show(after, this);
            yield return Wait.Seconds(1);
            if (smoke != null) smoke.ActiveSelf = false;
        }

        public SmallWindowItemInfo OpenInfo() => SmallWindowItemInfo.start(item, icon, controller.Object.Parent);

        Steps PrickEarsInSmoke()
        {
            var bells = controller.go(gid.Gatya_ren);
            var split = Split(index);
            if (split != null) split.ActiveSelf = false;
            var smoke = bells.Find(SmokeBurst) ?? controller.UIParticle_smoke_R?.Place(bells);
            if (smoke != null)
            {
                smoke.Name = SmokeBurst;
                if (Smoke is { } place) smoke.Rect.WorldPosition = place.Rect.WorldPosition;
                smoke.ActiveSelf = true;
            }
            yield return Wait.Seconds(0.4f);
            CommonSE.PlaySE(SEType.s_gatya03);
            if (crystal!.Children is [var hung, ..]) Tween.Value(hung, "tremble", 0, 1, 0.6f, x => hung.Rect.Rotation = x < 1 ? Trembling * x * MathF.Sin(x * 40) : 0);
            yield return Wait.Seconds(0.6f);
            PrickEars();
            yield return Wait.Seconds(1);
            if (smoke != null) smoke.ActiveSelf = false;
            if (split != null) split.ActiveSelf = true;
        }

        static void Show(Item shown, Item? hidden)
        {
            if (shown.itemR_x_x_ren != null) shown.itemR_x_x_ren.ActiveSelf = true;
            if (hidden?.itemR_x_x_ren is { } other) other.ActiveSelf = false;
        }
    }
}
