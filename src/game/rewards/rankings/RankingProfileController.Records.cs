using System.Numerics;

namespace Zuvanta.Rewards;

// What the player has reached, on pages in a ring. They are turned by arrows or a flick, and dots tell which one is shown.
public sealed partial class RankingProfileController
{
    public sealed class RecordArea
    {
        const float Gap = 100;

        readonly List<SceneObject> pages = [];

        public required SceneObject area { get; init; }

        /// <summary>Where a page lies while another one is shown.</summary>
        public Vector2 getPagePos(int page, int index) => new((area.Rect.Width + Gap) * (index - page), 0);

        internal void Fill(UserProfileDataFormat profile)
        {
            pages.Clear();
            area.DestroyChildren();
            foreach (var page in RankedRecords.Build(profile)) pages.Add(Stage.Place(page, area));
        }

        internal void setPage(int page)
        {
            foreach (var (index, item) in pages.Index()) item.Rect.Position = getPagePos(page, index + CarouselArea.page_min);
        }

        /// <summary>Moves from a page to one beside it. Beyond the last and before the first the ring goes on.</summary>
        internal Steps changePageAsync(RankingProfileController screen, int from, int page)
        {
            screen.setMode(MODE_MOVE);
            int wrapped = page < CarouselArea.page_min ? pages.Count - 1 : page > CarouselArea.page_max ? 0 : -1;
            // The page from the other end comes in from where it is expected.
            if (wrapped >= 0) pages[wrapped].Rect.Position = getPagePos(from, page);
            var moves = pages
                .Select((item, index) => screen.Run(moveAnimAsync(item, null, getPagePos(page, index == wrapped ? page : index + CarouselArea.page_min), FADE_SECONDS))).ToArray();
            foreach (var move in moves) yield return move;
            setPage(CarouselArea.Wrap(page));
            screen.setMode(MODE_MAIN);
        }
    }

    public sealed class CarouselArea
    {
        /// <summary>The numbers of the pages.</summary>
        public const int page_min = 2, page_max = 6;

        RankingProfileController screen = null!;

        public required Button main_button_triangleB_toLeft { get; init; }

        public required Button main_button_triangleB_toRight { get; init; }

        /// <summary>A dot for each page, with its mark "now".</summary>
        public required SceneObject[] circleGroup { get; init; }

        public int page { get; private set; }

        internal static int Wrap(int page) => page < page_min ? page_max : page > page_max ? page_min : page;

        internal void Bind(RankingProfileController screen)
        {
            this.screen = screen;
            main_button_triangleB_toLeft.Bound = _ => Turn(-1);
            main_button_triangleB_toRight.Bound = _ => Turn(1);
            screen.profile_recordcard_area.area.Add(new FlickHandler(Turn, screen));
        }

        /// <summary>Shows a page at once.</summary>
        internal void setPage(int page)
        {
            screen.profile_recordcard_area.setPage(page);
            Mark(page);
        }

        internal void changePage(int page)
        {
            screen.Run(screen.profile_recordcard_area.changePageAsync(screen, this.page, page));
            Mark(Wrap(page));
        }

        void Turn(int direction) => screen.WhenOpen(SEType.s_select01, () => changePage(page + direction));

        void Mark(int page)
        {
            this.page = page;
            foreach (var (index, dot) in circleGroup.Index()) dot.Find("now")!.ActiveSelf = index + page_min == page;
        }
    }
}
