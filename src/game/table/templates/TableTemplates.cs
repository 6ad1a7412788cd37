namespace Zuvanta.Table;

/// <summary>What is shown on the table and loaded by address.</summary>
static class TableTemplates
{
    public static void Register()
    {
        Announcements.Register();
        Template.Register("Game/Stage{s}/screenBg_6003{s}", static values => StageTemplate.Build(values["s"]));
        Catalogue.Register("Stamp/Character_stamp_{id}", static values => StampTemplates.Find(values["id"]));
    }
}
