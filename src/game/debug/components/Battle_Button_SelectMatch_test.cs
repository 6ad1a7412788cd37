namespace Zuvanta.Debug;

/// <summary>Changes the buttons of a battle menu between matches of three rounds and of six.</summary>
public sealed class Battle_Button_SelectMatch_test : Component
{
    SceneObject myMatch3 = null!, myMatch6 = null!;

    public required SceneObject targetMatch3, targetMatch6, friendMatch3, friendMatch6;

    public void changeMatch()
    {
        bool wasThree = myMatch3.ActiveSelf;
        myMatch3.ActiveSelf = targetMatch3.ActiveSelf = friendMatch3.ActiveSelf = !wasThree;
        myMatch6.ActiveSelf = targetMatch6.ActiveSelf = friendMatch6.ActiveSelf = wasThree;
    }

    protected override void OnWake() => (myMatch3, myMatch6) = (Object.Find("Match03")!, Object.Find("Match06")!);
}
