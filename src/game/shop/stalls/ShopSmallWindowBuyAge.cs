/*
 * Collects a year and month of birth as text and ends with isOK once the player has confirmed
 * them. One class serves both steps: Accept in the first window opens a second with isConfirm set,
 * which shows the same values and finishes directly. Only if that one ends with isOK does the
 * first finish too; otherwise it stays open with what was typed.
 */
using System.Globalization;

namespace Zuvanta.Shop;

/// <summary>Asks for the year and month of birth, and once more whether they are right.</summary>
public sealed class ShopSmallWindowBuyAge : SmallWindow
{
    bool isConfirm;
    string? year, month;
    Button main_button_done = null!;

    /// <summary>The player has accepted what was typed.</summary>
    public bool isOK { get; private set; }

    /// <summary>
    /// Throws while the text is null or no number, so read it, like Month, only after isOK.
    /// </summary>
    public int Year => int.Parse(year!, CultureInfo.InvariantCulture);

    public int Month => int.Parse(month!, CultureInfo.InvariantCulture);

    protected override SEType CloseSound => SEType.s_cancel;

    protected override string Address => "Main/Shop/shop_small_window_" + (isConfirm ? "buy_age_confirm" : "buy_age");

    /// <param name="isConfirm">Only shows what has been typed.</param>
    public static ShopSmallWindowBuyAge start(bool isConfirm, string? year, string? month, SceneObject? parent)
    {
        var window = start<ShopSmallWindowBuyAge>(parent);
        (window.isConfirm, window.year, window.month) = (isConfirm, year, month);
        return window;
    }

    /// <summary>
    /// Judges by this machine's date. Only digits are taken: "05" counts as 5, while "-5", " 5" and
    /// null fail before BuyerAge is asked.
    /// </summary>
    public static bool checkDate(string? year, string? month) => checkDate(year, month, DateTime.Today);

    /// <summary>Whether somebody can have been born then.</summary>
    public static bool checkDate(string? year, string? month, DateTime today) =>
        int.TryParse(year, NumberStyles.None, CultureInfo.InvariantCulture, out int y) && int.TryParse(month, NumberStyles.None, CultureInfo.InvariantCulture, out int m)
        && BuyerAge.IsPossible(y, m, today);

    protected override Button Build(SceneObject window)
    {
        main_button_done = window.Find<Button>("main_button_done")!;
        main_button_done.Bound = _ => Accept();
        foreach (string group in (string[])["year_group", "month_group"])
        {
            var part = window.Find("age_group/" + group)!;
            string? typed = group == "year_group" ? year : month;
            if (part.GetInChildren<TextField>() is { } field)
            {
                field.Text = typed ?? "";
                field.Changed += text =>
                {
                    if (group == "year_group") year = text;
                    else month = text;
                    main_button_done.Interactable = checkDate(year, month);
                };
            }
            else part.GetInChildren<Label>()!.Text = typed ?? "";
        }
        // Sets the first state, before anything is typed: an empty form starts disabled, a
        // confirmation of valid values enabled.
        main_button_done.Interactable = checkDate(year, month);
        return window.Find<Button>("main_button_cancel")!;
    }

    void Accept()
    {
        if (m_mode != MODE_MAIN) return;
        CommonSE.PlaySE(SEType.s_ok01);
        if (isConfirm) Finish();
        else Run(Confirm());
    }

    Steps Confirm()
    {
        var question = start(true, year, month, Object.Parent);
        yield return question;
        if (question.isOK) Finish();
    }

    void Finish()
    {
        // Set before stop, so that whoever waits for the window finds the answer when it ends.
        isOK = true;
        stop();
    }
}
