namespace Zuvanta.Shell;

/// <summary>Tells how many gems the player has, and how many of them were bought.</summary>
public sealed class HogyokuPanelController() : SmallWindow("Menu/hogyoku")
{
    protected override Button Build(SceneObject window)
    {
        var purse = Client.userDataFromServer!.user_data.savedata;
        Write("PaidText", purse.paid_gem);
        Write("FreeText", purse.free_gem);
        Write("TotalText", purse.paid_gem + purse.free_gem);
        return window.Find<Button>("button_close")!;

        void Write(string name, int count) => window.FindDeep(name)!.Get<Label>()!.Text = count.ToString("N0");
    }
}
