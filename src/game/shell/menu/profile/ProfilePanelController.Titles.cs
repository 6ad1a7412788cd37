/*
 * Lets the player choose the two halves of her title and sends them together. Opening the editor
 * fetches both lists and the present choice; titles, chosen and halves share one index, 0 for the
 * first half and 1 for the second, and selectedTitleRow says which is being listed. Taps change
 * only chosen, and the profile data follows once the server has accepted the pair.
 */
using TitleData = Zuvanta.Api.OutGameAPIDataManager.GetTitleResponseFormat.TitleData;

namespace Zuvanta.Shell;

// The title is made of two halves; without one of them there is none.
public sealed partial class ProfilePanelController
{
    /// <summary>
    /// The id that stands for no title. Found in either half, it empties both when the choice is
    /// confirmed.
    /// </summary>
    const string NoTitle = "0";
    const int MostWithHint = 6;

    readonly TitleData[][] titles = [[], []];
    readonly TitleData[] chosen = [new(), new()];

    SceneObject shogoEditPanel = null!, shogoSelectionsListParent = null!;
    Button[] halves = [];

    /// <summary>Which half is being chosen, from 0.</summary>
    int selectedTitleRow;

    /// <summary>Fetches what there is to choose from, and opens the editor on the first half.</summary>
    public void ActivateShogoEditPanel()
    {
        if (m_mode != MODE_MAIN || shogoEditPanel.ActiveSelf) return;
        PlayConfirmSE();
        Run(PrepareShogoEditPanel());
    }

    /// <param name="half">From 0.</param>
    public void SwapShogoEditPanel(int half)
    {
        // Tapping the half already shown would only rebuild the same list.
        if (half == selectedTitleRow) return;
        PlayMoveSE();
        selectedTitleRow = half;
        UpdateShogoSelections();
    }

    void BindTitles(SceneObject window)
    {
        shogoEditPanel = window.Find("page/ShogoEditPanel")!;
        shogoSelectionsListParent = shogoEditPanel.GetInChildren<ScrollView>()!.Content;
        halves = [shogoEditPanel.Find<Button>("Shogo1Button")!, shogoEditPanel.Find<Button>("Shogo2Button")!];
        foreach (var (half, button) in halves.Index()) button.Bound = _ => SwapShogoEditPanel(half);
        window.Find<Button>("plate/OpenShogoEditButton")!.Bound = _ => ActivateShogoEditPanel();
        shogoEditPanel.Find<Button>("confirm")!.Bound = _ =>
        {
            PlayConfirmSE();
            Run(ConfirmShogoSelection());
        };
    }

    Steps PrepareShogoEditPanel()
    {
        var request = Client.Ask<GetTitleResponseFormat>(Client.GetUserTitle);
        yield return Wait.For(ConnectEffect.During(request));
        // Without a reply the editor stays closed and the earlier lists stay as they were.
        if (request.returnData is not { } reply) yield break;
        (titles[0], titles[1]) = (reply.title_1, reply.title_2);
        (chosen[0], chosen[1]) = (reply.now_title_1, reply.now_title_2);
        // A half with no id yet takes the first title of its list, or NoTitle if that list is
        // empty, so that ShowChoice and the confirmation have an id to work with.
        for (int half = 0; half < chosen.Length; half++)
            if (chosen[half].title_id.Length == 0) chosen[half] = titles[half].FirstOrDefault() ?? new() { title_id = NoTitle };
        // Has to be set before the list is built, which reads it.
        selectedTitleRow = 0;
        ShowOnPage(shogoEditPanel);
        UpdateShogoSelections();
    }

    /// <summary>Lists the titles of the half that is being chosen. What hasn't been seen before is marked once.</summary>
    void UpdateShogoSelections()
    {
        var seen = SettingsSaveDataManager.LoadLocalSaveData().viewedTitles;
        bool hasNew = false;
        shogoSelectionsListParent.DestroyChildren();
        // Where the words fill the page there is no place for it, and no need.
        shogoEditPanel.Find("hint")!.ActiveSelf = titles[selectedTitleRow].Length <= MostWithHint;
        // Slips are told apart by id, so an id that comes twice gets one slip.
        foreach (var title in titles[selectedTitleRow].DistinctBy(static title => title.title_id))
        {
            // TryAdd is true only for an id not yet in the saved set, which is what makes the mark
            // appear once. NoTitle is recorded as well but gets no mark.
            bool isNew = seen.TryAdd(title.title_id, 1);
            hasNew |= isNew;
            var slip = Stage.Place(ProfileEditors.Slip(title.title, isNew && title.title_id != NoTitle), shogoSelectionsListParent);
            slip.Name = "title@" + title.title_id;
            slip.Get<Button>()!.Bound = _ => SelectShogo(title);
        }
        // One save after the loop covers all the ids added in it.
        if (hasNew) SettingsSaveDataManager.SaveLocalSaveData();
        ShowChoice();
    }

    void SelectShogo(TitleData title)
    {
        PlayMoveSE();
        chosen[selectedTitleRow] = title;
        ShowChoice();
    }

    void ShowChoice()
    {
        foreach (var slip in shogoSelectionsListParent.Children)
            slip.Find("Selected")!.ActiveSelf = slip.Name.EndsWith("@" + chosen[selectedTitleRow].title_id, StringComparison.Ordinal);
        foreach (var (half, button) in halves.Index())
        {
            button.Object.Find("frame_select")!.ActiveSelf = half == selectedTitleRow;
            var text = button.Object.Find<Label>("main_text_TMP")!;
            text.Text = chosen[half].title;
            text.Color = half == selectedTitleRow ? Palette.White : Palette.Ink;
        }
        // The second half can be opened only while the first holds a real title.
        halves[1].Interactable = chosen[0].title_id != NoTitle;
    }

    Steps ConfirmShogoSelection()
    {
        // With "0" and "12" chosen, "0" is sent for both and the texts are empty, so the profile
        // shows its word for no title.
        bool isNone = chosen.Any(static half => half.title_id == NoTitle);
        var (first, second) = isNone ? (NoTitle, NoTitle) : (chosen[0].title_id, chosen[1].title_id);
        var (firstText, secondText) = isNone ? ("", "") : (chosen[0].title, chosen[1].title);
        var request = Client.Ask<ChangeTitlePostFormat>(status => Client.ChangeUserTitlePost(first, second, status));
        yield return Wait.For(ConnectEffect.During(request));
        // On a refusal the old title stays in the data and on the plate; the records come back
        // either way.
        if (request.returnData is { err: 0 })
        {
            CreditsDisplayManager.instance?.SetTitle(firstText, secondText);
            Data.title_name = firstText + secondText;
            SetProfileShogoDisplayText(Data.title_name);
        }
        ShowOnPage(recordGroup);
    }
}
