using System.Globalization;
using ItemData = Zuvanta.Api.OutGameAPIDataManager.ItemDataJSONFormat;
using GachaResult = Zuvanta.Api.OutGameAPIDataManager.PostGachaSimulationResponse.Result;

namespace Zuvanta.Shop;

public partial class GachaEffect
{
    /// <summary>When a bell shows that a girl is inside: never, from the start, or when its turn has come.</summary>
    public enum MimiType { None, First, Second }

    /// <summary>One prize: the bell it comes in, and the place on which it is shown.</summary>
    public sealed class Item
    {
        /// <summary>Of a hundred girls, so many show their ears late.</summary>
        const int LateEars = 20;

        const string Title = "006";

        /// <summary>Rounding must not keep the show waiting.</summary>
        const float Close = 0.001f;

        readonly GachaEffect controller;
        readonly SceneObject slot;
        readonly GachaResult item;
        readonly int index, rare;

        /// <summary>What the prize changes into because the player owned it.</summary>
        readonly Item? after;

        SceneObject? crystal, bell, itemR_x_x_ren;
        Template? icon;

        public MimiType Ears { get; }

        public bool IsTitle => item.item_data is { } data && isShogoType(data.item_type);

        bool IsNewGirl => item is { category: "char", item_data: null };

        /// <summary>The effects of a bell are counted from 1.</summary>
        SceneObject? Split(int slot) => controller.go(gid.Gatya_ren).Find($"Effect/Particle System_split{slot + 1}/split");

        SceneObject? Smoke => controller.go(gid.Gatya_ren).Find("UIParticle_smoke" + (controller.ren == 1 ? "" : index + 1));

        string Size => controller.ren == 1 ? "1ren" : "10ren";

        public Item(GachaEffect controller, SceneObject slot, GachaResult item, int index)
        {
            (this.controller, this.slot, this.item, this.index) = (controller, slot, item, index);
            rare = getRare(item);
            if (item.category == "char") Ears = Random.Shared.Next(100) < LateEars ? MimiType.Second : MimiType.First;
            if (item is { category: "char" or "effect", item_data: { } instead })
                after = new(controller, slot, new() { category = "item", some_id = instead.item_id, item_data = instead, quantity = instead.quantity }, index);
        }

        /// <summary>1 to 5, by the last digit of what is shown.</summary>
        public static int getRare(GachaResult result) => getRare(result is { category: "item", item_data: { } data } ? data.item_id : result.some_id);

        /// <inheritdoc cref="getRare(GachaResult)"/>
        public static int getRare(string id) => id.Length > 0 && char.IsAsciiDigit(id[^1]) ? Math.Clamp(id[^1] - '0', 1, 5) : 1;

        public static bool isShogoType(string item_type) => item_type == Title;

        /// <summary>Puts the bell of this prize on a cord.</summary>
        public Steps HangBell(SceneObject place)
        {
            crystal = place;
            crystal.DestroyChildren();
            yield return Wait.For(controller.loadAssetAsync<Template>($"Gatya_Crystal_R{rare}_{Size}", loaded => loaded?.Place(crystal)));
            yield return Wait.For(controller.loadAssetAsync<Template>($"Gatya_Bell_R{rare}", loaded => bell = loaded?.Place(Split(index)?.Parent?.Find("bell"))));
        }

        /// <summary>Builds what lies in its place when the bell has opened; nothing of it is seen yet.</summary>
        public Steps Create()
        {
            var later = after == null ? null : controller.Run(after.Create());
            if (after == null || item.category != "item") slot.ActiveSelf = false;
            yield return Wait.For(controller.loadAssetAsync<Template>($"itemR{rare}_{Size}", loaded => itemR_x_x_ren = loaded?.Place(slot)));
            if (itemR_x_x_ren != null)
            {
                var button = itemR_x_x_ren.Require<Button>();
                button.Clicked += () =>
                {
                    if (controller.m_mode != MODE_MAIN) return;
                    CommonSE.PlaySE(SEType.s_select01);
                    controller.smallWindowItemInfo = OpenInfo();
                };
                yield return Wait.For(controller.loadAssetAsync<Template>(IconAddress, loaded => icon = loaded));
                if (icon?.Place(itemR_x_x_ren) is { } shown) Label(shown);
            }
            if (later != null) yield return later;
        }

        string IconAddress => "GatyaIcon/GatyaIcon_" + item.category switch
        {
            "item" => IsTitle ? "shogo" : item.item_data?.item_id ?? item.some_id,
            "effect" when item.some_id.Length >= 7 => (item.some_id[3] == '0' ? "Motion_" : "Skill_eff_") + item.some_id[3..7],
            _ => item.some_id,
        };

        void Label(SceneObject shown)
        {
            bool isItem = item is { category: "item", item_data: not null };
            int quantity = isItem ? item.item_data!.quantity : item.quantity;
            bool is_new = item.item_data == null || isItem && item.item_data.is_new == true;
            shown.Find<Label>("numTMP")!.Text = string.Create(CultureInfo.InvariantCulture, $"+{quantity:N0}");
            shown.Find("main_iconDecoration_new")!.ActiveSelf = is_new;
        }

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
                var cutin = new CutIn(card, item, rare, controller);
                yield return Wait.For(cutin.createAsync());
                yield return Wait.For(cutin.playAsync());
                moves.Speed = 1;
            }
            yield return Wait.Until(() => slot.ActiveSelf);
            CommonSE.PlaySE(rare > 2 ? SEType.s_gatya02 : SEType.s_gatya01);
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

        const string SmokeBurst = "UIParticle_smoke_R";
    }
}
