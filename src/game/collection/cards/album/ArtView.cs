namespace Zuvanta.Collection;

/// <summary>The large view of one piece of art: the card, its name and verse, and how far it has risen.</summary>
public sealed class ArtView : Component
{
    const string level_temp = "<size=71%>レベル</size>{0}<size=71%> /{1}</size>", exp_temp = "{0:#,0} / {1:#,0}";

    FudaData art = new();
    int[] table = [];

    public void Show(FudaData newArt, int[] expTable)
    {
        (art, table) = (newArt, expTable);
        AlbumCard.ShowArt(Object.Find("Object_Fuda")!, art.fuda_id, art.level);
        Object.Find<Label>("Text_Name/text")!.Text = Kit.Upright(art.name);
        Object.Find<Label>("Text_Information")!.Text = art.description;
        ShowMonth(FudaeSettingManager.FudaeMonthCheck(art.fuda_id));
        ShowLevel();
    }

    /// <summary>Level and shine after they have changed.</summary>
    public void Refresh(FudaData newArt)
    {
        art = newArt;
        AlbumCard.Shine(Object.Find("Object_Fuda")!, art.level);
        ShowLevel();
    }

    /// <summary>Level and experience as they will be when what is being given has been taken.</summary>
    /// <param name="within">Experience within that level.</param>
    public void Preview(int level, int within)
    {
        ShowNumbers(level, within);
        var (fill, gain) = (Object.Find<Picture>("levelArea/main_expBar/fill")!, Object.Find<Picture>("levelArea/main_expBar/gain")!);
        gain.Fill = fill.Fill;
        fill.Fill = level == art.level ? ShareOf(art.level, ArtExperience.Within(table, art.exp, art.cap_level)) : 0;
    }

    void ShowLevel()
    {
        ShowNumbers(art.level, ArtExperience.Within(table, art.exp, art.cap_level));
        Object.Find<Picture>("levelArea/main_expBar/gain")!.Fill = 0;
    }

    void ShowNumbers(int level, int within)
    {
        Object.Find<Label>("levelArea/levelTMP")!.Text = string.Format(level_temp, level, art.cap_level);
        Object.Find<Label>("levelArea/expTMP")!.Text = string.Format(exp_temp, within, ArtExperience.Span(table, level, art.cap_level));
        Object.Find<Picture>("levelArea/main_expBar/fill")!.Fill = ShareOf(level, within);
    }

    float ShareOf(int level, int within)
    {
        if (level >= art.cap_level) return 1;
        float share = within / (float)ArtExperience.Span(table, level, art.cap_level);
        return share < 1 ? share : 0;
    }

    /// <summary>Backs belong to no month.</summary>
    void ShowMonth(int month)
    {
        if (Object.Find<Picture>("month") is not { } label) return;
        label.Enabled = month > 0;
        if (month <= 0) return;
        label.Address = $"Game/game_oyagime_monthLabel_{month:D2}";
        // Other art for the card lies on a shelf in the month's own colour.
        if (Object.Parent?.Find<Picture>("shelf") is { } shelf) shelf.Address = $"ui/month-shelf-{month:D2}";
    }
}
