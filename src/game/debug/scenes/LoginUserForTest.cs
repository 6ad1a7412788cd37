using System.Text;
using System.Text.Json.Nodes;

namespace Zuvanta.Debug;

/// <summary>Signs in with this machine's account and writes down what the server tells of the player, for tests that want real data.</summary>
public sealed class LoginUserForTest : Component
{
    public const string FileName = "userDataFromServer.json";

    protected override void OnStart()
    {
        if (Client.userDataFromServer == null) Run(LogIn());
    }

    static byte[] TextOf(OutGameAPIDataManager.AuthorizedUserDataJSONFormat told)
    {
        var record = JsonNode.Parse(CUtil.toJson(told, prettyPrint: false))!.AsObject();
        record.Remove(nameof(told.csrf_token));
        return Encoding.UTF8.GetBytes(record.ToJsonString());
    }

    Steps LogIn()
    {
        yield return Client.Ask<OutGameAPIDataManager.CharacterJSONFormat>(Client.GetFirstSelectList);
        yield return Wait.For(GlobalStates.LoadGlobalDataCoroutine(this));
        SignInServiceMod.instance?.LoginUserButtonClick();
        yield return Wait.Until(static () => Client.userDataFromServer != null);
        SafeFile.Write(Path.Combine(UserFolder.Data, FileName), TextOf(Client.userDataFromServer!));
    }
}
