/*
 * Checks which picture each card shows, per seat, once the card pictures are loaded. Load runs the
 * manager's set-up to its end before it asks for the instance and loads the images, and the tests
 * then compare the sprites the manager hands out with those on card objects. The second test
 * writes to the shared network settings and game state, so it puts them back in a finally block.
 */
namespace Zuvanta.Tests.Match;

public sealed class CardArtTests : CardTable
{
    CardManager Load()
    {
        Finish(CardManager.InitCourutine());
        Finish(CardManager.GetInstance()!.LoadCardImageCoroutine());
        return CardManager.GetInstance()!;
    }

    [Fact]
    public void Cards_get_their_pictures_also_when_they_were_there_first()
    {
        // Both cards exist before Load, so the loading itself has to reach cards already on the
        // scene. One is open and one closed, to cover face and back.
        CardObj open = Add(47), closed = Add(0, isOpen: false);
        var art = Load();
        Assert.True(art.IsLoaded);
        for (int card = 0; card < CardManager.CARD_BACK_NO; card++) Assert.NotNull(art.GetCardSprite(card, 1));
        Assert.Equal("62000120", art.GetCardSprite(47, 0)!.Name);
        Assert.Equal("62000013", art.GetCardSprite(0, 0)!.Name);
        Assert.Equal(art.GetCardSprite(47, 0), open.GetFaceImageObj().Get<Picture>()!.Sprite);
        Assert.Equal(art.GetCardBackSpriteWithTeban(0), closed.GetFaceImageObj().Get<Picture>()!.Sprite);
        Assert.NotNull(open.GetFaceImageObj().Find<Picture>(CardFace.GUIDE_IMAGE_OBJ_NAME)!.Sprite);
        // Numbers just outside 0 to 47 give null instead of throwing.
        Assert.Null(art.GetCardSprite(48, 0));
        Assert.Null(art.GetCardSprite(-1, 0));
    }

    [Fact]
    public void Both_players_see_the_art_that_each_has_chosen_and_the_usual_one_for_what_isnt_installed()
    {
        GlobalStates.gameStates.gameMode = GameStates2.GameMode.Training;
        // Levels belong to the pictures at the same index: 1 gives card 0 rarity 0, 25 gives card
        // 1 rarity 1, and 100 gives the other seat's card 0 rarity 4.
        GlobalStates.networkDataSetting.setting = new()
        {
            [""] = new() { fuda = ["62001013", "62009012"], fuda_lv = [1, 25] },
            [GameKoikoi2.ComputerID] = new() { fuda = ["62004013"], fuda_lv = [100] },
        };
        GlobalStates.networkDataSetting.IsRead = true;
        try
        {
            var art = Load();
            Assert.Equal(("62001013", "62004013"), (art.GetCardSprite(0, 0)!.Name, art.GetCardSprite(0, 1)!.Name));
            // 62009012 was chosen for card 1 but isn't installed, so both seats get the usual
            // picture. The rarity still follows the chosen level, as the next check shows.
            Assert.Equal(("62000012", "62000012"), (art.GetCardSprite(1, 0)!.Name, art.GetCardSprite(1, 1)!.Name));
            Assert.Equal([0, 1, 0], Enumerable.Range(0, 3).Select(static card => CardManager.GetCardRarity(card, 0)));
            Assert.Equal(4, CardManager.GetCardRarity(0, 1));
            var shining = Add(1);
            driver.Wait(0.1f);
            Assert.Equal("ui/shine-1", shining.GetFaceImageObj().Find<Picture>("shine")!.Address);
        }
        finally
        {
            GlobalStates.networkDataSetting.Clear();
            GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);
        }
    }
}
