/*
 * Checks that an address loads a template that can be placed: a jointed figure for the large
 * views, a single picture for icons and faces.
 */
namespace Zuvanta.Tests;

public sealed class CharacterTemplatesTests
{
    [Theory]
    [InlineData("Chara_10030011/Skill_10030011_01", 1000, 1600)]
    [InlineData("Chara_10040013/Character_upperBody_10040013", 1000, 1080)]
    [InlineData("Chara_10210012/Character_view_10210012", 1000, 1600)]
    public void A_variation_is_shown_by_its_jointed_figure(string address, float width, float height)
    {
        var driver = new Driver();
        var shown = Catalogue.LoadNow<Template>(address).Result!.Place();
        Assert.Equal(new(width, height), shown.Rect.Size);
        var player = shown.Get<FigureView>()!.Player!;
        var entry = player.SetAnimation(0, "Smile1/Left", false);
        driver.Wait(0.5f);
        // The movement lasts longer than half a second and no longer than a whole one.
        Assert.False(entry.IsCompleted);
        driver.Wait(0.5f);
        Assert.True(entry.IsCompleted);
    }

    [Fact]
    public void An_icon_is_a_picture_and_an_unknown_variation_a_failed_load()
    {
        // Made only for what its constructor does before the loads; nothing here calls it.
        _ = new Driver();
        var icon = Catalogue.LoadNow<Template>("Chara_10120012/main_character_icon_10120012").Result!.Place();
        Assert.NotNull(icon.Get<Picture>()!.Sprite);
        Assert.NotNull(Catalogue.LoadNow<Template>("Chara_10210012/Character_face_10210012").Result!.Place().Get<Picture>()!.Sprite);
        Assert.NotNull(Catalogue.LoadNow<Sprite>("Chara_10040012/Chara_10040012_GatyaIcon.png").Result);
        // An address that nothing belongs to ends in a status and not in an exception.
        Assert.Equal(LoadStatus.Failed, Catalogue.LoadNow<Template>("Chara_????????/main_character_icon_????????").Status);
    }
}
