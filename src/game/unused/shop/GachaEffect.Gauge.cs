namespace Zuvanta.Shop;

// The rope goes on filling when it is full.
public partial class GachaEffect
{
    /// <summary>Tells a player whose rope is full that the next ten prayers would be lost on it.</summary>
    public static Steps showMsgForGaugeFull()
    {
        var answer = MsgBox3.Ask("徳ゲージが最大です", "徳ゲージが最大のため、\nこのまま10回拝んでも貯まりません。", "閉じる");
        yield return answer;
    }
}
