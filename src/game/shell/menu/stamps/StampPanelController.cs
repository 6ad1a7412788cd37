namespace Zuvanta.Shell;

/// <summary>Lets the player choose, for each girl, the four stamps that are at hand when she plays.</summary>
public sealed class StampPanelController() : SmallWindow("Menu/stamp")
{
    /// <summary>Stamps in a row of the list.</summary>
    public const int Columns = 4;

    /// <summary>How much is left of the frame around a stamp that lies in another place than the present one.</summary>
    const float FrameElsewhere = 0.35f;

    readonly string[] loadedStamps = ["", "", "", ""];
    string[] stamps = [];

    /// <summary>Whose stamps are chosen; empty while the player chooses the girl.</summary>
    string currentlySelectedChar = "";

    /// <summary>The place that the next stamp goes to, from 0.</summary>
    int currentStamp;

    /// <summary>There is only this one girl to choose for.</summary>
    bool isDirect;

    SceneObject paper = null!, charaSelect = null!, setting = null!;
    SceneObject[] slots = [];
    RowList list = null!;
    Label titleText = null!;

    /// <summary>Opens the window at one girl's stamps.</summary>
    /// <param name="char_id">None for the main girl.</param>
    public static StampPanelController DirectlyPrepareStampPanel(string? char_id = null)
    {
        var window = start<StampPanelController>();
        (window.isDirect, window.currentlySelectedChar) = (true, char_id ?? Client.GetMainCharacterID());
        return window;
    }

    protected override Button Build(SceneObject window)
    {
        (charaSelect, setting) = (window.Find("charaSelect")!, window.Find("setting")!);
        titleText = window.Find<Label>("text_title")!;
        list = setting.GetInChildren<RowList>()!;
        slots = [.. Enumerable.Range(1, loadedStamps.Length).Select(number => setting.Find("stampSlot" + number)!)];
        foreach (var (place, slot) in slots.Index()) slot.Get<Button>()!.Bound = _ => SelectStampSlot(place);
        Let(setting.Find<Button>("confirm")!, SEType.s_ok01, () => Run(ConfirmStamps()));
        if (Client.GetUnlockedCharacterIDs() is [var only]) (isDirect, currentlySelectedChar) = (true, only);
        paper = window;
        if (isDirect) Run(SelectChar(currentlySelectedChar));
        else LoadCharaIcons();
        return window.Find<Button>("button_close")!;
    }

    /// <summary>Fills a row of the list.</summary>
    public static void FillRow(SceneObject row, int index)
    {
        var panel = Stage.Find<StampPanelController>()!;
        foreach (var (place, tile) in row.Children.Index())
        {
            string stamp = panel.stamps.ElementAtOrDefault(index * Columns + place) ?? "";
            tile.ActiveSelf = stamp.Length > 0;
            tile.Find<StampView>("stampArea")!.Id = stamp;
            int slot = Array.IndexOf(panel.loadedStamps, stamp);
            bool isChosen = stamp.Length > 0 && slot >= 0;
            var frame = tile.Find("Selected")!;
            frame.ActiveSelf = isChosen;
            frame.GetOrAdd<Group>().Alpha = slot == panel.currentStamp ? 1 : FrameElsewhere;
            tile.Find("number")!.ActiveSelf = isChosen;
            if (isChosen) tile.Find<Label>("number/text")!.Text = StampWindows.Numbers[slot];
            var button = tile.Get<Button>()!;
            button.Bound = _ => panel.ChangeStamp(stamp);
        }
    }

    /// <summary>The main girl comes first.</summary>
    void LoadCharaIcons()
    {
        var icons = charaSelect.Find("charaSelectIconParent")!;
        string main = Client.GetMainCharacterID();
        paper.Rect.Height = StampWindows.HeightForGirls(Client.GetUnlockedCharacterIDs().Count);
        foreach (string girl in Client.GetUnlockedCharacterIDs().OrderBy(id => id != main).ThenBy(static id => id, StringComparer.Ordinal))
            if (CharacterTable.Shared.FindCharacter(girl) is { } character)
                Stage.Place(StampWindows.Girl(character), icons).Get<Button>()!.Bound = _ =>
                {
                    if (m_mode != MODE_MAIN || currentlySelectedChar.Length > 0) return;
                    PlayMoveSE();
                    Run(SelectChar(girl));
                };
    }

    /// <summary>Shows a girl's stamps. Without the server's answer nothing can be chosen, so that nothing gets lost.</summary>
    Steps SelectChar(string id)
    {
        currentlySelectedChar = id;
        currentStamp = 0;
        (charaSelect.ActiveSelf, setting.ActiveSelf) = (!isDirect, false);
        if (isDirect) paper.Rect.Height = StampWindows.HeightForRows(1);
        var request = new OutGameAPIRequestStatus<GetStampResponseFormat>();
        Client.GetStamps(request, id);
        yield return Wait.For(ConnectEffect.During(request));
        if (request.returnData is not { } reply)
        {
            if (isDirect) stop();
            else currentlySelectedChar = "";
            yield break;
        }
        Take(reply);
        // Her own come first.
        stamps = [.. reply.stamps.OrderBy(stamp => stamp.Substring(1, 3) != id)];
        paper.Rect.Height = StampWindows.HeightForRows((stamps.Length + Columns - 1) / Columns);
        titleText.Text = (CharacterTable.Shared.FindCharacter(id)?.Name ?? "") + "<space=0.12em>の<cspace=-0.12em>スタンプ</cspace><space=0.12em>設定";
        (charaSelect.ActiveSelf, setting.ActiveSelf) = (false, true);
        UpdateStampBorders();
    }

    void Take(GetStampResponseFormat reply)
    {
        string[] told = [reply.stamp1, reply.stamp2, reply.stamp3, reply.stamp4];
        for (int i = 0; i < told.Length; i++) loadedStamps[i] = told[i].Length > 2 ? told[i] : "";
    }

    void SelectStampSlot(int place)
    {
        PlayMoveSE();
        currentStamp = place;
        UpdateStampBorders();
    }

    /// <summary>Puts a stamp into the present place. One that lies in another place changes with what is here.</summary>
    void ChangeStamp(string stamp)
    {
        if (m_mode != MODE_MAIN) return;
        PlayMoveSE();
        int other = Array.IndexOf(loadedStamps, stamp);
        if (other >= 0 && other != currentStamp && loadedStamps[currentStamp].Length > 0)
        {
            StampSwapWindow.start(loadedStamps, currentStamp, other, UpdateStampBorders);
            return;
        }
        if (other >= 0) loadedStamps[other] = "";
        loadedStamps[currentStamp] = stamp;
        UpdateStampBorders();
    }

    void UpdateStampBorders()
    {
        foreach (var (place, slot) in slots.Index())
        {
            slot.Find("nowSlot_bg")!.ActiveSelf = place == currentStamp;
            slot.Find<StampView>("stampArea")!.Id = loadedStamps[place];
        }
        list.Count = (stamps.Length + Columns - 1) / Columns;
    }

    /// <summary>Stores the choice, and keeps what the server then says.</summary>
    Steps ConfirmStamps()
    {
        string girl = currentlySelectedChar;
        var change = new OutGameAPIRequestStatus<StampResponseFormat>();
        Client.PostStamps(loadedStamps[0], loadedStamps[1], loadedStamps[2], loadedStamps[3], change, girl);
        yield return Wait.For(ConnectEffect.During(change));
        var stored = new OutGameAPIRequestStatus<GetStampResponseFormat>();
        Client.GetStamps(stored, girl);
        yield return Wait.For(ConnectEffect.During(stored));
        if (stored.returnData is { } reply)
        {
            var saved = Client.userDataFromServer!.user_data.savedata;
            saved.stamps = reply.stamps;
            if (girl == Client.GetMainCharacterID()) (saved.stamp1, saved.stamp2, saved.stamp3, saved.stamp4) = (reply.stamp1, reply.stamp2, reply.stamp3, reply.stamp4);
        }
        if (change.finished) stop();
    }
}
