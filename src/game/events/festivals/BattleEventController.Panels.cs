/*
 * Fills a freshly loaded layout with the festival's data and keeps its counts and prices current.
 * FillMainPanel wires the buttons and sets battlesLeftTMP, FillMedals sets medalAreaValueTMP, and
 * FillLevels makes the levelArea; the updateView methods write to these, so they come last. For a
 * raid FillLevels has to run even before FillMainPanel, which looks at the chosen opponent to
 * decide whether a match can start. ShowGirl and ShowOwnGirl return loading steps for the caller
 * to run.
 */
using EventItem = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.EventItem;

namespace Zuvanta.Events;

// The parts that all festivals have: the girl who plays, what else there is to do, and the way to the table.
public sealed partial class BattleEventController
{
    /// <summary>How many matches cost nothing, or what one costs.</summary>
    void updateView1(EventItem.EventModeData data)
    {
        // FillMainPanel leaves no label when the count of matches is negative, and then there is
        // nothing to write.
        if (battlesLeftTMP == null) return;
        // Both kinds of gems share sprite 1 and anything else gets sprite 0; only paid gems have
        // the word in front.
        string price = $"{(data.cost_type == Price.PaidGems ? "有償" : "")}<size=120%><sprite index={(data.cost_type is Price.Gems or Price.PaidGems ? 1 : 0)}></size> {data.cost_value:N0}個";
        battlesLeftTMP.Text = data.remain_battle_count <= 0 ? price : $"あと {data.remain_battle_count}回";
    }

    void updateView2(EventItem.EventMode2Data data)
    {
        if (battlesLeftTMP is { } left)
        {
            // The parent is the plate on the start button. This overrules what FillMainPanel set:
            // the plate goes away for an opponent without a daily limit.
            left.Object.Parent!.ActiveSelf = levelArea?.selected is { panel.daily_battle_limit: true };
            updateView1(data);
        }
        levelArea?.updateView();
        // Another opponent makes another factor.
        Event_Panel!.Find<Label>("main_panel/Event_Button_Bonus/value")!.Text = BonusTable.Of(item!, user_data.profile.main_character, LevelArea.index).Sum;
    }

    /// <summary>
    /// Needs FillMedals to have run, which finds the medal label. The plate shows only at exactly
    /// zero matches left, so it carries the price alone: with 2 left it is hidden, although
    /// updateView1 has just written the count.
    /// </summary>
    void updateView3(EventItem.EventMode1Data data)
    {
        medalAreaValueTMP!.Text = $"{data.event_ticket_num:N0}";
        updateView1(data);
        if (battlesLeftTMP is { } left) left.Object.Parent!.ActiveSelf = data.remain_battle_count == 0;
    }

    void FillMainPanel(EventItem festival, EventItem.EventModeData data)
    {
        var panel = Event_Panel!.Find("main_panel")!;
        var navigator = SceneMenuButtonsController.instance;
        Let("main_button_help", null, () => Client.OpenHelp(festival.help_id));
        Let("Event_Button_Story", SEType.s_select01, () =>
        {
            StoryMenuController.backToPanel = "event";
            StoryMenuController.info.group_id = StoryMenuController.Info.getGroupID(data.jump_story);
            navigator?.ChangePanelToStoryWithCategory("Event");
        });
        // A null story hides the button as an empty one does.
        panel.Find("Event_Button_Story")!.ActiveSelf = data.jump_story is { Length: > 0 };
        panel.Find("Event_Button_Story/action")!.ActiveSelf = StoryMenuController.Viewed.isHomeNew();
        Let("Event_Button_Mission", SEType.s_select01, () =>
        {
            MissionController.backToPanel = "event";
            navigator?.ChangePanelToMissionWithCategory("Event");
        });
        panel.Find("Event_Button_Mission/action")!.ActiveSelf = user_data.mission_item_cnt > 0;
        Let("Event_Button_Gacha", SEType.s_select01, () =>
        {
            GachaController.isBackToEvent = true;
            navigator?.ChangePanelToGachaWithGroup(data.jump_gacha);
        });
        Let("Event_Button_Shop", SEType.s_select01, () => ShopController.OpenFrom("event", "Event"));
        Let("Event_Button_Ranking", SEType.s_select01, () => navigator?.ChangePanelToRankingWithType(data.jump_ranking));
        Let("Event_Button_Bonus", SEType.s_select01, () => Run(ContestPieces.MakeWay(charaArea!, EventWindowBonus.start(festival))));
        Let("main_button_changeSetting", SEType.s_select01, () => navigator?.ChangePanel("sorrin"));
        Let("main_button_setCard", SEType.s_select01, () => Run(Client.ConnectFudaeDataAsync()));
        Let("main_button_setStamp", null, static () => Client.OpenStamps());
        // An enabled button does not settle the matter: goToBattleAsync checks period and
        // eligibility at the press, and asks before anything is paid.
        Let("Event_Button_Start", festival.IsRaid ? SEType.s_ok01 : SEType.s_select01, () => Run(goToBattleAsync(festival, data)));
        LetClose(panel.Find<Button>("main_button_return")!);

        // With no matches left, a price of 0 still lets the player in and a negative one locks the
        // button; a negative count passes whatever the price. A raid also needs a chosen opponent,
        // because Match reads the request from it.
        panel.Find<Button>("Event_Button_Start")!.Interactable = (data.remain_battle_count != 0 || data.cost_value >= 0) && (!festival.IsRaid || levelArea?.selected != null);
        var left = panel.Find("Event_Button_Start/battlesLeftBase")!;
        left.ActiveSelf = data.remain_battle_count >= 0;
        battlesLeftTMP = left.ActiveSelf ? left.Find<Label>("battlesLeftTMP") : null;
        panel.Find<Label>("Event_Button_Bonus/value")!.Text = BonusTable.Of(festival, user_data.profile.main_character, LevelArea.index).Sum;
        FillPlate(panel.Find("main_playersSorrin")!, festival);
        FillFlag(festival);

        // Skips a button that the layout lacks, so layouts may leave some out. The call needs
        // "this." because this local function hides the screen's own Let.
        void Let(string name, SEType? sound, Action act)
        {
            if (panel.Find<Button>(name) is { } button) this.Let(button, sound, act);
        }
    }

    /// <summary>The girl who plays, and how much more she brings.</summary>
    static void FillPlate(SceneObject plate, EventItem festival)
    {
        string outfit = user_data.profile.main_character;
        plate.Get<PlayingGirl>()!.Show(outfit);
        // Not every layout has to have the mark; without it only the girl is shown.
        if (plate.Find("bonusIconArea/icon") is not { } mark) return;
        float factor = BonusTable.MarkOf(festival, outfit);
        // A factor of exactly 1 brings nothing more, so the mark is hidden.
        mark.ActiveSelf = factor > 1;
        mark.Find<Label>("label")!.Text = BonusTable.Factor(factor);
    }

    void FillFlag(EventItem festival)
    {
        var flag = mainArea.FindDeep("flag")!;
        // Runs as a routine of its own, so the screen does not wait for the picture and the word
        // may appear later than the rest.
        Run(loadWebTextureAsync(festival.imgUrl, loaded => flag.Find<Picture>("word")!.Sprite = loaded, useCache: true));
        flag.Find("tab_end")!.ActiveSelf = festival is { disp_period: true, end: > 0 };
        // Written even while the tab is hidden. Each space becomes a line break, so that the parts
        // of the text stand below one another.
        flag.Find<Label>("tab_end")!.Text = OutGameAPIDataManager.LimitText(festival.end).Replace(' ', '\n');
    }

    /// <summary>The player's medals, and the girls who bring more of them.</summary>
    void FillMedals(EventItem.EventMode1Data data, int medals)
    {
        var area = Side_Panel!.Find("mainArea")!;
        medalAreaValueTMP = area.Find<Label>("medalArea/valueTMP")!;
        medalAreaValueTMP.Text = $"{medals:N0}";
        area.Find<Label>("medalArea/ruleTMP")!.Text = item!.rule_text;
        if (area.Find("Side_Balloon") is { } balloon)
        {
            balloon.ActiveSelf = data.serifu_text.Length > 0;
            balloon.Find<Label>("comment")!.Text = data.serifu_text;
        }
        ShowBonusGirl(area.Find("bonusArea1")!, data.bonus_main_variation, data.bonus_main_variation_value);
        // Without text_flag an empty list is passed, which makes ShowBonusGirl hide the second
        // area.
        ShowBonusGirl(area.Find("bonusArea2")!, data.text_flag ? data.bonus_sub_variation : [], data.bonus_sub_variation_value);
    }

    /// <summary>All outfits of a girl bring the same, so that one of them is enough to show.</summary>
    static void ShowBonusGirl(SceneObject area, string[] outfits, float factor)
    {
        area.ActiveSelf = outfits.Length > 0;
        if (outfits.Length == 0) return;
        area.Find<Picture>("chara1")!.Address = CharacterTable.Shared.FindVariation(outfits[0])?.IconAddress;
        area.Find<Label>("label")!.Text = BonusTable.Factor(factor);
    }

    void FillLevels(EventItem.EventMode2Data data)
    {
        var area = Event_Panel!.Find("main_panel/levelArea")!;
        levelArea = new() { leftArea = area.FindDeep("leftArea")!, costArea = area.FindDeep("costArea")! };
        // Buttons are named from 1 and levels count from 0; the loop ends at the first missing
        // name. With four buttons and three opponents the fourth is hidden, while opponents beyond
        // the last button are left out.
        for (int level = 0; area.Find($"levelButton_{level + 1}") is { } place; level++)
        {
            place.ActiveSelf = level < data.battle_select_panel.Length;
            if (!place.ActiveSelf) continue;
            var panel = data.battle_select_panel[level];
            place.Find<Label>("name")!.Text = panel.name;
            place.Find<Label>("value")!.Text = BonusTable.Factor(panel.damage_value);
            var choice = new LevelArea.Item(place.Get<Button>()!, panel);
            levelArea.items.Add(choice);
            // The choice is declared inside the loop, so each handler keeps its own. The view is
            // updated after the selection because it reads the new opponent's limit and factor.
            Let(choice.btn, SEType.s_select01, () =>
            {
                levelArea.select(choice);
                updateView2(data);
            });
        }
        // Brings back the remembered choice. A number past the end falls to the last opponent and
        // is saved as such: 3 with two opponents becomes 1. With no opponents nothing is selected.
        levelArea.select(LevelArea.index);
    }

    /// <summary>
    /// The old figure is forgotten before loading, so a failed load leaves none. The pose is only
    /// noted here; Open plays it once the layout is visible.
    /// </summary>
    Steps ShowGirl(string? outfit, string animation)
    {
        (charaSkill, pose) = (null, animation);
        outfit ??= Nobody;
        return loadAssetAsync<Template>($"Chara_{outfit}/Skill_{outfit}_01", template => charaSkill = template?.Place(charaArea));
    }

    /// <summary>The player's own girl stands on the roofs before the great one.</summary>
    Steps ShowOwnGirl()
    {
        // She stands beside charaArea, not in it, and is not kept in charaSkill, so the pose that
        // Open plays does not reach her.
        string outfit = user_data.profile.main_character;
        var place = charaArea!.Parent!.Find("ownGirl")!;
        yield return Wait.For(loadAssetAsync<Template>($"Chara_{outfit}/Character_view_{outfit}", template => template?.Place(place)));
    }

    static void Write(SceneObject panel, string label, int number, string unit = "") =>
        panel.Find<Label>(label)!.Text = $"{number:N0}{unit}";
}
