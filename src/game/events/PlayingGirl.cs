using System.Globalization;

namespace Zuvanta.Events;

/// <summary>The plate of the girl who will play: her face, name and level, and the badge of whoever supports her.</summary>
public sealed class PlayingGirl : Component
{
    public void Show(string outfit)
    {
        string id = GameKoikoi2.GetCharaID(outfit);
        var (girl, user) = (CharacterTable.Shared.FindCharacter(id), Client.userDataFromServer!.user_data);
        Object.Find<Picture>("CharacterArea")!.Address = CharacterTable.Shared.FindVariation(outfit)?.IconAddress;
        Object.Find<Label>("charaTMP/text")!.Text = girl?.Sign ?? "";
        Object.Find<Label>("nameTMP")!.Text = girl?.Name ?? "";
        Object.Find<Label>("levelTMP")!.Text = (user.chara_lv.FirstOrDefault(known => known.char_id == id)?.level ?? 1).ToString(CultureInfo.InvariantCulture);
        var badge = Object.Find<Picture>("icon")!;
        var support = user.support.GetValueOrDefault(id);
        badge.Object.ActiveSelf = support is { flag: true };
        if (support is { flag: true }) badge.Address = $"Chara_{id}/Chara_{id}_icon_subscription[Chara_{id}_icon_subscription_{support.grade - 1}]";
    }
}
