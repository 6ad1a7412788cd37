namespace Zuvanta.Framework;

/// <summary>Tells the player once that pictures or sounds of this installation are damaged, and what helps.</summary>
sealed class DamageNotice : Component
{
    const string Text = "絵や音の一部が\n壊れています。\n";

    bool isMended;

    /// <param name="isMended">The next start makes them anew.</param>
    public static void Place(bool isMended) => Stage.Place(new("DamageNotice") { Components = { new DamageNotice { isMended = isMended } } }, Stage.Persistent);

    protected override void OnStart() => Run(Tell());

    Steps Tell()
    {
        Answer answer;
        do
        {
            yield return Wait.Until(static () => MsgBox3.IsInitFirst || MsgBox3.IsInit);
            answer = MsgBox3.Tell("データが壊れています", Text + (isMended ? "ゲームを始めなおすと\n作り直します。" : "ゲームを入れ直してください。"));
            yield return answer;
        }
        // The box may have gone with its scene.
        while (answer.Choice < 0);
        Object.Destroy();
    }
}
