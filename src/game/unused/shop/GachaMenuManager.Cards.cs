/*
 * Shows drawn cards and introduces girls over them. OpenCardsPanel turns on the parent of one or
 * ten cards, and OnFrame then counts the time they have been active: briefly for each of the ten,
 * to start its cut-in, and longer for the whole set, to stop the animators and let SelectCard
 * work. DisableButton takes cards away and, after the last one, sets gachaFinished, which EndCutIn
 * reads to decide whether to open playAgainPanel.
 */
namespace Zuvanta.Shop;

// The cards of the earlier menu, which are tapped away one by one. The best of ten are introduced as they appear.
public sealed partial class GachaMenuManager
{
    const float CutInSeconds = 5, maxGachaCutInStartTimer = 0.05f, maxGachaDelayTimer = 0.75f;

    /// <summary>
    /// How long each of the ten cards has been active. A value at the limit also marks the card as
    /// dealt with, so it isn't introduced twice.
    /// </summary>
    readonly float[] tenGachaCutInStartTimers = new float[10];
    float gachaDelayTimer;
    bool gachaFinished;

    public required SceneObject oneGachaItemParent { get; init; }
    public required SceneObject tenGachaItemsParent { get; init; }
    public required SceneObject oneGachaItem { get; init; }
    public required SceneObject[] tenGachaItems { get; init; }
    public required Template CutIn { get; init; }
    public required Template CutInParticleEffect { get; init; }
    public required Template CutInCharacter { get; init; }

    /// <summary>The cards have been seen long enough to be tapped.</summary>
    public bool gachaSelectable { get; private set; }

    protected override void OnFrame()
    {
        // Of the ten, the last card counts, so the delay begins only when it has appeared.
        if (oneGachaItem.IsActive || tenGachaItems[^1].IsActive) gachaDelayTimer += Stage.Delta;
        if (gachaDelayTimer >= maxGachaDelayTimer && !gachaSelectable) SetSelectable(true);
        for (int i = 0; i < tenGachaItems.Length; i++)
        {
            if (!tenGachaItems[i].IsActive || tenGachaCutInStartTimers[i] >= maxGachaCutInStartTimer) continue;
            tenGachaCutInStartTimers[i] += Stage.Delta;
            // True only in the frame that crosses the limit: with frames of 0.02 s the timer goes
            // 0.02, 0.04, 0.06, and the third one gets here. The prize is known by the name of the
            // card's first child.
            if (tenGachaCutInStartTimers[i] >= maxGachaCutInStartTimer && tenGachaItems[i].Children is [{ Name: var prize }, ..] && (prize.Contains("R5") || prize.Contains("R4")))
                ShowCutInObject(tenGachaItems[i], tenGachaItemsParent.Get<Animator>(), 0);
        }
    }

    public void OpenCardsPanel()
    {
        gachaFinished = false;
        // Timers left at the limit would keep the next ten cards from being introduced.
        Array.Clear(tenGachaCutInStartTimers);
        if (selectedCardTotal == 10) OpenTenCardPanel();
        else if (selectedCardTotal == 1) OpenOneCardPanel();
    }

    public void OpenOneCardPanel() => Show(true, oneGachaItemParent);

    public void OpenTenCardPanel() => Show(true, tenGachaItemsParent);

    public void ClosePanel() => Show(false, null);

    public void SelectCard(SceneObject card)
    {
        // No animator is passed, as SetSelectable has already stopped those of both parents.
        if (gachaSelectable) ShowCutInObject(card, null, 0);
    }

    /// <summary>Introduces a card's girl, while its animator runs at another speed.</summary>
    public void ShowCutInObject(SceneObject card, Animator? anim, float animSpeed)
    {
        // The speed holds until EndCutIn sets it back to 1; with 0 the other cards wait while a
        // girl is introduced.
        if (anim != null) anim.Speed = animSpeed;
        var cutin = CutIn.Place(Object);
        CutInParticleEffect.Place(cutin.Find("BGEffect"));
        if (CutInCharacter.Place(cutin.Find("Chara")).GetInChildren<FigureView>()?.Player is { } girl)
        {
            girl.SetAnimation(0, "Normal/Upper", false);
            girl.TimeScale = 0.1f;
        }
        Run(EndCutIn(cutin, anim));
    }

    /// <summary>Takes a card away. The last one closes the cards.</summary>
    public void DisableButton(SceneObject button)
    {
        if (button == oneGachaItem) oneGachaItemParent.ActiveSelf = false;
        else
        {
            button.ActiveSelf = false;
            if (tenGachaItems.Any(static item => item.ActiveSelf)) return;
            // The cards are turned on again under their parent before it is hidden, or the next
            // ten would open with none in sight.
            foreach (var item in tenGachaItems) item.ActiveSelf = true;
            tenGachaItemsParent.ActiveSelf = false;
        }
        // Without this, OnFrame would find the delay already over and make the cards selectable
        // again in the next frame.
        gachaDelayTimer = 0;
        SetSelectable(false);
        gachaFinished = true;
    }

    Steps EndCutIn(SceneObject cutin, Animator? anim)
    {
        yield return Wait.Seconds(CutInSeconds);
        // Read after the wait, so a last card taken away during these seconds still counts.
        if (gachaFinished) playAgainPanel.ActiveSelf = true;
        if (anim != null) anim.Speed = 1;
        cutin.Destroy();
    }

    /// <summary>Cards that can be tapped keep still.</summary>
    void SetSelectable(bool value)
    {
        gachaSelectable = value;
        foreach (var parent in (SceneObject[])[oneGachaItemParent, tenGachaItemsParent])
            if (parent.Get<Animator>() is { } moves) moves.Enabled = !value;
    }

    void Show(bool isOpen, SceneObject? panel)
    {
        Object.ActiveSelf = isOpen;
        oneGachaItemParent.ActiveSelf = panel == oneGachaItemParent;
        tenGachaItemsParent.ActiveSelf = panel == tenGachaItemsParent;
    }
}
