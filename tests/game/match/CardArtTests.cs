using Zuvanta.Match;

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
        CardObj open = Add(47), closed = Add(0, isOpen: false);
        var art = Load();
        Assert.True(art.IsLoaded);
        for (int card = 0; card < CardManager.CARD_BACK_NO; card++) Assert.NotNull(art.GetCardSprite(card, 1));
        Assert.Equal("62000120", art.GetCardSprite(47, 0)!.Name);
        Assert.Equal("62000013", art.GetCardSprite(0, 0)!.Name);
        Assert.Equal(art.GetCardSprite(47, 0), open.GetFaceImageObj().Get<Picture>()!.Sprite);
        Assert.Equal(art.GetCardBackSpriteWithTeban(0), closed.GetFaceImageObj().Get<Picture>()!.Sprite);
        Assert.NotNull(open.GetFaceImageObj().Find<Picture>(CardFace.GUIDE_IMAGE_OBJ_NAME)!.Sprite);
        Assert.Null(art.GetCardSprite(48, 0));
        Assert.Null(art.GetCardSprite(-1, 0));
    }
}
