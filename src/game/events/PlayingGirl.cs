namespace Zuvanta.Events;

/// <summary>The plate of the girl who will play: her face, name and level, and where there is a place for it the badge of who supports her.</summary>
public sealed class PlayingGirl : Component
{
    public void Show(string outfit)
    {
        string id = GameKoikoi2.GetCharaID(outfit);
        var (girl, user) = (CharacterTable.Shared.FindCharacter(id), Client.userDataFromServer!.user_data);
        Object.Find<Picture>("CharacterArea/face")!.Address = CharacterTable.Shared.FindVariation(outfit)?.FaceAddress;
        Object.Find<Label>("sign/text")!.Text = girl?.Sign ?? "";
        Object.Find<Label>("nameTMP")!.Text = girl?.Name ?? "";
        Object.Find<Label>("levelTMP")!.Text = (user.chara_lv.FirstOrDefault(known => known.char_id == id)?.level ?? 1).ToString();
        if (Object.Find<Picture>("badge") is not { } badge) return;
        var support = user.support.GetValueOrDefault(id);
        badge.Object.ActiveSelf = support is { flag: true };
        if (support is { flag: true }) badge.Address = Character.BadgeOf(id, support.grade);
    }
}
