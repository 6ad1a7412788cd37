/*
 * Loads what one prize needs before the show moves on. BuildItems runs HangBell and Create side by
 * side for each prize, and Play waits for all of them before the great bell appears. They leave
 * their results in crystal, bell, itemR_x_x_ren and icon, which Reveal, Change and OpenInfo read
 * later. Create loads the prize, then its icon, and Finish arranges the two.
 */
namespace Zuvanta.Shop;

public partial class GachaEffect
{
    // How a prize is put together while the player's girl still greets.
    public sealed partial class Item
    {
        static readonly TextStyle Number = Lettering.List with { Size = 44, Color = Palette.Ink, Edge = new(Palette.White, 4), Align = TextAlign.Right };

        string Size => controller.ren == 1 ? "1ren" : "10ren";

        /// <summary>Puts the bell of this prize on a cord, and lets the same one fall from the great bell before.</summary>
        public Steps HangBell(SceneObject place)
        {
            // Bells are counted from 1 and prizes from 0, so prize 0 dresses bells/1.
            if (controller.go(gid.Gatya_zin).Find($"bells/{index + 1}") is { } falling)
            {
                falling.Find<Picture>("ball")!.Address = "ui/bell-" + Rare;
                // Ears that come late stay hidden here, or the falling bell would give away what
                // Reveal shows later.
                falling.Find("mimi")!.ActiveSelf = Ears == MimiType.First;
            }
            crystal = place;
            crystal.DestroyChildren();
            yield return Wait.For(controller.loadAssetAsync<Template>($"Gatya_Crystal_R{Rare}_{Size}", loaded => loaded?.Place(crystal)));
            yield return Wait.For(controller.loadAssetAsync<Template>($"Gatya_Bell_R{Rare}", loaded => bell = loaded?.Place(Split(index)?.Parent?.Find("bell"))));
        }

        /// <summary>Builds what will lie in its place; the bell's moves show it.</summary>
        public Steps Create()
        {
            // The substitute loads meanwhile into the same slot. Its category is "item", so it has
            // no substitute of its own and the nesting ends there. Waiting for it below means that
            // Change finds it built.
            var later = after == null ? null : controller.Run(after.Create());
            yield return Wait.For(controller.loadAssetAsync<Template>($"itemR{Rare}_{Size}", loaded => itemR_x_x_ren = loaded?.Place(slot)));
            if (itemR_x_x_ren is { } prize)
            {
                // The icon is read when the button is pressed, so it may still be loading here.
                controller.Let(prize.GetOrAdd<Button>(), SEType.s_select01, () => controller.smallWindowItemInfo = OpenInfo());
                yield return Wait.For(controller.loadAssetAsync<Template>(IconAddress, loaded => icon = loaded));
                if (item.category == "char") yield return Wait.For(controller.loadAssetAsync<Template>("Gatya_Girl_" + item.some_id, girl => girl?.Place(prize)));
                if (icon?.Place(prize) is { } shown) yield return Wait.For(Finish(prize, shown));
                if (IsNewGirl)
                {
                    Stage.Place(SmallBells.Glow(), slot).SetAsFirstSibling();
                    yield return Wait.For(CutIn.LoadAhead(controller, item.some_id, Rare));
                }
            }
            if (later != null) yield return later;
        }

        /// <summary>
        /// An effect with the id 0120034 has '0' at index 3 and gives Motion_0034; another
        /// character there gives Skill_eff_. Shorter ids are used whole.
        /// </summary>
        string IconAddress => "GatyaIcon/GatyaIcon_" + item.category switch
        {
            "item" => IsTitle ? "shogo" : item.item_data?.item_id ?? item.some_id,
            "effect" when item.some_id.Length >= 7 => (item.some_id[3] == '0' ? "Motion_" : "Skill_eff_") + item.some_id[3..7],
            _ => item.some_id,
        };

        /// <summary>Puts the icon in its place and writes on it.</summary>
        Steps Finish(SceneObject prize, SceneObject shown)
        {
            SceneObject place = prize.Find("item")!, newPlace = prize.Find("New")!, mark = shown.Find("main_iconDecoration_new")!;
            place.ActiveSelf = newPlace.ActiveSelf = false;
            bool isThing = item is { category: "item", item_data: not null };
            var number = shown.Find<Label>("numTMP")!;
            number.Text = $"+{(isThing ? item.item_data!.quantity : item.quantity):N0}";
            // A prize without item_data is marked as new, a thing only if is_new says so. A girl
            // with a substitute gets no mark.
            mark.ActiveSelf = item.item_data == null || isThing && item.item_data.is_new == true;
            if (item.category == "char")
            {
                // She is seen larger on the ground of the prize.
                shown.Find("item")!.ActiveSelf = number.Object.ActiveSelf = false;
                mark.Rect.Place = newPlace.Rect.Place;
                yield break;
            }
            shown.Rect.Place = place.Rect.Place;
            number.Style = Number;
            number.Rect.Place = Place.Bottom(50, -42, -16);
            // The icon has just taken the item's place, so the mark moves up to the prize, to
            // which newPlace belongs.
            mark.SetParent(prize);
            mark.Rect.Place = newPlace.Rect.Place;
            // An effect's id begins with the three characters of its girl, whose face is added; a
            // shorter id gets none.
            if (item.category != "effect" || item.some_id.Length < 3) yield break;
            string girl = item.some_id[..3];
            var face = shown.Find<Picture>("main_icon_chara")!;
            yield return Wait.For(controller.loadAssetAsync<Sprite>($"Chara_{girl}/Chara_{girl}_icon[Chara_{girl}_icon_outLine]", loaded => face.Sprite = loaded));
            face.Object.ActiveSelf = true;
        }
    }
}
