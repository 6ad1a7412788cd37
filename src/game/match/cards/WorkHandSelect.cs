/*
 * Switches the hand choice on and off but offers no card: Begin does nothing, so the mode stays at
 * Start and IsBusy holds until SetActive(false), while Switch still starts and stops the exchange
 * in network games.
 */
using System.Numerics;

namespace Zuvanta.Match;

/// <summary>Lets the player choose a card of the own hand.</summary>
public sealed class WorkHandSelect : WorkSelect
{
    protected override int Count => 0;

    public static WorkHandSelect? GetInstance() => Stage.Find<WorkHandSelect>();

    public void SetActive(bool sw, int firstCardID)
    {
        if (sw) FirstCardID = firstCardID;
        Switch(sw);
    }

    public void Unselect(bool isAnime) => selectIndex = -1;

    public override int ContainsCard(Vector2 position) => -1;

    public override void EnterSelect() { }

    public override void OnTimeout() { }

    protected override void Begin() { }

    protected override void Raise(int index, bool isAnime) { }
}
