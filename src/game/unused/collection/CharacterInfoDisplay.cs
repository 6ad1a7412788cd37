/*
 * Shows a character's stars and texts, and plays a meter animation that can be asked for several
 * times in a row. On start, Load waits for the character data of the API client and passes it to
 * UpdateData. Apart from that, each QueueMeterAnimation starts a routine of its own; these
 * routines share meterQueue and the two counters, which let them play one after another in the
 * order of their calls.
 */
namespace Zuvanta.Collection;

/// <summary>An earlier block about the main character, with a meter whose animations wait for one another.</summary>
public sealed class CharacterInfoDisplay : Component
{
    const float MasterPatience = 5, FillSeconds = 0.5f, EffectSeconds = 2;

    readonly List<int> meterQueue = [];
    /// <summary>
    /// The ID only rises and marks a place in the queue; the count covers the routines that are
    /// waiting or playing, and falls again.
    /// </summary>
    int meterAnimationID, meterAnimationCount;

    public required SceneObject[] starImgs { get; init; }

    public required Label charNameObj { get; init; }

    public required Label charEditionObj { get; init; }

    public required Label charTamsuObj { get; init; }

    public required Label charLevelValObj { get; init; }

    public required Picture expMeter { get; init; }

    public required SceneObject expMeterAnimation { get; init; }

    public OutGameAPIDataManager.CharacterJSONFormatChild? characterData { get; private set; }

    public void UpdateData(int starTotal, string charName, string charEdition, string charTamsu, int charLevel, int charLevelVal)
    {
        // With a total of 3, the stars at 0, 1 and 2 are shown and the rest hidden.
        for (int i = 0; i < starImgs.Length; i++) starImgs[i].ActiveSelf = i < starTotal;
        charNameObj.Text = charName;
        charEditionObj.Text = charEdition;
        charTamsuObj.Text = charTamsu;
        charLevelValObj.Text = charLevelVal.ToString();
    }

    /// <summary>Has no effect.</summary>
    public void UpdateDisplay() { }

    /// <summary>Lets the meter shine; whoever comes while it does so waits, and sees it fill first.</summary>
    public void QueueMeterAnimation() => Run(MeterAnimation());

    protected override void OnStart() => Run(Load());

    Steps Load()
    {
        yield return Patience.Until(static () => OutGameAPIDataManager.instance?.characterData is { character.Length: > 0 }, MasterPatience);
        // The wait also ends when its time is up, so the data is checked again before it is used.
        if (OutGameAPIDataManager.instance is not { characterData.character.Length: > 0 } client)
        {
            DebugLogger.LogWarning("API読み込みエラー");
            yield break;
        }
        characterData = client.GetCurrentCharacterProfileData();
        if (characterData is { } girl) UpdateData(1, girl.name_kana, "test", "tamsu", girl.char_level, girl.char_exp);
    }

    Steps MeterAnimation()
    {
        int id = meterAnimationID++;
        // Read before the increase, so only a routine that finds no other under way skips the
        // fill. Of three quick calls the first just shines, and the other two fill the meter
        // first.
        bool fills = meterAnimationCount++ > 0;
        meterQueue.Add(id);
        // The head of the queue is the routine that may play; the others look again in each frame.
        while (meterQueue[0] != id)
        {
            DebugLogger.Log($"Waiting for {id}");
            yield return Wait.Frame;
        }
        for (float time = 0; fills && time < FillSeconds;)
        {
            yield return Wait.Frame;
            time += Stage.Delta;
            // The cap keeps a long last frame from filling beyond 1.
            expMeter.Fill = Math.Min(1, time / FillSeconds);
        }
        expMeterAnimation.ActiveSelf = true;
        yield return Wait.Seconds(EffectSeconds);
        expMeterAnimation.ActiveSelf = false;
        expMeter.Fill = 0;
        // Removing the head lets the next routine go on, so this comes after the effect is hidden
        // and the meter emptied.
        meterQueue.RemoveAt(0);
        meterAnimationCount--;
    }
}
