namespace Zuvanta.Events;

/// <summary>The plate of the girl who will play: her face, name, outfit and level, and where there is a place for it the badge of who supports her.</summary>
public sealed class PlayingGirl : Component
{
    public void Show(string outfit)
    {
        string id = GameKoikoi2.GetCharaID(outfit);
        var (girl, user) = (CharacterTable.Shared.FindCharacter(id), Client.userDataFromServer!.user_data);
        Object.Find<Picture>("CharacterArea/face")!.Address = CharacterTable.Shared.FindVariation(outfit)?.FaceAddress;
        Object.Find<Label>("sign/text")!.Text = girl?.Sign ?? "";
        Object.Find<Label>("nameTMP")!.Text = girl?.Name ?? "";
        string worn = user.variation.FirstOrDefault(owned => owned.variation_id == outfit)?.variation_name ?? "";
        Object.Find<Label>("variationTMP")!.Text = GachaEffect.CutIn.isVariationNameActive(worn) ? worn : "";
        Object.Find<Label>("levelTMP")!.Text = (user.chara_lv.FirstOrDefault(known => known.char_id == id)?.level ?? 1).ToString();
        if (Object.Find<Picture>("badge") is not { } badge) return;
        var support = user.support.GetValueOrDefault(id);
        badge.Object.ActiveSelf = support is { flag: true };
        if (support is { flag: true }) badge.Address = Character.BadgeOf(id, support.grade);
    }
}
