/*
 * Fills the names, points, gains and winner's icon of both players, and plays the gains being
 * added to the points. Callers pass values by teban, and GetSeat turns that into the index of the
 * arrays. SetPoint and SetPointPlus have to run before PointPlusAnimeCoroutine, which reads the
 * stored gains and counts them onto the points already set.
 */
namespace Zuvanta.Results;

/// <summary>In a competition the result of a round also shows both players' points and what the round has added. All is kept by seat.</summary>
public sealed class ResultViewCompetitionWinnerNameArea : Component
{
    public const float PLUS_SHOW_DURATION = 0.2f, POINT_PLUS_DURATION = 0.6f;

    public required SceneObject[] winIcon;
    public required Label[] textName;
    public required ValueText[] textPoint;

    /// <summary>Holders of the gains.</summary>
    public required SceneObject[] pointPlus;

    public required ValueText[] textPointPlus;

    public void Init()
    {
        // The coroutine only turns holders on, so a seat without a gain relies on this to stay
        // hidden.
        foreach (var plus in pointPlus) plus.ActiveSelf = false;
    }

    public void SetName(string name0, string name1)
    {
        Write(0, name0);
        Write(1, name1);

        void Write(int teban, string name)
        {
            var text = textName[GameKoikoi2.GetSeat(teban)];
            (text.Text, text.Style) = (name, ResultViewTemplate.StyleOf(name));
        }
    }

    /// <param name="teban">−1 for nobody.</param>
    public void SetWinner(int teban)
    {
        // With −1 no index matches, so the icons all go dark; with 1 only the one at GetSeat(1) is
        // lit.
        for (int i = 0; i < winIcon.Length; i++) winIcon[GameKoikoi2.GetSeat(i)].ActiveSelf = i == teban;
    }

    public void SetPoint(int point0, int point1) => Set(textPoint, point0, point1);

    public void SetPointPlus(int point0, int point1) => Set(textPointPlus, point0, point1);

    /// <summary>Shows the gains and counts them onto the points.</summary>
    public Steps PointPlusAnimeCoroutine()
    {
        var counts = new List<Routine>();
        for (int seat = 0; seat < textPointPlus.Length; seat++)
        {
            if (textPointPlus[seat].value == 0) continue;
            pointPlus[seat].ActiveSelf = true;
            // Run starts the count here, so two gains run side by side; waiting for them in turn
            // below ends with the later one, after 0.2 + 0.6 seconds.
            counts.Add(Run(AddCoroutine(seat)));
        }
        // Without a gain it ends before the counting sound is started.
        if (counts.Count == 0) yield break;
        using var sound = CommonSE.CountAloud();
        foreach (var count in counts) yield return count;
    }

    Steps AddCoroutine(int seat)
    {
        pointPlus[seat].GetOrAdd<Group>().FadeTo("alpha", 0, 1, PLUS_SHOW_DURATION);
        yield return Wait.Seconds(PLUS_SHOW_DURATION);
        yield return Wait.For(textPoint[seat].AddValueCoroutine(textPointPlus[seat].value, POINT_PLUS_DURATION, false));
    }

    static void Set(ValueText[] texts, int point0, int point1)
    {
        texts[GameKoikoi2.GetSeat(0)].SetValue(point0);
        texts[GameKoikoi2.GetSeat(1)].SetValue(point1);
    }
}
