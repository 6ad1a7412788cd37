using System.Numerics;

namespace Zuvanta.Match;

/// <summary>Lets the player choose which of two table cards to take.</summary>
public sealed class WorkBafudaSelect : WorkSelect
{
    public const int INPUT_ORDER = 10;

    /// <summary>Shown while the choice can be taken back; a touch on it does so.</summary>
    public required SceneObject cancelEventArea;

    protected override int Count => 0;

    public static WorkBafudaSelect? GetInstance() => Stage.Find<WorkBafudaSelect>();

    public void SetActive(bool sw, int firstCardID, bool cancelEnable)
    {
        if (sw) FirstCardID = firstCardID;
        Switch(sw);
    }

    public void Cancel() { }

    public void OnCancelAreaClicked() => Cancel();

    public override int ContainsCard(Vector2 position) => -1;

    public override void EnterSelect() { }

    public override void OnTimeout() { }

    protected override void Begin() { }

    protected override void Raise(int index, bool isAnime) { }
}
