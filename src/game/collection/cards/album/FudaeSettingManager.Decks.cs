/*
 * Changes the present deck, or fills it with a whole series, and brings the page in line with the
 * result. Each choice is sent through Connect, and its reply goes to TakeDeck, which updates the
 * deck number, the loaded album data and the user's data. TakeDeck has to run before the
 * redrawing, because Deck looks up its cards by fudaeDeckState. The windows for both choices are
 * filled by the callbacks given to Open.
 */
namespace Zuvanta.Collection;

// The three decks, and whole series of art that fill one at once.
public sealed partial class FudaeSettingManager
{
    const string Main = "window/main_window_mainArea_withTitle/";

    /// <summary>What the present deck consists of.</summary>
    List<FudaeData> Deck => [.. getFudaeDataResponse!.deck[(int)fudaeDeckState - 1].select_id];

    /// <summary>Changes to another deck.</summary>
    public void OnClickDeck(int number)
    {
        // The name changes before the server has answered; ConnectSelectFudaeDeckAsync can put the
        // old one back, since fudaeDeckState changes only in TakeDeck.
        SetDeckName(number);
        Run(ConnectSelectFudaeDeckAsync(number));
    }

    public void OnClickDeckSetWindowCansel() => fudae_deck_set_window.Close();

    public void SetDeckName(int number)
    {
        foreach (var face in fudae_deck_button.Children)
            face.Children[0].Get<Label>()!.Text = $"札絵セット{(number == -1 ? 1 : number)}";
    }

    Steps LoadFudaeDeckSetWindow() => fudae_deck_set_window.Open(window =>
    {
        for (int number = 1; number <= getFudaeDataResponse!.deck.Length; number++)
        {
            // The loop has a single number for all its rounds, so a tap handler using it would see
            // its final value, 4 with three decks. The copy keeps each row's own.
            int chosen = number;
            var row = window.Find($"{Main}FudaeSetting_Button_FudaeSet_0{number}")!;
            row.Get<DeckRow>()!.Show(getFudaeDataResponse.deck[number - 1].select_id, number == (int)fudaeDeckState);
            LetTap(row, () => OnClickDeck(chosen), SEType.s_select02);
        }
    });

    Steps ConnectSelectFudaeDeckAsync(int number) => Connect<PostSelectFudaeDeckResponce>(
        status => Client.PostSelectFudaeDeck(number, status),
        static reply => reply.err,
        _ =>
        {
            // The reply's content isn't used here: the cards come from the album data already
            // loaded.
            TakeDeck(new() { deck_no = number, select_id = getFudaeDataResponse!.deck[number - 1].select_id });
            OnClickDeckSetWindowCansel();
            // LoadFudaeDeckAsync only switches cards on, so the old deck's cards have to be hidden
            // first.
            NotActiveFudaeDeck();
            LoadFudaeDeckAsync();
            ReLoadFudaeBackList();
            if (fudaeViewState == FudaeViewState.FudaeBack) scrollToSelectedItem();
        },
        () => SetDeckName((int)fudaeDeckState));

    Steps ConnectBulkDataFudaeDeckAsync() => Connect<GetBulkFudaeDeckDataResponse>(
        Client.GetBulkFudaeDeckData,
        static reply => reply.err,
        reply => Run(LoadBulkFudaeDeckWindow(reply)));

    Steps LoadBulkFudaeDeckWindow(GetBulkFudaeDeckDataResponse reply) => bulk_fudae_deck_window.Open(window =>
    {
        const float row = 200, surroundings = 346, most = 1160;
        var area = window.Find(Main.TrimEnd('/'))!;
        // Room for at least two rows, then growth up to the limit: one series gives 346 + 400 =
        // 746, four give 1146, and five are held at 1160.
        area.Parent!.Rect.Height = Math.Min(surroundings + row * Math.Max(reply.fuda_group.Length, 2), most);
        Run(ListSeries(area.Find("scrollArea/Viewport/Content")!, reply.fuda_group));
    });

    Steps ListSeries(SceneObject list, FudaGroup[] groups)
    {
        var template = Catalogue.Load<Template>("FudaeSetting_Button_SetType");
        try
        {
            yield return Wait.For(template);
            foreach (var group in groups)
            {
                // Checked for each series, because the window may have been closed while the
                // previous figure was loading. Leaving here still passes through the finally
                // block, which releases the template.
                if (template.Result is not { } loaded || !list.Exists()) yield break;
                var row = loaded.Place(list);
                row.Find<Label>("nameArea/playernameTMP")!.Text = group.description;
                row.Get<SeriesRow>()!.Show(group.fuda_group_id);
                LetTap(row, () => Run(ConnectBulkSettingFudaeDeckAsync(group.fuda_group_id)), SEType.s_select02);
                var girl = Catalogue.Load<Template>($"Chara_{group.variation_id}/Character_upperBody_{group.variation_id}");
                yield return Wait.For(girl);
                if (row.Exists()) girl.Result?.Place(row.Find("RectMask/charaArea/charaAdjust")!);
                girl.Release();
            }
        }
        finally
        {
            template.Release();
        }
    }

    Steps ConnectBulkSettingFudaeDeckAsync(int group) => Connect<PostSettingFudaeDeckResponce>(
        status => Client.PostBulkSelectFudaeDeck((int)fudaeDeckState, group, status),
        ErrorOf,
        reply =>
        {
            TakeDeck(reply.last_deck);
            LoadFudaeDeckAsync();
            bulk_fudae_deck_window.Close();
        });

    /// <summary>Without a deck there is nothing to go on with.</summary>
    static int ErrorOf(PostSettingFudaeDeckResponce reply) => reply is { err: 0, last_deck.deck_no: 0 } ? UnreadableCode : reply.err;

    /// <summary>A deck as the server has it now; it is the present one, also for the next match.</summary>
    void TakeDeck(FudaeDeck deck)
    {
        fudaeDeckState = (FudaeDeckState)deck.deck_no;
        getFudaeDataResponse!.deck[deck.deck_no - 1].select_id = Copy(deck.select_id);
        Client.userDataFromServer!.user_data.fuda_deck = new() { deck_no = deck.deck_no, select_id = Copy(deck.select_id) };
    }

    /// <summary>
    /// New entries keep the album's deck and the user's data apart: Rise changes an entry's level
    /// in place, which would otherwise show in both.
    /// </summary>
    static FudaeData[] Copy(FudaeData[] entries) => [.. entries.Select(static entry => new FudaeData { fuda_id = entry.fuda_id, level = entry.level })];
}
