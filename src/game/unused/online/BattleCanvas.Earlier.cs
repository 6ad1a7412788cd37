namespace Zuvanta.Online;

// The tab once uncovered the screen by itself, and fetched who the girls are.
public sealed partial class BattleCanvas
{
    public static void StartFadeIn() => Fade3.GetInstance()?.StartFadeIn(false);

    public static Steps FetchCharacterData()
    {
        yield return Client.Ask<CharacterJSONFormat>(Client.GetFirstSelectList);
    }
}
