/*
 * Lets the player enter a birthday, or shows the one already registered. Build connects the fields
 * and buttons; each change runs ValidateInput, which lets the register button work only while Read
 * finds a real day. Pressing it runs ConfirmInput, which asks once more, posts the day, writes it
 * into the client's user data and closes the window. The sendingData flag keeps a second run from
 * starting meanwhile.
 */
using System.Globalization;

namespace Zuvanta.Shell;

/// <summary>Takes the player's birthday, once, so that the girls know of it.</summary>
public sealed class BirthdayPanelController() : SmallWindow("Menu/birthday")
{
    /// <summary>Noted when the window has been seen, which takes its marks away.</summary>
    const string Key = "birthday";

    /// <summary>A year in which every birthday exists.</summary>
    const int LeapYear = 2000;

    const int Digits = 2;

    TextField monthInput = null!, dayInput = null!;
    Button registerButton = null!;
    bool sendingData;

    /// <summary>
    /// Needs the user data to be loaded. Birthday is a reference type, so ConfirmInput's assignment
    /// through this property changes the client's own data.
    /// </summary>
    static Birthday Birth => Client.userDataFromServer!.user_data.birth;

    /// <summary>The day that has been typed; none if there is no such day.</summary>
    public static (int Month, int Day)? Read(string month, string day) =>
        int.TryParse(month, NumberStyles.None, CultureInfo.InvariantCulture, out int m) && int.TryParse(day, NumberStyles.None, CultureInfo.InvariantCulture, out int d)
        && m is >= 1 and <= 12 && d >= 1 && d <= DateTime.DaysInMonth(LeapYear, m) ? (m, d) : null;

    protected override Button Build(SceneObject window)
    {
        // TryAdd succeeds only the first time, so saving and refreshing the menu's buttons happen
        // once and not at each opening.
        if (SettingsSaveDataManager.LoadLocalSaveData().viewedPanels.TryAdd(Key, 1))
        {
            SettingsSaveDataManager.SaveLocalSaveData();
            SceneMenuButtonsController.instance?.UpdateBottomActionButtons();
        }
        // Both fields are made before registerButton is set. ValidateInput checks that button for
        // null, so a change reported earlier cannot reach a field that doesn't exist yet.
        monthInput = Input("month", 1, 12);
        dayInput = Input("day", 1, 31);
        registerButton = window.Find<Button>("initialPanel/registerButton")!;
        registerButton.Bound = _ => Run(ConfirmInput());
        // Gives the button its first state without waiting for a change; empty fields give no day,
        // so it starts disabled.
        ValidateInput();
        Show();
        return window.Find<Button>("button_close")!;

        TextField Input(string name, int first, int last)
        {
            var part = window.Find("initialPanel/" + name)!;
            var field = part.FindDeep("input")!.Get<TextField>()!;
            field.Edit.Limit = Digits;
            field.Changed += _ => ValidateInput();
            part.Find<Button>("up")!.Bound = _ => Move(field, 1, first, last);
            part.Find<Button>("down")!.Bound = _ => Move(field, -1, first, last);
            return field;
        }
    }

    static void Move(TextField field, int way, int first, int last)
    {
        PlayMoveSE();
        // Steps past either end wrap round: for months, 12 and up gives 1, and 1 and down gives
        // 12. An empty field becomes the first number with either button. Days go to 31 in any
        // month, so February 31 can be reached here and is refused by Read.
        int number = int.TryParse(field.Text, NumberStyles.None, CultureInfo.InvariantCulture, out int typed) ? typed + way : first;
        field.Text = (number > last ? first : number < first ? last : number).ToString();
    }

    void ValidateInput()
    {
        // Read takes plain digits without signs or spaces, and checks the month before
        // DaysInMonth, which throws for a month like 13. February 29 passes, as the year used is a
        // leap year; February 30 gives null.
        if (registerButton != null) registerButton.Interactable = Read(monthInput.Text, dayInput.Text) != null;
    }

    /// <summary>Shows the day once there is one, and asks for it until then.</summary>
    void Show()
    {
        var window = content!.Find("window")!;
        bool isKnown = Birth.month != Birthday.Unknown;
        window.Find("initialPanel")!.ActiveSelf = !isKnown;
        window.Find("completedPanel")!.ActiveSelf = isKnown;
        window.Find<Label>("completedPanel/date")!.Text = TextOf(Birth.month, Birth.day);
    }

    Steps ConfirmInput()
    {
        // The day is read again here, and this copy is what gets asked about, sent and stored,
        // even if the fields change meanwhile.
        if (m_mode != MODE_MAIN || sendingData || Read(monthInput.Text, dayInput.Text) is not { } birthday) yield break;
        // Set before the first wait and cleared in finally, which also runs on yield break, so
        // after a refusal or a failed request the player can try again.
        sendingData = true;
        try
        {
            PlayConfirmSE();
            var answer = MsgBox3.Ask("誕生日", $"{TextOf(birthday.Month, birthday.Day)}で登録しますか？\nあとから変えることはできません。", "やめる", "登録する");
            yield return answer;
            // Choice 1 is the second button, the one that registers; any other answer ends here
            // with nothing sent.
            if (answer.Choice != 1) yield break;
            var request = Client.Ask<BirthdayResponseFormat>(status => Client.PostBirthday(birthday.Month, birthday.Day, status));
            yield return Wait.For(ConnectEffect.During(request));
            // Without a finished request the stored birthday stays as it was and the window stays
            // open.
            if (!request.finished) yield break;
            (Birth.month, Birth.day) = birthday;
            stop();
        }
        finally
        {
            sendingData = false;
        }
    }

    static string TextOf(int month, int day) => $"{month}月{day}日";
}
