namespace Zuvanta.Shell;

/// <summary>Pages over the house to which no button leads any more. A tap puts them away.</summary>
static class EarlierPages
{
    public static void Register()
    {
        Template.Register("Panels/viewcharacter", static () => Page("ViewCharacterPanel", new SceneObject("charaDisplayParent") { Place = Place.Centre(1000, 1600, 0, 24) }));
        Template.Register("Panels/help", static () => Page("HelpPanel", Kit.Piece("picture", "Home/help_house", Place.Centre(840, 312))));
    }

    static SceneObject Page(string name, SceneObject content)
    {
        var page = new HelpController();
        return new(name)
        {
            Place = Place.Fill(),
            Components = { new Fill(Palette.Night.WithAlpha(140)), new Button { Bound = _ => page.Deactivate() }, page },
            Children = { content },
        };
    }
}
