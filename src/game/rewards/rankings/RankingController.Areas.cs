/*
 * Shows the player's own place and keeps the paging buttons in step with the page. For her own
 * page the controller calls PlayerArea.create, works out ButtonArea.offset from the new
 * ranking_num and then calls update with total_ranking_cnt, so the order matters. Other pages
 * change only the offset and reuse the total from before.
 */
namespace Zuvanta.Rewards;

public sealed partial class RankingController
{
    /// <summary>Tells the player's own place, with the girl who plays for her.</summary>
    public sealed class PlayerArea
    {
        const int Medals = 10;

        public required SceneObject area { get; init; }

        /// <summary>Where her girl stands.</summary>
        public required SceneObject charaAdjust { get; init; }

        public int total_ranking_cnt { get; private set; }

        /// <summary>From 1; 0 for who isn't in it.</summary>
        public int ranking_num { get; private set; }

        public long score { get; private set; }

        /// <summary>
        /// Places come counted from 0 and are kept from 1: 0 becomes 1, and a missing one becomes
        /// −1 + 1 = 0, which is shown as a dash.
        /// </summary>
        internal void create(RankingController screen, RankingChildFormat own)
        {
            (total_ranking_cnt, ranking_num, score) = (own.total_ranking_cnt ?? 0, (own.ranking_num ?? -1) + 1, own.score ?? 0);
            // Places 1 to 10 have a picture instead of the number.
            bool hasMedal = ranking_num is >= 1 and <= Medals;
            area.Find("rankIcon")!.ActiveSelf = hasMedal;
            if (hasMedal) area.Find<Picture>("rankIcon")!.Address = RankingRow.IconOf(ranking_num);
            area.Find("rankTMP")!.ActiveSelf = !hasMedal;
            area.Find<Label>("rankTMP")!.Text = ranking_num <= 0 ? "-" : $"{ranking_num:N0}<size=36%> 位</size>";
            area.Find<Label>("rank_outofTMP")!.Text = $"{total_ranking_cnt:N0}人中";
            area.Find<Label>("scoreTMP")!.Text = score.ToString("N0");
            area.Find<Picture>("coins_label")!.Address = RankingRow.LabelOf(own.icon);
            string outfit = Client.GetFullMainCharacterID();
            RankingRow.ShowBadge(area.Find("icon")!, Client.GetMainCharacterID(), own.badge_info);
            screen.buttonArea.ranking_button_myRank.Object.Find<Picture>("icon")!.Address = CharacterTable.Shared.FindVariation(outfit)?.IconAddress;
            // The object's name remembers which outfit stands there, so repeated calls don't load
            // the same girl again.
            if (charaAdjust.Name == outfit) return;
            screen.showTemplate(charaAdjust, $"Chara_{outfit}/Character_view_{outfit}", girl =>
            {
                // Set only once the girl has come; until then a further create asks for her again.
                charaAdjust.Name = outfit;
                girl.Get<FigureView>()?.Player?.SetAnimation(0, "Idle/Smile1", loop: true);
            });
        }
    }

    /// <summary>Turns the pages.</summary>
    public sealed class ButtonArea
    {
        public required Button ranking_button_top20 { get; init; }

        public required Button ranking_button_myRank { get; init; }

        public required Button ranking_button_before { get; init; }

        public required Button ranking_button_next { get; init; }

        /// <summary>The first place of the page, from 0.</summary>
        public int offset { get; internal set; }

        /// <summary>
        /// The offset must be set before. With 20 to a page and 45 players, offset 0 allows only
        /// next, 20 allows both, and 40 only before, as 60 isn't below 45.
        /// </summary>
        internal void update(int total)
        {
            ranking_button_before.Interactable = offset > 0;
            ranking_button_next.Interactable = offset + ITEM_CNT < total;
        }
    }
}
