/*
 * Builds the window for reporting a player: a line of text that starts empty, one button for each
 * entry of ReportView.Reasons, named after it, and a button to close.
 */
namespace Zuvanta.Results;

/// <summary>A window with a button for each reason to report somebody.</summary>
static class ReportTemplate
{
    /// <summary>
    /// Button i starts at 240 + 138 × i, so the third is at 516; more reasons move down towards the
    /// close button.
    /// </summary>
    const float Top = 240, Step = 138;

    public static SceneObject Build() => new("small_window_report")
    {
        Place = Place.Fill(),
        Components = { new Animator(WindowMoves.Window) },
        Children =
        {
            Kit.Window("相手を報告する", Place.Centre(900, 1000),
                Kit.Text("text", "", Lettering.SmallMessage with { Tags = false }, Place.Box(56, 154, 788, 70)),
                new SceneObject("reasons")
                {
                    Place = Place.Fill(),
                    Children =
                    {
                        ReportView.Reasons.Select(static (reason, i) => Kit.IndigoButton(reason.Name, reason.Text, Place.Box(130, Top + Step * i, 640, Kit.ButtonHeight))),
                    },
                },
                Kit.SecondaryButton("main_button_close", "閉じる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 104))),
        },
    };
}
