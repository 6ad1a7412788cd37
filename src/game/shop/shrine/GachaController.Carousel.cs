namespace Zuvanta.Shop;

public sealed partial class GachaController
{
    /// <summary>Leads from page to page: by arrows, by a flick, and by the faces of those who can be wished for.</summary>
    public sealed class Carousel
    {
        readonly SceneObject gameObject, circle_group, wish_group;
        readonly PanelGroup panelGroup;
        readonly GachaController controller;
        readonly Button main_button_triangleB_toLeft, main_button_triangleB_toRight;

        /// <summary>What marks the pages, in their order: a dot, or the face of a girl.</summary>
        readonly List<SceneObject> marks = [];

        public int page { get; private set; }

        internal Carousel(SceneObject gameObject, PanelGroup panelGroup, GachaController controller)
        {
            (this.gameObject, this.panelGroup, this.controller) = (gameObject, panelGroup, controller);
            (circle_group, wish_group) = (gameObject.Find("circle_group")!, gameObject.Find("wish_group")!);
            main_button_triangleB_toLeft = BindArrow("main_button_triangleB_toLeft", -1);
            main_button_triangleB_toRight = BindArrow("main_button_triangleB_toRight", 1);
            gameObject.Parent!.Find("panel_space")!.Add(new FlickHandler(Turn, controller));
        }

        public void initData(int page) => this.page = Math.Max(page, 0);

        /// <summary>Turns to a page; the one before the first is the last.</summary>
        public void changePage(int page)
        {
            if (panelGroup.items.Count == 0) return;
            bool hadFaces = wish_group.ActiveSelf;
            var slide = controller.Run(panelGroup.changePage(page));
            initData((page + panelGroup.items.Count) % panelGroup.items.Count);
            Mark();
            if (wish_group.ActiveSelf && !hadFaces) controller.Run(ShowFacesAfter(slide));
        }

        /// <summary>Lets them come when their page stands, or they would hang over those that slide by.</summary>
        Steps ShowFacesAfter(Routine slide)
        {
            var faces = wish_group.GetOrAdd<Group>();
            faces.Alpha = 0;
            yield return slide;
            faces.FadeTo("fade", 0, 1, FADE_SECONDS / 2);
        }

        /// <summary>Begins on the first page of the present group.</summary>
        public Steps createAsync()
        {
            int count = panelGroup.items.Count;
            initData(Math.Clamp(panelGroup.getPageByID(), 0, Math.Max(count - 1, 0)));
            // The strip is laid out in the frame in which its pages are placed.
            yield return Wait.Frame;
            panelGroup.setPage(page);
            BuildMarks();
            Mark();
        }

        void BuildMarks()
        {
            marks.Clear();
            foreach (var old in circle_group.Children.Skip(1).ToArray()) old.Destroy();
            wish_group.DestroyChildren();
            circle_group.Children[0].ActiveSelf = false;
            foreach (var offer in panelGroup.items) marks.Add(offer.isGaugeGacya() ? BuildFace(offer) : Stage.Place(ShrinePage.Dot(), circle_group));
            if (!panelGroup.items.Exists(static offer => offer.isGaugeGacya())) return;
            foreach (var girl in Girls.Where(girl => !panelGroup.items.Exists(offer => offer.Wish?.Character == girl)))
                PlaceFace(girl, CharacterTable.Shared.Variations.First(outfit => outfit.Character == girl), isDone: true);
        }

        /// <summary>All girls keep their places, also those who have everything.</summary>
        static Character[] Girls => [.. CharacterTable.Shared.Characters.Where(static girl => girl.Sign.Length > 0)];

        SceneObject BuildFace(PanelGroup.Item offer)
        {
            // What comes when there are no outfits left needs no choice.
            if (offer.Wish is not { } wish) return new("wish") { Children = { new SceneObject("now") } };
            var face = PlaceFace(wish.Character, wish, isDone: false);
            face.Get<Button>()!.Bound = _ =>
            {
                int index = panelGroup.items.IndexOf(offer);
                if (index != page) Turn(index - page);
            };
            return face;
        }

        SceneObject PlaceFace(Character girl, Variation outfit, bool isDone) => Stage.Place(ShrinePage.Face(outfit, Array.IndexOf(Girls, girl), isDone), wish_group);

        /// <summary>Marks the present page, and lets whoever belongs to it come forward.</summary>
        void Mark()
        {
            var offer = panelGroup.items.ElementAtOrDefault(page);
            bool isWish = offer?.isGaugeGacya() == true;
            wish_group.ActiveSelf = isWish;
            circle_group.ActiveSelf = main_button_triangleB_toLeft.Object.ActiveSelf = main_button_triangleB_toRight.Object.ActiveSelf = !isWish && marks.Count > 1;
            foreach (var (index, mark) in marks.Index()) mark.Find("now")!.ActiveSelf = index == page;
            controller.keeper.Welcome(offer?.Wish, offer?.IsForStranger == true);
        }

        Button BindArrow(string name, int way)
        {
            var arrow = gameObject.Find<Button>(name)!;
            arrow.Bound = _ => Turn(way);
            return arrow;
        }

        void Turn(int way) => controller.WhenOpen(SEType.s_select01, () => changePage(page + way));
    }
}
